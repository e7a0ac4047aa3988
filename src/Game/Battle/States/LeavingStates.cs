using LanternMarch.Battle;

namespace LanternMarch.Fsm;

/// <summary>Runs off the screen: on, or back to where he came from.</summary>
public abstract class Leaving(bool goesOn) : FSMState
{
    /// <summary>A factor on his speed.</summary>
    protected virtual float Haste => 1;

    protected void Run(int animIndex) => actor.PlayWalk(animations[animIndex], Speed);

    protected override void DoProcess()
    {
        var side = (actor.battle.actorTag == ACTOR_TAG.ALLY) == goesOn ? 1 : -1;
        actor.CheckFlipWithDirection(side);
        actor.MoveBy(side * GTimer.deltaTime * Speed);
    }

    float Speed => (float)actor.battle.stat.stat[STAT.MOV_SPD].v * Haste;
}

/// <summary>
/// Those who march in front run fastest: so the crowd of the last fight becomes a procession again. In a quicker battle they run farther
/// until the field is emptied, and so differ less: otherwise the last would be outside the picture.
/// </summary>
public sealed class Win() : Leaving(goesOn: true)
{
    protected override float Haste => 1.4f + 0.1f * Math.Clamp(actor.Row.GetStageStartPosition().X, -5, 0) / Math.Max(1, GTimer.speed);

    protected override void DoEnter(int animIndex) => Run(animIndex);
}

public sealed class Retreat() : Leaving(goesOn: false)
{
    protected override void DoEnter(int animIndex) => Run(animIndex);
}

/// <summary>Plays an animation of his defeat before he runs.</summary>
public sealed class Lose() : Leaving(goesOn: false)
{
    bool isRunReady;

    protected override void DoEnter(int animIndex)
    {
        isRunReady = false;
        actor.render.PlayAnimation(animations[animIndex], false, () =>
        {
            isRunReady = true;
            Run(1);
        });
    }

    protected override void DoProcess()
    {
        if (isRunReady) base.DoProcess();
        else actor.CheckFlip();
    }
}
