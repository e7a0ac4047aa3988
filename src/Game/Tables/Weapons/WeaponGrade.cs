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

        /// <summary>The case that holds any weapon of the grade.</summary>
        [SpriteIn("weaponSlot")] public string caseSpriteName = "";

        /// <summary>Not read: ItemSlot finds the look of a grade by itself.</summary>
        [SpriteIn("weaponSlot")] public string slotFrameName = "", slotBackName = "", itemBoxSlotFrameName = "", itemBoxSlotBackName = "";
    }

    public static Data? Get(int grade) => FindAt(Db.data, grade - 1, "No data for grade : {0}", grade);
}
