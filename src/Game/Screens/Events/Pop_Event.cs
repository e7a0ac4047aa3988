/*
 * Runs the events popup: on opening it follows the remaining days, sets the attendance badge and
 * picks the first tab. Each change of tab arrives in OpenTab, which switches the pages and lets
 * the crier speak.
 */
using LanternMarch.Gift;
using LanternMarch.UIData;
using LanternMarch.UserData;

namespace LanternMarch.UIEvent;

/// <summary>
/// The events: the attendance book, gifts for what the player has paid, and the numbered bundles. The crier presents them.
/// </summary>
public sealed partial class Pop_Event : UIObject
{
    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(Event.In, ShowDays);
        Hear(Constant.EVENT.REFRESH_SCROLLVIEW, ShowBadge);
        ShowBadge();
        // Hides whichever page was open last time, so that the next line switches its page on
        // afresh even if it is the same one.
        tabs.Open = -1;
        tabs.Open = UIData.AlivePackage.GetAlivePackCurNo() == -1 ? Attendance : Packages;
    }

    static bool IsBookOpen => DailyLogin.IsClaimable(UserDataMan.data.gifts, TimeSvr.NowJs);

    void ShowDays(Event.Data data) =>
        txtResetDay.Text = UI.Kit.Say($"Here for at least {data.resetDay.Days} more days", $"앞으로 {data.resetDay.Days}일은 더 열려요");

    void ShowBadge() => tabs.Tabs[Attendance].Badge.Object.SetActive(IsBookOpen);

    void OpenTab(int opened)
    {
        foreach (var (i, page) in pages.Index()) page.Tab.Object.SetActive(i == opened);
        // With -1 every page is hidden already, and there is no line to look up.
        if (opened < 0) return;
        npc.Say(UI.Kit.Say(pages[opened].Line));
        if (opened == Attendance) CondiMan.BroadCastForGuideQuestUI("attendance", activatedOnly: true);
    }
}
