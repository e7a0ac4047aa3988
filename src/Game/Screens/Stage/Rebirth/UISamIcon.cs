using LanternMarch.DirizuroCommon;

namespace LanternMarch.UIStage;

/// <summary>Lets the picture of a menu's button gleam now and then while a rebirth is possible.</summary>
public sealed class UISamIcon : Component
{
    Widget fxShiny;

    protected override void Awake() => fxShiny = Object.Find<MenuButton>()!.Icon;

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.STAGE_START, CheckSamPossible);
        CheckSamPossible();
    }

    public void CheckSamPossible()
    {
        Tweens.Kill(this);
        if (Logic_Samsara.IsSamPossibleStage(0)) this.Sequence().Append(fxShiny.ShineOnce()).Interval(2).Loop().Id(this);
    }
}
