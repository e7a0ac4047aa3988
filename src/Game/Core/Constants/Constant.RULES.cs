namespace LanternMarch;

public static partial class Constant
{
    /// <summary>
    /// The sizes that the game is built for. Only these are read: MAX_…_MEMBER, MAX_WEAPON_CW, MAX_WEAPON_GRADE, MAX_WEAPON_CNT_… and
    /// KOREA_MIDNIGHT_HOUR. Changing any other does nothing: <see cref="Tables.Rules"/> limits levels, and skills and kinds are as many as
    /// the tables have rows for.
    /// </summary>
    public static class RULES
    {
        public const int MAX_STAGE_MEMBER = 6;
        public const int MAX_DUN_MEMBER = MAX_STAGE_MEMBER;
        public const int MIN_PVP_MEMBER = 1;
        public const int MAX_PVP_MEMBER = MAX_STAGE_MEMBER;

        public const int MIN_SAM_LV = 0;
        public const int MAX_SAM_LV = 35;

        public const int MIN_WEAPON_LV = 1;
        public const int MAX_WEAPON_LV = 30;
        public const int MIN_WEAPON_CW = 0;
        public const int MAX_WEAPON_CW = 2;
        public const int MIN_WEAPON_GRADE = 1;
        public const int MAX_WEAPON_GRADE = 6;
        public const int MAX_WEAPON_CNT_PER_GRADE = 4;
        public const int MAX_WEAPON_KIND = 12;
        public const int MIN_WEAPON_CNT_PER_HUNTER = 1;
        public const int MAX_WEAPON_CNT_PER_HUNTER = MAX_WEAPON_GRADE * MAX_WEAPON_CNT_PER_GRADE;

        public const int MIN_SKILL_LV = 1;
        public const int MAX_SKILL_LV = 35;
        public const int MIN_SKILL_CNT_PER_HUNTER = 1;
        public const int MAX_SKILL_CNT_PER_HUNTER = 28;
        public const int MAX_SKILL_KIND = 336;

        /// <summary>How many hours Korea is ahead of UTC.</summary>
        public const int KOREA_MIDNIGHT_HOUR = 9;
    }
}
