using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Gives back the essence that a hunter has cost.</summary>
public static partial class Logic_EssenceRefund
{
    public static BigNum CalSamLvUpRefund(UserDataCore record, string actorID)
    {
        var sum = BigNum.zero;
        for (var lv = record.hunters.GetSamsaraLv(actorID) - 1; lv >= 0; lv--) sum += (BigNum)(EssenceCost.Get(lv)?.samLvUp ?? 0);
        return sum;
    }

    public static BigNum CalSkillLvUpRefund(UserDataCore record, string actorID)
    {
        var sum = BigNum.zero;
        foreach (var (skill, lv) in record.skills.Get(actorID)!)
            sum += EssenceCost.GetSkillTotalCost(lv, UserData.Skills.ExtractGrade(skill));
        // The first skill came with the hunter.
        return UserData.Skills.GetInitSkillId(actorID) == "" ? sum : sum - EssenceCost.GetSkillCost(0, 1);
    }

    public static BigNum CalculateTotalRefund(UserDataCore record, string actorID) =>
        CalSamLvUpRefund(record, actorID) + CalSkillLvUpRefund(record, actorID);

    /// <summary>Resets the hunter for the fee, and gives the essence that came back.</summary>
    public static BigNum Refund(UserDataCore record, string actorID)
    {
        var total = CalculateTotalRefund(record, actorID);
        record.hunters.EssenceRefund(actorID);
        record.skills.SetInit(actorID);
        record.bigset.essence += total;
        record.Pay(AssetKind.jewel, Rules.Db.data.essenceRefundFee);
        return total;
    }
}
