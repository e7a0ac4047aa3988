using LanternMarch.UI;

namespace LanternMarch.UIStage;

/// <summary>Opens on the stage's screen what the player has reached, and introduces the hunters who join.</summary>
public sealed class StageUnlockController : Component
{
    readonly Dictionary<string, UIUnlock> _unlocks = [];

    /// <summary>Collects all locked parts, also those in closed menus, which are inactive.</summary>
    protected override void Awake()
    {
        foreach (var unlock in Object.FindAllDown<UIUnlock>(inactiveToo: true)) _unlocks.Add(unlock.unlockID.ToString(), unlock);
    }

    /// <summary>Introduces new hunters one after the other, and only while no other screen is open.</summary>
    protected override void Update()
    {
        if (UnlockMan.In.Newcomers.Count > 0 && Pan_Stage.IsWatched)
            UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet(UnlockMan.In.Newcomers.Dequeue()));
    }

    public void UpdateUIState()
    {
        foreach (var (id, unlock) in _unlocks) unlock.ToggleLock(UnlockMan.In.IsUnlocked(id));
        UpdateStackedUnlocks();
    }

    /// <summary>Points at what was unlocked since the last call.</summary>
    public void UpdateStackedUnlocks()
    {
        foreach (var id in UnlockMan.In.CollectUnlocks()) _unlocks.GetValueOrDefault(id)?.ShowNoti();
    }
}
