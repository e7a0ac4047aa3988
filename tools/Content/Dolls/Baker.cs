/*
 * Turns a doll and its AnimationScript into SkeletonData: bones from the rig's joints, slots from
 * the places, and an AnimationData for each animation. Bake makes the slots first, because an
 * animation refers to its pictures by their index in a slot. Each animation is made whole, posed
 * frame by frame, unwound, passed through Trailing and written as columns by a RowWriter. The
 * slots keep the order of places, and BakeAnimation relies on that when it pairs them by index.
 */
using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Makes a skeleton out of a doll and what the animation files say of it.</summary>
sealed class Baker(Doll doll, AnimationScript script, float scale)
{
    /// <summary>A slot's name, and the parts that take turns in it by their names there.</summary>
    sealed record Place(string Slot, (string Name, DollPart Part)[] Pieces);

    readonly Rig rig = new(doll, script);
    readonly Place[] places = [.. PlacesOf(doll, script)];

    /// <summary>World units in one pixel of the doll.</summary>
    readonly float unit = scale / Sprite.PixelsPerUnit;

    public SkeletonData Bake()
    {
        Slot[] slots = [.. places.Select(SlotOf)];
        // A bone is placed relative to its parent: drawn at (10, 30) on a parent at (10, 20), it
        // gets (0, 10) times unit. The walk is fitted to legs and pace here, so that posing and
        // the baked stride use the same lengths.
        return new(doll.Name,
            [.. rig.Joints.Select(j => new Bone(j.Name, j.Parent, (j.Parent < 0 ? j.Drawn : j.Drawn - rig.Joints[j.Parent].Drawn) * unit))],
            slots,
            [.. script.Animations.Values.Select(a =>
                Checked(a.Whole(script) with { Walk = a.Walk?.For(rig.LegSize, script.Pace) }, slots))]);
    }

    static IEnumerable<Place> PlacesOf(Doll doll, AnimationScript script)
    {
        foreach (var parts in doll.Places)
        {
            // Without a matching outfit the default pair comes back, whose value is null. An
            // outfit yields its slot only at its first piece, so that piece decides the slot's
            // position in the order and the places of the others yield nothing.
            var (slot, outfit) = script.Outfits.FirstOrDefault(o => o.Value.Contains(parts[0].Id));
            if (outfit == null) yield return new(parts.Length > 1 ? "face" : parts[0].Id, [.. parts.Select(p => (p.Id, p))]);
            else if (outfit[0] == parts[0].Id)
                yield return new(slot, [.. outfit.Select((piece, i) => (Numbered(slot, i), doll.Parts.First(p => p.Id == piece)))]);
        }
    }

    /// <summary>An outfit's first piece is named like its slot, "hair_01", and the others count on from there.</summary>
    static string Numbered(string slot, int piece) => $"{slot[..^2]}{int.Parse(slot[^2..], CultureInfo.InvariantCulture) + piece:00}";

    Slot SlotOf(Place place)
    {
        var size = Matrix3x2.CreateScale(rig.IsMirrored ? -scale : scale, scale);
        var first = place.Pieces[0].Part;
        var own = new List<Attachment>();
        foreach (var (name, part) in place.Pieces)
        {
            own.Add(new(name, $"{doll.Name}/{part.Id}", size));
            // The closed picture comes right after its open one, so a piece's number is not its
            // index; PictureAt searches by name.
            if (part.CanBlink) own.Add(new(name + "_blink", $"{doll.Name}/{part.Id}_blink", size));
        }
        return new Slot(place.Slot, rig.Find(first.Id), [.. own], first.Hidden ? Slot.Empty : 0, GripOf(first, size));
    }

    Matrix3x2 GripOf(DollPart part, Matrix3x2 place)
    {
        // A part without a grip returns place unchanged, and by that FigurePainter.Draw tells
        // which slots can hold a weapon.
        if (!script.Grips.TryGetValue(part.Id, out var grip)) return place;
        // The matrices apply from left to right: mirror, turn, scale, then move from the pivot to
        // the grip. The angle is negated because Turn counts clockwise.
        return (grip.Mirrored ? Matrix3x2.CreateScale(-1, 1) : Matrix3x2.Identity)
            * Matrix3x2.CreateRotation(-grip.Turn * MathF.PI / 180) * place
            * Matrix3x2.CreateTranslation((rig.Seen(grip.At) - rig.Seen(part.Pivot)) * unit);
    }

