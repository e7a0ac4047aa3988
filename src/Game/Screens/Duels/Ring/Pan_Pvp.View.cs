/*
 * Lays out the duel page: the talking tiger on the left, and on the right one window shared by the
 * lobby, three panels and a veil for the time when results are counted. Build only places things
 * and wires them. Nearly every press becomes a BTN_KIND for OnPressedBtn, and Refresh and
 * ShowStanding write the values into the labels kept in these fields.
 */
using System.Collections.Immutable;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

partial class Pan_Pvp
{
    /// <summary>
    /// The usable width of the window: 756 less a margin of 24 on both sides.
    /// </summary>
    const float Inner = 708;

    /// <summary>
    /// Text ids of the tiger's lines, which OnOpen looks up and has him say in turn.
    /// </summary>
    static readonly ImmutableArray<int> talks = [1002330, 1002340, 1002350, 1002360, 1002370];

    CurrencyPill txt_teamCoin;
    TicketBase ticket;
    Talker npc;
    Image leagueIcon, objCalculatePvp;
    /// <summary>
    /// Go by the headings in BuildLobby: txt_winCount shows how many duels were fought, and
    /// txt_loseCount how many were won.
    /// </summary>
    Label leagueName, txt_ranking, txt_score, txt_winCount, txt_loseCount;
    UI_PvpMember[] members;
    Toggle imgAutoRestartBtn;
    TextButton fight;
    Component lobby;
    Pvp_Ranking pvpRanking;
    Pvp_RewardInfo pvpRewardInfo;
    Pvp_Rule pvpRule;

    protected override void Build()
    {
        // The slots are made before the page, because BuildLobby spreads this array into its row.
        members = [.. Enumerable.Range(0, Constant.RULES.MAX_PVP_MEMBER).Select(_ => Part<UI_PvpMember>())];
        foreach (var member in members) member.Clicked += () => OnPressedBtn(BTN_KIND.TeamSetting);
        this.With(Page("duel",
            npc = Talker("arenaMaster", NPCKind.pvp, 0.98f).Dock(Align.Left, 492, top: 72),
            Header("duel", Say("Duels", "결투"), () => OnPressedBtn(BTN_KIND.Close),
                txt_teamCoin = CurrencyPill("teamCoin"), TicketPill(TicketKind.pvp, OnBtnBuyTicket, out ticket)),
            Piece("window_panel").Size(756, 612).At(Align.TopRight, 16, 92).With(
                lobby = BuildLobby(),
                pvpRanking = Part<Pvp_Ranking>(p => p.Closed += () => OnPressedBtn(BTN_KIND.CloseRankingPop)).Fill(),
                pvpRewardInfo = Part<Pvp_RewardInfo>(p => p.Closed += () => OnPressedBtn(BTN_KIND.CloseRewardPop)).Fill(),
                pvpRule = Part<Pvp_Rule>(p => p.Closed += () => OnPressedBtn(BTN_KIND.CloseRulePop)).Fill(),
                objCalculatePvp = Veil().With(
                    Label(Say(22100), Theme.Speech).Width(480).Aligned(Align.Centre).At(Align.Centre)))));
        // Refresh also writes this switch. Comparing with the stored setting lets only a real
        // change by the player through; without it, a refresh could toggle the setting back.
        imgAutoRestartBtn.Changed += isOn => { if (isOn != Logic_GamePvp.In.isAutoRestartOn) OnPressedBtn(BTN_KIND.AutoBattle); };
        npc.TouchLines =
        [
            Say("You may bow. You may not pet.", "절은 됩니다. 쓰다듬는 건 안 됩니다."),
            Say("Mind the gong. It wakes the benches.", "징 조심하십시오. 관중석이 깹니다."),
            Say("Bribes go into the box. Kindly, no fingers.", "뇌물은 상자에 넣으십시오. 손가락은 빼고요."),
            Say("I have counted that. As a win, for me.", "방금 것도 셌습니다. 제가 이긴 걸로요."),
        ];
        npc.AnnoyedLine = Say(1002380);
    }

    /// <summary>
    /// Everything that a panel replaces sits in this one area, so ShowPanel can hide it with a
    /// single call. The box of values is 708 - 156 = 552 wide and ends 24 from the right, so it
    /// starts at 180, clear of the league picture, which ends at 26 + 132 = 158.
    /// </summary>
    Component BuildLobby() => Area().Fill().With(
        Ornament("halo").Size(260, 260).At(Align.TopLeft, -38, -36),
        leagueIcon = Picture(null, 132).At(Align.TopLeft, 26, 28),
        leagueName = Label("", Theme.ScreenTitle).At(Align.TopLeft, 182, 34),
        Panel().Size(Inner - 156, 72).At(Align.TopRight, 24, 88).With(Row().Fill().With(
            Value(Say("Place", "순위"), out txt_ranking), Value(Say("Points", "점수"), out txt_score),
            Value(Say("Duels", "결투"), out txt_winCount), Value(Say("Wins", "승리"), out txt_loseCount))),
        Row(gap: 12).At(Align.Top, 0, 184).With(
            Quiet(BTN_KIND.TodayRanking, Say("Today's list", "오늘의 순위")), Quiet(BTN_KIND.Reward, Say("Rewards", "보상")),
            Quiet(BTN_KIND.Rule, Say("Rules", "규칙"))),
        Heading(Say("Who fights", "싸울 사냥꾼")).Width(Inner).At(Align.Top, 0, 262),
        Row(gap: 12).At(Align.Top, 0, 304).With([.. members]),
        Row(gap: 12, Align.Left).At(Align.BottomLeft, 24, 112).With(
            imgAutoRestartBtn = Switch(), Label(Say("Keep duelling", "연속 결투"), Theme.Text.In(Theme.Bone))),
        SecondaryButton(Say("Line-up", "편성"), () => OnPressedBtn(BTN_KIND.TeamSetting)).Size(228, 64).At(Align.BottomLeft, 24, 28),
        fight = PrimaryButton(Say("Fight", "결투하기"), () => OnPressedBtn(BTN_KIND.Battle), Theme.Heading.Size)
            .Size(464, 64).At(Align.BottomRight, 24, 28));

    /// <summary>
    /// Returns a heading with a number under it, and hands out the number's label for ShowStanding
    /// to write. Four of these at 138 fill the box of 552 exactly.
    /// </summary>
    static Component Value(string name, out Label value) =>
        Column(align: Align.Top).Width(138).With(Label(name, Theme.Small), value = Label("", Theme.Name));

    TextButton Quiet(BTN_KIND kind, string text) => SecondaryButton(text, () => OnPressedBtn(kind)).Size(228, 52);
}
