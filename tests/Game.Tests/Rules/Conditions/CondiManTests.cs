/*
 * Tests how CondiMan reads the progress of a condition from a player's record. The record is first
 * filled with a few known facts, then each row of the table names a kind, an event number and a
 * target with the value expected for them.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class CondiManTests : TestWorld
{
    [Fact]
    public void Progress_is_read_from_the_record()
    {
        GameStart.Run();
        var record = new UserDataCore();
        record.SetStartData();
        record.playInfo.totalSamCount = 3;
        record.weapons.AddWeapon("DK0100", 1);
        record.stageInfo.MoveStage(70);
        record.stageInfo.UpdateMaxStage("dosan", 40);
        record.stageInfo.UpdateMaxStage("hanbing", 90);
        DailyLogin.Claim(record.gifts, TimeSvr.NowJs);

        foreach (var (kind, eventNo, target, value) in new[]
                 {
                     (ConditionKind.sam, 0, "", 3), (ConditionKind.sam, 1, "", 0),
                     (ConditionKind.weaponLv, 1, "DK0100", 1), (ConditionKind.weaponLv, 1, "DK0603", 0),
                     (ConditionKind.stage, 1, "dosan", 70), (ConditionKind.stage, 1, "hanbing", 90), (ConditionKind.stage, 1, "gumsu", 0),
                     (ConditionKind.stage, 2, "", 90), (ConditionKind.stage, 0, "", 0),
                     (ConditionKind.teamName, 0, "", 0), (ConditionKind.hunter, 0, "darkKnight", 1), (ConditionKind.hunter, 0, "witch", 0),
                     (ConditionKind.attendance, 0, "", 1), (ConditionKind.fever, 0, "", 0), (ConditionKind.kill, 0, "", 0),
                 })
            Assert.Equal((kind, eventNo, target, value), (kind, eventNo, target, CondiMan.GetCurValueFromUserData(record, kind, eventNo, target)));
    }
}
