using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>Fighters gather in few places. This sets them apart, by where each is drawn and how he looks, so that each can be seen.</summary>
static class Formation
{
    /// <summary>
    /// How far behind its place each foe is drawn, in turn: those with a similar reach stop at the same spot, and would hide one another. A
    /// gap stays between them and ours, or nobody could see who strikes whom.
    /// </summary>
    static readonly ImmutableArray<float> stepsBack = [0.35f, 1.25f, 0.95f, 0.65f];

    /// <summary>The same for those in the sky, who also fly at one height.</summary>
    static readonly ImmutableArray<Vector2> perches = [new(0, 0), new(1.3f, 0.4f), new(0.75f, -0.55f), new(2.1f, -0.3f), new(2.8f, 0.45f), new(-0.6f, 0.55f)];

    /// <summary>
    /// Foes stand in the dark that the march walks into. Those of a kind are one drawing, so each foe has another size and another tinge of
    /// that dark, in turn.
    /// </summary>
    static readonly ImmutableArray<(float Size, Colour Shade)> crowd =
    [
        (1, Colour.Hex("#1B1030").WithAlpha(0.3f)), (1.08f, Colour.Hex("#071E2C").WithAlpha(0.38f)), (0.92f, Colour.Hex("#3C1418").WithAlpha(0.36f)),
        (1.04f, Colour.Hex("#0F0A1A").WithAlpha(0.45f)), (0.96f, Colour.Hex("#1C2A16").WithAlpha(0.36f)),
    ];

    /// <summary>The tint of the other side in a duel.</summary>
    static readonly Colour opponent = new(0.9f, 0.3f, 0.3f, 0.25f);

    /// <summary>Gives an actor his stand beside his place, and his looks, now that he is on a side.</summary>
    internal static void Place(Actor actor, GAME_MODE mode, ACTOR_TAG side)
    {
        var isFoe = side == ACTOR_TAG.ENEMY;
        var turn = isFoe ? CountFoes(actor) : 0;
        actor.view.LocalPosition = new Vector3(StandOf(actor.Row, isFoe, turn), 0);
        var (size, shade) = !isFoe ? (1, Colour.Clear) : mode == GAME_MODE.Pvp ? (1, opponent) : crowd[actor.isBoss ? 0 : turn % crowd.Length];
        actor.step.LocalScale = new Vector3(size);
        actor.battle.hitEffect.SetBaseColor(shade, shade.A);
    }

    /// <summary>How many stand there already.</summary>
    static int CountFoes(Actor actor)
    {
        var count = 0;
        foreach (var other in StageMan.In.actors)
            if (other != actor && other.battle is { actorTag: ACTOR_TAG.ENEMY } battle && battle.status.IsActivity()) count++;
        return count;
    }

    /// <summary>Foes face left, so behind is to the right.</summary>
    static Vector2 StandOf(Tables.Actor.Data row, bool isFoe, int turn)
    {
        if (isFoe && row.location == LOCATION.SKY) return perches[turn % perches.Length];
        if (isFoe && row.actorType == ACTOR_TYPE.ENEMY) return new(stepsBack[turn % stepsBack.Length], 0);
        return new(isFoe ? -row.stand_x : row.stand_x, row.stand_y);
    }
}
