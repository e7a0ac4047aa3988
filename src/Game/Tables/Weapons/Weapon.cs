namespace LanternMarch.Tables;

/// <summary>Every weapon. A hunter's weapons form a ladder from the first of grade 1 to the last of grade 6.</summary>
public sealed class Weapon : TableBase<Weapon, Weapon.DataSet>
{
    public const int PerGrade = Constant.RULES.MAX_WEAPON_CNT_PER_GRADE;
    public const int MAX_TYPE_INDEX = Constant.RULES.MAX_WEAPON_CNT_PER_HUNTER;

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal Dictionary<string, string[]> byHunter = [];
        internal Dictionary<(string hunter, int grade), string[]> byGrade = [];

        internal override void MakeIndex()
        {
            byHunter = data.GroupBy(row => row.Value.hunter, row => row.Key).ToDictionary(ids => ids.Key, ids => ids.ToArray());
            byGrade = data.GroupBy(row => (row.Value.hunter, row.Value.grade), row => row.Key)
                .ToDictionary(ids => ids.Key, ids => ids.ToArray());
        }
    }

    public sealed class Data
    {
        public string weaponID = "";
        public int index;

        /// <summary>From 1.</summary>
        public int grade;

        /// <summary>The place within the grade, from 0.</summary>
        public int gradeIndex;

        [RowOf(TableKind.Actor)] public string hunter = "";
        [SpriteIn("UIWeapon")] public string spriteName = "";

        /// <summary>Not read: ItemSlot finds the look of a grade by itself.</summary>
        [SpriteIn("weaponSlot")] public string gradeSlotSpriteName = "", lineGradeSpriteName = "";

        [TextId] public int nameLangID;

        /// <summary>What the weapon raises while it is equipped.</summary>
        [RowOf(TableKind.Stat, Optional = true)] public STAT opt_01, opt_02, opt_03, opt_04;

        /// <summary>What it raises as soon as it is owned.</summary>
        [RowOf(TableKind.Stat, Optional = true)] public STAT opt_own_01, opt_own_02, opt_own_03, opt_own_04;

        /// <summary>The rung of the ladder, from 0.</summary>
        public int typeIndex => (grade - 1) * PerGrade + gradeIndex;
    }

    public static Data? Get(string weaponID) => Find(Db.data, weaponID);
    public static Sprite? GetSprite(string weaponID) =>
        Get(weaponID) is { } row ? DynamicResourceManager.GetWeaponImageWithSpriteName(row.spriteName) : null;

    public static IReadOnlyList<string> GetWeaponsHunters(string hunterID) => Db.byHunter.GetValueOrDefault(hunterID, []);

    public static IReadOnlyList<string> GetWeaponsHunterWithGrade(string hunterID, int grade) =>
        Db.byGrade.GetValueOrDefault((hunterID, grade), []);

    /// <summary>Any of the hunter's weapons, of one grade or (-1) of all; null if there is none.</summary>
    public static string? GetRandomOwns(string hunterID, int grade) =>
        (grade == -1 ? GetWeaponsHunters(hunterID) : GetWeaponsHunterWithGrade(hunterID, grade)).GetRandomValue();

    /// <summary>The weapon one rung below, null below the first.</summary>
    public static string? GetPreTypeIndexWeapon(string weaponId) => Climb(weaponId, -1);

    /// <summary>The weapon one rung above, null above the last.</summary>
    public static string? GetPostTypeIndexWeapon(string weaponId) => Climb(weaponId, 1);

    static string? Climb(string weaponId, int rungs)
    {
        if (Get(weaponId) is not { } row) return null;
        var (grade, gradeIndex) = Math.DivRem(row.typeIndex + rungs, PerGrade);
        return row.typeIndex + rungs is >= 0 and < MAX_TYPE_INDEX
            ? UserData.Weapons.ComposeWeaponId(row.hunter, grade + 1, gradeIndex)
            : null;
    }
}
