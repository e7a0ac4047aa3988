using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Shows what the player has received: opened with its lines.</summary>
public sealed class Pop_Reward : UIObject
{
    const int Columns = 6, MostRows = 2;

    static readonly Vector2 cell = new(128, 156);

    ScrollView scroll;
    Grid root;

    protected override void Build() => this.With(
        PopupFrame(Say("For the road", "길에 보탬"), "gift", Close).With(
            scroll = Scroll(root = Part<Grid>(g => (g.Cell, g.Gap) = (cell, new Vector2(8)))),
            PrimaryButton(Say(21000), Close).Width(208)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var _info = param as List<UIItemInfo> ?? [];
        root.Columns = Math.Clamp(_info.Count, 1, Columns);
        root.Show(_info, (PopRewardElement row, UIItemInfo info) => row.SetData(info));
        var rows = Math.Clamp((_info.Count + Columns - 1) / Columns, 1, MostRows);
        scroll.Size(root.Columns * (cell.X + 8) - 8, rows * (cell.Y + 8) - 8);
    }
}

/// <summary>One of its lines: a thing, how many, and what it is called.</summary>
public sealed class PopRewardElement : Component
{
    ItemSlot slot;
    Label txtName;

    protected override void Build() => this.With(
        slot = ItemSlot(96).At(Align.Top, 0, 4),
        txtName = Label("", Theme.Text).Size(124, 44).Aligned(Align.Top).At(Align.Top, 0, 108));

    public void SetData(UIItemInfo info)
    {
        slot.Show(info.sprite, 1);
        txtName.Text = info.name;
        if (info.kind != RewardBox.Kind.userbuff) slot.Corner = $"x {info.count}";
        else if (int.TryParse(info.count, out var seconds)) slot.Corner = TimeTools.MakeTimeText(0, 0, seconds, 0);
        else Log.to.E("{0} to int Parse Error", info.count);
    }
}
