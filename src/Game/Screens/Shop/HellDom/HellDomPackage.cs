/*
 * Shows a HellDomElement for each slot and picks the one product to light among them.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIShop;

/// <summary>The shop's first tab: the merchant's own two boxes, side by side.</summary>
public sealed class HellDomPackage() : PackageTab<HelldomPack.Data>(UIDataKind.HelldomPack)
{
    Row slots;

    protected override void Build() => this.With(slots = Row(gap: 16).Fill(Shelves.Edge));

    protected override void Show(HelldomPack.Data data)
    {
        // Looks box by box, the ten before the single: if the first box's ten is closed but its
        // single open, that single is lit, even when the second box's ten is open.
        var lit = data.slots.SelectMany(slot => new[] { slot.x10, slot.x1 }).FirstOrDefault(product => product.offer.isOpen);
        slots.Show(data.slots, (HellDomElement element, HelldomPack.Slot slot) => element.Setting(slot, lit));
    }
}
