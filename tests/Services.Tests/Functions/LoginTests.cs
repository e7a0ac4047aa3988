/*
 * Follows a player's record through its life: made at the first login, kept at the next, dropped
 * on reset and repaired when its times lie ahead. Login both starts the record and reads it back,
 * so the tests call it around each change. The clock of the test world is moved by hand to make
 * times from the future.
 */
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class LoginTests : BackendTest
{
    [Fact]
    public void A_new_player_gets_a_whole_record_that_stays_his()
    {
        var first = Login();
        Assert.True(first.newPlayer);
        Assert.Equal(19, first.db.Count);
        Assert.NotEmpty(Record.hPresets);

        Ask<SetEmblemRes>(PID.SetEmblem, new SetEmblemReq { emblem = "007" });
        Ask<TeamPresetRes>(PID.TeamPreset, new TeamPresetReq { theme = "dosan", hunters = ["assassin"] });
        var second = Login();
        // For a known player the flag is null, not false.
        Assert.Null(second.newPlayer);
        Assert.Equal(first.shortId, second.shortId);
        Assert.Equal("007", Record.teamInfo.emblem);
        Assert.Equal(["assassin"], Record.hPresets.GetPreset(HPresets.Kind.dosan));
        // Saving one theme's preset must not wipe out the others.
        Assert.NotNull(Record.hPresets.GetPreset(HPresets.Kind.dun));
    }

    [Fact]
    public void Who_deleted_everything_begins_anew_and_what_still_comes_from_him_is_void()
    {
        var old = Login();
        Ask<ResetDataRes>(PID.ResetData, new ResetDataReq());
        // These come after the reset but before the next login, so they must not bring the old
        // progress back.
        Ask<StageClearRes>(PID.StageClear, new StageClearReq { stage = 9, maxStage = 9 });
        Ask<PostQuestsRes>(PID.PostQuests, new PostQuestsReq { qs = { ["daily_kill"] = new() { v = 9 } } });

        var login = Login();
        Assert.True(login.newPlayer);
        Assert.NotEqual(old.shortId, login.shortId);
        Assert.Equal((1, 0), (Record.stageInfo.stage, Record.quests.GetProgress("daily_kill")));
    }

    [Fact]
    public void Times_that_lie_ahead_come_back_to_now()
    {
        Login();
        var today = World.Clock.UtcNow;
        // The gift, the quest reset and the ticket are all stamped a year ahead before the clock
        // goes back.
        World.Clock.UtcNow = today.AddYears(1);
        Ask<ClaimGiftRes>(PID.ClaimGift, new ClaimGiftReq { infos = [new() { kind = nameof(Kind.dailyLogin) }] });
        Ask<ResetDailyQuestRes>(PID.ResetDailyQuest, new ResetDailyQuestReq());
        Give(record => record.tickets.Use(TicketKind.dun, Now));

        World.Clock.UtcNow = today;
        Login();
        // Were the stamp left in the future, the daily gift would be locked for a year; after the
        // repair it opens tomorrow.
        Assert.True(DailyLogin.IsClaimable(Record.gifts, Now + TimeTools.ONE_DAY_MIL));
        Assert.InRange(Record.tickets[TicketKind.dun].ts, 1, Now);
        Assert.InRange(Ask<QueryTsRes>(PID.QueryTs, new QueryTsReq { kind = TimeStamps.Kind.dailyQuest }).ts, 1, Now);
    }
}
