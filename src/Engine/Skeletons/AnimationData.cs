using System.Numerics;

namespace LanternMarch.Engine;

public readonly record struct AnimationEvent(float Time, string Name);

/// <summary>
/// One animation, baked at thirty frames a second: a row of numbers for each frame, a column for each thing that moves.
/// Between two frames the figure moves in a straight line.
/// </summary>
public sealed class AnimationData
{
    public const int FrameRate = 30;

    /// <summary>Steps in one radian, in one world unit, and in a scale or an opacity of one.</summary>
    public const float TurnSteps = 4096, MoveSteps = 2048, ScaleSteps = 4096;

    public required string Name { get; init; }

    /// <summary>How far the feet carry the figure in one loop, in world units; zero when it stays where it is.</summary>
    public float Stride { get; init; }

    /// <summary>In the order of their times.</summary>
    public required AnimationEvent[] Events { get; init; }

    public required BoneColumns[] Bones { get; init; }
    public required SlotColumns[] Slots { get; init; }

    /// <summary>Numbers in a row.</summary>
    public required int Width { get; init; }
    public required short[] Rows { get; init; }

    public required int Frames { get; init; }
    public float Length => (float)Frames / FrameRate;

    internal Moment At(float time)
    {
        var frame = time >= Length ? Frames : Math.Max(0, time * FrameRate);
        var whole = Math.Min((int)frame, Frames - 1);
        return new Moment(Rows.AsSpan(whole * Width, Width), Rows.AsSpan((whole + 1) * Width, Width), frame - whole);
    }

    /// <summary>The bone's place and turn in its parent's space.</summary>
    internal Matrix3x2 Local(Bone bone, int index, in Moment moment)
    {
        ref readonly var c = ref Bones[index];
        var m = Matrix3x2.Identity;
        if (c.Turn >= 0)
        {
            var (sin, cos) = MathF.SinCos(moment[c.Turn] / TurnSteps);
            m.M11 = m.M22 = cos;
            m.M12 = sin;
            m.M21 = -sin;
        }
        if (c.ScaleX >= 0) (m.M11, m.M12) = (m.M11 * moment[c.ScaleX] / ScaleSteps, m.M12 * moment[c.ScaleX] / ScaleSteps);
        if (c.ScaleY >= 0) (m.M21, m.M22) = (m.M21 * moment[c.ScaleY] / ScaleSteps, m.M22 * moment[c.ScaleY] / ScaleSteps);
        m.M31 = c.X < 0 ? bone.Joint.X : bone.Joint.X + moment[c.X] / MoveSteps;
        m.M32 = c.Y < 0 ? bone.Joint.Y : bone.Joint.Y + moment[c.Y] / MoveSteps;
        return m;
    }

    /// <summary>Which of the slot's own pictures the animation shows, or the given one when it has no say.</summary>
    internal int Picture(int slot, int otherwise, in Moment moment) =>
        Slots[slot].Picture < 0 ? otherwise : moment.Now(Slots[slot].Picture);

    internal float Alpha(int slot, in Moment moment) => Slots[slot].Alpha < 0 ? 1 : moment[Slots[slot].Alpha] / ScaleSteps;
}

/// <summary>The columns that move a bone; -1 for what stays as drawn.</summary>
public readonly record struct BoneColumns(short Turn, short X, short Y, short ScaleX, short ScaleY);

public readonly record struct SlotColumns(short Picture, short Alpha);

/// <summary>Two rows and how far time has gone from the first to the second.</summary>
readonly ref struct Moment(ReadOnlySpan<short> from, ReadOnlySpan<short> to, float part)
{
    readonly ReadOnlySpan<short> first = from, second = to;

    public float this[int column] => first[column] + (second[column] - first[column]) * part;

    public int Now(int column) => part < 1 ? first[column] : second[column];
}
