/*
 * Plays through the game's windows as a player would, with clicks, the back key and passing time:
 * questions and notices, waiting screens, toasts, fades, the title and pages. The constructor
 * starts the game and registers a few pages, and each test opens what it needs. Callbacks write
 * into told, so its content shows which answers came and in what order. PopupMsg, WebLoading,
 * Fader and the like are reached statically, so tests read their activated flag to see whether
 * they are still up. Time moves only as far as Play takes it where a test depends on seconds.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;

namespace LanternMarch.Game.Tests.UI;

public sealed class DialogTests : TestWorld
{
    /// <summary>
    /// A point near the corner, outside any dialog's frame.
    /// </summary>
    static readonly Vector2 beside = new(20, 20);

    readonly List<string> told = [];

    public DialogTests()
    {
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        var canvas = UICanvas.Make();
        // A page has to be registered under its id's name before Open can find it.
        foreach (var id in (UIID[])[UIID.Pan_Stage, UIID.Pan_Pvp, UIID.Pop_Quest]) canvas.AddPrefab(id.GetName()!, ScreenTable.Screen<Page>(id));
    }

    /// <summary>
    /// Stands in for the real pages with the two things the tests use: a close button that also
    /// hears the back key, and a button to click.
    /// </summary>
    sealed class Page : UIObject
    {
        protected override void Build() => this.With(
            Kit.CloseButton(Close).At(Align.TopRight).Also<Button, AndroidBackReceiver>(),
            Kit.PrimaryButton("March").At(Align.Bottom));
    }

    [Fact]
    public void Only_a_dialogs_buttons_answer_but_what_is_asked_can_also_be_waved_away()
    {
        // The callback gets the button's position, so YES, the second one, answers 1. A plain
        // Dialog ignores both the back key and clicks beside it.
        PopupMsg.Dialog("Leave", "Really?", idx => told.Add($"{idx}"), PopupMsg.NO, PopupMsg.YES);
        World.Input.PressBack();
        World.Input.Click(beside);
        Assert.Empty(told);
        World.Input.Click(PopupMsg.YES);
        Assert.Equal((false, "1"), (PopupMsg.activated, told.Single()));

        PopupMsg.DialogYesNo("Leave", "Really?", null, () => told.Add("no"));
        World.Input.PressBack();
        // SetModal(false, 1) lets a click beside the dialog answer as button 1, which is the yes
        // here.
        PopupMsg.DialogYesNo("Leave", "Really?", () => told.Add("yes")).SetModal(false, 1);
        World.Input.Click(beside);
        Assert.Equal(["1", "no", "yes"], told);

        // Closing a question with the back key never means yes, also where the yes is the first button.
        Native.In.DialogConfirmCancel("Switch", "Really?", () => told.Add("switched"), () => told.Add("stayed"));
        World.Input.PressBack();
        Assert.Equal("stayed", told.Last());
    }

    [Fact]
    public void However_long_a_notice_is_its_button_stays_on_the_screen()
    {
        // About 5200 characters, far more than fit on the screen at full height.
        PopupMsg.Notice(string.Concat(Enumerable.Repeat("The gate is being mended. ", 200)));
        Assert.InRange(PopupMsg.In.Object.FindDown<QuestionFrame>()!.Object.Rect.Height, 300, Canvas.ScreenSize.Y);
    }

    [Fact]
    public void An_answer_may_lead_to_the_next_question()
    {
        // The second notice opens inside the first one's callback, so closing the first must not
        // take the second along.
        PopupMsg.Notice("First", "Next", () => PopupMsg.Notice("Second", () => told.Add("done")));
        World.Input.Click("Next");
        World.Input.Click(PopupMsg.CONFIRM);
        Assert.Equal((false, "done"), (PopupMsg.activated, told.Single()));

        // A notice with a callback isn't replaced by the next one: both are shown, even if the first callback throws.
        PopupMsg.Notice("First", () => throw new InvalidOperationException("no answer"));
        PopupMsg.Notice("Other", () => told.Add("other"));
        World.Input.Click(PopupMsg.CONFIRM);
        // The exception is logged and not passed on to the click, and the next notice shows all
        // the same.
        Assert.Single(TakeErrors(), error => error.Contains("no answer"));
        Assert.Equal((true, 1), (PopupMsg.activated, told.Count));
        World.Input.Click(PopupMsg.CONFIRM);
        Assert.Equal((false, "other"), (PopupMsg.activated, told.Last()));

        // A question that is replaced answers with no, as its caller may have paused the game until the answer.
        PopupMsg.DialogYesNo("Leave", "Really?", () => told.Add("yes"), () => told.Add("no"));
        PopupMsg.Notice("Other");
        // The no comes at once, while the notice that took the question's place is still open.
        Assert.Equal((true, "no"), (PopupMsg.activated, told.Last()));

        // The same where the yes is the first button.
        Native.In.DialogConfirmCancel("Switch", "Really?", () => told.Add("switched"), () => told.Add("stayed"));
        PopupMsg.Notice("Other");
        Assert.Equal("stayed", told.Last());

        // A notice with a callback isn't replaced by one without: the callback may be what ends the game.
        PopupMsg.Notice("The end", () => told.Add("left"));
        PopupMsg.Notice("By the way");
        World.Input.PressBack();
        World.Input.Click(PopupMsg.CONFIRM);
        // One confirm is enough to leave nothing open, so "By the way" doesn't linger after the
        // end.
        Assert.Equal((false, "left"), (PopupMsg.activated, told.Last()));
    }

    [Fact]
    public void Whoever_waits_behind_a_notice_is_heard_and_leaves_the_notice_as_it_is()
    {
        PopupMsg.Notice("The end", () => told.Add("end"));
        // The question comes while a notice with a callback is open, so it can't replace it and
        // has to wait.
        PopupMsg.DialogYesNo("Leave", "Really?", null, () => told.Add("no"));
        PopupMsg.Notice("Later", () => told.Add("later"));
        World.Input.PressBack();
        // The back key neither confirms the notice nor answers the question hidden behind it.
        Assert.Empty(told);
        World.Input.Click(PopupMsg.CONFIRM);
        Assert.False(PopupMsg.In.isModal);
        PopupMsg.Notice("Last", () => told.Add("last"));
        // One confirm each for Later and Last. Nobody clicked an answer to the question, yet its
        // no was told, after "end" and before "later".
        for (var i = 0; i < 2; i++) World.Input.Click(PopupMsg.CONFIRM);
        Assert.Equal((false, "end no later last"), (PopupMsg.activated, string.Join(" ", told)));
    }

    [Fact]
    public void Overlapping_waits_end_with_the_last_and_keep_all_touches()
    {
        // The page lies under the waiting screen, to show that no click or back key gets through
        // to it.
        var stage = UIID.Pan_Stage.Open()!;
        WebLoading.Show().StatusText("Asking");
        WebLoading.Show();
        WebLoading.ShowIf();
        // Click throws when the button is covered, which proves that the touch was kept.
        Assert.Throws<InvalidOperationException>(() => World.Input.Click("March"));
        World.Input.PressBack();
        // Two calls of Show need two of Hide: the first leaves the screen up for whoever still
        // waits.
        WebLoading.Hide();
        Assert.True(WebLoading.activated);
        WebLoading.Hide();
        WebLoading.HideIf();
        Assert.False(WebLoading.activated);
        // The back key pressed during the wait must not have raised a question or closed the page.
        Assert.False(PopupMsg.activated);
        World.Input.Click("March");
        Assert.True(stage.IsOpened());
    }

    [Fact]
    public void Play_stands_still_while_anybody_wants_it_to()
    {
        // The listener hears changes only, so the pauses of two callers that overlap give a single
        // True.
        Broadcaster<bool>.EnableListener(Constant.EVENT.PAUSE_GAME, isOn => told.Add($"{isOn}"));
        Disconnected.Show().SetMsg("Looking for it");
        AppMan.In.PauseGamePlay(true);
        // Disconnected gives up its pause, but the one from AppMan still holds, so no False is
        // told yet.
        Disconnected.Hide();
        Assert.Equal(["True"], told);
        // One call more than needed: the spare one must not tell a second False.
        for (var i = 0; i < 2; i++) AppMan.In.PauseGamePlay(false);
        Assert.Equal(["True", "False"], told);
    }

    [Fact]
    public void A_locked_player_can_still_answer_dialogs()
    {
        var stage = UIID.Pan_Stage.Open()!;
        var march = stage.Object.FindDown<TextButton>()!;
        march.Clicked += () => told.Add("march");
        AppMan.In.LockInputUI(true);
        // Under the lock the click finds its button but has no effect, as told shows at the end.
        World.Input.Click("March");
        PopupMsg.Notice("Wait", () => told.Add("answer"));
        // Dialogs are exempt from the lock; otherwise a question asked meanwhile could never be
        // answered.
        World.Input.Click(PopupMsg.CONFIRM);
        AppMan.In.LockInputUI(false);
        World.Input.Click("March");
        Assert.Equal(["answer", "march"], told);
    }

    [Fact]
    public void The_back_key_leads_from_a_page_to_the_field_and_from_there_out_of_the_game()
    {
        UIID.Pan_Stage.Open();
        var duels = UIID.Pan_Pvp.Open()!;
        // Only the page on top closes.
        World.Input.PressBack();
        Assert.True(duels.isClosed);
        // The field has a way out only through this question.
        UICanvas.main!.GetLastOpened()!.Object.FindDown<AndroidBackReceiver>()!.Destroy();
        World.Input.PressBack();
        // The first press asks, the second takes the question back, so the game goes on.
        World.Input.PressBack();
        Assert.False(World.QuitRequested);
        World.Input.PressBack();
        World.Input.Click(PopupMsg.YES);
        // Quitting takes a moment after the yes, so time has to pass before it is requested.
        Play(1.2);
        Assert.True(World.QuitRequested);
    }

    [Fact]
    public void The_back_key_reaches_the_page_under_what_only_passes_by()
    {
        var duels = UIID.Pan_Pvp.Open()!;
        // The bar and the gift open above the page but must not catch the back key in its place.
        UIID.Pop_NoticeSlideBar.Open("A side gate");
        UIItemInfo.OpenRewardPopup([new(RewardBox.Kind.asset, "jewel", 20)]);
        World.Input.PressBack();
        Assert.True(duels.isClosed);
    }

    [Fact]
    public void A_popup_keeps_its_backdrop_when_a_gift_that_came_before_it_goes()
    {
        UIItemInfo.OpenRewardPopup([new(RewardBox.Kind.asset, "jewel", 20)]);
        Play(0.5);
        UIID.Pop_Quest.Open();
        Play(2);
        // The gift has gone by itself, but the popup opened half a second later still needs the
        // backdrop they shared.
        Assert.False(UICanvas.main!.IsOpened(UIID.Pop_RewardSingle));
        Assert.True(UICanvas.main.IsOpened(UIID.Blind));
    }

    [Fact]
    public void A_toast_stays_a_moment_and_the_next_one_begins_anew()
    {
        ShortMsg.Show("Saved", "All of it");
        Play(1.2);
        ShortMsg.Show("Saved again");
        // By now 2.6 seconds have passed since the first toast but 1.4 since the second, which
        // counts its time anew. At 1.6 it is gone.
        Play(1.4);
        Assert.True(ShortMsg.activated);
        // The second toast has no detail line, so the first one's must not be left standing.
        Assert.False(ShortMsg.In.Object.FindAllDown<Label>().Exists(label => label.Text == "All of it"));
        Play(0.2);
        Assert.False(ShortMsg.activated);

        ShortMsg.Show("Locked");
        UIID.Pop_NoticeAlert.Open("Not yet");
        // An alert takes the toast's place at once.
        Assert.False(ShortMsg.activated);
    }

    [Fact]
    public void A_fade_covers_the_change_of_scenes()
    {
        World.Scenes.Register("Next", () => new SceneObject("Camera").Add<Camera>());
        // The scene is loaded only when the screen is covered, after 0.3 seconds.
        Fader.In.Open(Theme.Ink, fillColorOnStart: false).FadeOut(0.3f, () => World.Scenes.Load("Next"));
        Play(0.4);
        // The cover outlives the change of scenes and stays, no longer fading, until FadeIn is
        // called.
        Assert.Equal(("Next", true, false), (World.Scenes.Active, Fader.activated, Fader.isFading));
        Fader.In.FadeIn(0.3f, Fader.In.Close);
        Play(0.4);
        Assert.False(Fader.activated);
    }

    [Fact]
    public void The_title_waits_for_the_player_and_then_for_the_game()
    {
        GameLoading.Show(true);
        // Shown twice, so it takes two calls of Show(false) below to remove it.
        GameLoading.Show(true);
        Play(0.6);
        // No page is open in this test, so this is the title's own button.
        World.Input.Click("March");
        Assert.True(GameLoading.IsLoaded);

        GameLoading.ShowProgress("Game", gaugeOn: true);
        GameLoading.progress = 0.9f;
        // Progress never runs backwards: the lower value is ignored, and bar and label stay at 90
        // percent.
        GameLoading.progress = 0.5f;
        Play(0.4);
        Assert.Equal(0.9f, GameLoading.progress, 0.001f);
        Assert.NotNull(World.Scenes.Objects.SelectMany(o => o.FindAllDown<Label>()).Single(label => label.Text == "90.0%"));
        GameLoading.Show(false);
        Assert.NotNull(GameLoading.In);
        GameLoading.Show(false);
        Assert.Null(GameLoading.In);
        // The title must not leave the game paused once it has gone.
        Assert.False(AppMan.In.pausedGamePlay);
    }

    [Theory]
    [InlineData(UIID.Pop_NoticeAlert, "Not yet", 2.5)]
    [InlineData(UIID.Pop_NoticeDeadLock, "They turn back", 2)]
    [InlineData(UIID.Pop_NoticeBox, "000103", 2)]
    [InlineData(UIID.Pop_NoticeSlideBar, "A side gate", 4)]
    public void Notices_keep_no_touches_and_go_by_themselves(UIID id, string param, double seconds)
    {
        var stage = UIID.Pan_Stage.Open()!;
        stage.Object.FindDown<TextButton>()!.Clicked += () => told.Add("march");
        id.Open(param);
        // The click would throw if the notice covered the button.
        World.Input.Click("March");
        // Looks 0.1 seconds before and after the time given, so each notice must keep its duration
        // that closely.
        Play(seconds - 0.1);
        Assert.True(id.IsOpened());
        Play(0.2);
        Assert.False(id.IsOpened());
        Assert.Single(told);
    }

    [Fact]
    public void A_notice_that_another_screen_hid_does_not_come_back_to_stay()
    {
        UICanvas.main!.AddPrefab(UIID.Pop_SamsaraResult.GetName()!, ScreenTable.Screen<Page>(UIID.Pop_SamsaraResult));
        UIID.Pop_NoticeDeadLock.Open("They turn back");
        Play(0.5);
        var result = UIID.Pop_SamsaraResult.Open()!;
        // The result screen opens and closes within the notice's 2 seconds, while it would still
        // be showing.
        Play(0.1);
        result.Close();
        // Longer than a notice's whole life, so one that came back without its timer would still
        // be open here.
        Play(3);
        Assert.False(UIID.Pop_NoticeDeadLock.IsOpened());
    }
}
