namespace LanternMarch;

public static partial class Constant
{
    /// <summary>The field, in units of the world. The place of a box is not read here: Logic_GameNormalPlay has its own.</summary>
    public static class MAP
    {
        public const float LAND_CENTER_Y = -1.5f;
        public const float LAND_MIN_Y = -2.5f;
        public const float LAND_MAX_Y = -0.9f;
        public const float SKY_ACTOR_Y = 1.3f;
        public const float BRINGER_Y_POS = -1.5f;
        public const float FIELD_BOX_X = 10;
        public const float FIELD_BOX_Y = -1.1f;
    }

    /// <summary>Seconds. FADE_OUT is not read: changes of scenes fade as <see cref="SceneMan"/> says.</summary>
    public static class Delay
    {
        public const float FADE_OUT = 0.5f;
        public const float FADE_IN = 0.5f;
        public const float STAGE_START_TERM = 0.25f;
    }

    /// <summary>
    /// Not read. How fast the gauge for active skills fills, <see cref="Tables.Rules"/> says (pvpActiveSkill…, dunActiveSkill…), and no
    /// skill slows the fight down.
    /// </summary>
    public static class UserSkill
    {
        public const int CHARGE_TICK = 2;
        public const int CHARGE_HIT = 4;
        public const float FOCUS_TIME = 1;
        public const float FOCUS_GAME_SPEED = 0.2f;
    }

    /// <summary>Not read. In force are ChatMan.MAX_CHAT_HISTORY and Channels.CHANNEL_NUMBER_MAX.</summary>
    public static class CHAT
    {
        public const int MAX_CHAT_COUNT = 30;
        public const int MAX_CHAT_ROOM_COUNT = 100;
    }

    /// <summary>Places in an actor's list of animations.</summary>
    public static class ANIMATION
    {
        public const int knockbackIndex = 0;
        public const int stunIndex = 1;
    }

    public static class Tags
    {
        /// <summary>Not read, as objects have no tags: shots hit whatever has a <see cref="Body"/>.</summary>
        public const string ACTOR_BODY = "Actor_Body";
    }

    public static class UI
    {
        /// <summary>The text that stands in place of a cost or a level once there is no next one.</summary>
        public const int MAX = 64025;
    }

    public static class SpriteName
    {
        /// <summary>Lies behind what came out of a box. Not read: ItemSlot finds the same picture as "slot_empty".</summary>
        public const string itemBoxBack = "icon_back";
    }
}
