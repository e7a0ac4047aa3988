/*
 * Builds the page's fixed tree: the guide, a header with two ticket counters, and a panel shared
 * by the preparation, the rules and the blind that skips the draw. What changes later is kept in
 * fields, which Refresh, ShowButtons and the drawing routines fill. Build runs before any data has
 * come, so texts start empty and the handlers look at _data only when they are called.
 */
using System.Collections.Immutable;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

partial class DungeonExploration
{
    /// <summary>
    /// The panel is 756 wide; 24 on either side leaves 708.
    /// </summary>
    const float Inner = 708;

    /// <summary>
    /// Ids of the texts that the guide says in turn when the page opens.
    /// </summary>
    static readonly ImmutableArray<int> lines = [1012100, 1012110, 1012120, 1012130, 1012140];

    Talker npc;
    TicketBase dunDropTicket, dunTicket;
    /// <summary>
    /// Shares its place with objRule; ShowRule switches one on and the other off.
    /// </summary>
    Component preparation;
    DungeonRule objRule;
    Button objBlindSkip;
    Row objItemParent, objCharactor, charactorBlinds;
    /// <summary>
    /// The same slots as in objItemParent, in the order of the weapons: items[0] shows weapons[0].
    /// </summary>
    SpoilSlot[] items;
    Button buttonMinus, buttonPlus;
    Image glowMinus, glowPlus;
    DealButton buttonReset;
    TextButton buttonStart;
    Label tmpLevel, txtBossName, tmpStoneCount;

    protected override void Build()
    {
        // The ticket handlers are lambdas on purpose: handing over _data.onBuyReset itself would
        // read _data here, while it is still null.
        this.With(Page("dungeon",
            npc = Talker("dungeonGuide", NPCKind.dun, 0.98f).Dock(Align.Left, 492, top: 72),
            Header("dungeon", Say("The Sunken Temple", "가라앉은 사원"), Close,
                TicketPill(TicketKind.dundrop, () => _data.onBuyReset(), out dunDropTicket),
                TicketPill(TicketKind.dun, () => _data.onBuyDunTicket(), out dunTicket)),
            Piece("window_panel").Size(756, 612).At(Align.TopRight, 16, 92).With(
                preparation = BuildPreparation(),
                objRule = Part<DungeonRule>().Fill().Hidden(),
                objBlindSkip = Part<Button>(b => b.Sink = 0).Also<Button, Image>(i => i.Colour = Theme.Veil).Fill(8).Hidden())));
        // Possible only now, since BuildPreparation creates the button while the tree above is put
        // together.
        buttonReset.Icon = Assets.GetSprite(nameof(TicketKind.dundrop));
        // Closing the rules and pressing "Rules" share one toggle, so either way the preparation
        // comes back when the rules go.
        objRule.Closed += OnRuleBtn;
        objBlindSkip.Clicked += OnSkip;
        npc.TouchLines =
        [
            Say("The candles are real. So is the wax.", "초는 진짜예요. 촛농도요."),
            Say("I bow. It takes a while.", "인사할게요. 좀 걸려요."),
            Say("Was that a wave or a slap?", "방금 손 흔든 거예요, 때린 거예요?"),
            Say("Three hundred years ago, somebody asked first.", "삼백 년 전에는 먼저 묻는 사람도 있었어요."),
        ];
        npc.AnnoyedLine = Say(1012150);
    }

    /// <summary>
    /// Sets its fields while the tree is being nested, so it has to run before anything in Build
    /// uses them. One slot is made for each reward there can be; slots without a weapon show a box.
    /// The hunters and the empty places are two rows side by side that look like one, and a touch
    /// on them opens the line-up just as the button does.
    /// </summary>
    Component BuildPreparation() => Area().Fill().With(
        Heading(Say(1012170)).Width(Inner).At(Align.Top, 0, 22),
        objItemParent = Row(gap: 16).At(Align.TopLeft, 24, 66).With(
            [.. items = [.. Enumerable.Range(0, Dungeon.MAX_REWARD_CNT).Select(_ => Part<SpoilSlot>())]]),
        buttonReset = WideDealButton("", "ticket", "1", OnResetBtn).Size(228, 64).At(Align.TopRight, 24, 98),
        Panel().Size(Inner, 132).At(Align.Top, 0, 218).With(
            glowMinus = Ornament("halo").Size(120, 120).At(Align.Left, -14),
            glowPlus = Ornament("halo").Size(120, 120).At(Align.Right, -14),
            buttonMinus = StepButton(isBack: true, OnMinusBtn).At(Align.Left, 20),
            buttonPlus = StepButton(isBack: false, OnPlusBtn).At(Align.Right, 20),
            Column(gap: 2, Align.Top).At(Align.Centre).With(
                tmpLevel = Label("", Theme.Moment),
                txtBossName = Label("", Theme.Heading),
                Row(gap: 8, Align.Left).With(Icon("stone", 26), tmpStoneCount = Label("", Theme.Text.In(Theme.Bone))))),
        Heading(Say("Who goes down", "내려갈 사냥꾼")).Width(Inner).At(Align.Top, 0, 366),
        Part<Button>(b => b.Clicked += () => _data.onTeamSetting()).Also<Button, TouchArea>().Also<Button, ButtonSfx>()
            .Size(516, 76).At(Align.TopLeft, 24, 408).With(
            Row(gap: 12).At(Align.Left).With(objCharactor = Row(gap: 12), charactorBlinds = Row(gap: 12))),
        SecondaryButton(Say("Line-up", "편성"), () => _data.onTeamSetting()).Size(164, 56).At(Align.TopRight, 24, 418),
        SecondaryButton(Say("Rules", "규칙"), OnRuleBtn).Size(228, 64).At(Align.BottomLeft, 24, 28),
        buttonStart = PrimaryButton("", OnStartBtn, Theme.Heading.Size).Size(464, 64).At(Align.BottomRight, 24, 28));
}
