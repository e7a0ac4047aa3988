using System.Numerics;

namespace LanternMarch.Content;

/// <summary>
/// Hair, capes, tails and beads: what no control moves follows a moment later, as a pendulum on a spring. The pose of the
/// first frame is the one at rest; a loop is run until it closes.
/// </summary>
sealed class Trailing(Rig rig, AnimationScript script, Animation animation, List<PosedFrame> frames)
{
    const int StepsAFrame = 8;
    /// <summary>Pixels that a part may reach below the ground.</summary>
    const float Sole = 3;
    const float FrameRate = AnimationData.FrameRate;

    /// <summary>Air against a walking figure: pull in pixels a second squared for each pixel a second.</summary>
    const float Air = 16;

    float Wind => animation.Walk == null ? 0 : animation.Walk.Stride * FrameRate / animation.Frames * Air;

    public void Run()
    {
        for (var joint = 1; joint < rig.Joints.Count; joint++)
        {
            if (FollowerOf(rig.Joints[joint].Name) is { } follower) Trail(joint, follower);
            foreach (var frame in frames) frame.Place(joint);
        }
    }

    Follower? FollowerOf(string part) =>
        script.Followers.Where(f => part.StartsWith(f.Key)).OrderByDescending(f => f.Key.Length).Select(f => f.Value).FirstOrDefault();

    void Trail(int joint, Follower follower)
    {
        foreach (var frame in frames) frame.Place(joint);
        var arm = rig.Joints[joint].Middle;
        var pull = Enumerable.Range(0, frames.Count).Select(f => Pull(joint, f) - new Vector2(Wind * follower.Wind, 0)).ToArray();
        var (angle, speed) = (Rest(joint, 0, follower), 0f);
        var given = new float[frames.Count];
        for (var round = animation.Loops ? 4 : 1; round > 0; round--)
            for (var f = 0; f < frames.Count; f++)
            {
                var still = Rest(joint, f, follower);
                given[f] = still - frames[f].Facing[joint] + (angle - still) * Settling(f);
                for (var step = 0; step < StepsAFrame && f + 1 < frames.Count; step++)
                {
                    var t = (float)step / StepsAFrame;
                    var rest = Rest(joint, f, follower) * (1 - t) + Rest(joint, f + 1, follower) * t;
                    var push = Vector2.Lerp(pull[f], pull[f + 1], t);
                    var lever = PosedFrame.Turned(arm, angle);
                    var torque = (lever.X * push.Y - lever.Y * push.X) / MathF.Max(lever.LengthSquared(), 1600);
                    var swing = MathF.Tau * follower.Swings;
                    speed += (swing * swing * (rest - angle) - 2 * follower.Damping * swing * speed + torque) / (FrameRate * StepsAFrame);
                    angle += speed / (FrameRate * StepsAFrame);
                }
            }
        var most = follower.Most * MathF.PI / 180;
        for (var f = 0; f < frames.Count; f++)
        {
            frames[f].Turn[joint] += most * MathF.Tanh(given[f] / most);
            if (!rig.IsSeated) KeepAboveGround(joint, frames[f]);
        }
    }

    /// <summary>An animation that plays once ends with all parts at rest, so that the next one can begin there.</summary>
    float Settling(int frame) => animation.Loops ? 1 : Math.Clamp((animation.Frames - frame) / 10f, 0, 1);

    /// <summary>A cape's hem slides back over the ground when its bearer sinks.</summary>
    void KeepAboveGround(int joint, PosedFrame frame)
    {
        frame.Place(joint);
        var turn = frame.Turn[joint];
        for (var degrees = 1; degrees < 110 && frame.At[joint].Y > 0 && frame.Depth(joint) > Sole; degrees++)
        {
            frame.Turn[joint] = turn - degrees * MathF.PI / 180;
            frame.Place(joint);
            if (frame.Depth(joint) <= Sole) return;
            frame.Turn[joint] = turn + degrees * MathF.PI / 180;
            frame.Place(joint);
        }
        if (frame.Depth(joint) > Sole) frame.Turn[joint] = turn;
    }

    /// <summary>The direction in which the part would point if nothing moved.</summary>
    float Rest(int joint, int frame, Follower follower)
    {
        var carried = frames[frame].Facing[rig.Joints[joint].Parent];
        return carried * (1 - follower.Hang) + frames[frame].Turn[joint];
    }

    /// <summary>What the joint's own speeding up and slowing down does to what hangs on it.</summary>
    Vector2 Pull(int joint, int frame)
    {
        var (before, after) = animation.Loops
            ? (frame == 0 ? frames.Count - 2 : frame - 1, frame == frames.Count - 1 ? 1 : frame + 1)
            : (Math.Max(frame - 1, 0), Math.Min(frame + 1, frames.Count - 1));
        var pull = (Whole(joint, frame) * 2 - Whole(joint, before) - Whole(joint, after)) * FrameRate * FrameRate;
        return pull.Length() > 6000 ? pull / pull.Length() * 6000 : pull;
    }

    Vector2 Whole(int joint, int frame) => frames[frame].At[joint] + frames[frame].Shift[0];
}
