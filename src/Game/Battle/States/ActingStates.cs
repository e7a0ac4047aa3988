namespace LanternMarch.Fsm;

/// <summary>Plays its animation once, and reports its end.</summary>
public abstract class PlayedOnce : FSMState
{
    Action completed;

    protected override void DoInit() => completed = Complete;
    protected override void DoEnter(int animIndex) => actor.render.PlayAnimation(animations[animIndex], false, completed);
    protected override void DoProcess() => actor.CheckFlip();
    protected override void DoExit() => actor.render.ExitState();

    protected virtual void Complete() => actor.ai.ActionComplete(stateID);
}

/// <summary>A step of his plan. Whenever it ends, the next one is due.</summary>
public abstract class StepState : PlayedOnce
{
    protected override void DoExit()
    {
        actor.ai.SetNextStep(false);
        base.DoExit();
    }
}

public sealed class Attack : StepState;
public sealed class Skill : StepState;

public sealed class UserSkill : PlayedOnce
{
    protected override void DoEnter(int animIndex)
    {
        if (animIndex < animations.Count) base.DoEnter(animIndex);
    }

    /// <summary>The player calls it once, so his usual steps go on after it.</summary>
    protected override void DoExit()
    {
        actor.ai.SetNextStep(true);
        base.DoExit();
    }
}

/// <summary>There is no animation for it.</summary>
public sealed class UserSkillReady : FSMState;

public sealed class Die : PlayedOnce
{
    protected override void DoProcess() { }

    /// <summary>
    /// A boss falls slowly enough to be seen, at any speed of the battle. That doesn't wait for him: it times his fall by its own clock.
    /// </summary>
    protected override void DoEnter(int animIndex)
    {
        if (!actor.isBoss)
        {
            base.DoEnter(animIndex);
            return;
        }
        actor.render.PlayAnimation(animations[animIndex], false, null);
        actor.render.ChangeAnimationSpeed(1 / Math.Max(1, GTimer.speed));
        actor.StartRoutine(CompleteAfter(actor.render.GetSkeletonAnimation().State!.Animation!.Length));
    }

    IEnumerator<Wait> CompleteAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Complete();
    }
}

public sealed class FSMEvent : PlayedOnce
{
    protected override void Complete()
    {
        actor.ai.EndEventAnimation();
        base.Complete();
    }
}
