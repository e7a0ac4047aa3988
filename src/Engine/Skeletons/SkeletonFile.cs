using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace LanternMarch.Engine;

/// <summary>All skeletons of the game in one file, laid out so that most of it is copied as it lies.</summary>
public static class SkeletonFile
{
    const int Format = 1;

    public static IReadOnlyDictionary<string, SkeletonData> Read(string file)
    {
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)), Encoding.UTF8);
        var format = reader.ReadInt32();
        if (format != Format)
            throw new InvalidDataException($"{file}: skeleton format {format}, expected {Format}; build the content anew");
        return Many(reader, ReadSkeleton).ToDictionary(s => s.Name);
    }

    static SkeletonData ReadSkeleton(BinaryReader r) => new(r.ReadString(), Many(r, ReadBone), Many(r, ReadSlot), Many(r, ReadAnimation));

    static Bone ReadBone(BinaryReader r) => new(r.ReadString(), r.ReadInt16(), new Vector2(r.ReadSingle(), r.ReadSingle()));

    static Slot ReadSlot(BinaryReader r) =>
        new(r.ReadString(), r.ReadInt16(), Many(r, ReadAttachment), r.ReadInt16(), ReadPlace(r));

    static Attachment ReadAttachment(BinaryReader r) => new(r.ReadString(), r.ReadString(), ReadPlace(r));

    static Matrix3x2 ReadPlace(BinaryReader r) => Block<Matrix3x2>(r)[0];

    static AnimationData ReadAnimation(BinaryReader r) => new()
    {
        Name = r.ReadString(),
        Frames = r.ReadInt32(),
        Width = r.ReadInt32(),
        Stride = r.ReadSingle(),
        Events = Many(r, e => new AnimationEvent(e.ReadSingle(), e.ReadString())),
        Bones = Block<BoneColumns>(r),
        Slots = Block<SlotColumns>(r),
        Rows = Block<short>(r),
    };

    static T[] Many<T>(BinaryReader r, Func<BinaryReader, T> one)
    {
        var all = new T[r.ReadInt32()];
        for (var i = 0; i < all.Length; i++) all[i] = one(r);
        return all;
    }

    static T[] Block<T>(BinaryReader r) where T : unmanaged
    {
        var all = new T[r.ReadInt32()];
        r.BaseStream.ReadExactly(MemoryMarshal.AsBytes(all.AsSpan()));
        return all;
    }

    public static void Write(Stream stream, IReadOnlyCollection<SkeletonData> skeletons)
    {
        using var w = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        w.Write(Format);
        WriteMany(w, skeletons, WriteSkeleton);
    }

    static void WriteSkeleton(BinaryWriter w, SkeletonData s)
    {
        w.Write(s.Name);
        WriteMany(w, s.BoneList, (w, b) => { w.Write(b.Name); w.Write((short)b.Parent); w.Write(b.Joint.X); w.Write(b.Joint.Y); });
        WriteMany(w, s.SlotList, WriteSlot);
        WriteMany(w, s.Animations, WriteAnimation);
    }

    static void WriteSlot(BinaryWriter w, Slot s)
    {
        w.Write(s.Name);
        w.Write((short)s.Bone);
        WriteMany(w, s.Own, (w, a) => { w.Write(a.Name); w.Write(a.Sprite); WriteBlock(w, [a.Place]); });
        w.Write((short)s.First);
        WriteBlock(w, [s.Grip]);
    }

    static void WriteAnimation(BinaryWriter w, AnimationData a)
    {
        w.Write(a.Name);
        w.Write(a.Frames);
        w.Write(a.Width);
        w.Write(a.Stride);
        WriteMany(w, a.Events, (w, e) => { w.Write(e.Time); w.Write(e.Name); });
        WriteBlock(w, a.Bones);
        WriteBlock(w, a.Slots);
        WriteBlock(w, a.Rows);
    }

    static void WriteMany<T>(BinaryWriter w, IReadOnlyCollection<T> all, Action<BinaryWriter, T> one)
    {
        w.Write(all.Count);
        foreach (var item in all) one(w, item);
    }

    static void WriteBlock<T>(BinaryWriter w, T[] all) where T : unmanaged
    {
        w.Write(all.Length);
        w.Write(MemoryMarshal.AsBytes(all.AsSpan()));
    }
}
