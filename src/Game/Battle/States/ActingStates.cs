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

    /// <summary>It was called for once: nothing holds him at it.</summary>
    protected override void DoExit()
    {
        actor.ai.SetNextStep(true);
        base.DoExit();
    }
}

/// <summary>Nobody shows how he gets ready.</summary>
public sealed class UserSkillReady : FSMState;

public sealed class Die : PlayedOnce
{
    protected override void DoProcess() { }
}

public sealed class FSMEvent : PlayedOnce
{
    protected override void Complete()
    {
        actor.ai.EndEventAnimation();
        base.Complete();
    }
}
