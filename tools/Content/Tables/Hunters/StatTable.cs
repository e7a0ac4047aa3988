using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>All figures: their names, and how the skills and weapons that raise them grow.</summary>
static class StatTable
{
    /// <summary>Grades of skills and the parameters of an active one lie in the same places, and reading goes past both.</summary>
    const int SkillValues = 12;

    public static void Fill(TableBook book)
    {
        foreach (var stat in Enum.GetValues<STAT>().Where(stat => stat != STAT.NONE))
            book.Get<Stat.DataSet>().data.Add(stat, Make(book, stat));
    }

    static Stat.Data Make(TableBook book, STAT stat)
    {
        var text = StatText.Of(stat);
        var name = text.Name.In(book);
        var skill = Spread(Balance.SkillValue(stat), SkillValues);
        if (Balance.ActiveSkills.TryGetValue(stat, out var active))
            skill = (Fill(active.Select(p => p.Start)), Fill(active.Select(p => p.Add)));
        var weapon = Spread(Balance.WeaponValue(stat), WeaponGrade.MAX_GRADE);
        return new()
        {
            statID = stat, nameLangID = name, unitLangID = text.Unit is { } unit ? unit.In(book) : 0,
            skillnameId = PassiveSkill.All.TryGetValue(stat, out var passive) ? passive.Name.In(book) : name,
            effectId = ActiveSkill.All.TryGetValue(stat, out var does) ? does.Does.In(book) : name,
            skillStartVals = skill.Starts, skillAddVals = skill.Adds,
            skillBringerStartVals = skill.Starts, skillBringerAddVals = skill.Adds,
            weaponStartVals = weapon.Starts, weaponAddVals = weapon.Adds,
        };
    }

    static (float[] Starts, float[] Adds) Spread(Balance.ByGrade? value, int grades)
    {
        float[] Grow(double first) => [.. Enumerable.Range(0, grades).Select(g => Neat(first * Math.Pow(value!.PerGrade, g)))];
        return value == null ? (new float[grades], new float[grades]) : (Grow(value.Start), Grow(value.Add));
    }

    /// <summary>Rounds to two significant figures, which are easier to read.</summary>
    static float Neat(double value)
    {
        var unit = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return (float)(Math.Round(value / unit) * unit);
    }

    static float[] Fill(IEnumerable<float> parameters) => [.. parameters.Concat(new float[SkillValues]).Take(SkillValues)];
}
