using System.Numerics;

namespace LanternMarch.Fsm;

// No actor uses these two states: buffs throw actors back, and the player steers none of them.

/// <summary>Slides back for a while.</summary>
public sealed class KnockBack : FSMState
{
    const float Distance = 5;

    float from, passed;

    protected override void DoEnter(int animIndex)
    {
        (from, passed) = (actor.Object.Position.X, 0);
        actor.render.PlayAnimation(animations[animIndex], true);
    }

    protected override void DoProcess()
    {
        actor.CheckFlip();
        passed += GTimer.deltaTime;
        var share = Math.Min(1, passed / _dataTime);
        actor.Object.Position = actor.Object.Position with { X = from + _dataIndex * Distance * Ease.OutCirc(share) };
        if (share < 1) return;
        actor.ai.ActionComplete(stateID);
        actor.ai.SetNextStep(false);
    }

    protected override void DoExit() => actor.render.ExitState();
}

/// <summary>Goes where the player steers him.</summary>
public sealed class ControlMove : FSMState
{
    const float moveSpeed = 2;

    /// <summary>To the right and up, from -1 to 1.</summary>
    public Vector2 Steer { get; set; }

    protected override void DoEnter(int animIndex) => actor.render.PlayAnimation(animations[animIndex], false);

    protected override void DoProcess()
    {
        actor.Object.Position += new Vector3(Steer * (GTimer.deltaTime * moveSpeed), 0);
        actor.CheckFlip();
    }
}
