namespace LanternMarch.Tables;

/// <summary>The stats' names, and how much skills and weapons raise each by their grades and levels.</summary>
public sealed partial class Stat : TableBase<Stat, Stat.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<STAT, Data> data = [];
    }

    public sealed class Data
    {
        public STAT statID;
        [TextId] public int nameLangID;
        [TextId(Optional = true)] public int unitLangID;

        /// <summary>The name of a skill that raises it; {0} is the skill's grade.</summary>
        [TextId(Optional = true)] public int skillnameId;
        [TextId(Optional = true)] public int effectId;

        // All by grade: the value at level 1 and what each further level adds. Active skills keep one parameter after the
        // other there instead.
        public float[] skillStartVals = [], skillAddVals = [];
        public float[] skillBringerStartVals = [], skillBringerAddVals = [];
        public float[] weaponStartVals = [], weaponAddVals = [];
    }

    public static Data? Get(STAT resKind) => Find(Db.data, resKind);

    public static double GetHunterSkillStat(string actorID, STAT targetStat, int grade, int lv)
    {
        if (targetStat == STAT.NONE || lv == 0) return 0;
        var row = Db.data[targetStat];
        return actorID == UserData.Hunters.bringer
            ? Grow(row.skillBringerStartVals, row.skillBringerAddVals, grade, lv)
            : Grow(row.skillStartVals, row.skillAddVals, grade, lv);
    }

    /// <summary>Each transcendence of the weapon counts for several levels.</summary>
    public static BigNum GetHunterWeaponStat(STAT targetStat, int grade, int lv, int cwLv)
    {
        if (targetStat == STAT.NONE) return BigNum.zero;
        var row = Db.data[targetStat];
        return Grow(row.weaponStartVals, row.weaponAddVals, grade, lv + cwLv * Rules.Db.data.cwLvEffect);
    }

    public static void AccumulateSklllStat(DicStat stats, string actorID, STAT option, int grade, int lv) =>
        stats.AddVal(option, GetHunterSkillStat(actorID, option, grade, lv));

    public static void AccumulateWeaponStat(DicStat stats, STAT option, int grade, int lv, int cwLv) =>
        stats.AddVal(option, GetHunterWeaponStat(option, grade, lv, cwLv));

    /// <summary>The skill levels at which a second (step 0) and a third skeleton rise.</summary>
    public static int GetVoodooSummonIncLv(int step) => (int)Db.data[STAT.VOODOODOCTOR_ACTIVE_01].skillStartVals[step + 1];

    public static string MakeStatDataWithUnit(STAT statID, BigNum value) =>
        value.ToString("0.0") + GetUnit(Db.data[statID].unitLangID);

    public static string MakeStatEffectString(STAT statID, BigNum value) =>
        $"{StringTools.ToLang(Db.data[statID].nameLangID)} + {MakeStatDataWithUnit(statID, value)}";

    internal static string GetUnit(int unitLangID) => unitLangID == 0 ? "" : StringTools.ToLang(unitLangID);

    static float Grow(float[] starts, float[] adds, int grade, int lv) => starts[grade - 1] + adds[grade - 1] * (lv - 1);
}
