using System.Numerics;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A tab of the market, or a part of one: slides in whenever it opens, and shows its view model until it closes.</summary>
public abstract class PackageTab<T>(UIDataKind kind) : UIDataHan where T : class, IUIData
{
    protected override void OnEnable()
    {
        UIDataOpen(kind, Refresh);
        Refresh(kind.GetData());
        this.MoveToOrigin();
    }

    protected override void OnDisable() => UIDataClose(kind, Refresh);

    public override void Refresh(IUIData? data)
    {
        if (data is T shown) Show(shown);
    }

    protected abstract void Show(T data);
}

static class Shelves
{
    /// <summary>All shelves begin at the same place, and four rows of the market fill its panel.</summary>
    internal const float Edge = 24, RowHeight = 123, Gap = 8;

    /// <summary>A list that scrolls, for rows that the panel can't hold all at once.</summary>
    internal static Rect Shelf(Component rows)
    {
        ScrollView list;
        return Area().Fill().With(
            list = Scroll(rows).Fill(Edge, Edge, 36, Edge),
            ScrollBar(list).Dock(Align.Right, 12, top: Edge, right: 14, bottom: Edge));
    }

    /// <summary>A note that purchases are only tests. It stands wherever something is sold for money.</summary>
    internal static Image TestPurchases() => Piece("hud_panel").Size(320, 40).With(
        Label(Say("Test purchases: no money is taken", "시험 결제입니다. 실제로 돈이 나가지 않습니다."), Theme.Small).At(Align.Centre));

    /// <summary>Slides a tab in from beyond the right edge of the panel, which must hide what stands out of it.</summary>
    internal static void MoveToOrigin(this Component tab) =>
        tab.Object.Rect.ShiftTo(Vector2.Zero, 1).From(new Vector2(1000, 0)).Ease(Ease.OutQuart);
}
