using System.Numerics;

namespace LanternMarch.Engine.Tests;

static class Puppets
{
    /// <summary>An arm on a body. "swing" turns the arm up to a right angle in a second; "blink" shows the body's other picture.</summary>
    public static SkeletonData Swinging()
    {
        var turn = new BoneColumns(0, -1, -1, -1, -1);
        var still = new BoneColumns(-1, -1, -1, -1, -1);
        AnimationData Animation(string name, int frames, BoneColumns arm, SlotColumns body, short from, short to,
            params (float, string)[] events) => new()
        {
            Name = name, Frames = frames, Width = 1, Bones = [still, arm, still], Slots = [body, new(-1, -1)],
            Rows = [.. Enumerable.Range(0, frames + 1).Select(i => (short)(from + (to - from) * i / frames))],
            Events = [.. events.Select(e => new AnimationEvent(e.Item1, e.Item2))],
        };
        Attachment Own(string name, string? sprite = null) => new(name, $"puppet/{sprite ?? name}", Matrix3x2.Identity);
        return new SkeletonData("puppet",
            [new Bone("body", -1, new(0, 1)), new Bone("arm", 0, new(1, 0)), new Bone("tip", 1, new(1, 0))],
            [
                new Slot("body", 0, [Own("body"), Own("blink", "body_blink")], 0, Matrix3x2.Identity),
                new Slot("weapon", 1, [Own("weapon")], 0, Matrix3x2.CreateTranslation(1, 0)),
            ],
            [
                Animation("swing", 30, turn, new(-1, -1), 0, (short)(MathF.PI / 2 * 4096),
                    (0, "start"), (.5f, "hit"), (.5f, "sound"), (1, "end")),
                Animation("blink", 30, still, new(0, -1), 1, 1, (.25f, "wink")),
            ]);
    }
}
