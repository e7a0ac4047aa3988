using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch;

// Players buy levels with essence in bursts, so these are reported together.
public sealed partial class Client
{
    /// <summary>Raises a hunter's rebirth level by one; false, and nothing happens, if that isn't possible.</summary>
    public bool HunterSamsaraGradeUp(string hunterID)
    {
        if (!EssenceSteps.CanRaiseHunter(Record, hunterID)) return false;
        PackHunterCombo.PushSamLvUp(hunterID, Record.hunters.GetSamsaraLv(hunterID), EssenceSteps.GetHunterCost(Record, hunterID));
        return EssenceSteps.RaiseHunter(Record, hunterID);
    }

    /// <inheritdoc cref="HunterSamsaraGradeUp"/>
    public bool SkillLevelUp(string skillID)
    {
        if (!EssenceSteps.CanRaiseSkill(Record, skillID)) return false;
        PackHunterCombo.PushSkillLvUp(skillID, Record.skills.GetSkillLv(skillID), EssenceSteps.GetSkillCost(Record, skillID));
        return EssenceSteps.RaiseSkill(Record, skillID);
    }

    /// <summary>
    /// Takes a hunter's rebirth levels and skills back, and gives the essence that they cost. Null if the fee is too much for the player,
    /// or there is nothing to give back.
    /// </summary>
    public SentPacket? EssenceRefund(string hunterID)
    {
        var (sam, skill) = (Logic_EssenceRefund.CalSamLvUpRefund(hunterID), Logic_EssenceRefund.CalSkillLvUpRefund(hunterID));
        if (!Record.asset.CheckEnough(AssetKind.jewel, Rules.Db.data.essenceRefundFee) || sam + skill <= 0) return null;
        var sent = SendReq(PID.EssenceRefund, new EssenceRefundReq { hunter = hunterID, sam = sam, skill = skill });
        Logic_EssenceRefund.Refund(Record, hunterID);
        Logic_UserTeam.In.ChangedSkills(hunterID);
        return sent;
    }
}
