namespace LanternMarch.Tables;

/// <summary>How the six grades of weapons look.</summary>
public sealed class WeaponGrade : TableBase<WeaponGrade, WeaponGrade.DataSet>
{
    public const int MAX_GRADE = Constant.RULES.MAX_WEAPON_GRADE;

    public sealed class DataSet : DataBase
    {
        /// <summary>By grade, from the first.</summary>
        public Data[] data = [];
    }

    public sealed class Data
    {
        public int grade;
        public WEAPON_GRADE gradeType;
        [TextId] public int nameLangID;
        [SpriteIn("weaponSlot")] public string caseSpriteName = "", slotFrameName = "", slotBackName = "";

        /// <summary>Around a weapon that lies in a box.</summary>
        [SpriteIn("weaponSlot")] public string itemBoxSlotFrameName = "", itemBoxSlotBackName = "";
    }

    public static Data? Get(int grade) => FindAt(Db.data, grade - 1, "No data for grade : {0}", grade);
}
