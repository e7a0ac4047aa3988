using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class SkeletonState
{
    /// <summary>What a slot holds: one of its own pictures, or a sprite from elsewhere in its grip.</summary>
    internal struct Held
    {
        public int Own;
        public string? Other;
    }

    readonly Held[] held;

    internal ref readonly Held HeldBy(int slot) => ref held[slot];

    /// <summary>
    /// Puts a picture into a slot: one of the slot's own by name, any sprite into its grip, or nothing. Stays until changed.
    /// False when there is no such slot.
    /// </summary>
    public bool Attach(string slot, string? picture)
    {
        var index = Data.FindSlot(slot);
        if (index < 0) return false;
        var own = string.IsNullOrEmpty(picture) ? Slot.Empty : Data.SlotList[index].Find(picture);
        held[index] = new Held { Own = own, Other = own == Slot.Empty && !string.IsNullOrEmpty(picture) ? picture : null };
        return true;
    }

    /// <summary>Every slot holds again what the figure was drawn with.</summary>
    public void ResetSlots()
    {
        for (var i = 0; i < held.Length; i++) held[i] = new Held { Own = Data.SlotList[i].First };
    }

    /// <summary>The bone's joint in the figure's own space; worked out only when asked for.</summary>
    public Vector2 BonePoint(int bone) => BoneMatrix(bone).Translation;

    /// <summary>The bone's place, turn and scale in the figure's own space.</summary>
    public Matrix3x2 BoneMatrix(int bone)
    {
        var moment = current.Animation == null ? default : current.Animation.At(Time);
        var m = Matrix3x2.Identity;
        for (; bone >= 0; bone = Data.BoneList[bone].Parent) m *= Local(bone, moment);
        return m;
    }

    internal Matrix3x2 Local(int bone, in Moment moment) =>
        current.Animation?.Local(Data.BoneList[bone], bone, moment) ?? Matrix3x2.CreateTranslation(Data.BoneList[bone].Joint);
}
