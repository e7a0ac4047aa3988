namespace LanternMarch;

/// <summary>For trials: opens a popup when its object starts.</summary>
public sealed class UICreator : Component
{
    protected override void Start() => UIID.Pop_BattleSpeed.Open();
}
