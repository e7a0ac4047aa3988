namespace LanternMarch.Battle;

// Who stands, who has won and whom the camera follows.
public abstract partial class StageBase
{
    public enum WIN_STATE { NONE = 0, ALLY_WIN = 1, ENEMY_WIN = 2 }

    /// <summary>In units: how far the foremost fighter may be ahead of the picture's middle or behind it, and how far the last ally.</summary>
    const float MostAhead = 4, MostBehind = 1.5f, LastBehind = 6.7f;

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

    /// <summary>Keeps the camera on the foremost, as long as one stands.</summary>
    protected static IEnumerator<Wait> FollowTheFirst()
    {
        while (_FindCamFocusObject()) yield return Wait.NextFrame;
    }

    protected static bool _FindCamFocusObject()
    {
        if (StageMan.In.finder.FindActorForCamTracking(ACTOR_TAG.ALLY, Finder.Dir.Right, 0) is not { } first) return false;
        if (Main.CamController is not { } camera) return true;
        // Whoever vanished to strike is back in a moment: until then the picture stays.
        if (first.battle.status is { isDisappear: true, isBattleObject: true }) camera.SetTarget(camera.Object);
        else camera.SetTarget(first.Object, LookAhead(first.Object.Position.X));
        return true;
    }

    /// <summary>
    /// How far ahead of the foremost to look: as far as the last one stays in the picture, with the fight before him. The foremost may be the
    /// lantern bearer, on her way to a chest.
    /// </summary>
    static float LookAhead(float first)
    {
        var (last, front) = (first, float.MinValue);
        foreach (var actor in StageMan.In.actors)
        {
            if (actor.battle is not { actorTag: ACTOR_TAG.ALLY, status: { isLive: true } status }) continue;
            var x = actor.Object.Position.X;
            last = Math.Min(last, x);
            if (status.isBattleObject) front = Math.Max(front, x);
        }
        // Only the lantern bearer is left, and the fallen lie ahead of her.
        if (front == float.MinValue) return LastBehind / 2;
        return Math.Clamp(last + LastBehind, front - MostAhead, front + MostBehind) - first;
    }
}
