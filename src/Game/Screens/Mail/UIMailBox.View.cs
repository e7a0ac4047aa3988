/*
 * Lays out the mail popup: two tabs, the list, the button that takes everything, and what stands
 * in for an empty or loading list.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class UIMailBox
{
    TabRow toggleBox;
    ScrollView scroll;
    LongList items;
    TextButton receiveAll;
    Column empty;
    Label nothing;
    /// <summary>
    /// Lies on the same spot as empty, so Refresh keeps that one hidden while this turns.
    /// </summary>
    WaitRing loadingCover;

    protected override void Build()
    {
        this.With(ListPopup(Say("Mail", "우편"), "mail", Close,
            toggleBox = Tabs(168, 48, gap: 6, Say("Letters", "편지"), Say("Notices", "공지")),
            scroll = Scroll(items = LongList(ListRow, ListGap).Padding(0, 12, 0, 12)),
            receiveAll = PrimaryButton(Say("Take all", "모두 받기"), static () => UIData.MailBox.Db.receiveAll()).Size(280, 64)).With(
            empty = Emptiness("mail", nothing = Label("", Theme.Speech.In(Theme.Mist))).Free().At(Align.Centre, 0, -56),
            loadingCover = Part<WaitRing>().Free().At(Align.Centre, 0, -56)));
        toggleBox.Opened += OpenTab;
    }
}
