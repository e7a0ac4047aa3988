using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UIShop.Shelves;

namespace LanternMarch.UIShop;

/// <summary>The bundles below each other. The first that can be bought is lit.</summary>
public sealed class SpecialPackage() : PackageTab<SpecialPack.Data>(UIDataKind.SpecialPack)
{
    Column slots;

    protected override void Build() => this.With(Shelf(slots = Column(Shelves.Gap)));

    protected override void Show(SpecialPack.Data data)
    {
        var lit = data.slots.Find(slot => slot.product.offer.isOpen);
        slots.Show(data.slots, (SpecialPackElement element, Pack slot) => element.Setting(slot, isLit: slot == lit));
    }
}
