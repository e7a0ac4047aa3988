using LanternMarch.UIData;

namespace LanternMarch.Gallery;

/// <summary>A screen to copy from: a list with tabs. The gallery enters it as any program enters its own.</summary>
static class Examples
{
    internal static void Enter()
    {
        ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Pop_Quest>(UIID.Pop_Quest));
        UIDataMan.In.Add<UIData.DailyQuest>();
        UIDataMan.In.Add<UIData.AchievementQuest>();
        UIDataMan.In.Add<UIData.ChallengeQuest>();
        UIDataMan.In.CreateInstanceAll(forceReload: false);
    }
}
