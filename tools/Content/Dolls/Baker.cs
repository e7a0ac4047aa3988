using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Makes a skeleton out of a doll and what the animation files say of it.</summary>
sealed class Baker(Doll doll, AnimationScript script, float scale)
{
    readonly Rig rig = new(doll, script);

    /// <summary>World units in one pixel of the doll.</summary>
    readonly float unit = scale / Sprite.PixelsPerUnit;

    public SkeletonData Bake()
    {
        Slot[] slots = [.. doll.Places.Select(SlotOf)];
        return new(doll.Name,
            [.. rig.Joints.Select(j => new Bone(j.Name, j.Parent, (j.Parent < 0 ? j.Drawn : j.Drawn - rig.Joints[j.Parent].Drawn) * unit))],
            slots,
            [.. script.Animations.Values.Select(a =>
                Checked(a.Whole(script) with { Walk = a.Walk?.For(rig.LegSize, script.Pace) }, slots))]);
    }

    Slot SlotOf(DollPart[] parts)
    {
        var place = Matrix3x2.CreateScale(rig.IsMirrored ? -scale : scale, scale);
        var own = parts.SelectMany(p => p.CanBlink ? new[] { p.Id, p.Id + "_blink" } : [p.Id])
            .Select(name => new Attachment(name, $"{doll.Name}/{name}", place));
        var first = parts[0];
        return new Slot(parts.Length > 1 ? "face" : first.Id, rig.Find(first.Id), [.. own], first.Hidden ? Slot.Empty : 0, GripOf(first, place));
    }

    Matrix3x2 GripOf(DollPart part, Matrix3x2 place)
    {
        if (!script.Grips.TryGetValue(part.Id, out var grip)) return place;
        return (grip.Mirrored ? Matrix3x2.CreateScale(-1, 1) : Matrix3x2.Identity)
            * Matrix3x2.CreateRotation(-grip.Turn * MathF.PI / 180) * place
            * Matrix3x2.CreateTranslation((rig.Seen(grip.At) - rig.Seen(part.Pivot)) * unit);
    }

    AnimationData Checked(Animation animation, Slot[] slots)
    {
        try
        {
            return BakeAnimation(animation, slots);
        }
        catch (OverflowException)
        {
            throw new InvalidDataException($"animation {animation.Name}: a part turns too far; does a weapon go round against its arm?");
        }
    }

    AnimationData BakeAnimation(Animation animation, Slot[] slots)
    {
        var frames = Poser.Pose(rig, script, animation);
        Unwind(frames);
        new Trailing(rig, script, animation, frames).Run();
        var rows = new RowWriter(frames.Count);
        var bones = rig.Joints.Select((_, j) => new BoneColumns(
            rows.Add(f => frames[f].Turn[j], 0, AnimationData.TurnSteps),
            rows.Add(f => frames[f].Shift[j].X * unit, 0, AnimationData.MoveSteps),
            rows.Add(f => frames[f].Shift[j].Y * unit, 0, AnimationData.MoveSteps),
            rows.Add(f => frames[f].Size[j].X, 1, AnimationData.ScaleSteps),
            rows.Add(f => frames[f].Size[j].Y, 1, AnimationData.ScaleSteps))).ToArray();
        var shown = slots.Select(slot => new SlotColumns(
            rows.Add(f => PictureAt(animation, slot, f), 0, 1),
            rows.Add(f => frames[f].Alpha[slot.Bone], 1, AnimationData.ScaleSteps))).ToArray();
        return new AnimationData
        {
            Name = animation.Name, Frames = animation.Frames, Stride = (animation.Walk?.Stride ?? 0) * unit, Bones = bones, Slots = shown,
            Events = [.. animation.Events.OrderBy(e => e.Frame)
                .Select(e => new AnimationEvent((float)e.Frame / AnimationData.FrameRate, e.Name))],
            Width = rows.Width, Rows = rows.Rows(),
        };
    }

    /// <summary>The slot's first picture, or the one asked for; with closed eyes where it has them and blinks.</summary>
    static float PictureAt(Animation animation, Slot slot, int frame)
    {
        var asked = animation.Pictures.FindAll(p => p.Part == slot.Name && frame >= p.From && frame < p.To);
        var name = asked.FindLast(p => p.Picture != "blink") is { Picture: { } other } ? $"{slot.Name}_{other}" : slot.Own[0].Name;
        var open = Array.FindIndex(slot.Own, a => a.Name == name);
        if (open < 0) throw new InvalidDataException($"animation {animation.Name}: there is no picture \"{name}\"");
        var closed = asked.Exists(p => p.Picture == "blink") ? Array.FindIndex(slot.Own, a => a.Name == name + "_blink") : -1;
        return Math.Max(open, closed);
    }

    /// <summary>Between two frames a joint turns the short way; over all of them it stays near none, as rows hold little more than a turn.</summary>
    static void Unwind(List<PosedFrame> frames)
    {
        for (var j = 0; j < frames[0].Turn.Length; j++)
        {
            for (var f = 1; f < frames.Count; f++) frames[f].Turn[j] -= WholeTurns(frames[f].Turn[j] - frames[f - 1].Turn[j]);
            var most = WholeTurns(frames.Average(f => f.Turn[j]));
            foreach (var frame in frames) frame.Turn[j] -= most;
        }
    }

    static float WholeTurns(float angle) => MathF.Tau * MathF.Round(angle / MathF.Tau);
}
