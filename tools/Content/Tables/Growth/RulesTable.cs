/*
 * Gathers the game-wide rules into one single object, mostly by copying figures from Balance under
 * the field names that the rules use. A few fields are worked out on the way: the hours between
 * meals, the size of the temple's boss, and the boxes and weights of the elite bonus.
 */
namespace LanternMarch.Content;

/// <summary>
/// Several fields draw on one figure and move together: duel and temple share ResultSeconds,
/// SkillGauge and the gauge gains, both boosts share BoostsInLine, and DoubleRebirthFee is both the
/// first fee and its increase.
/// </summary>
static class RulesTable
{
    /// <summary>
    /// giftHourlyLoginTerm holds the hours from each meal to the next, and the last meal wraps
    /// round to the first one of the following day. Meals at 12, 18 and 21 give 6, 3 and 12 + 24 -
    /// 21 = 15, which add up to 24. MealHours must therefore be in ascending order, or a gap turns
    /// negative. eliteBonusItem and eliteBonusItemRates come from the same list in the same order,
    /// so a box and its weight stand at the same index.
    /// </summary>
    public static void Fill(TableBook book) => book.Get<Tables.Rules.DataSet>().data = new()
    {
        maxSoulLv = Balance.FirstSoulCap, soulLvIncRatio = Balance.HunterGrowthPerSoulLevel,
        maxSamLv = Balance.RebirthLevels, samLvIncRatio = Balance.HunterGrowthPerRebirthLevel,
        maxItemLv = Balance.WeaponLevels, maxItemCwLv = Balance.WeaponTranscends,
        expendItemLvPerCW = Balance.WeaponLevelsPerTranscend, cwLvEffect = Balance.LevelsWorthOfTranscend,

        maxCritical = Balance.HighestCritRate, criticalDmgBonus = Balance.CriticalFactor,
        maxDodge = Balance.HighestDodge, maxDefPen = Balance.HighestDefPen,
        enemyStatPerSize = Balance.EnemyStrengthBySize, enemyScalePerSize = Balance.EnemyHeightBySize,
        enemySpawnDistance = Balance.GroupDistance, deadLockCheckDelay = 5,
        realSpdx2 = Balance.FastPace, realSpdx3 = Balance.FastestPace,
        maxStackSpdx2 = Balance.BoostsInLine, maxStackSpdx3 = Balance.BoostsInLine,

        startFever = Balance.BlazeGauge, maxFever = Balance.LongestBlazeGauge, feverChargeHit = Balance.BlazePerHit,
        addFeverPerSec = Balance.BlazePerSecond, useFeverPerSec = Balance.BlazeUsePerSecond,
        feverAtk = Balance.BlazeAttack, feverMov = Balance.BlazeSpeed,

        pvpBattleTime = Balance.DuelSeconds, pvpAutoBattleTime = Balance.ResultSeconds, pvpHpRatio = Balance.DuelHealth,
        pvpActiveSkillGetPerHit = Balance.GaugePerHit, pvpActiveSkillGetPerSec = Balance.GaugePerSecond,
        pvpActiveSkillGageMax = Balance.SkillGauge,

        dunBattleTime = Balance.TempleSeconds, dunAutoQuitTime = Balance.ResultSeconds, dunRelayCost = Balance.DungeonRelayFee,
        dunActiveSkillStartValue = Balance.TempleStartGauge, dunActiveSkillGetPerHit = Balance.GaugePerHit,
        dunActiveSkillGetPerSec = Balance.GaugePerSecond, dunActiveSkillGageMax = Balance.SkillGauge,
        dunBossSize = Balance.EnemyHeightBySize[(int)ACTOR_SIZE.l],

        dropSoulRate = Balance.SoulsPerKill, samBringDelayDecMax = Balance.QuickerLanternMost, offlineLimitStage = Balance.OfflineReach,
        sam2XstartFee = Balance.DoubleRebirthFee, sam2XaddFee = Balance.DoubleRebirthFee,
        sam2XFeeTerm = Balance.DoubleRebirthTerm, sam2XFeeMaxStage = Balance.DoubleRebirthLastStage,
        altarMaxLv = Balance.AltarLevels, altarLvUpCostHellCoins = Balance.AltarHellCoins, altarLvUpCostSacrifices = Balance.AltarOfferings,

        eliteBonusStage = 5, eliteBonusItem = [.. Balance.EliteBonusBoxes.Select(b => b.Box)],
        eliteBonusItemRates = [.. Balance.EliteBonusBoxes.Select(b => b.Weight)],
        giftHourlyLoginStart = Balance.MealHours, giftHourlyLoginTerm = [.. Balance.MealHours.Select((hour, i) =>
            (i + 1 < Balance.MealHours.Length ? Balance.MealHours[i + 1] : Balance.MealHours[0] + 24) - hour)],
        giftPresentTime = Balance.PresentWaits, giftPresentAdMul = Balance.PresentAdFactors,
        giftDailyLoginStep = Balance.AttendanceDays, giftPaybackAmount = Balance.PaybackPoints,
        alivePackStep = Balance.AlivePacks, helldomPackOpenRanks = Balance.HelldomRanks,

        dialogRatio = Balance.Talkativeness,
        teamNameLengthLimit = 12, teamNameChangeFee = Balance.TeamNameFee, essenceRefundFee = Balance.EssenceRefundFee,
    };
}
