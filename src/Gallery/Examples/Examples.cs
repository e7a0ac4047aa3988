using LanternMarch.UIData;

namespace LanternMarch.Gallery;

/// <summary>
/// Three screens to copy from: a small popup, a list with tabs, a page that fills the window. The gallery enters them as any other program
/// enters its own.
/// </summary>
static class Examples
{
    internal static void Enter()
    {
        ResourceMan.In.LoadAllPrefabs(
            ScreenTable.Screen<DunTicketBuy>(UIID.Pop_DunTicketBuy),
            ScreenTable.Screen<Pop_Quest>(UIID.Pop_Quest),
            ScreenTable.Screen<Pan_Hunters>(UIID.Pan_Hunters));
        UIDataMan.In.Add<UIData.DunTicketBuy>();
        UIDataMan.In.Add<UIData.DailyQuest>();
        UIDataMan.In.Add<UIData.AchievementQuest>();
        UIDataMan.In.Add<UIData.ChallengeQuest>();
        UIDataMan.In.CreateInstanceAll(forceReload: false);
    }
}
