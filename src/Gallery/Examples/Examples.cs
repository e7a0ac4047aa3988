using LanternMarch.UIData;

namespace LanternMarch.Gallery;

/// <summary>Two screens to copy from: a small popup, and a list with tabs. The gallery enters them as any program enters its own.</summary>
static class Examples
{
    internal static void Enter()
    {
        ResourceMan.In.LoadAllPrefabs(
            ScreenTable.Screen<DunTicketBuy>(UIID.Pop_DunTicketBuy),
            ScreenTable.Screen<Pop_Quest>(UIID.Pop_Quest));
        UIDataMan.In.Add<UIData.DunTicketBuy>();
        UIDataMan.In.Add<UIData.DailyQuest>();
        UIDataMan.In.Add<UIData.AchievementQuest>();
        UIDataMan.In.Add<UIData.ChallengeQuest>();
        UIDataMan.In.CreateInstanceAll(forceReload: false);
    }
}
