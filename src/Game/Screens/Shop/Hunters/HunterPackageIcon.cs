/*
 * Draws the hunters' faces and keeps the choice among them; Choose settles on a slot, redraws the
 * row and raises Chosen, from which HunterPackage updates the packages below.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIShop;

/// <summary>The faces to choose from.</summary>
public sealed class HunterPackageIcon() : PackageTab<HunterInfo.Data>(UIDataKind.HunterInfo)
{
    /// <summary>
    /// Kept for Choose, which redraws from it, so Show must have run before.
    /// </summary>
    HunterInfo.Data data;
    string? chosen;
    Row faces;

    public event Action<string, bool>? Chosen;

    protected override void Build() => this.With(faces = Row(gap: 4).At(Align.Top, 0, 20));

    protected override void Show(HunterInfo.Data data)
    {
        this.data = data;
        faces.Show(data.slots, (HunterFace face, HunterInfo.Slot slot) =>
        {
            face.Size(68, 68).HasNoti = face.HasPlace = false;
            face.Show(slot.hunterID, isChosen: slot.hunterID == chosen, () => Choose(slot.hunterID));
        });
    }

    /// <summary>Chooses a hunter; null stands for the first of them.</summary>
    public void Choose(string? hunterId)
    {
        // An id that isn't in the list leads to the first slot just as null does; the list must
        // not be empty.
        var slot = data.slots.Find(slot => slot.hunterID == hunterId) ?? data.slots[0];
        chosen = slot.hunterID;
        // Comes after chosen is set, because Show compares each slot with it.
        Show(data);
        Chosen?.Invoke(slot.hunterID, slot.isHave);
    }
}
