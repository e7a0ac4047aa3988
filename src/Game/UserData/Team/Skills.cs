namespace LanternMarch.UserData;

/// <summary>Each hunter's skills and their levels. A skill's id is made like a weapon's.</summary>
public class Skills : DicTUD<DicInt>
{
    public static string ComposeSkillId(string hunter, int grade, int varIdx) => Weapons.ComposeWeaponId(hunter, grade, varIdx);
    public static string ExtractHunter(string skillId) => Weapons.ExtractHunter(skillId);
    public static int ExtractGrade(string skillId) => Weapons.ExtractGrade(skillId);
    public static int ExtractGradeIdx(string skillId) => Weapons.ExtractGradeIdx(skillId);

    /// <summary>What a hunter starts with; empty for one who doesn't fight.</summary>
    public static string GetInitSkillId(string hunterId) => Hunters.CanCombat(hunterId) ? ComposeSkillId(hunterId, 1, 0) : "";

    public override DicInt GetDefault(string key) => [];

    /// <summary>Asking for a hunter's skills gives him an empty list if he has none.</summary>
    public DicInt GetSkillsOf(string hunterID) => GetAdd(hunterID);

    /// <summary>Leaves the hunter the first skill alone.</summary>
    public void SetInit(string hunter)
    {
        var skills = GetSkillsOf(hunter);
        skills.Clear();
        if (GetInitSkillId(hunter) is { Length: > 0 } first)
            skills.Add(first, 1);
    }

    public bool HasSkill(string skillID) => Get(ExtractHunter(skillID))!.ContainsKey(skillID);

    public int GetSkillLv(string hunterID, string skillID) => GetSkillsOf(hunterID).Get(skillID);
    public int GetSkillLv(string skillID) => GetSkillLv(ExtractHunter(skillID), skillID);
    public List<string> GetSkillIds(string hunterID) => [.. GetSkillsOf(hunterID).Keys];

    public void AddSkillLv(string skillID, int lv) => GetSkillsOf(ExtractHunter(skillID)).AddVal(skillID, lv);

    public void ForAllSkill(Action<string, int> action) => ForEachValues(skills => skills.ForEach(action));

    /// <summary>Every skill's level.</summary>
    public DicInt GetAllSkills() => new(Values.SelectMany(skills => skills));

    public List<GD.Skill> GetAllSkillDatas() => [.. Values.SelectMany(ToDatas)];
    public List<GD.Skill> GetActorSkillDatas(string hunter) => [.. ToDatas(Get(hunter)!)];

    static IEnumerable<GD.Skill> ToDatas(DicInt skills) => skills.Select(skill => new GD.Skill(skill.Key, skill.Value));

    public override void SetStartData()
    {
        foreach (var id in Hunters.CollectInitHunters(combatOnly: false))
            SetInit(id);
    }
}
