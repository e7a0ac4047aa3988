namespace LanternMarch;

public sealed partial class Logic_Samsara
{
    /// <summary>The essence that a rebirth at a stage brings. The team's bonus is in percent.</summary>
    public static BigNum CalcSamsaraObtainEssence(SAMSARA_KIND kind, int curStage, float themeBonus, double bonusStat)
    {
        double perStage = themeBonus + curStage * 0.005f;
        var essence = (perStage + perStage * bonusStat * 0.01f) * curStage;
        return kind switch { SAMSARA_KIND.x1 => essence, SAMSARA_KIND.x2 => 2 * essence, _ => 0 };
    }
}
