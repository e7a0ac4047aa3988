using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// What all figures of one kind share; it never changes. Lengths are world units seen from the ground point between
/// the feet, y upwards, the figure facing right.
/// </summary>
public sealed class SkeletonData(string name, Bone[] bones, Slot[] slots, AnimationData[] animations)
{
    readonly Dictionary<string, AnimationData> byName = animations.ToDictionary(a => a.Name);

    public string Name { get; } = name;

    /// <summary>A bone comes after the one it hangs on.</summary>
    public IReadOnlyList<Bone> Bones { get; } = bones;

    /// <summary>In drawing order, the farthest first.</summary>
    public IReadOnlyList<Slot> Slots { get; } = slots;
    public IReadOnlyList<AnimationData> Animations { get; } = animations;

    internal readonly Bone[] BoneList = bones;
    internal readonly Slot[] SlotList = slots;

    /// <summary>The bone's place in the list, or -1.</summary>
    public int FindBone(string name)
    {
        // Fights ask all the time, and a lambda would allocate with each call.
        for (var i = 0; i < BoneList.Length; i++)
            if (BoneList[i].Name == name) return i;
        return -1;
    }

    /// <summary>The slot's place in the list, or -1.</summary>
    public int FindSlot(string name) => Array.FindIndex(SlotList, s => s.Name == name);

    public AnimationData? FindAnimation(string name) => byName.GetValueOrDefault(name);

    public AnimationData Animation(string name) => FindAnimation(name)
        ?? throw new ArgumentException($"Skeleton \"{Name}\" has no animation \"{name}\"; it has {string.Join(", ", byName.Keys)}");
}

/// <summary>Joint is where the bone turns, seen from its parent's joint. The root has parent -1.</summary>
public sealed record Bone(string Name, int Parent, Vector2 Joint);

/// <summary>
/// A place in the drawing order where one picture shows at a time. Grip is where a sprite lies that is not among the
/// slot's own pictures, such as an equipped weapon.
/// </summary>
public sealed record Slot(string Name, int Bone, Attachment[] Own, int First, Matrix3x2 Grip)
{
    /// <summary>The slot's place among its own pictures that stands for "nothing".</summary>
    public const int Empty = -1;

    internal int Find(string attachment)
    {
        for (var i = 0; i < Own.Length; i++)
            if (Own[i].Name == attachment) return i;
        return Empty;
    }
}

/// <summary>A picture for a slot: the sprite's pivot is laid on the bone's joint and placed from there.</summary>
public sealed record Attachment(string Name, string Sprite, Matrix3x2 Place);
