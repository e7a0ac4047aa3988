using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A picture of a figure: the sprite's pivot lies on Place's origin, in the figure's own space.</summary>
public struct PosedSprite
{
    public string Sprite;
    public Matrix3x2 Place;
    public float Alpha;
}

/// <summary>The drawn half of a figure: where each of its pictures lies at this moment.</summary>
public sealed class SkeletonPose(SkeletonState state)
{
    readonly Matrix3x2[] places = new Matrix3x2[state.Data.Bones.Count];
    readonly PosedSprite[] sprites = new PosedSprite[state.Data.Slots.Count];

    /// <summary>Works the pose out anew. What is returned is the farthest first, and good until the next call.</summary>
    public ReadOnlySpan<PosedSprite> Now()
    {
        var moment = state.Animation == null ? default : state.Animation.At(state.Time);
        PlaceBones(moment);
        var count = 0;
        for (var i = 0; i < sprites.Length; i++)
            if (Show(i, moment, ref sprites[count])) count++;
        return sprites.AsSpan(0, count);
    }

    void PlaceBones(in Moment moment)
    {
        var bones = state.Data.BoneList;
        for (var i = 0; i < bones.Length; i++)
        {
            var local = state.Local(i, moment);
            places[i] = bones[i].Parent < 0 ? local : local * places[bones[i].Parent];
        }
    }

    bool Show(int index, in Moment moment, ref PosedSprite sprite)
    {
        var slot = state.Data.SlotList[index];
        ref readonly var held = ref state.HeldBy(index);
        sprite.Alpha = state.Animation?.Alpha(index, moment) ?? 1;
        if (held.Other != null)
        {
            (sprite.Sprite, sprite.Place) = (held.Other, slot.Grip * places[slot.Bone]);
            return sprite.Alpha > 0;
        }
        // An empty slot stays empty: an animation may change what shows, not dress the figure.
        var own = held.Own == Slot.Empty ? Slot.Empty : state.Animation?.Picture(index, held.Own, moment) ?? held.Own;
        if (own == Slot.Empty) return false;
        (sprite.Sprite, sprite.Place) = (slot.Own[own].Sprite, slot.Own[own].Place * places[slot.Bone]);
        return sprite.Alpha > 0;
    }
}
