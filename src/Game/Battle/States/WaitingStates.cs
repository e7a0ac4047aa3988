/*
 * Holds the states that play a looping animation while something else decides when they end: Idle
 * and Move hand each tick to the actor's ai, while CrowdControl only keeps him facing the right
 * way.
 */
namespace LanternMarch.Fsm;

public sealed class Idle : FSMState
{
    protected override void DoEnter(int animIndex) => actor.render.PlayAnimation(animations[animIndex], true);

    protected override void DoProcess()
    {
        actor.CheckFlip();
        actor.ai.Idle();
    }
}

public sealed class Move : FSMState
{
    protected override void DoEnter(int animIndex) => actor.PlayWalk(animations[animIndex], actor.MoveSpeed);

    protected override void DoProcess()
    {
        actor.CheckFlip();
        actor.ai.Move();
    }
}

/// <summary>Thrown or stunned, until the buff that did it ends.</summary>
public sealed class CrowdControl : FSMState
{
    protected override void DoEnter(int animIndex) => actor.render.PlayAnimation(animations[animIndex], true);
    protected override void DoProcess() => actor.CheckFlip();

    protected override void DoExit()
    {
        // His plan stood still meanwhile, as DoProcess never calls the ai; this makes the next
        // step due.
        actor.ai.SetNextStep(false);
        actor.render.ExitState();
    }
}
