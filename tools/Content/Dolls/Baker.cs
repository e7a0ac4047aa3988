using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Makes a skeleton out of a doll and what the animation files say of it.</summary>
sealed class Baker(Doll doll, AnimationScript script, float scale)
{
    readonly Rig rig = new(doll, script);

    /// <summary>Each has a slot. Other pieces of an outfit share the first one's.</summary>
    readonly DollPart[] parts = [.. doll.Parts.Where(p => !script.Outfits.Values.Any(o => o.Skip(1).Contains(p.Id)))];

    /// <summary>World units in one pixel of the doll.</summary>
    readonly float unit = scale / Sprite.PixelsPerUnit;

    public SkeletonData Bake() => new(doll.Name,
        [.. rig.Joints.Select(j => new Bone(j.Name, j.Parent, (j.Parent < 0 ? j.Drawn : j.Drawn - rig.Joints[j.Parent].Drawn) * unit))],
        [.. parts.Select(SlotOf)],
        [.. script.Animations.Values.Select(a => Checked(a.Whole(script) with { Walk = a.Walk?.For(rig.LegSize, script.Pace) }))]);

    Slot SlotOf(DollPart part)
    {
        var place = Matrix3x2.CreateScale(rig.IsMirrored ? -scale : scale, scale);
        List<Attachment> own = [new(part.Id, $"{doll.Name}/{part.Id}", place)];
        if (part.CanBlink) own.Add(new("blink", $"{doll.Name}/{part.Id}_blink", place));
        var (name, outfit) = script.Outfits.FirstOrDefault(o => o.Value[0] == part.Id);
        if (outfit != null) own = [.. outfit.Select((piece, i) => new Attachment(Numbered(name, i), $"{doll.Name}/{piece}", place))];
        return new Slot(name ?? part.Id, rig.Find(part.Id), [.. own], part.Hidden ? Slot.Empty : 0, GripOf(part, place));
    }

    /// <summary>An outfit's first piece is named like its slot, "hair_01", and the others count on from there.</summary>
    static string Numbered(string slot, int piece) => $"{slot[..^2]}{int.Parse(slot[^2..], CultureInfo.InvariantCulture) + piece:00}";

    Matrix3x2 GripOf(DollPart part, Matrix3x2 place)
    {
        if (!script.Grips.TryGetValue(part.Id, out var grip)) return place;
        return (grip.Mirrored ? Matrix3x2.CreateScale(-1, 1) : Matrix3x2.Identity)
            * Matrix3x2.CreateRotation(-grip.Turn * MathF.PI / 180) * place
            * Matrix3x2.CreateTranslation((rig.Seen(grip.At) - rig.Seen(part.Pivot)) * unit);
    }

    AnimationData Checked(Animation animation)
    {
        try
        {
            return BakeAnimation(animation);
        }
        catch (OverflowException)
        {
            throw new InvalidDataException($"animation {animation.Name}: a part turns too far; does a weapon go round against its arm?");
        }
    }

    AnimationData BakeAnimation(Animation animation)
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
        var slots = parts.Select(part => new SlotColumns(
            rows.Add(f => PictureAt(animation, part, f), 0, 1),
            rows.Add(f => Shows(animation, part, "none", f) ? 0 : frames[f].Alpha[rig.Find(part.Id)], 1, AnimationData.ScaleSteps))).ToArray();
        return new AnimationData
        {
            Name = animation.Name, Frames = animation.Frames, Stride = (animation.Walk?.Stride ?? 0) * unit, Bones = bones, Slots = slots,
            Events = [.. animation.Events.OrderBy(e => e.Frame)
                .Select(e => new AnimationEvent((float)e.Frame / AnimationData.FrameRate, e.Name))],
            Width = rows.Width, Rows = rows.Rows(),
        };
    }

    static float PictureAt(Animation animation, DollPart part, int frame) =>
        part.CanBlink && Shows(animation, part, "blink", frame) ? 1 : 0;

    static bool Shows(Animation animation, DollPart part, string picture, int frame) =>
        animation.Pictures.Exists(p => p.Part == part.Id && p.Picture == picture && frame >= p.From && frame < p.To);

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
