/*
 * Checks how stages, rebirth, the harder hell and time away change a player's run. Requests carry
 * what the client claims, such as stages, souls or times, and the answers and the record after
 * Login show how much of it the server accepts. Expected amounts come from the game's own rules,
 * SoulRules and Logic_Samsara, worked out before the request while the record still has its old
 * state.
 */
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class StageTests : BackendTest
{
    [Fact]
    public void New_best_stages_bring_boxes_once_in_each_run()
    {
        Login();
        // The player has no witch, so her reported level must not bring her into the record.
        var report = new StageClearReq { hunters = new() { ["darkKnight"] = 7, ["witch"] = 5 }, soul = 12, stage = 35, maxStage = 35 };
        Assert.Equal(3, Ask<StageClearRes>(PID.StageClear, report).items!.Values.Sum());
        // The best stage did not rise with the second report, so items is null rather than empty.
        Assert.Null(Ask<StageClearRes>(PID.StageClear, report).items);

        Login();
        Assert.Equal((35, 35, 12), (Record.stageInfo.stage, Record.stageInfo.maxStage, Record.stageInfo.soul));
        Assert.Equal((7, false, 3), (Record.hunters.GetSoulLv("darkKnight"), Record.hunters.HasHunter("witch"), Record.boxes.Values.Sum()));
    }

    [Fact]
    public void A_double_rebirth_costs_jewels_and_begins_the_next_run()
    {
        Give(r =>
        {
            r.stageInfo.SetStage(240, 250);
            r.asset.jewel = 1000;
            r.asset.samReserve = 2;
            r.hellBuff.AddLv("hideLv", 3);
            r.hunters.AddSoulLv("darkKnight", 80);
        });
        // Worked out from the best stage, 250, and not from the 240 where the run stands.
        var essence = Logic_Samsara.CalcSamsaraObtainEssence(SAMSARA_KIND.x2, 250, 1.5f, 0);
        var res = Ask<SamsaraRes>(PID.Samsara, new SamsaraReq { kind = "x2", essence = essence, reserved = true });
        // The answer tells the jewels that are left: 1000 - 300 = 700.
        Assert.Equal((700, essence, essence, 1, 250), (res.jewel, res.essence, res.totEssence, res.samTotal, res.stage));

        Login();
        // maxStage belongs to the run and falls to 0, while GetMaxStage() keeps the 250 reached
        // before.
        Assert.Equal((1, 0, 250, 3), (Record.stageInfo.stage, Record.stageInfo.maxStage, Record.stageInfo.GetMaxStage(), Record.stageInfo.rank));
        // One of the two reserves is used up, and the soul level and the hell buff end with the
        // run.
        Assert.Equal((1, 1, 0), (Record.asset.samReserve, Record.hunters.GetSoulLv("darkKnight"), Record.hellBuff.GetLv("hideLv")));
    }

    [Fact]
    public void The_hard_hell_takes_a_ticket()
    {
        Login();
        Assert.Equal("pungdo", Ask<ThemeStartRes>(PID.ThemeStart, new ThemeStartReq { theme = "pungdo" }).theme);
        Login();
        Assert.Equal(("pungdo", 1), (Record.stageInfo.theme, Record.tickets[TicketKind.elite].CalcTotalCount(Now)));
    }

    [Fact]
    public void An_absence_pays_once_and_once_more_for_jewels()
    {
        Give(r =>
        {
            r.stageInfo.UpdateMaxStage("dosan", 200);
            r.stageInfo.SetStage(20, 20);
            r.asset.jewel = 100;
        });
        var (on, off, output) = (Now, Now - TimeTools.ONE_HOUR_MIL, SoulRules.GetOutputPerSecond(Team, Record));
        var req = new ClaimOffReq { kind = "x1", tsOn = on, tsOff = off, stage = 20, soul = output };

        var once = Ask<ClaimOffRes>(PID.ClaimOff, req);
        // One hour away is 3600 seconds of output and 120 stages, so 20 becomes 140.
        Assert.Equal((20 + 120, 120, output * 3600), (once.stage, once.warp, once.soul));
        Assert.Equal(12, once.items!.Values.Sum());
        Assert.InRange(Ask<QueryTsRes>(PID.QueryTs, new QueryTsReq { kind = TimeStamps.Kind.recent }).ts, on, Now);
        req.kind = "x2";
        var twice = Ask<ClaimOffRes>(PID.ClaimOff, req);
        // Another 120 stages would lead from 140 to 260, but the way ends at 180. The souls are
        // paid in full again.
        Assert.Equal((180, output * 3600), (twice.stage, twice.soul)); // the hunters go no further than this
        Login();
        Assert.Equal((180, 80, output * 7200), (Record.stageInfo.stage, Record.asset.jewel, Record.stageInfo.soul));

        // Both kinds have now been paid for this absence, so asking again changes neither jewels
        // nor souls and logs an error.
        Assert.Equal(180, Ask<ClaimOffRes>(PID.ClaimOff, req).stage);
        req.kind = "x1";
        Ask<ClaimOffRes>(PID.ClaimOff, req);
        Assert.All(TakeErrors(), error => Assert.Contains("no absence", error));
        Login();
        Assert.Equal((80, output * 7200), (Record.asset.jewel, Record.stageInfo.soul));
    }

    [Fact]
    public void Souls_come_for_a_day_at_most()
    {
        Login();
        var (on, output) = (Now, SoulRules.GetOutputPerSecond(Team, Record));
        var paid = Ask<ClaimOffRes>(PID.ClaimOff, new ClaimOffReq { kind = "x1", tsOn = on, tsOff = on - 3 * TimeTools.ONE_DAY_MIL, soul = output });
        // Three days away are cut to one: 86,400 seconds of output.
        Assert.Equal(output * 86_400, paid.soul);
    }
}
