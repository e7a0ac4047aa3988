/*
 * Lists what each range of places in the player's league earns and lights the range he stands in.
 * MakeList runs whenever the panel is enabled and works from the ranking already held, without
 * requesting one. Each row of the reward table becomes a Slot_PvpReward, which shows its places as
 * a medal or as text, followed by the gains.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>What each place in the league gets today. The player's own row is lit.</summary>
public sealed class Pvp_RewardInfo : RingPanel
{
    Column grid;
    Component objNoRank;

    protected override void Build()
    {
        base.Build();
        this.With(
            grid = Column(gap: 8).At(Align.TopLeft, 24, 92),
            objNoRank = Label(Say("Fight once, and there is a list.", "한 번 싸우면 순위가 생깁니다."), Theme.Speech).At(Align.Centre));
    }

    protected override void OnEnable() => MakeList();

    void MakeList()
    {
        var ranking = RankingMan.In.GetRanking(RankingKind.pvp, 0);
        // LeagueBadge.Of would answer null with the league the player might fight in. Checking
        // first keeps the list empty and the note visible until there is a ranking.
        var league = ranking == null ? null : LeagueBadge.Of(ranking);
        objNoRank.Object.SetActive(league == null);
        ShowLeague(league);
        // A league without rewards gives an empty list. A player without an entry counts as place
        // 0, which lies outside any range that starts at 1.
        grid.Show(league == null ? [] : PvpReward.Get(league) ?? [],
            (Slot_PvpReward row, PvpReward.Data data) => row.SetData(data, ranking?.myData?.rank ?? 0));
    }
}

/// <summary>A range of places, and what each of them gets.</summary>
public sealed class Slot_PvpReward : Component
{
    Image frame, medal;
    Label ranking;
    NamedAmount teamCoin, jewel, box_01, box_02;

    protected override void Build()
    {
        frame = Object.Add<Image>();
        this.Size(708, 62).With(
            ranking = Label("", Theme.Heading).At(Align.Left, 28),
            medal = Picture(null, 48).At(Align.Left, 22),
            Row(gap: 0, Align.Left).Size(548, 48).At(Align.Left, 160).With(
                teamCoin = Gain(152), jewel = Gain(112), box_01 = Gain(148), box_02 = Gain(148)));

        static NamedAmount Gain(float width) => Part<NamedAmount>().Width(width).Grow();
    }

    public void SetData(PvpReward.Data data, int ownPlace)
    {
        // Both ends belong to the range: place 10 lights the row for 4 to 10, and place 11 does
        // not.
        var isOwn = data.rankMin <= ownPlace && ownPlace <= data.rankMax;
        frame.Sprite = Sprite(isOwn ? "list_row_on" : "list_row");
        // Only a range of a single place can have a medal. A row for 4 to 10 gets none and shows
        // its text instead.
        medal.Sprite = data.rankMin == data.rankMax ? DynamicResourceManager.GetPvpRankingSt(data.rankMin) : null;
        medal.Enabled = medal.Sprite != null;
        (ranking.Text, ranking.Colour) = (medal.Enabled ? "" : data.rankingInfo, isOwn ? Theme.Lantern : Theme.Paper);
        Show(teamCoin, RewardBox.Kind.bigset, "teamCoin", data.teamCoin);
        Show(jewel, RewardBox.Kind.asset, "jewel", data.jewel);
        Show(box_01, RewardBox.Kind.box, data.itemBox_1, data.boxCnt_1);
        Show(box_02, RewardBox.Kind.box, data.itemBox_2, data.boxCnt_2);
        box_02.Object.SetActive(data.itemBox_2 != "");

        // Finds the picture and name by kind and id, and writes an amount of 3 as "X3".
        static void Show(NamedAmount gain, RewardBox.Kind kind, string id, int amount)
        {
            if (id == "") gain.Show(null, "", "");
            else gain.Show(RewardBox.GetKindIcon(kind, id), RewardBox.GetKindName(kind, id), $"X{amount}");
        }
    }
}
