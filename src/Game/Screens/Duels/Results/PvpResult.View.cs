/*
 * Lays out the window that a won, drawn or lost duel shares; the result type picks the reward row,
 * and the title comes from the subclass. Texts left empty here are filled later: Refresh writes
 * points and league on opening, and ShowSeconds captions the two outer buttons in every frame of
 * the countdown.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

partial class PvpResult
{
    Image leagueIcon;
    Label txtRankPoint, txtLeague;
    Toggle imgAutoCheck;
    TextButton enterToggler, marchOn;
    /// <summary>
    /// TakeTouchesSoon switches this off for the first half second after opening.
    /// </summary>
    CanvasGroup touches;

    protected override void Build()
    {
        touches = Object.Add<CanvasGroup>();
        // The key is the enum's own name, so the table needs a row for each result type.
        var row = PvpSingleReward.Get(resultType.ToString())!;
        this.With(PopupFrame(Say(title.English, title.Korean), "duel", Close).Size(760, 564).With(Area().Fill().Free().With(
            Ornament("halo").Size(300, 300).At(Align.Top, 0, 18),
            leagueIcon = Picture(null, 150).At(Align.Top, 0, 92),
            txtRankPoint = Label("", Theme.Moment).At(Align.Top, 0, 244),
            txtLeague = Label("", Theme.Heading).At(Align.Top, 0, 296),
            Row(gap: 24).At(Align.Top, 0, 338).With(Box(row.itemBox), Box(row.jewelBox)),
            Row(gap: 12).At(Align.Bottom, 0, 112).With(
                imgAutoCheck = Switch(), Label(Say("Keep duelling", "연속 결투"), Theme.Text.In(Theme.Bone))),
            Row(gap: 16).At(Align.Bottom, 0, 32).With(
                marchOn = SecondaryButton("", OnBtnGoStage).Size(200, 60),
                SecondaryButton(Say("To the ring", "결투장으로"), OnBtnStageAndPvpUI).Size(200, 60),
                enterToggler = PrimaryButton("", OnBtnGoNextPvp).Size(240, 60)))));
        imgAutoCheck.Changed += OnBtnAutoCheck;
    }

    static Image Box(string box) => Piece("hud_panel").Size(210, 56).With(
        Part<NamedAmount>(b => b.Show(ItemBox.GetBoxSprite(box), ItemBox.GetName(box), "X 1")).Fill(12, 4, 8, 4));

    /// <summary>Shows the seconds that are left on the button that will then be pressed by itself.</summary>
    void ShowSeconds(int seconds)
    {
        // The seconds go to the button that the timeout leads to. With 4.7 seconds left, the
        // switch on and the next duel possible, it reads "Next duel (4)"; otherwise the other one
        // reads "March on (4)".
        var isNext = Duels.isAutoRestartOn && enterToggler.Interactable;
        enterToggler.Text = Caption(Say("Next duel", "다음 결투"), isNext);
        marchOn.Text = Caption(Say("March on", "행군으로"), !isNext);

        string Caption(string does, bool isComing) => isComing ? $"{does} ({seconds})" : does;
    }
}
