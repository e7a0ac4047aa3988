/*
 * Lists the attendance pages and lets the player claim the one that is due. Show passes the
 * model's packs to the list, and each UI_AttendanceElement draws itself from its pack and the
 * shared data. A press goes straight to the receivePackage delegate in the model's Db with the
 * page's box ID.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UIShop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIEvent;

/// <summary>The attendance book, scrolled to the day that is claimed next.</summary>
public sealed class UI_HellAttendanceReward() : PackageTab<AttendanceReward.Data>(UIDataKind.AttendanceReward)
{
    LongList _content;

    protected override void Build() => this.With(Shelves.Shelf(_content = LongList(rowHeight: 81, Shelves.Gap)));

    protected override void OnEnable()
    {
        base.OnEnable();
        var (data, last) = (AttendanceReward.Db, AttendanceReward.Db.packts.Count - 1);
        // Rows count from 0. If day 4 can be claimed, it scrolls to row 3; if day 3 was claimed
        // and day 4 must wait, to row 2, the page just received. Waiting for day 1 means that
        // there is no earlier page, so it goes to the last row.
        _content.ScrollTo(data.isReceivePossible ? data.dayCount - 1 : data.dayCount > 1 ? data.dayCount - 2 : last);
    }

    protected override void Show(AttendanceReward.Data data) =>
        _content.Show(data.packts, (UI_AttendanceElement element, AttendanceReward.Pack pack) => element.SetRewardData(data, pack));
}

/// <summary>A day's page. Today's is lit.</summary>
public sealed class UI_AttendanceElement : Component
{
    Opacity opacity;
    Image frame, _complete;
    Label txtDayCount;
    Row things;
    TextButton _btnReceive;
    string itemBoxId = "";

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        this.With(
            frame = RowFrame().Fill(),
            txtDayCount = Label("", Theme.ScreenTitle).At(Align.Left, 24),
            things = Row(gap: 4).At(Align.Left, 70),
            _complete = Piece("checkbox_on").At(Align.Right, 68),
            _btnReceive = PrimaryButton(Say(1007050), OnClickReward).Size(140, 56).At(Align.Right, 14));
    }

    void OnClickReward() => AttendanceReward.Db.receivePackage(itemBoxId);

    public void SetRewardData(AttendanceReward.Data data, AttendanceReward.Pack pack)
    {
        itemBoxId = pack.itemBoxId;
        txtDayCount.Text = $"{pack.day}";
        things.Show(pack.slots, (NamedAmount thing, UIItemInfo info) => thing.Show(info.sprite, info.name, $"x {info.count}"));
        // The number alone isn't enough: once day 3 is claimed, dayCount is already 4, but that
        // page must stay unlit until it can be claimed.
        var isToday = data.isReceivePossible && data.dayCount == pack.day;
        frame.Sprite = Sprite(isToday ? "list_row_on" : "list_row");
        _btnReceive.Object.SetActive(isToday);
        _complete.Object.SetActive(pack.isReceived);
        opacity.Value = pack.isReceived ? 0.5f : 1;
    }
}
