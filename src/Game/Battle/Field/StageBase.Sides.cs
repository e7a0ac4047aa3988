namespace LanternMarch.Battle;

// Who stands, who has won and whom the camera follows.
public abstract partial class StageBase
{
    public enum WIN_STATE { NONE = 0, ALLY_WIN = 1, ENEMY_WIN = 2 }

    /// <summary>Seconds until the camera finds out again who is in front.</summary>
    const float SecondsPerLook = 1.5f;

    /// <summary>In units: how far the foremost may be from the picture's middle, and how far ahead foes are expected and counted.</summary>
    const float MostBehind = 1.7f, MostAhead = 3, NextFoe = 6, Reach = 9;

    /// <summary>Both sides down at once is a loss.</summary>
    protected WIN_STATE FindWinner() =>
        !Stands(ACTOR_TAG.ALLY) ? WIN_STATE.ENEMY_WIN : !Stands(ACTOR_TAG.ENEMY) ? WIN_STATE.ALLY_WIN : WIN_STATE.NONE;

    /// <summary>Somebody of that side can still be fought.</summary>
    public bool Stands(ACTOR_TAG side)
    {
        foreach (var actor in _actors)
            if (actor.battle.actorTag == side && actor.battle.status is { isLive: true, isBattleObject: true }) return true;
        return false;
    }

    protected bool IsAnybodyFalling()
    {
        foreach (var actor in _actors)
            if (actor.battle.status is { isBattleObject: true, isLive: false, isClear: false }) return true;
        return false;
    }

    /// <summary>Keeps the camera on the foremost hunter, as long as one stands.</summary>
    protected static IEnumerator<Wait> FollowTheFirst()
    {
        while (_FindCamFocusObject()) yield return Wait.Seconds(SecondsPerLook);
    }

    protected static bool _FindCamFocusObject()
    {
        if (StageMan.In.finder.FindActorForCamTracking(ACTOR_TAG.ALLY, Finder.Dir.Right, 0) is not { } first) return false;
        Main.CamController?.SetTarget(first.Object, LookAhead(first.Object.Position.X));
        return true;
    }

    /// <summary>How far ahead of the foremost hunter to look, so that the last one and all foes in reach stand between the menus.</summary>
    static float LookAhead(float first)
    {
        var (last, farthest) = (first, first + NextFoe);
        foreach (var actor in StageMan.In.actors)
        {
            if (!actor.battle.status.isLive) continue;
            var x = actor.Object.Position.X;
            if (actor.battle.actorTag == ACTOR_TAG.ALLY) last = Math.Min(last, x);
            else if (x < first + Reach) farthest = Math.Max(farthest, x);
        }
        return Math.Clamp((last + farthest) / 2 - first, -MostBehind, MostAhead);
    }
}
