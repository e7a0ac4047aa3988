namespace LanternMarch;

/// <summary>For trials: opens a popup as soon as its object is there.</summary>
public sealed class UICreator : Component
{
    protected override void Start() => UIID.Pop_BattleSpeed.Open();
}
