/*
 * Checks how screens stack, hide, close and return to the pool on one UICanvas. The constructor
 * loads the tables and the prefabs that the tests open by their UIID, with Page standing behind
 * every id but the backdrop's. A test passes Page an action to act from inside OnOpen, and reads
 * in Told which of close, hide and unhide reached it. Shown turns the canvas into one line of
 * text, so that order, layer and visibility are compared together.
 */
using System.Numerics;
using LanternMarch.UI;

namespace LanternMarch.Game.Tests.UI;

public sealed class ScreenTests : TestWorld
{
    /// <summary>
    /// Near a corner of the screen, where a click reaches the backdrop and not the middle of the
    /// popup.
    /// </summary>
    static readonly Vector2 beside = new(20, 20);

    readonly UICanvas canvas;

    public ScreenTests()
    {
        // A press makes a sound.
        Tables.TableMan.Load(Tables.RefKind.Client);
        new SceneObject("Camera").Add<Camera>();
        canvas = UICanvas.Make();
        ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Blind>(UIID.Blind));
        // Pop_Notice must stay off this list, since A_screen_that_fails_harms_no_other needs its
        // loading to fail.
        foreach (var id in (UIID[])[UIID.Pan_Stage, UIID.Pop_Shop, UIID.Pop_Quest, UIID.Pop_SamsaraResult, UIID.Pop_PvpDraw,
            UIID.Pop_Chatting, UIID.Pop_NoticeBox])
            ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Page>(id));
    }

    /// <summary>Runs the action that it is opened with.</summary>
    sealed class Page : UIObject
    {
        public List<string> Told { get; } = [];

        /// <summary>
        /// The action runs before the screen counts as open: a Close() in it is refused with an
        /// error, while a CloseDelay(0) is carried out later. What it throws ends up in the log and
        /// not in the test. A parameter of another type is ignored.
        /// </summary>
        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            (param as Action<Page>)?.Invoke(this);
        }

        /// <summary>
        /// Close() is called again from within the closing, and must then do nothing. If it started
        /// over, the two would call each other without end, and Told would hold more than the one
        /// "close" that the tests expect.
        /// </summary>
        public override void OnClose()
        {
            Told.Add("close");
            Close();
            base.OnClose();
        }

        public override void OnHide()
        {
            base.OnHide();
            Told.Add("hide");
        }

        public override void OnUnhide()
        {
            base.OnUnhide();
            Told.Add("unhide");
        }
    }

    static Page Open(UIID id, Action<Page>? opened = null) => (Page)id.Open(opened)!;

    /// <summary>
    /// Lists the active children in sibling order, so hidden and pooled screens drop out. An object
    /// named "Game/Pop_Quest" on layer UI_3 becomes "Pop_Quest:UI_3"; a name without a slash would
    /// throw.
    /// </summary>
    string Shown() => string.Join(" ", canvas.Object.Children.Where(o => o.IsActive).Select(o => $"{o.Name.Split('/')[1]}:{o.Find<Canvas>()!.Layer}"));

    [Fact]
    public void Popups_stack_with_a_backdrop_each_and_leave_it_for_the_next()
    {
        Open(UIID.Pan_Stage);
        var quests = Open(UIID.Pop_Quest);
        Assert.Equal("Pan_Stage:UI_1 Blind:UI_2 Pop_Quest:UI_3", Shown());
        var backdrop = quests.uiBlind;
        Open(UIID.Pop_Quest);
        Assert.Equal("Pan_Stage:UI_1 Blind:UI_2 Pop_Quest:UI_3 Blind:UI_4 Pop_Quest:UI_5", Shown());
        Assert.Null(UIID.Pop_Quest.OpenOnce());

        UIID.Pop_Quest.CloseAll();
        Assert.Equal("Pan_Stage:UI_1", Shown());
        Assert.True(canvas.IsInPool("Common/Blind", backdrop!.Object));
        // The stage has UI_1 and each popup takes two layers, so the fourth ends at UI_9. The
        // fifth pair would need UI_10 and UI_11 and stays at UI_9, with sibling order still
        // putting the popup last. The count of 11 is the stage and five pairs.
        for (var i = 0; i < 5; i++) Open(UIID.Pop_Quest);
        Assert.EndsWith("Blind:UI_9 Pop_Quest:UI_9", Shown());
        Assert.Equal(11, canvas.openedCount);
    }

    /// <summary>
    /// Darkness and closing are independent of each other: Pop_PvpDraw has a dark backdrop that
    /// ignores the click, Pop_Chatting a clear one that still closes its popup.
    /// </summary>
    [Theory]
    [InlineData(UIID.Pop_Quest, 1, true)]
    [InlineData(UIID.Pop_PvpDraw, 1, false)]
    [InlineData(UIID.Pop_Chatting, 0, true)]
    public void A_backdrop_is_as_dark_and_as_open_as_its_popup_asks(UIID id, float alpha, bool closes)
    {
        Open(UIID.Pan_Stage);
        var popup = Open(id);
        Play();
        Assert.Equal(alpha, popup.uiBlind!.Object.Find<Opacity>()!.Value);
        World.Input.Click(beside);
        Assert.Equal(closes, popup.isClosed);
    }

    [Fact]
    public void A_backdrop_that_left_half_dark_is_dark_for_the_next_popup()
    {
        var brief = Open(UIID.Pop_Quest);
        Play(0.05);
        Open(UIID.Pop_PvpDraw);
        var backdrop = brief.uiBlind;
        brief.Close();
        // The pool hands out the very backdrop that left after 0.05 seconds, so whatever its fade
        // had reached must be reset. The colour is read without a Play in between and has to be
        // right at once.
        Assert.Same(backdrop, Open(UIID.Pop_Quest).uiBlind);
        Assert.Equal(Theme.Veil.A, backdrop!.Object.Find<Image>()!.Colour.A, 0.001f);
    }

    [Fact]
    public void A_screen_that_hides_the_others_brings_back_those_that_are_still_open()
    {
        var (stage, quests) = (Open(UIID.Pan_Stage), Open(UIID.Pop_Quest));
        var result = Open(UIID.Pop_SamsaraResult);
        // The result takes UI_4 because the hidden stage, backdrop and popup keep their layers 1
        // to 3, though only one view counts as open.
        Assert.Equal(("Pop_SamsaraResult:UI_4", 1), (Shown(), canvas.openedViewCount));
        quests.Close();
        // The callback comes after OnClose but before the others are unhidden, so it still finds
        // the stage hidden. The quests were closed while hidden and must not be told "unhide".
        result.Close(() => result.Told.Add(stage.isHidden ? "told before the others are back" : "told late"));
        Assert.Equal(("Pan_Stage:UI_1", 0), (Shown(), canvas.openedViewCount));
        Assert.Equal(["hide", "unhide"], stage.Told);
        Assert.Equal(["hide", "close"], quests.Told);
        Assert.Equal(["close", "told before the others are back"], result.Told);
    }

    [Fact]
    public void A_screen_that_opens_while_a_notice_passes_lies_above_the_others()
    {
        Open(UIID.Pan_Stage);
        Open(UIID.Pop_NoticeBox);
        Open(UIID.Pop_Shop);
        // The notice lies on UI_0 and uses up no layer, so the shop gets the one right after the
        // stage.
        Assert.Equal("Pan_Stage:UI_1 Pop_NoticeBox:UI_0 Pop_Shop:UI_2", Shown());
    }

    [Fact]
    public void A_screen_can_close_itself_as_soon_as_it_counts_as_open()
    {
        var popup = Open(UIID.Pop_Quest, page => page.Close());
        Assert.Single(TakeErrors(), error => error.Contains("not opened"));
        Assert.True(popup.IsOpened());

        // Even a delay of 0 waits for the next frame, by which time the screen is open and may
        // close.
        var brief = Open(UIID.Pop_Quest, page => page.CloseDelay(0));
        Play();
        Assert.True(brief.isClosed);
        popup.CloseDelay(1);
        Play(0.9);
        Assert.False(popup.isClosed);
        Play(0.2);
        Assert.True(popup.isClosed);
    }

    [Fact]
    public void A_screen_that_fails_harms_no_other()
    {
        var stage = Open(UIID.Pan_Stage);
        var broken = Open(UIID.Pop_Quest, _ => throw new InvalidOperationException("no quests"));
        Assert.Single(TakeErrors(), error => error.Contains("no quests"));
        broken.onClose += () => throw new InvalidOperationException("no end");
        broken.Close();
        Assert.Single(TakeErrors(), error => error.Contains("no end"));
        Assert.Equal("Pan_Stage:UI_1", Shown());

        // Both attempts give null, but the failed loading is logged only once.
        for (var i = 0; i < 2; i++) Assert.Null(UIID.Pop_Notice.Open());
        Assert.Single(Log.Split('\n'), line => line.Contains("Loading failed! - UI/Game/Pop_Notice"));

        // Destroyed objects in the pool are replaced.
        Open(UIID.Pop_Quest).Close();
        // The children are copied to an array first, as destroying one can change the list that is
        // being walked.
        foreach (var child in canvas.Object.Children.ToArray())
            if (child != stage.Object) child.Destroy();
        Assert.True(Open(UIID.Pop_Quest).uiBlind!.IsOpened());
    }

    [Fact]
    public void Closing_all_leaves_what_is_constant()
    {
        Open(UIID.Pan_Stage);
        Open(UIID.Pop_Quest);
        canvas.OpenManual(null, "Game/Pop_Shop", pooling: false, UIOpt.Const, UIModelKind.None, order: null);
        canvas.CloseAll(exceptConst: true);
        // The shop keeps the layer it got above the stage, backdrop and popup, although all three
        // are gone.
        Assert.Equal("Pop_Shop:UI_4", Shown());
        UICanvas.CloseAllCanvases(exceptConst: false);
        Assert.Equal("", Shown());
    }

    [Fact]
    public void What_stays_on_top_stays_there_whatever_opens()
    {
        var (far, near) = (Open(UIID.Pan_Stage), Open(UIID.Pop_Shop));
        near.SetAlwaysOnTop(true, 0);
        far.SetAlwaysOnTop(true, 3);
        // The later call replaces the 3 with -1, which puts the stage below the shop's 0. Had the
        // 3 remained, the stage would be last. The screen that opens next goes below both.
        far.SetAlwaysOnTop(true, -1);
        Open(UIID.Pop_SamsaraResult);
        Assert.Equal([far.Object, near.Object], canvas.Object.Children.TakeLast(2));
    }

    [Fact]
    public void Screens_close_with_their_scene_and_the_next_scene_has_a_canvas_of_its_own()
    {
        World.Scenes.Register("Next", () => UICanvas.Make());
        var stage = Open(UIID.Pan_Stage);
        World.Scenes.Load("Next");
        Play();
        // The screen is closed without being hidden first.
        Assert.Equal(["close"], stage.Told);
        Assert.True(UICanvas.main.Alive());
        Assert.NotSame(canvas, UICanvas.main);
        Assert.True(Open(UIID.Pan_Stage).IsOpened());
    }
}
