/*
 * Runs the duel page. OnOpen shows the lobby, subscribes to changes and asks for the ranking;
 * after that, an arriving ranking, a changed ticket count or a general refresh leads to Refresh,
 * which rewrites the page from the stored state. Presses come in through OnPressedBtn, which opens
 * a panel or another window, or asks the network for a duel. OnClose undoes the ranking
 * subscription and the camera switch.
 */
using LanternMarch.Battle;
using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.Constant;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>The page of duels: how the player stands in his league, who fights for him, and the way into a duel.</summary>
public sealed partial class Pan_Pvp : UIObject
{
    public enum BTN_KIND
    {
        None = -1, Close, TodayRanking, Reward, Rule, TeamSetting, AutoBattle, Battle, CloseRankingPop, CloseRewardPop, CloseRulePop, NpcClick,
    }

    static UserDataCore Record => UserDataMan.data;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The page starts in the lobby, even if it was last left with a panel open.
        ShowPanel(null);
        npc.SayInTurn([.. talks.Select(line => Say(line))]);
        UpdateMembers();
        Hear(EVENT.REFRESH_SCROLLVIEW, UpdateMembers);
        Hear(EVENT.CHANGE_TICKET, Refresh);
        Hear(EVENT.REFRESH_UI, Refresh);
        // The listener goes in before the request, so that an answer cannot slip past it.
        RankingMan.In.events.AddListener<Ranking>(RankingMan.Event.Ranks, OnResRanks);
        RankingMan.In.RequestRank(RankingKind.pvp, 0, false);
        Refresh();
        Main.CamController?.SetCameraActive(false);
    }

    public override void OnClose()
    {
        // This must name the same method as in OnOpen, or the ranking manager would go on calling
        // a closed page.
        RankingMan.In.events.RemoveListener<Ranking>(RankingMan.Event.Ranks, OnResRanks);
        Main.CamController?.SetCameraActive(true);
        base.OnClose();
    }

    void OnResRanks(Ranking ranks)
    {
        // Rankings of other kinds arrive through the same event and do not concern this page.
        if (ranks.kind == nameof(RankingKind.pvp)) Refresh();
    }

    void Refresh()
    {
        // While an answer is awaited the standing counts as unknown, so dashes appear instead of
        // an older ranking.
        ShowStanding(RankingMan.In.waitingResponse ? null : RankingMan.In.GetRanking(RankingKind.pvp, 0));
        txt_teamCoin.Show(Record.bigset.teamCoin);
        imgAutoRestartBtn.IsOn = Logic_GamePvp.In.isAutoRestartOn;
        ticket.Refresh();
        // Tickets are counted at the server's present time, and a duel needs at least one.
        fight.Interactable = Record.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs) > 0;
        objCalculatePvp.Object.SetActive(Logic_GamePvp.IsPvpCalculateTime());
    }

    void ShowStanding(Ranking? ranking)
    {
        // There are three cases: no ranking gives a dash, a ranking with an empty list gives the
        // text for having no league, and a filled one gives the league's name and picture.
        LeagueBadge.Show(ranking is { list.Count: > 0 } ? ranking.GetPvpLeague() : null, leagueIcon, leagueName,
            otherwise: ranking == null ? "-" : Say(1002450));
        // The player may be missing from a ranking that exists. Place and points then show a dash,
        // and both counts show 0.
        var (own, duels) = (ranking?.myData, ranking?.myData?.ExtractPvpRecord());
        txt_ranking.SetTextPop(own == null ? "-" : $"{own.rank}", changedOnly: true);
        txt_score.SetTextPop(own == null ? "-" : $"{own.point:N0}", changedOnly: true);
        txt_winCount.SetTextPop($"{duels?.GetTotal() ?? 0}", changedOnly: true);
        txt_loseCount.SetTextPop($"{duels?.win ?? 0}", changedOnly: true);
    }

    void UpdateMembers()
    {
        var hunters = Record.hPresets.GetPreset(HPresets.Kind.pvp) ?? [];
        // Every slot is refreshed, also those beyond the end of the preset. These get the default
        // value, so a hunter who was taken out does not stay on show.
        for (var i = 0; i < members.Length; i++) members[i].RefreshSlot(hunters.ElementAtOrDefault(i));
    }

    void OnPressedBtn(BTN_KIND kind)
    {
        switch (kind)
        {
            case BTN_KIND.Close: Close(); break;
            case BTN_KIND.TodayRanking: ShowPanel(pvpRanking); break;
            case BTN_KIND.Reward: ShowPanel(pvpRewardInfo); break;
            case BTN_KIND.Rule: ShowPanel(pvpRule); break;
            case BTN_KIND.CloseRankingPop or BTN_KIND.CloseRewardPop or BTN_KIND.CloseRulePop: ShowPanel(null); break;
            case BTN_KIND.TeamSetting: UIID.Pop_TeamSettingPvp.Open(nameof(HPresets.Kind.pvp)); break;
            case BTN_KIND.AutoBattle: Logic_GamePvp.In.OnButtonAutoCheck(); break;
            case BTN_KIND.Battle: Logic_Network.In.RequestPvpEnter(); break;
        }
        if (kind is BTN_KIND.TodayRanking or BTN_KIND.Reward or BTN_KIND.Rule or BTN_KIND.TeamSetting) npc.React();
    }

    /// <summary>Shows a panel in place of the lobby; null shows the lobby again.</summary>
    void ShowPanel(PanelPage? panel)
    {
        // Exactly one of the four is active afterwards: the lobby for null, otherwise the given
        // panel.
        lobby.Object.SetActive(panel == null);
        foreach (var other in (PanelPage[])[pvpRanking, pvpRewardInfo, pvpRule]) other.Object.SetActive(other == panel);
    }

    void OnBtnBuyTicket() => UIID.Pop_PvpTicketBuy.Open();
}
