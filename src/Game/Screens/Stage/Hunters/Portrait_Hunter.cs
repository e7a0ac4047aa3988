using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.UIStage;

/// <summary>A hunter of the march, and what his next level costs. A press buys it, and a long one more and more.</summary>
public sealed partial class Portrait_Hunter : FighterCard
{
    /// <summary>What the card shows: the hunter's levels, and whether the player can buy the next one.</summary>
    readonly record struct Offer(int Rebirths, int Level, BigNum Cost, bool CanRaise, bool IsMax);

    PortraitButton btn_repeater;
    Offer shown;
    bool isStale;

    static UserDataCore Record => UserDataMan.data;

    public string GetHunterID() => _actor.actorID;

    public void SetSlotData(Actor actor)
    {
        Show(actor);
        _OnEvent_RefreshUI();
    }

    /// <summary>Called at the start of each stage, where a fallen hunter is back.</summary>
    public void SetStartStage(float autoLvDelay)
    {
        ShowAlive(true);
        _autoLvDelay = autoLvDelay;
        _ChangedUserBuff();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        this.Hear(Constant.EVENT.REFRESH_UI, () => isStale = true);
        this.Hear(Constant.EVENT.CHANGED_USERBUFF, _ChangedUserBuff);
        this.Hear<bool>(Constant.EVENT.PAUSE_STAGE, StopAutoLv);
    }

    protected override void LateUpdate()
    {
        if (isStale) _OnEvent_RefreshUI();
        TellGain();
    }

    void _OnEvent_RefreshUI()
    {
        isStale = false;
        var (id, hunters) = (_actor.actorID, Record.hunters);
        if (!hunters.HasHunter(id)) return;
        _soul_lv_cost_update(id, hunters.GetSoulLv(id));
    }

    void _soul_lv_cost_update(string id, int level)
    {
        var (souls, isMax) = (Record.stageInfo.soul, Logic_GameNormalPlay.IsMaxSoulLv(level));
        var cost = isMax ? BigNum.zero : Logic_UserTeam.In.GetHunterSoulLvUpCost(id, level);
        var offer = new Offer(Record.hunters.GetSamsaraLv(id), level, cost, CanRaise: !isMax && souls >= cost, isMax);
        Gauge.Value = isMax ? 1 : souls / cost;
        if (offer == shown) return;
        shown = offer;
        Draw(offer);
    }
}
