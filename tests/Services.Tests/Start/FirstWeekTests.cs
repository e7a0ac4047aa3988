/*
 * Plays a player's first days by moving the game's clock and pressing buttons by their text:
 * presents, attendance, quests, bundles, and what is paid for absence. March starts the game with
 * enough stages unlocked for the buttons to be there, while the tests on hells and absence call
 * Start themselves. A using block is one visit; what the next visit finds must have been saved by
 * the one before. Leave ends a visit in the regular way, and SetOut takes the player from the
 * gates back to the march.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UIStage;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>What a player finds whenever he comes by in his first days, over several starts of the game.</summary>
public sealed class FirstWeekTests : StartTest
{
    /// <summary>
    /// Looked up anew on each use and not kept, because another start of the game may bring another
    /// record.
    /// </summary>
    static UserDataCore Record => UserDataMan.data;
    static BigNum Stones => Record.bigset.stone;

    [Fact]
    public void The_lantern_finds_something_again_and_again_and_more_for_an_ad()
    {
        using (var game = March())
        {
            var before = Stones;
            game.Press("Open");
            game.Press("Watch an ad");
            // Who turns the ad down gets nothing, but keeps the present: it is still there to be
            // taken as it is.
            game.Press("No, thank you");
            game.Play(1);
            TakePresent(game, "As it is");
            Assert.Equal(before + 15, Stones);
            // Matches 00:09:50 to 00:09:59, so the next present is ten minutes away. Pressing the
            // countdown must not open it early.
            game.Press("00:09:5");
            Assert.False(UIID.Pop_Present.IsOpened());
        }
        // Eleven minutes are just more than the ten to wait. After this present the countdown
        // begins near 30 minutes.
        using (var game = March(TimeSpan.FromMinutes(11)))
        {
            var before = Record.asset.skullCoin;
            TakePresent(game, "Watch an ad", secondsUntilPaid: 5);
            Assert.Equal(before + 9, Record.asset.skullCoin);
            game.PlayUntil("00:29:5");
        }
    }

    [Fact]
    public void The_attendance_book_turns_its_page_at_midnight_and_quests_begin_anew()
    {
        using var game = March();
        Lead(game, BTN_POPS.EVENT);
        game.Press("Attendance");
        Assert.Equal(30, Gain(() => PressAndTake(game, "Claim")));
        Assert.False(game.Shows("Claim"));
        // Half a day is enough to pass midnight here, so the second claim belongs to a new day.
        game.World.Clock.UtcNow += TimeSpan.FromHours(12);
        Assert.Equal(30, Gain(() => PressAndTake(game, "Claim")));
        game.World.Input.PressBack();

        Lead(game, BTN_POPS.QUEST);
        // A plain press, for the 10 jewels of a quest are there at once and no window of rewards
        // has to be closed.
        Assert.Equal(10, Gain(() => game.Press("Claim")));
        game.Play(0.5);
        Assert.False(game.Shows("Claim"));
        game.Press("Achievements");
        Assert.True(Gain(() => PressAndTake(game, "Claim all")) > 0);
        game.Press("Today");
        game.World.Clock.UtcNow += TimeSpan.FromDays(1);
        // The new day has begun when no daily quest has a step left. Waiting for it leaves the
        // game the frames it needs to notice.
        game.PlayUntil(static () => !Quest.Db.dailys.Exists(id => Record.quests.GetStep(id) > 0), "a new day");
    }

    [Fact]
    public void Seven_days_fill_seven_pages_and_bring_seven_meals()
    {
        using (var game = March())
            for (var day = 1; day <= 7; day++)
            {
                Lead(game, BTN_POPS.EVENT);
                game.Press("Attendance");
                PressAndTake(game, "Claim");
                game.World.Input.PressBack();
                UIID.Pop_MailBox.Open();
                game.PlayUntil("Lunch");
                Assert.True(Gain(() => PressAndTake(game, "Take all")) > 0);
                game.World.Input.PressBack();
                // Checked before the clock moves on, so the count is that of the day just claimed:
                // 1 after the first, 7 after the last.
                Assert.Equal(day, DailyLogin.GetCurrent(Record.gifts).count);
                game.World.Clock.UtcNow += TimeSpan.FromDays(1);
            }
        using var next = March(TimeSpan.FromDays(7));
        // The book is open for another claim, yet its count is still 7: a new day alone does not
        // turn it back.
        Assert.Equal((7, true), (DailyLogin.GetCurrent(Record.gifts).count, DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs)));
    }

    [Fact]
    public void Who_supports_the_march_finds_the_next_bundle_and_thanks_in_his_mail()
    {
        using var game = March();
        Lead(game, BTN_POPS.EVENT);
        game.Press("Bundles");
        Assert.Equal(400, Gain(() =>
        {
            game.Press("₩ 1,100");
            game.Press("Yes");
            game.PlayUntil("Road bundle 1: yours.");
            game.Press("OK");
        }));
        game.PlayUntil("Bundle 2 of 5");
        game.Press("Thank-you gifts");
        // 1,100 paid and 1,900 missing put the next gift at 3,000. The gift for 1,000 is reached
        // already and can be taken.
        game.PlayUntil("Paid so far: ₩ 1,100. Next gift: ₩ 1,900 more");
        game.Press("₩ 1,000");
        game.PlayUntil("Came by mail, for ₩ 1,000.");
        game.World.Input.PressBack();
        game.World.Input.PressBack();
        UIID.Pop_MailBox.Open();
        game.PlayUntil("For ₩ 1,000 spent, with thanks");
    }

    [Theory]
    [InlineData("dosan", true)]
    [InlineData("pungdo", false)]
    public void Whoever_left_before_he_chose_a_hell_finds_the_gates_again(string hell, bool sawThem)
    {
        using (var game = Start())
        {
            game.March();
            Logic_Network.In.RequestThemeStart(hell);
            game.Play(1);
            Record.stageInfo.MoveStage(120);
            Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
            game.PlayUntil("Walk on");
            // Decides whether he leaves at the gates themselves or still at the window before
            // them. He has chosen no hell in either case.
            if (sawThem) game.Press("Walk on");
            Leave(game);
        }
        using (var next = Start())
        {
            next.March();
            SetOut(next);
            next.PlayUntil(static () => IField.In is { isMarching: true }, "the march");
        }
        using var last = Start();
        last.March();
        // Nobody sets out in this third start: the choice made in the second must have been saved
        // for the march to go on by itself.
        Assert.True(IField.In!.isMarching);
    }

    [Theory]
    [InlineData("March")]
    [InlineData("Where to now?")]
    public void Whoever_only_looks_in_stays_away_until_the_march_goes_on(string sight)
    {
        using (var game = Start())
        {
            game.March();
            Record.stageInfo.MoveStage(120);
            Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
            game.PlayUntil("Walk on");
            // An hour in the background, then back again, still without a march.
            game.World.TellBackground(isHidden: true);
            game.World.Clock.UtcNow += TimeSpan.FromHours(1);
            game.World.TellBackground(isHidden: false);
            game.Play(1);
            Leave(game);
        }
        using (var next = Start())
        {
            next.World.Clock.UtcNow += TimeSpan.FromHours(4);
            // For "March" he stays at the first screen; for the other sight he goes in as far as
            // the gates. Neither may count as having come back.
            if (sight != "March") next.March();
            next.PlayUntil(sight);
            // Long enough for the lantern bearer to bring souls, even there.
            next.Play(25);
            Leave(next);
        }
        using var last = Start();
        last.World.Clock.UtcNow += TimeSpan.FromHours(4.5);
        last.PlayUntil("March");
        last.World.Clock.UtcNow += TimeSpan.FromHours(0.3);
        last.March();
        last.World.Clock.UtcNow += TimeSpan.FromHours(0.3);
        SetOut(last);
        // 4.5 + 0.3 + 0.3 hours make 5.1, told as 5. The time he spends at the first screen and at
        // the gates belongs to his absence as well.
        last.PlayUntil("5 hours went by.");
    }

    [Fact]
    public void Whoever_comes_back_to_a_duel_and_leaves_there_is_paid_for_his_absence_next_time()
    {
        using (var game = Start())
        {
            game.March();
            Record.stageInfo.MoveStage(120);
            Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
            game.Press("Walk on");
            SetOut(game);
            game.PlayUntil(static () => IField.In is { isMarching: true }, "the march");
            Logic_Network.In.RequestPvpEnter();
            game.PlayUntil(static () => IField.In is { isMarching: false }, "the duel");
            // The four hours pass while he is in the duel, where no march is there to pay him. He
            // then leaves from the duel, so the next start has to make up for them.
            game.World.TellBackground(isHidden: true);
            game.World.Clock.UtcNow += TimeSpan.FromHours(4);
            game.World.TellBackground(isHidden: false);
            game.Play(1);
            Leave(game);
        }
        using var next = Start();
        next.World.Clock.UtcNow += TimeSpan.FromHours(4.5);
        next.March();
        next.PlayUntil("4 hours went by.");
    }

    static void Leave(Run game)
    {
        AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        // Waits until the game asks to quit, so that its own ending is done before the using block
        // disposes of it.
        game.PlayUntil(() => game.World.QuitRequested, "the end");
    }

    static void SetOut(Run game)
    {
        game.Play(1.5);
        // The order is that of the screens: the hell, then the team, then the departure. It is
        // this hell whichever one he marched through before.
        foreach (var button in (string[])["Mountain of Blades", "Choose who goes", "Depart"]) game.Press(button);
    }

    static int Gain(Action play)
    {
        // Counts whatever changes the jewels while the action plays, so the action should do
        // nothing else that pays or costs some.
        var before = Record.asset.jewel;
        play();
        return Record.asset.jewel - before;
    }

    static void PressAndTake(Run game, string button)
    {
        game.Press(button);
        Take(game);
    }

    /// <summary>Small gifts come by themselves.</summary>
    static void Take(Run game)
    {
        game.Play(2);
        // The window needs time to come, and not every gift brings one. Pressing OK without it
        // would wait for a button that isn't there.
        if (UIID.Pop_Rewards.IsOpened()) game.Press("OK");
        game.Play(0.5);
    }

    /// <summary>Presses one of the stage's buttons.</summary>
    static void Lead(Run game, BTN_POPS kind)
    {
        // Found by its kind and not by a text. The stage must be open, or there is no button to
        // click.
        game.World.Input.Click(Screen.Object.FindAllDown<Button_Pop>().Find(button => button.Btn_ID == kind)!);
        game.Play(0.5);
    }

    /// <summary>
    /// The stage opened last. Before a march has opened one there is none, and the use of it fails.
    /// </summary>
    static Pan_Stage Screen => (Pan_Stage)UIID.Pan_Stage.GetLastOpened()!;

    static void TakePresent(Run game, string press, float secondsUntilPaid = 0)
    {
        game.Press("Open");
        // An ad pays only after it was watched, so that caller gives five seconds; taking the
        // present as it is needs none.
        game.Press(press);
        game.Play(secondsUntilPaid);
        Take(game);
    }

    /// <summary>Starts the game after a while. The player has seen enough stages that all is there.</summary>
    Run March(TimeSpan away = default)
    {
        var game = Start();
        // The clock moves before the player goes in, so the game finds him away for that long.
        game.World.Clock.UtcNow += away;
        game.March();
        // The stage is raised by hand, so the unlocks and quests have to be set up again and the
        // screen redrawn; they were made for a beginner.
        Record.stageInfo.UpdateMaxStage("dosan", 100);
        UnlockMan.In.Init();
        QuestMan.In.Init();
        Screen.UpdateUnlockOnStage();
        return game;
    }
}
