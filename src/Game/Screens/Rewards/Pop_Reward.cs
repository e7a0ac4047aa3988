using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// Shows what the player has received, a list of UIItemInfo. One or two plain amounts need no press: they fly to their counter.
/// </summary>
public sealed class Pop_Reward : UIObject
{
    const int Columns = 6, MostRows = 2;
    const float SecondsToSee = 1, SecondsToFly = 0.4f;

    static readonly Vector2 cell = new(128, 156);

    PopupFrame frame;
    ScrollView scroll;
    Grid root;
    Row gift;
    CanvasGroup touches;

    protected override void Build()
    {
        touches = Object.Add<CanvasGroup>();
        this.With(
            frame = PopupFrame(Say("For the road", "노잣돈"), "gift", Close).With(
                scroll = Scroll(root = Part<Grid>(g => (g.Cell, g.Gap) = (cell, new Vector2(8)))),
                PrimaryButton(Say(21000), Close).Width(208)),
            // Only the end of the procession stands there. Elsewhere it would cover what somebody says, shouts or hints.
            gift = Row(gap: 8).Padding(8, 4, 8, 4).Also<Row, Image>(i => i.Sprite = Sprite("inner_panel")).At(Align.TopLeft, 8, 304));
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var _info = param as List<UIItemInfo> ?? [];
        var isSmall = _info.Count is 1 or 2 && _info.TrueForAll(line => line.IsCounted);
        touches.BlocksTouches = !isSmall;
        frame.Appear(!isSmall);
        gift.Appear(isSmall);
        if (isSmall) Fly(_info);
        else Show(_info);
    }

    /// <summary>Small gifts grow where they stand. With the whole screen, they would swing in across the fight, and past the window's edge.</summary>
    public override void PlayOpenAni()
    {
        if (touches.BlocksTouches) base.PlayOpenAni();
        else gift.SwingIn();
    }

    void Show(List<UIItemInfo> _info)
    {
        root.Columns = Math.Clamp(_info.Count, 1, Columns);
        root.Show(_info, (PopRewardElement row, UIItemInfo info) => row.SetData(info));
        var rows = Math.Clamp((_info.Count + Columns - 1) / Columns, 1, MostRows);
        scroll.Size(root.Columns * (cell.X + 8) - 8, rows * (cell.Y + 8) - 8);
    }

    void Fly(List<UIItemInfo> _info)
    {
        uiBlind?.Close();
        gift.Show(_info, (PopRewardElement row, UIItemInfo info) => row.Size(cell.X, cell.Y).SetData(info));
        var counter = uiCanvas!.Object.FindAllDown<CurrencyPill>().Find(pill => pill.Icon.Sprite == _info[0].sprite);
        // Within the interface, which moves on with the camera meanwhile. What has no counter rises and is gone.
        var way = counter == null ? new Vector2(0, 24) : gift.Object.Rect.FromWorld(counter.Icon.Rect.Centre);
        gift.Object.Sequence()
            .Interval(SecondsToSee)
            .Append(gift.Object.Rect.ShiftTo(way, SecondsToFly).Ease(Ease.InQuad))
            .Insert(SecondsToSee, gift.Object.ScaleTo(0.2f, SecondsToFly).Ease(Ease.InQuad))
            .OnDone(Close);
    }
}

/// <summary>A thing that was received: its picture, how many, and its name.</summary>
public sealed class PopRewardElement : Component
{
    ItemSlot slot;
    Label txtName;

    protected override void Build() => this.With(
        slot = ItemSlot(96).At(Align.Top, 0, 4),
        txtName = Label("", Theme.Text.Inked()).Size(124, 44).Aligned(Align.Top).At(Align.Top, 0, 108));

    public void SetData(UIItemInfo info)
    {
        slot.Show(info.sprite, info.Grade);
        txtName.Text = info.name;
        if (info.kind != RewardBox.Kind.userbuff) slot.Corner = $"x {info.count}";
        else if (int.TryParse(info.count, out var seconds)) slot.Corner = TimeTools.MakeTimeText(0, 0, seconds, 0);
        else Log.to.E("{0} to int Parse Error", info.count);
    }
}
