using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// What a rebirth costs, brings and does to a record.
public sealed partial class Logic_Samsara
{
    public static int CalcJewelCost(SAMSARA_KIND kind, int stage) => kind == SAMSARA_KIND.x2 ? CalcSamsara2XJewelCost(stage) : 0;

    public static int CalcSamsara2XJewelCost(int stage)
    {
        var rules = Rules.Db.data;
        return rules.sam2XstartFee
            + rules.sam2XstartFee * Math.Min(rules.sam2XFeeMaxStage / rules.sam2XFeeTerm - 1, stage / rules.sam2XFeeTerm);
    }

    public static BigNum GetSamsaraObtainEssence(SAMSARA_KIND kind, string theme, int stage, StatTeam team) =>
        CalcSamsaraObtainEssence(kind, stage, Themes.Get(theme)?.essenceRatio ?? 0, team[STAT.MORE_ESSENCE]);

    /// <summary>The team's bonus is in percent.</summary>
    public static BigNum CalcSamsaraObtainEssence(SAMSARA_KIND kind, int curStage, float themeBonus, double bonusStat)
    {
        double perStage = themeBonus + curStage * 0.005f;
        var essence = (perStage + perStage * bonusStat * 0.01f) * curStage;
        return kind switch { SAMSARA_KIND.x1 => essence, SAMSARA_KIND.x2 => 2 * essence, _ => 0 };
    }

    /// <summary>Ends the run at that stage, and begins the next one at stage 1 with hunters of level 1.</summary>
    public static void BeginAnew(UserDataCore record, int stage)
    {
        record.stageInfo.CheckMaxStageOver(record.stageInfo.theme, stage);
        record.stageInfo.UpdateTeamRank(stage);
        record.hellBuff.ResetHideLv();
        record.hunters.SetHuntersLv(1);
        record.stageInfo.DoSamsara();
    }

    /// <summary>Sets out for a hell: from then on, <see cref="HasToChoose"/> is false.</summary>
    public static void SetOut(UserDataCore record, string hell)
    {
        record.stageInfo.MoveTheme(hell);
        record.stageInfo.MoveStage(record.stageInfo.stage);
    }
}
