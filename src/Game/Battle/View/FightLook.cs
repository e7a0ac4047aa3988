using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>How a fight looks, in numbers. Lengths are units, sizes of letters and bars reference pixels, times seconds.</summary>
static class FightLook
{
    internal const string Layer = "Object_3";

    /// <summary>The order of who stands at height 0: the nearer ones stand before the others.</summary>
    internal const int Front = 720;

    internal const int Shadows = -2000, Shines = -2100, Announcements = -2180, Dusk = -2200;

    /// <summary>
    /// All of a kind stop at the same reach, one in the other: so each is drawn behind its place, in turn. A gap stays between them and
    /// ours, or nobody could see who strikes whom.
    /// </summary>
    static readonly ImmutableArray<float> files = [0.35f, 1.25f, 0.95f, 0.65f];

    /// <summary>Those in the sky also have one height.</summary>
    static readonly ImmutableArray<Vector2> perches = [new(0, 0), new(1.3f, 0.4f), new(0.75f, -0.55f), new(2.1f, -0.3f), new(2.8f, 0.45f), new(-0.6f, 0.55f)];

    /// <summary>
    /// Foes stand in the dark that the march walks into. Many of a kind are one drawing: from the second on, each has another size and
    /// another tinge of that dark, in turn.
    /// </summary>
    static readonly ImmutableArray<(float Size, Colour Shade)> crowd =
    [
        (1, Colour.Hex("#1B1030").WithAlpha(0.3f)), (1.08f, Colour.Hex("#071E2C").WithAlpha(0.38f)), (0.92f, Colour.Hex("#3C1418").WithAlpha(0.36f)),
        (1.04f, Colour.Hex("#0F0A1A").WithAlpha(0.45f)), (0.96f, Colour.Hex("#1C2A16").WithAlpha(0.36f)),
    ];

    /// <summary>Gives an actor his stand beside his place, and his looks, now that he is on a side.</summary>
    internal static void Place(Actor actor, GAME_MODE mode, ACTOR_TAG side)
    {
        var isFoe = side == ACTOR_TAG.ENEMY;
        var turn = isFoe ? CountAlike(actor) : 0;
        actor.view.LocalPosition = new Vector3(StandOf(actor.Row, isFoe, turn), 0);
        var (size, shade) = crowd[actor.isBoss ? 0 : turn % crowd.Length];
        actor.step.LocalScale = new Vector3(size);
        if (!isFoe) shade = Colour.Clear;
        else if (mode == GAME_MODE.Pvp) shade = opponent;
        actor.battle.hitEffect.SetBaseColor(shade, shade.A);
    }

    /// <summary>How many of his kind stand there already.</summary>
    static int CountAlike(Actor actor)
    {
        var count = 0;
        foreach (var other in StageMan.In.actors)
            if (other != actor && other.actorID == actor.actorID && other.battle.status.IsActivity()) count++;
        return count;
    }

    /// <summary>Foes face left, so behind is to the right.</summary>
    static Vector2 StandOf(Tables.Actor.Data row, bool isFoe, int turn)
    {
        if (isFoe && row.location == LOCATION.SKY) return perches[turn % perches.Length];
        if (isFoe && row.actorType == ACTOR_TYPE.ENEMY) return new(files[turn % files.Length], 0);
        var ahead = row.actorID switch
        {
            // Five strike by hand, and there are three rows: claws and daggers go ahead of the long weapons.
            "rakshasa" or "assassin" => 0.7f,
            "inquisitor" or "darkKnight" or "barbarian" => -0.4f,
            // Those who shoot farthest stand half a step apart: too little for their hats.
            "fallenAngel" => 0.4f,
            "exorcist" => 0.45f,
            "voodooDoctor" => 0.15f,
            "witch" => -0.15f,
            "demonHunter" or UserData.Hunters.bringer => -0.45f,
            _ => 0,
        };
        return new(isFoe ? -ahead : ahead, 0);
    }

    /// <summary>Who fights a duel against us is red.</summary>
    static readonly Colour opponent = new(0.9f, 0.3f, 0.3f, 0.25f);

    // A blow lights its victim up at once and lets go at once. Our own are hit all the time: they only blush.
    internal const float FlashSeconds = 0.06f;

    /// <summary>How far it throws him back in passing, and how soon he stands again.</summary>
    internal const float FoeJolt = 0.16f, HunterJolt = 0.05f, JoltSeconds = 0.14f;
    internal static readonly Colour FoeFlash = Colour.White.WithAlpha(0.5f), HunterFlash = Colour.Hex("#FF8A6A").WithAlpha(0.3f);

    /// <summary>So long before the end of his fall, a fallen one begins to go, or to grow dark.</summary>
    internal const float FadeSeconds = 0.3f;

    /// <summary>Where the ground is for those in the sky.</summary>
    internal const float GroundBelowSky = -3;

    /// <summary>So long a flier falls until he lies on the ground, in battle seconds.</summary>
    internal const float PlungeSeconds = 0.5f;

    /// <summary>Sets who lies there behind all who stand, but before their shadows.</summary>
    internal const int BehindAll = 1000;

    /// <summary>They all fall in one place: nearly faded, they don't hide who fights there. In a duel there are up to twelve.</summary>
    internal static readonly Colour Fallen = Colour.Hex("#7C7690").WithAlpha(0.5f), FallenInDuel = Fallen.WithAlpha(0.25f);

    /// <summary>So far duellists stand back between their blows: both sides would be one crowd.</summary>
    internal const float StandBack = 0.55f;

    // Bars lie at the feet. Over the heads they would lie on the faces of those behind.
    internal const float BarPlace = -0.14f;
    internal static readonly Vector2 HunterBar = new(52, 6), FoeBar = new(40, 5);

    internal static readonly Colour Critical = Colour.Hex("#FF5A48"), Shielded = Colour.Hex("#FFD27A");

    /// <summary>What follows so soon upon a blow adds to its number.</summary>
    internal const float TogetherSeconds = 0.6f;

    /// <summary>What the interface leaves of the picture to the fighters, however near that is.</summary>
    internal static Box FreeField
    {
        get
        {
            if (Camera.Main is not { View: var view }) return Box.Everything;
            var pixel = view.Size.Y / Canvas.ScreenSize.Y;
            return new(view.Min + new Vector2(150, 180) * pixel, view.Max - new Vector2(110, 110) * pixel);
        }
    }

    internal const float NumberRise = 60, NumberSeconds = 1;

    /// <summary>The light in which a boss stands.</summary>
    internal static readonly Vector2 MenaceSize = new(420, 150);

    /// <summary>The warm light in which the hunters stand: a little for each, and the lantern's own.</summary>
    internal static (Vector2 Size, float Strength) ShineOf(string hunter) =>
        hunter == UserData.Hunters.bringer ? (new(700, 260), 0.32f) : (new(240, 90), 0.18f);

    /// <summary>In a duel it tells whose he is, as the bars do: the same hunters may stand on both sides.</summary>
    internal static Colour LightOf(string hunter, GAME_MODE mode, ACTOR_TAG side) =>
        mode != GAME_MODE.Pvp ? UI.Theme.Ember.WithAlpha(ShineOf(hunter).Strength)
        : UI.Theme.Side(side == ACTOR_TAG.ALLY).WithAlpha(0.6f);
}
