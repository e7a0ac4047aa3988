/*
 * Shows the ranking of the player's league as a scrolling list. Each time the panel is enabled it
 * starts listening, covers itself with a waiting ring and requests the ranking anew; OnRanks then
 * takes the ring away and shows either the rows or a note that nobody has fought. Disabling the
 * panel ends the listening. Headings and rows both take their columns from Slot_PvpRanking.Cells,
 * so they stay aligned.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>Today's ranking of the player's league.</summary>
public sealed class Pvp_Ranking : RingPanel
{
    LongList grid;
    Component objCategory, objNoRank, loadingCover;

    protected override void Build()
    {
        base.Build();
        // Kept in a variable because the scroll bar needs it too. The headings start at 36, which
        // is the list's inset of 24 plus the 12 inside each row.
        ScrollView scroll;
        this.With(
            objCategory = Row(align: Align.Left).At(Align.TopLeft, 36, 84).With(Slot_PvpRanking.Cells(
                Label("", Theme.Small), Label(Say("Procession", "행렬"), Theme.Small), Label(Say("Points", "점수"), Theme.Small),
                Label(Say("Won", "승"), Theme.Small), Label(Say("Drawn", "무"), Theme.Small), Label(Say("Lost", "패"), Theme.Small))),
            scroll = Scroll(grid = LongList(rowHeight: 48, gap: 6)).Fill(24, 112, 40, 18),
            ScrollBar(scroll).Dock(Align.Right, 12, top: 118, right: 16, bottom: 22),
            objNoRank = Label(Say("Nobody has fought yet.", "아직 아무도 싸우지 않았습니다."), Theme.Speech).At(Align.Centre),
            loadingCover = Part<WaitRing>().At(Align.Centre));
    }

    protected override void OnEnable()
    {
        // Listening starts before ShowPvpRankingList sends the request, so the answer finds a
        // listener.
        RankingMan.In.events.AddListener<Ranking>(RankingMan.Event.Ranks, OnRanks);
        ShowPvpRankingList();
    }

    protected override void OnDisable() => RankingMan.In.events.RemoveListener<Ranking>(RankingMan.Event.Ranks, OnRanks);

    void ShowPvpRankingList()
    {
        objNoRank.Object.SetActive(false);
        objCategory.Object.SetActive(false);
        loadingCover.Object.SetActive(true);
        // Until the answer comes, the title shows the league already known, or else the one the
        // player would fight in.
        ShowLeague(LeagueBadge.Of(RankingMan.In.GetRanking(RankingKind.pvp, 0)));
        RankingMan.In.RequestRank(RankingKind.pvp, 0, false);
    }

    void OnRanks(Ranking ranks)
    {
        // Another kind of ranking must not end the waiting or fill this list.
        if (ranks.kind != nameof(RankingKind.pvp)) return;
        loadingCover.Object.SetActive(false);
        objNoRank.Object.SetActive(ranks.IsEmpty());
        objCategory.Object.SetActive(!ranks.IsEmpty());
        ShowLeague(ranks.GetPvpLeague());
        grid.Show(ranks.list, (Slot_PvpRanking row, RankingDisp data) => row.SetData(data, isOwn: ranks.IsMine(data)));
        // Brings the player's own row into view, which may be far down the list.
        grid.ScrollTo(ranks.list.FindIndex(ranks.IsMine));
    }
}

/// <summary>A procession's place, points, and how its duels went.</summary>
public sealed class Slot_PvpRanking : Component
{
    Image frame, rankingIcon;
    Label rank, teamName, rankPoint, win, draw, lose;

    protected override void Build()
    {
        frame = Object.Add<Image>();
        this.With(Row(align: Align.Left).Fill(12, 0, 12, 2).With(Cells(
            rank = Label("", Theme.Heading), teamName = Label("", Theme.Button).OneLine(smallest: 14),
            rankPoint = Label("", Theme.Heading), win = Label("", Theme.Number),
            draw = Label("", Theme.Number.In(Theme.Mist)), lose = Label("", Theme.Number.In(Theme.Mist)))),
            rankingIcon = Picture(null, 42).At(Align.Left, 22));
        // Players write their names themselves: tags in them stay plain text.
        teamName.TakesTags = false;
    }

    /// <summary>Gives the labels of a row the widths of their columns, for rows as well as for the headings above them.</summary>
    internal static Component[] Cells(params ReadOnlySpan<Label> labels)
    {
        // One width for each of the six columns, from place to losses. More than six labels would
        // run past the end of this list.
        ReadOnlySpan<float> widths = [62, 252, 120, 72, 72, 72];
        var cells = new Component[labels.Length];
        // The place is centred and the name starts at the left; the numbers are set to the right
        // so that their digits line up.
        for (var i = 0; i < labels.Length; i++)
            cells[i] = labels[i].Width(widths[i]).Aligned(i switch { 0 => Align.Centre, 1 => Align.Left, _ => Align.Right });
        return cells;
    }

    public void SetData(RankingDisp data, bool isOwn)
    {
        // An entry without a duel record gets a fresh one, so the three counts can be written
        // without further checks.
        var duels = data.ExtractPvpRecord() ?? new();
        frame.Sprite = Sprite(isOwn ? "list_row_on" : "list_row");
        rankingIcon.Sprite = DynamicResourceManager.GetPvpRankingSt(data.rank);
        // A place that has a picture shows it instead of its number. Both are set each time,
        // because a row may have shown another place before.
        rankingIcon.Enabled = rankingIcon.Sprite != null;
        rank.Text = rankingIcon.Enabled ? "" : $"{data.rank}";
        (teamName.Text, rankPoint.Text) = (data.title, $"{data.point:N0}");
        (win.Text, draw.Text, lose.Text) = ($"{duels.win}", $"{duels.draw}", $"{duels.lose}");
        rank.Colour = rankPoint.Colour = isOwn ? Theme.Lantern : Theme.Paper;
    }
}
