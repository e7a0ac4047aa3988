using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>How a fight looks, in numbers. Lengths are units, sizes of letters and bars reference pixels, times seconds.</summary>
static class FightLook
{
    internal const string Layer = "Object_3";

    /// <summary>The order of who stands at height 0: the nearer ones stand before the others.</summary>
    internal const int Front = 720;

    internal const int Fires = -1000, Shadows = -2000, Shines = -2100, Announcements = -2180, Dusk = -2200;

    // Whoever is hit lights up without a fade. Hunters are hit all the time, so they light up less.
    internal const float FlashSeconds = 0.06f;

    /// <summary>How far a blow jolts its victim back, and the seconds until he is in his place again.</summary>
    internal const float FoeJolt = 0.16f, HunterJolt = 0.05f, JoltSeconds = 0.14f;
    internal static readonly Colour FoeFlash = Colour.White.WithAlpha(0.5f), HunterFlash = Colour.Hex("#FF8A6A").WithAlpha(0.3f);

    /// <summary>How long before the end of his fall somebody begins to fade, or to grow dark.</summary>
    internal const float FadeSeconds = 0.3f;

    /// <summary>Where the ground is for those in the sky.</summary>
    internal const float GroundBelowSky = -3;

    /// <summary>Above it, the interface hides who flies there.</summary>
    internal const float HighestHead = 2.5f;

    /// <summary>So long a flier falls until he lies on the ground, in battle seconds.</summary>
    internal const float PlungeSeconds = 0.5f;

    /// <summary>Puts the fallen behind all who stand, but in front of their shadows.</summary>
    internal const int BehindAll = 1000;

    /// <summary>They all fall in one place: nearly faded, they don't hide who fights there. In a duel there are up to twelve.</summary>
    internal static readonly Colour Fallen = Colour.Hex("#7C7690").WithAlpha(0.5f), FallenInDuel = Fallen.WithAlpha(0.25f);

    /// <summary>How far duellists stand back between their blows: otherwise both sides would be one crowd.</summary>
    internal const float StandBack = 0.55f;

    // Bars lie at the feet. Over the heads they would lie on the faces of those behind.
    internal const float BarPlace = -0.14f;

    /// <summary>Below the bar, whose end they would hide.</summary>
    internal const float BuffPlace = BarPlace - 0.18f;
    internal static readonly Vector2 HunterBar = new(52, 6), FoeBar = new(40, 5);

    internal static readonly Colour Critical = Colour.Hex("#FF5A48"), Shielded = Colour.Hex("#FFD27A");

    /// <summary>A blow within this time after another adds to its number.</summary>
    internal const float TogetherSeconds = 0.6f;

    /// <summary>The part of the field that the interface leaves visible, at any zoom.</summary>
    internal static Box FreeField
    {
        get
        {
            if (Camera.Main is not { View: var view, PixelSize: var pixel }) return Box.Everything;
            return new(view.Min + new Vector2(150, 180) * pixel, view.Max - new Vector2(110, 110) * pixel);
        }
    }

    internal const float NumberRise = 60, NumberSeconds = 1;

    /// <summary>The light in which a boss stands.</summary>
    internal static readonly Vector2 MenaceSize = new(420, 150);

    /// <summary>The warm light in which the hunters stand: a little for each, and the lantern's own.</summary>
    internal static (Vector2 Size, float Strength) ShineOf(string hunter) =>
        hunter == UserData.Hunters.bringer ? (new(700, 260), 0.32f) : (new(240, 90), 0.18f);

    /// <summary>In a duel the light has the colour of his side, as the bars do: the same hunters may stand on both.</summary>
    internal static Colour LightOf(string hunter, bool isDuel, ACTOR_TAG side) =>
        isDuel ? UI.Theme.Side(side == ACTOR_TAG.ALLY).WithAlpha(0.6f) : UI.Theme.Ember.WithAlpha(ShineOf(hunter).Strength);
}
