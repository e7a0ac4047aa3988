namespace LanternMarch.Tables;

/// <summary>The hunters' skills. Their values grow as <see cref="Stat"/> says.</summary>
public sealed partial class Skill : TableBase<Skill, Skill.DataSet>
{
    public const int MaxPerGrade = 5;

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal Dictionary<string, string[]> byHunter = [];

        internal override void MakeIndex() =>
            byHunter = data.GroupBy(row => row.Value.hunterID, row => row.Key).ToDictionary(ids => ids.Key, ids => ids.ToArray());
    }

    public sealed class Data
    {
        public string skillID = "";
        [TextId] public int descId;
        public SKILL_TYPE type;
        [SpriteIn("SkillIcon")] public string spriteName = "";

        /// <summary>Not read: ItemSlot finds the look of a grade by itself.</summary>
        [SpriteIn("SkillIcon")] public string backSpriteName = "";

        [RowOf(TableKind.Actor)] public string hunterID = "";

        /// <summary>From 1.</summary>
        public int grade;

        /// <summary>The place within the grade, from 0.</summary>
        public int gradeIndex;

        [RowOf(TableKind.Stat)] public STAT statID;

        /// <summary>The place among all skills of the hunter.</summary>
        public int typeIndex => (grade - 1) * MaxPerGrade + gradeIndex;
    }

    public static Data? Get(string skillID) => Find(Db.data, skillID);

    public static IReadOnlyList<string> GetSkills(string hunter) => Db.byHunter.GetValueOrDefault(hunter, []);

    public static string? GetSkillWithHunterAndIndex(string hunterID, int index)
    {
        foreach (var id in Db.byHunter.GetValueOrDefault(hunterID, []))
            if (Db.data[id].typeIndex == index) return id;
        return null;
    }

    /// <summary>The hunter's rebirth level from which the skill can be learned.</summary>
    public static int GetUnLockSamsaraLv(string skillID) => (Db.data[skillID].grade - 1) * 5;

    public static string? GetRandom() => Db.data.Keys.GetRandomValue();
}
