using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>What each place in the league pays today; lit is what the player's would.</summary>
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
        var league = ranking == null ? null : LeagueBadge.Of(ranking);
        objNoRank.Object.SetActive(league == null);
        ShowLeague(league);
        grid.Show(league == null ? [] : PvpReward.Get(league) ?? [],
            (Slot_PvpReward row, PvpReward.Data data) => row.SetData(data, ranking?.myData?.rank ?? 0));
    }
}

/// <summary>A band of places, and what each of them gets.</summary>
public sealed class Slot_PvpReward : Component
{
    Image frame;
    Label ranking;
    Gain teamCoin, jewel, box_01, box_02;

    protected override void Build()
    {
        frame = Object.Add<Image>();
        this.Size(708, 62).With(
            ranking = Label("", Theme.Heading).At(Align.Left, 28),
            Row(gap: 6, Align.Left).At(Align.Left, 230).With(
                teamCoin = Part<Gain>(), jewel = Part<Gain>(), box_01 = Part<Gain>(), box_02 = Part<Gain>()));
    }

    public void SetData(PvpReward.Data data, int ownPlace)
    {
        var isOwn = data.rankMin <= ownPlace && ownPlace <= data.rankMax;
        frame.Sprite = Sprite(isOwn ? "list_row_on" : "list_row");
        (ranking.Text, ranking.Colour) = (data.rankingInfo, isOwn ? Theme.Lantern : Theme.Paper);
        teamCoin.Show(Sprite("icon_team_coin"), data.teamCoin);
        jewel.Show(Sprite("icon_jewel"), data.jewel);
        box_01.Show(BoxOf(data.itemBox_1), data.boxCnt_1);
        box_02.Show(BoxOf(data.itemBox_2), data.boxCnt_2);

        static Sprite? BoxOf(string id) => id == "" ? null : ItemBox.GetBoxSprite(id);
    }

    /// <summary>A picture with a count; nothing without a picture.</summary>
    sealed class Gain : Component
    {
        Image picture;
        Label count;

        protected override void Build() => this.Size(112, 40).With(
            Row(gap: 6, Align.Left).Fill().With(picture = Picture(null, 38), count = Label("", Theme.Number)));

        internal void Show(Sprite? thing, int amount)
        {
            (picture.Sprite, picture.Enabled) = (thing, thing != null);
            count.Text = thing == null ? "" : $"X{amount}";
        }
    }
}
