/*
 * Checks how changes are gathered into one request and when that request leaves. The Push methods
 * collect, Play lets the waiting time pass, and Data shows what the last call carried. A burst
 * must not wait for ever, a purchase sends what it rests on first, and the report of the run is
 * written only when it leaves.
 */
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class BatchTests : PipelineTest
{
    [Fact]
    public void Changes_of_a_burst_travel_together()
    {
        PackHunterCombo.PushSkillLvUp("DK0100", 1, 5);
        PackHunterCombo.PushSamLvUp("darkKnight", 0, 7);
        PackHunterCombo.PushSkillLvUp("DK0100", 2, 6);
        Play(11);
        // Both levels of the skill are kept in their order, each with its own cost.
        Assert.Equal("""{"sks":[{"id":"DK0100","lv":1,"cost":{"v":5,"u":0}},{"id":"DK0100","lv":2,"cost":{"v":6,"u":0}}],"sms":[{"id":"darkKnight","lv":0,"cost":{"v":7,"u":0}}]}""", Data);
        Answer("HunterCombo");

        PackWeaponCombo.PushEquip("darkKnight", "DK0100");
        PackWeaponCombo.PushUpgrade("DK0100", 1, 3);
        PackWeaponCombo.PushEquip("darkKnight", "DK0101");
        Play(11);
        // Only the last weapon put on counts, so DK0100 is missing from the equips, but its
        // upgrade stays.
        Assert.Equal("""{"lvUps":[{"weapon":"DK0100","lv":1,"cost":{"v":3,"u":0}}],"equips":[{"hunter":"darkKnight","weapon":"DK0101"}]}""", Data);
        Answer("WeaponCombo");

        PackClaimQuests.Push(new() { ["a"] = 1 }, new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 5), ["asset"]);
        PackClaimQuests.Push(new() { ["a"] = 2, ["b"] = 1 }, new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 6), ["asset", "boxes"]);
        Play(11);
        // Claims are added up: quest a gives 1 + 2 = 3, the jewels 5 + 6 = 11, and a hint named
        // twice appears once.
        Assert.Equal("""{"qs":{"a":3,"b":1},"rb":{"assets":{"jewel":11}},"hints":["asset","boxes"]}""", Data);
    }

    [Fact]
    public void A_burst_without_end_is_reported_all_the_same()
    {
        for (var lv = 1; lv <= 3; lv++)
        {
            PackHunterCombo.PushSkillLvUp("DK0100", lv, 5);
            // Each push comes five seconds after the last. If every push began the wait anew,
            // nothing would have left after these 15 seconds.
            Play(5);
        }
        Assert.Equal(["HunterCombo"], Open);
    }

    [Fact]
    public void What_a_purchase_rests_on_goes_before_it()
    {
        PackHunterCombo.PushSkillLvUp("DK0100", 1, 5);
        PackClaimQuests.Push(new() { ["a"] = 1 }, new(), []);
        PackPostQuests.Push(new() { ["a"] = 3 });
        Send(new BuyBoxReq());
        Play(0.1);
        // The game writes the progress of quests itself, without a function.
        foreach (var name in new[] { "ClaimQuests", "HunterCombo", "BuyBox" })
        {
            Assert.Equal([name], Open);
            Answer(name);
            Play(0.1);
        }
    }

    [Fact]
    public void The_run_is_reported_as_it_stands_when_the_report_leaves()
    {
        var record = new UserDataCore();
        record.SetStartData();
        PackStageClear.Follow(record);
        Play(20);
        Assert.Empty(Open); // nothing has changed

        // This open request holds the run's report back. So the 9 souls added after Flush still
        // travel with it, beside the level 1 + 4 = 5.
        Send(new HunterComboReq());
        Play();
        record.stageInfo.MoveStage(3);
        record.hunters.AddSoulLv("darkKnight", 4);
        PackStageClear.Flush();
        Play(0.1);
        record.stageInfo.AddSoul(9);
        Answer("HunterCombo");
        Play(0.1);
        Assert.Equal("""{"hunters":{"darkKnight":5},"soul":{"v":9,"u":0},"maxStage":3,"stage":3}""", Data);
        Answer("StageClear", data: """{"items":{"000101":2}}""");
        // What the answer grants is put into the record that is followed.
        Assert.Equal(2, record.boxes.Get("000101"));
    }

    /// <summary>
    /// The data travels as JSON text inside the JSON body, hence the string.
    /// </summary>
    string Data => Body.GetProperty("data").GetString()!;
}
