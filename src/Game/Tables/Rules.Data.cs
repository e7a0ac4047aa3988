namespace LanternMarch.Tables;

public sealed partial class Rules
{
    /// <summary>
    /// Rates, bonuses and ratios are percentages, and times are seconds, where nothing else is said. Not read: sam2XaddFee,
    /// hunterPurchaseFee, dunBossSize, altarMaxLv, eliteBonusStage and giftHourlyLoginTerm.
    /// </summary>
    public sealed class Data
    {
        // Caps. Each transcendence gives a weapon expendItemLvPerCW more levels to reach, and raises its stats like cwLvEffect levels.
        public int maxSoulLv, maxSamLv, maxItemLv, maxItemCwLv, expendItemLvPerCW, cwLvEffect;

        /// <summary>The chance of a talk each time that one is possible.</summary>
        public float dialogRatio;
        public int teamNameLengthLimit;

        /// <summary>Growth by level: 0.1 makes each a tenth stronger than the last.</summary>
        public double samLvIncRatio, soulLvIncRatio;

        /// <summary>Factors by <see cref="ACTOR_SIZE"/>.</summary>
        public float[] enemyStatPerSize = [], enemyScalePerSize = [];

        // Fights. criticalDmgBonus is a factor.
        public double maxCritical, criticalDmgBonus, maxDodge, maxDefPen;

        /// <summary>What a killed enemy drops of the bringer's output.</summary>
        public double dropSoulRate;

        /// <summary>The share of the highest stage up to which the hunters march while the player is away.</summary>
        public double offlineLimitStage;

        /// <summary>The most seconds that rebirths take off the bringer's delay.</summary>
        public int samBringDelayDecMax;
        public float deadLockCheckDelay;

        /// <summary>Units from the team to the next group.</summary>
        public float enemySpawnDistance;

        // Fever. Its gauge grows from startFever to maxFever by bonuses.
        public int startFever, maxFever;
        public float addFeverPerSec, useFeverPerSec;
        public int feverChargeHit;
        public float feverAtk, feverMov;

        // Jewels for a double rebirth, growing every sam2XFeeTerm stages up to sam2XFeeMaxStage.
        public int sam2XstartFee, sam2XaddFee, sam2XFeeTerm, sam2XFeeMaxStage;

        // Jewels for other services.
        public int teamNameChangeFee, hunterPurchaseFee, essenceRefundFee;

        /// <summary>Factors on the speed of battles.</summary>
        public float realSpdx2, realSpdx3;
        public int maxStackSpdx2, maxStackSpdx3;

        // Duels. pvpHpRatio is a factor.
        public float pvpBattleTime, pvpAutoBattleTime;
        public float pvpActiveSkillStartValue, pvpActiveSkillGetPerHit, pvpActiveSkillGetPerSec, pvpActiveSkillGageMax;
        public float pvpHpRatio;

        // Dungeons. dunRelayCost is the jewels for going on after a defeat.
        public float dunBattleTime, dunAutoQuitTime;
        public int dunRelayCost;
        public float dunActiveSkillStartValue, dunActiveSkillGetPerHit, dunActiveSkillGetPerSec, dunActiveSkillGageMax;
        public float dunBossSize;

        // The altar. What a level costs: the first price, then what each level adds to it.
        public int altarMaxLv;
        public int[] altarLvUpCostHellCoins = [], altarLvUpCostSacrifices = [];

        // A bonus box in the hard hell, drawn by weight.
        public int eliteBonusStage;
        [RowOf(TableKind.ItemBox)] public string[] eliteBonusItem = [];
        public int[] eliteBonusItemRates = [];

        /// <summary>Hours after midnight, ascending. Each gift waits until the next one comes.</summary>
        public int[] giftHourlyLoginStart = [], giftHourlyLoginTerm = [];

        /// <summary>Points, ascending.</summary>
        public int[] giftPaybackAmount = [];

        /// <summary>The wait for each present in turn, and by how much an advertisement multiplies it.</summary>
        public int[] giftPresentTime = [], giftPresentAdMul = [];

        /// <summary>Days until the attendance book begins anew.</summary>
        public int giftDailyLoginStep;

        public int alivePackStep;

        /// <summary>The team's ranks that open the first and the second slot.</summary>
        public int[] helldomPackOpenRanks = [];
    }
}
