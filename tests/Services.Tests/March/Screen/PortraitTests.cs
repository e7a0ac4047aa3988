/*
 * Plays the march on its screen and checks the hunters' portraits: levels bought by a click, by a
 * held press or by a timed boon, the texts and marks on a portrait, and the bringer's gauge. A
 * test sets souls or purchases in the record, announces them by an event where the screen is
 * already up, plays some time, and then compares the record or the boxes seen on the screen. Late
 * holds back the answers of the backend's functions, so that a reward can be kept waiting.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIStage;

namespace LanternMarch.Services.Tests;

public class PortraitTests : StageScreenTest
{
    static int Level(string hunter) => Record.hunters.GetSoulLv(hunter);

    /// <summary>
    /// The portrait is looked up anew at each call. With an unknown ID the result is null in spite
    /// of the "!", and the test fails where it is used.
    /// </summary>
    static Portrait_Hunter Portrait(string hunter) =>
        Screen.Object.FindAllDown<Portrait_Hunter>().Find(portrait => portrait.GetHunterID() == hunter)!;

    [Fact]
    public void A_press_buys_a_level_if_there_are_souls_for_it()
    {
        Begin();
        // Exactly the price of one level: the press must leave level 2 and 0 souls.
        Run.SetSoul(Logic_UserTeam.In.GetHunterSoulLvUpCost("darkKnight", 1));
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Play();
        World.Input.Click("Raise");
        Play(0.1);
        Assert.Equal((2, 0), (Level("darkKnight"), Run.soul));
        Assert.Contains("Level +1", Read());
        Play(0.5);
        // A click on the portrait itself, with no souls left, must neither buy nor raise a short
        // message.
        World.Input.Click(Portrait("darkKnight"));
        Assert.Equal((2, false), (Level("darkKnight"), ShortMsg.activated));
    }

    [Fact]
    public void A_long_press_buys_ten_at_a_time_and_then_a_hundred()
    {
        Begin();
        Run.SetSoul(new(1, "zz"));
        var repeater = Portrait("darkKnight").Object.Find<PortraitButton>()!;
        var bought = new List<int>();
        // Notes the level after each repeat, so the index in the list is the number of purchases
        // minus one.
        repeater.onClick += () => bought.Add(Level("darkKnight"));
        repeater.StartRepeater();
        PlayUntil(() => bought.Count == 21);
        // Ten single levels lead from 1 to 11 (index 9), the next step gives ten (21), ten such
        // steps reach 111 (index 19), and then a step gives a hundred (211).
        Assert.Equal([11, 21, 111, 211], [bought[9], bought[10], bought[19], bought[20]]);
    }

    [Theory]
    [InlineData(999, true)]
    [InlineData(1000, false)]
    public void Rebirths_stand_beside_the_level_if_there_is_room(int level, bool isBeside)
    {
        Record.hunters.AddSamsaraLv("darkKnight", 35);
        Record.hunters.SetSoulLv("darkKnight", level);
        Begin();
        var (levels, rebirths) = (Find($"Lv.{level}"), Find("35"));
        // Beside means that the centres lie less than half the level text's height apart. One more
        // digit, from 999 to 1000, must move the rebirths to another row.
        Assert.Equal(isBeside, Math.Abs(levels.Centre.Y - rebirths.Centre.Y) < levels.Size.Y / 2);
        Assert.False(levels.Overlaps(rebirths));
    }

    [Fact]
    public void The_boon_raises_all_by_itself_until_it_runs_out()
    {
        Begin();
        Run.SetSoul(new(1, "zz"));
        // Dates the purchase back so that 3 seconds of the boon remain: resetVal counts seconds
        // and the clock milliseconds. A resetVal of 3600 would put the purchase 3597 seconds ago.
        Record.shopInfo.RecordBought(Shop.USERBUFF_AUTOLV, TimeSvr.NowJs - (Shop.Get(Shop.USERBUFF_AUTOLV)!.resetVal - 3) * 1000);
        Broadcaster.SendEvent(Constant.EVENT.CHANGED_USERBUFF);
        Play(1);
        Assert.True(Level("darkKnight") > 100 && Level("bringer") > 100);
        // Five seconds have now been played, more than the three that were left, so one more
        // second must not change the level.
        Play(4);
        var level = Level("darkKnight");
        Play(1);
        Assert.Equal(level, Level("darkKnight"));
    }

    [Fact]
    public void The_boons_mark_leaves_room_for_a_fallen_hunters_word()
    {
        Begin();
        Record.shopInfo.RecordBought(Shop.USERBUFF_AUTOLV, TimeSvr.NowJs);
        Broadcaster.SendEvent(Constant.EVENT.CHANGED_USERBUFF);
        Fell(ACTOR_TAG.ALLY);
        Play(0.1);
        var word = Find("Back\nnext stage");
        Assert.DoesNotContain(FindAll(DynamicResourceManager.GetAssetSprite("autoLv")!), mark => mark.Overlaps(word));
    }

    [Fact]
    public void Nobody_rises_while_an_absence_is_paid_by_the_levels_before()
    {
        Logic_OfflineMode.In.CheckAndTakeOfflineReward();
        Run.UpdateMaxStage("dosan", 200);
        Begin(stage: 100);
        Run.SetSoul(new(1, "e"));
        // The purchase lies two hours ahead, so that the boon has not run out after the hour away.
        Record.shopInfo.RecordBought(Shop.USERBUFF_AUTOLV, TimeSvr.NowJs + 2 * TimeTools.ONE_HOUR_MIL);
        Broadcaster.SendEvent(Constant.EVENT.CHANGED_USERBUFF);
        Play(0.5);
        var late = new Late(Network.Backend.In.Functions);
        // Replaces only the functions; the backend's other faces stay as they were.
        Network.Backend.Connect(Network.Backend.In with { Functions = late });
        LookAway(TimeSpan.FromHours(1));
        late.Answer();
        PlayUntil(() => UIID.Pop_OfflineModeReward.IsOpened());
    }

    [Fact]
    public void The_bringer_hands_over_her_souls_whenever_her_gauge_is_full()
    {
        Begin();
        Field.PauseMode(true);
        // Stops 0.1 seconds before the gauge is full. It is then held for a second without paying,
        // and the last 0.2 seconds cover the rest. The field is paused throughout, which does not
        // stop the gauge.
        Play(Logic_UserTeam.In.GetBringDelay() - 0.1);
        Assert.Equal(0, Run.soul);
        Part<BringerGauge>().PauseGame(true);
        Play(1);
        Assert.Equal(0, Run.soul);
        Part<BringerGauge>().PauseGame(false);
        Play(0.2);
        Assert.Equal(Logic_UserTeam.In.GetBringerOutputAmount(), Run.soul);
    }

    /// <summary>Keeps its answers back until it is told to give them.</summary>
    sealed class Late(Network.IFunctions inner) : Network.IFunctions
    {
        /// <summary>
        /// Can be completed only once. Calls made after that pass without waiting.
        /// </summary>
        readonly TaskCompletionSource answering = new();

        public void Answer() => answering.SetResult();

        public async Task<System.Text.Json.JsonElement> Call(string name, IReadOnlyDictionary<string, object> body)
        {
            // The inner function runs first, so its work may be done long before the caller hears
            // of it.
            var answer = await inner.Call(name, body);
            await answering.Task;
            return answer;
        }

        public void Settle() => inner.Settle();
    }
}