    /// <summary>
    /// Adds the animation's name to what goes wrong while baking. Whole has run before this is
    /// called and names the animation in its own message.
    /// </summary>
    AnimationData Checked(Animation animation, Slot[] slots)
    {
        try
        {
            return BakeAnimation(animation, slots);
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"animation {animation.Name}: {e.Message}", e);
        }
        catch (OverflowException)
        {
            throw new InvalidDataException($"animation {animation.Name}: a part turns too far; does a weapon go round against its arm?");
        }
    }

    AnimationData BakeAnimation(Animation animation, Slot[] slots)
    {
        var frames = Poser.Pose(rig, script, animation);
        // Comes before Trailing, which thus gets angles without jumps of whole turns between
        // frames.
        Unwind(frames);
        new Trailing(rig, script, animation, frames).Run();
        var rows = new RowWriter(frames.Count);
        // ToArray, here and for the slots, adds the columns at once, so all are in before
        // rows.Width and rows.Rows() are read.
        var bones = rig.Joints.Select((_, j) => new BoneColumns(
            rows.Add(f => frames[f].Turn[j], 0, AnimationData.TurnSteps),
            rows.Add(f => frames[f].Shift[j].X * unit, 0, AnimationData.MoveSteps),
            rows.Add(f => frames[f].Shift[j].Y * unit, 0, AnimationData.MoveSteps),
            rows.Add(f => frames[f].Size[j].X, 1, AnimationData.ScaleSteps),
            rows.Add(f => frames[f].Size[j].Y, 1, AnimationData.ScaleSteps))).ToArray();
        var shown = slots.Select((slot, i) => new SlotColumns(
            rows.Add(f => PictureAt(Asked(animation, places[i], f), slot), 0, 1),
            rows.Add(f => Asked(animation, places[i], f).Contains("none") ? 0 : frames[f].Alpha[slot.Bone], 1, AnimationData.ScaleSteps))).ToArray();
        // Whole appends the events of parts behind the animation's own, so they need sorting; the
        // sort is stable and keeps the order within a frame.
        return new AnimationData
        {
            Name = animation.Name, Frames = animation.Frames, Stride = (animation.Walk?.Stride ?? 0) * unit, Bones = bones, Slots = shown,
            Events = [.. animation.Events.OrderBy(e => e.Frame)
                .Select(e => new AnimationEvent((float)e.Frame / AnimationData.FrameRate, e.Name))],
            Width = rows.Width, Rows = rows.Rows(),
        };
    }

    /// <summary>What the animation wants to see in a place at a frame, besides the first picture.</summary>
    static List<string> Asked(Animation animation, Place place, int frame) =>
        [.. animation.Pictures.Where(p => frame >= p.From && frame < p.To && IsOf(place, p.Part)).Select(p => p.Picture)];

    static bool IsOf(Place place, string part) => place.Slot == part || Array.Exists(place.Pieces, piece => piece.Part.Id == part);

    /// <summary>The slot's first picture, or the one asked for; with closed eyes where it has them and blinks.</summary>
    static float PictureAt(List<string> asked, Slot slot)
    {
        // The last picture asked for wins, so one from a part played within the animation beats
        // the animation's own. In the slot "face", "talk" becomes "face_talk".
        var name = asked.FindLast(picture => picture is not ("blink" or "none")) is { } other ? $"{slot.Name}_{other}" : slot.Own[0].Name;
        var open = Array.FindIndex(slot.Own, a => a.Name == name);
        if (open < 0) throw new InvalidDataException($"there is no picture \"{name}\"");
        var closed = asked.Contains("blink") ? Array.FindIndex(slot.Own, a => a.Name == name + "_blink") : -1;
        // A closed picture lies behind its open one, so the larger index is the closed one if
        // found: 0 and 1 give 1, while 0 and -1 keep 0.
        return Math.Max(open, closed);
    }

    /// <summary>Lets joints turn the shorter way from frame to frame, with angles around 0, as a row holds little more than a turn.</summary>
    static void Unwind(List<PosedFrame> frames)
    {
        for (var j = 0; j < frames[0].Turn.Length; j++)
        {
            // Goes forwards, as each frame is compared with one already corrected: after 3.0, an
            // angle of -3.0 becomes about 3.28.
            for (var f = 1; f < frames.Count; f++) frames[f].Turn[j] -= WholeTurns(frames[f].Turn[j] - frames[f - 1].Turn[j]);
            // Takes the same whole turns off all frames, which leaves the steps between them as
            // they are; an average of 7.0 becomes about 0.72.
            var most = WholeTurns(frames.Average(f => f.Turn[j]));
            foreach (var frame in frames) frame.Turn[j] -= most;
        }
    }

    /// <summary>
    /// The multiple of a full turn nearest to the angle: 3 gives 0, 4 gives about 6.28.
    /// </summary>
    static float WholeTurns(float angle) => MathF.Tau * MathF.Round(angle / MathF.Tau);
}
