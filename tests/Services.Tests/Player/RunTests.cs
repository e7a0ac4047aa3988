/*
 * Plays runs through the client and checks what a rebirth, a reserved rebirth and an absence leave
 * in the player's record. Requests only start something: Play must pass time before their effects
 * can be read. The tests raise the stage directly with Reach, then call the rebirth or offline
 * logic and compare stage, souls, essence and jewels. Both logics and the record are reached
 * through static members, so each step builds on what the steps before it left.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

/// <summary>How a run ends, and how one goes on while nobody plays.</summary>
public class RunTests : ClientTest
{
    static Logic_Samsara Rebirth => Logic_Samsara.In;

    [Fact]
    public void A_rebirth_brings_essence_from_the_hells_gate_on_and_the_first_one_a_gift()
    {
        Reach(99);
        Rebirth.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        Assert.False(Rebirth.isSamsaraProcessing);
        Reach(100);
        Rebirth.DoSamsara(SAMSARA_KIND.x2, isReserved: false); // he has no jewels
        Assert.False(Rebirth.isSamsaraProcessing);

        // Worked out before the rebirth, because afterwards the stage is back at 1 and stage 100
        // can no longer be read from the record.
        var essence = Logic_Samsara.GetSamsaraObtainEssence(SAMSARA_KIND.x1, 100);
        Rebirth.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        // The first call is still being processed here, so the second must add neither essence nor
        // a rebirth: the count below stays 1.
        Rebirth.DoSamsara(SAMSARA_KIND.x1, isReserved: false); // pressed twice
        Play(0.2);
        Assert.Equal((essence, 1), (Record.bigset.essence, Record.playInfo.totalSamCount));
        Assert.Equal((1, 2), (Record.stageInfo.stage, Record.stageInfo.rank));
        Assert.Equal(1, Record.quests.GetProgress("achieve_rebirths"));
        Assert.False(Gift.FirstEvent.IsClaimable(Record.gifts, MsgTemplate.FIRST_SAM));

        // Starting a theme is what completes the rebirth: only after it is isSamsaraProcessing
        // expected to be false again.
        Logic_Network.In.RequestThemeStart("hanbing");
        Play(0.2);
        Assert.Equal(("hanbing", false), (Record.stageInfo.theme, Rebirth.isSamsaraProcessing));
        Assert.Equal(5, Record.hPresets.GetPreset("hanbing")!.Count);
    }

    [Fact]
    public void A_double_rebirth_that_he_can_no_longer_pay_is_cancelled_and_a_single_one_stays()
    {
        // Exactly the price of a double rebirth at stage 150, so any purchase afterwards leaves
        // too little for it.
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), Logic_Samsara.CalcSamsara2XJewelCost(150)));
        Rebirth.SetReserve(SAMSARA_KIND.x2, 150, "dosan");
        Reach(150);
        Assert.True(Rebirth.IsReachSamsaraReserveStage());
        Logic_Network.In.RequestBuyStuff("etc_spd3x");
        Play(0.2);
        // The reservation is checked against the jewels when this event is heard. The reservation
        // goes, but the chosen theme stays.
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Assert.Equal((false, "dosan"), (Rebirth.IsReserved, Rebirth.ReserveTheme));

        // A single rebirth needs no jewels, so the same event must leave it reserved although the
        // purse is short.
        Rebirth.SetReserve(SAMSARA_KIND.x1, 9999, "dosan");
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Assert.True(Rebirth.IsReserved);
    }

    [Fact]
    public void An_absence_pays_once_and_once_more_for_jewels()
    {
        Assert.False(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 1000));
        Reach(200);
        Rebirth.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        Play(0.2);

        // Ten seconds are too short to pay: the stage stays at 1, where the rebirth put it.
        LookAway(TimeSpan.FromSeconds(10));
        Assert.Equal(1, Record.stageInfo.stage);
        LookAway(TimeSpan.FromHours(1));
        Assert.Equal(1 + 120, Record.stageInfo.stage); // two stages a minute
        // Read before doubling, since the doubled reward changes the souls and the jewels that the
        // last checks compare with.
        var (souls, cost) = (Record.stageInfo.soul, LocalData.data.loginCache.Calc2xRewardCost());
        LookAway(TimeSpan.FromSeconds(20)); // before he decides
        Logic_OfflineMode.In.TakeOfflineReward2X();
        // The second call finds the offer already taken. If it paid again, the souls would exceed
        // twice the amount and the cost would be deducted twice.
        Logic_OfflineMode.In.TakeOfflineReward2X();
        Play(0.2);
        // Another 120 stages from 121 would make 241, but the stage stops at 180, below the 200
        // reached before the rebirth. The souls are doubled in full.
        Assert.Equal((180, souls * 2), (Record.stageInfo.stage, Record.stageInfo.soul));
        Assert.Equal(1000 - cost, Record.asset.jewel);
    }

    [Fact]
    public void An_absence_pays_also_after_the_clock_was_set_back()
    {
        Assert.False(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        Reach(100);
        Rebirth.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        Play(0.2);
        LookAway(TimeSpan.FromDays(2));
        // The last visit now lies a day ahead of the clock. An absence measured from that later
        // time would be negative, and the next hour would pay nothing.
        LookAway(TimeSpan.FromDays(-1));
        // Taken after the clock went back, so that only the following hour can account for the
        // gain.
        var souls = Record.stageInfo.soul;
        LookAway(TimeSpan.FromHours(1));
        Assert.True(Record.stageInfo.soul > souls);
    }

    static void Reach(int stage) => Record.stageInfo.MoveStage(stage);
}
