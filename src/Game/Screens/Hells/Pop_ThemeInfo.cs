/*
 * Describes one hell, given by its theme id, and leads on to the line-up. OnOpen stores the id,
 * RefreshUI reads the table row and the player's record into the parts that Build made, and
 * OnBtnStart checks the same id for tickets before it opens the next popup.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITheme;

/// <summary>What awaits the hunters in a hell, before the player chooses who goes.</summary>
public sealed class Pop_ThemeInfo : UIObject
{
    /// <summary>
    /// Given to the cooler with the refusal, so that quick presses without a ticket don't pile up
    /// notices.
    /// </summary>
    const int SecondsBetweenRefusals = 2;
    const float Side = 400;

    string _themeID = "";

    PopupFrame frame;
    Image view;
    Label txt_record, absence;
    Heading penalty;
    HellToll toll;
    Column penaltys, benefits;
    Row grid_penaltys, grid_benefits;

    static UserDataCore Record => UserDataMan.data;

    protected override void Build() => this.With(
        frame = PopupFrame("", "rebirth", Close).With(Area().Size(752, 432).With(
            view = Part<Image>().Size(324, 432).At(Align.TopLeft),
            Column(gap: 20).At(Align.TopLeft, 352, 4).With(
                Column(gap: 8).With(
                    txt_record = Label("", Theme.Name),
                    absence = Label(Say("They march without you only after a rebirth here.", "여기서 한 번 환생해야 안 계실 때도 행군해요."), Theme.Body),
                    toll = Part<HellToll>()),
                penaltys = Column(gap: 10).With(
                    penalty = Heading(Say("Weaker here", "여기서 약해지는 사냥꾼")).Width(Side),
                    grid_penaltys = Row(gap: 12)),
                benefits = Column(gap: 10).With(
                    Heading(Say("Bring more chests", "상자를 더 찾는 사냥꾼")).Width(Side),
                    grid_benefits = Row(gap: 12))),
            PrimaryButton(Say("Choose who goes", "누가 갈지 고르기"), OnBtnStart).Size(248, 60).At(Align.BottomRight))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Whoever opens this popup must pass the theme id as a string; an object of another type
        // fails at this cast.
        _themeID = (string)param!;
        RefreshUI();
    }

    void RefreshUI()
    {
        var row = Themes.Get(_themeID)!;
        var best = Record.stageInfo.maxStages.Get(_themeID);
        frame.Title.Text = Say(row.nameLang);
        view.Sprite = DynamicResourceManager.GetSpriteThemeSelect(row.themeSelectSpriteName);
        // A best stage of 0 stands for a hell without a record: it picks the second text here and
        // also brings up the absence note below.
        txt_record.Text = best > 0 ? Say($"Best stage {best}", $"최고 기록 {best}") : Say("You have not been here yet", "아직 가 보지 않은 곳");
        absence.Appear(best == 0);
        toll.Show(_themeID, inWords: true);
        Show(penaltys, grid_penaltys, row.penaltyHunters);
        Show(benefits, grid_benefits, row.bonusItemHunters);
        // The ratio counts 100 as full strength, so only the difference is shown: 70 reads "-30%",
        // 120 reads "+20%" and 100 reads "0%".
        penalty.Note = $"{Say(100010)}, {Say(100020)}, {Say(100040)} {row.penaltyRatio - 100:+#;-#;0}%";
    }

    static void Show(Column block, Row grid, string[] hunters)
    {
        // Appear hands back whether the block is shown. An empty list therefore hides the heading
        // along with the grid and skips the filling.
        if (block.Appear(hunters.Length > 0))
            grid.Show(hunters, (HunterFace face, string hunter) =>
            {
                face.HasNoti = false;
                face.Size(72, 72).Show(hunter);
            });
    }

    /// <summary>Only opens the line-up: the march changes hells when the player departs from there.</summary>
    void OnBtnStart()
    {
        // Tickets are counted as of now and at least one is needed, but none is spent here. Hells
        // that aren't elite skip the count.
        if (Themes.IsEliteTheme(_themeID) && Record.tickets[TicketKind.elite].CalcTotalCount(TimeSvr.NowJs) < 1)
            Cooler.TryAction(SecondsBetweenRefusals, Object.Name, () => UIID.Pop_NoticeAlert.Open(Say(22110)));
        else UIID.Pop_TeamSettingTheme.Open(_themeID);
    }
}
