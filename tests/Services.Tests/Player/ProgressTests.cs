/*
 * Tests what is driven by broadcast conditions: quests, achievements, unlocks, emblems and the
 * guide. CondiMan.BroadCast stands for something that happened in the game, and the asserts read
 * the player's record or ask the manager concerned. Some tests move the clock, because the day's
 * quests and the tickets depend on it. Where Saved is compared too, time has to pass first, for
 * the backend learns of progress later.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;

namespace LanternMarch.Services.Tests;

public class PlayerProgressTests : ClientTest
{
    [Fact]
    public void Quests_count_and_never_fall_back()
    {
        // add raises the progress by its value, and cur lifts it to its value but never lowers it:
        // 5, then 5 + 3 = 8, still 8 after cur 4, and 300 after cur 300.
        foreach (var (type, value, progress) in new[] { (add, 5, 5), (add, 3, 8), (cur, 4, 8), (cur, 300, 300), (add, 0, 300) })
        {
            CondiMan.BroadCast(ConditionKind.kill, 0, null, type, value);
            Assert.Equal(progress, Record.quests.GetProgress("daily_kill"));
        }
        QuestMan.In.ClaimSingleReward("daily_kill");
        // The second claim must pay nothing, so the jewels stay at 10.
        QuestMan.In.ClaimSingleReward("daily_kill");
        CondiMan.BroadCast(ConditionKind.kill, 0, null, add, 1);
        Assert.Equal((300, 10), (Record.quests.GetProgress("daily_kill"), Record.asset.jewel)); // it has no further step
    }

    [Fact]
    public void All_reached_steps_of_achievements_are_claimed_at_once()
    {
        CondiMan.BroadCast(ConditionKind.kill, 0, null, add, 1500);
        Assert.True(QuestMan.In.HasClaimable(Quest.QuestKind.achievement));
        QuestMan.In.ClaimAll(Quest.QuestKind.achievement);
        // 1500 kills reach three steps, which pay 10, 12 and 14 jewels, 36 in all.
        Assert.Equal((3, 10 + 12 + 14), (Record.quests.GetStep("achieve_kills"), Record.asset.jewel));
        Assert.False(QuestMan.In.HasClaimable(Quest.QuestKind.achievement));
        // The claim is at first only in the game's own record. The backend has it after ten
        // seconds of play.
        Assert.Equal(0, Saved().quests.GetStep("achieve_kills"));
        Play(10);
        Assert.Equal(3, Saved().quests.GetStep("achieve_kills"));
    }

    [Fact]
    public void The_days_quests_begin_anew_at_midnight_and_yesterdays_claims_still_count()
    {
        CondiMan.BroadCast(ConditionKind.kill, 0, null, add, 300);
        // One second before midnight. Half a second later the old progress still stands, and three
        // seconds after that both records have begun the new day, with the claim of the old one
        // paid.
        World.Clock.UtcNow = World.Clock.UtcNow.Date.AddDays(1).AddSeconds(-1);
        QuestMan.In.ClaimSingleReward("daily_kill");
        Play(0.5);
        Assert.Equal(300, Record.quests.GetProgress("daily_kill"));
        Play(3);
        Assert.Equal((0, 0), (Record.quests.GetProgress("daily_kill"), Saved().quests.GetProgress("daily_kill")));
        Assert.Equal((10, 10), (Record.asset.jewel, Saved().asset.jewel));
    }

    [Fact]
    public void What_a_wrong_clock_dated_ahead_opens_when_it_is_put_right()
    {
        World.Clock.UtcNow += TimeSpan.FromDays(365);
        QuestMan.In.CheckResetDailyQuest();
        Play(0.2);
        // The ticket is used a year ahead, so its ts lies in the future once the clock is put
        // back. In the end it must lie in the past again, or the ticket would not refill for a
        // year.
        Record.tickets.Use(TicketKind.dun, TimeSvr.NowJs);
        World.Clock.UtcNow -= TimeSpan.FromDays(365);
        Play(0.2);
        CondiMan.BroadCast(ConditionKind.kill, 0, null, add, 300);
        World.Clock.UtcNow += TimeSpan.FromDays(1);
        Play(3);
        Assert.Equal(0, Record.quests.GetProgress("daily_kill"));
        Assert.InRange(Record.tickets[TicketKind.dun].ts, 0, TimeSvr.NowJs);
    }

    [Fact]
    public void What_opens_on_the_way_is_announced_once_and_hunters_join_the_march()
    {
        Assert.DoesNotContain("assassin", Record.hPresets.GetPreset(HPresets.Kind.dosan)!);
        Record.stageInfo.MoveStage(12);
        CondiMan.BroadCast(ConditionKind.stage, 1, "hanbing", cur, 12); // another hell
        // The same stage in another hell opens nothing: the target has to match, not just the
        // number.
        Assert.Empty(UnlockMan.In.CollectUnlocks());
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", cur, 12);
        Assert.Contains("assassin", UnlockMan.In.CollectUnlocks());
        // Collecting empties the list, so each unlock is announced once.
        Assert.Empty(UnlockMan.In.CollectUnlocks());
        Assert.Contains("assassin", Record.hPresets.GetPreset(HPresets.Kind.dosan)!);

        CondiMan.Init(); // as at the next start
        Assert.True(UnlockMan.In.IsUnlocked(Unlock.UnlockID.assassin));
        // What was open before the start counts as unlocked, but isn't news.
        Assert.Empty(UnlockMan.In.CollectUnlocks());
    }

    [Fact]
    public void An_emblem_strengthens_the_team_and_lights_its_dot()
    {
        Assert.True(EmblemMan.In.HasEmblem("000")); // it asks for nothing
        var health = Logic_UserTeam.In.userTeam.teamStat[STAT.TEAM_HP];
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", cur, 10);
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", cur, 11);
        // Two broadcasts, but only one gain of 1 and one dot.
        Assert.Equal(health + 1, Logic_UserTeam.In.userTeam.teamStat[STAT.TEAM_HP]);
        Assert.Equal(["001"], LocalData.data.gameCache.notiEmblems);
    }

    [Fact]
    public void The_guide_waits_for_a_screen_only_at_its_turn()
    {
        var quest = Quest.Db.data.Values.First(row => row.conditionKind == ConditionKind.ui);
        CondiMan.BroadCastForGuideQuestUI(quest.target, activatedOnly: true);
        Assert.Equal(0, Record.quests.GetProgress(quest.id));
        // Marks all guide quests before this one as done, which makes it the current one. Only
        // then does the screen count.
        foreach (var before in Quest.GetIds(Quest.QuestKind.guide).TakeWhile(id => id != quest.id)) Record.quests.SetData(before, 0, 1);
        CondiMan.BroadCastForGuideQuestUI(quest.target, activatedOnly: true);
        Assert.Equal(1, Record.quests.GetProgress(quest.id));
    }

    [Fact]
    public void The_guide_asks_for_no_level_that_a_rebirth_took()
    {
        var levels = Quest.GetIds(Quest.QuestKind.guide).FindAll(id => Quest.Get(id)!.conditionKind == ConditionKind.soulLv);
        CondiMan.BroadCast(ConditionKind.soulLv, 1, Hunters.bringer, cur, 138);
        Assert.Contains(levels, id => !Record.quests.IsClaimable(id));
        // The count rises before the broadcast, so that whoever hears of the rebirth already finds
        // it in the record.
        Record.playInfo.totalSamCount++;
        CondiMan.BroadCast(ConditionKind.sam, 0, null, add, 1);
        Assert.All(levels, id => Assert.True(Record.quests.IsClaimable(id)));
    }
}
