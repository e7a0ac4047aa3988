namespace LanternMarch;

/// <summary>One fighter's skills and what they add to his own stats.</summary>
public sealed class SkillHandler
{
    readonly Dictionary<string, GD.Skill> skills = [];
    readonly DicStat _stats = new();
    bool _isDirty = true;

    public DicStat stats
    {
        get
        {
            if (_isDirty) Calculate();
            return _stats;
        }
    }

    public void SetSkills(IEnumerable<GD.Skill> list)
    {
        skills.Clear();
        foreach (var skill in list) skills.Add(skill.id, skill);
        _isDirty = true;
    }

    public GD.Skill? GetSkill(string id) => skills.GetValueOrDefault(id);

    /// <summary>0 for a skill that the fighter lacks.</summary>
    public int GetSkillLv(string id) => GetSkill(id)?.lv ?? 0;

    /// <summary>Takes over the level of a skill, or a skill that is new. Gives the one that was there.</summary>
    public GD.Skill? ChangeSkill(GD.Skill sor)
    {
        _isDirty = true;
        if (skills.TryGetValue(sor.id, out var known))
            known.lv = sor.lv;
        else
            skills.Add(sor.id, new(sor.id, sor.lv));
        return known;
    }

    /// <summary>A new skill of the first level; null for one that is there already.</summary>
    public GD.Skill? AddSkill(string id)
    {
        var skill = new GD.Skill(id);
        if (!skills.TryAdd(id, skill))
        {
            LogEx.E(Log.to, "Already Have {0}", id);
            return null;
        }
        _isDirty = true;
        return skill;
    }

    void Calculate()
    {
        _stats.Clear();
        SkillStatCalc.CalcOptions(_stats, skills.Values);
        _isDirty = false;
    }
}
