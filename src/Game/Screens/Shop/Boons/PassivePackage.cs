/*
 * Keeps one list of boon infos, made in Build, and shows it as a grid of two columns. Enabling the
 * tab starts the refreshing, each second and on REFRESH_SCROLLVIEW.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UIShop.Shelves;

namespace LanternMarch.UIShop;

/// <summary>The shop's tab of boons. Some of them run out, so it reads the record each second.</summary>
public sealed class PassivePackage : Component
{
    List<PassivePack.Info> slots;
    Grid items;

    protected override void Build()
    {
        slots = PassivePack.Db.MakeInfoList();
        this.With(Shelf(items = Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (2, new Vector2(422, Shelves.RowHeight), new Vector2(Shelves.Gap)))));
    }

    protected override void OnEnable()
    {
        this.MoveToOrigin();
        this.Hear(Constant.EVENT.REFRESH_SCROLLVIEW, Refresh);
        StartRoutine(Boons.EachSecond(Refresh));
    }

    void Refresh()
    {
        foreach (var slot in slots) slot.Refresh();
        // Infos are refreshed first, since offers are made from them. The first open offer in list
        // order is lit; if none is open, lit is null and no row matches.
        var lit = slots.Find(slot => slot.MakeOffer().isOpen);
        items.Show(slots, (PassivePackageElement element, PassivePack.Info slot) => element.Refresh(slot, isLit: slot == lit));
    }
}
