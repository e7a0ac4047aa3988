using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

partial class Actor
{
    /// <summary>How near a boss must be to his target, in units, for his entrance to be shown.</summary>
    const float EntranceDistance = 10;

    public string GetSortingLayer() => sortingGroup.Layer!;
    public int GetSortingOrder() => sortingGroup.Order;

    /// <summary>Whoever stands lower on the screen is nearer, and drawn in front.</summary>
    public virtual void ZSorting(int offset) => sortingGroup.Order = FightLook.Front - offset - (int)(footPoint.Position.Y * 100);

    /// <summary>Turns to his target, from where he is seen himself: fliers may hang far from their places.</summary>
    public void CheckFlip()
    {
        if (ai.target is { } target) CheckFlip(target.Object.Position.X);
    }

    internal void CheckFlip(float x)
    {
        var distance = x - view.Position.X;
        if (distance != 0) CheckFlipWithDirection(distance > 0 ? 1 : -1);
    }

    /// <summary>1 is to the right, -1 to the left.</summary>
    public void CheckFlipWithDirection(int dir)
    {
        if (dir is not (1 or -1) || FacingRight == dir > 0) return;
        FacingRight = dir > 0;
        Flip();
    }

    /// <summary>On the spot, also in the middle of a lunge.</summary>
    public void Flip() => (view.LocalTurn, step.LocalPosition) = (view.LocalTurn > 0 ? 0 : 180, -step.LocalPosition);

    internal int Side => FacingRight ? 1 : -1;

    /// <summary>Towards a target, along the field only, and never past it.</summary>
    public void Move(Actor? target)
    {
        if (target == null) return;
        var (at, to) = (Object.Position, target.Object.Position.X);
        var step = GTimer.deltaTime * MoveSpeed;
        Object.Position = at with { X = at.X + Math.Clamp(to - at.X, -step, step) };
        if (!isBoss || bossAppeared || MathF.Abs(to - Object.Position.X) >= EntranceDistance) return;
        bossAppeared = true;
        Broadcaster.SendEvent(Constant.EVENT.BOSS_APPEARED);
    }

    internal float MoveSpeed => battle.stat.stat[STAT.MOV_SPD];

    internal void MoveBy(float x) => Object.Position += new Vector3(x, 0, 0);

    /// <summary>Plays an animation of walking as fast as he really moves, or his feet would slide.</summary>
    internal void PlayWalk(string animation, float speed)
    {
        render.PlayAnimation(animation, true);
        var state = render.GetSkeletonAnimation().State!;
        if (state.Animation is { Stride: > 0 } steps) state.TimeScale = speed * steps.Length / (steps.Stride * Object.LocalScale.X);
    }
}
