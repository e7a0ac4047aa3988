using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

static class SkillTable
{
    public static void Fill(TableBook book)
    {
        foreach (var (hunter, grades) in SkillLadders.All)
            foreach (var (i, stats) in grades.Index())
                foreach (var (place, stat) in stats.Index())
                {
                    var row = Make(book, hunter, i + 1, place, stat);
                    book.Get<Skill.DataSet>().data.Add(row.skillID, row);
                }
    }

    static Skill.Data Make(TableBook book, string hunter, int grade, int place, STAT stat)
    {
        var passive = PassiveSkill.All.GetValueOrDefault(stat);
        return new()
        {
            skillID = Skills.ComposeSkillId(hunter, grade, place), hunterID = hunter, grade = grade, gradeIndex = place,
            statID = stat,
            type = passive == null ? SKILL_TYPE.Active : SKILL_TYPE.Passive,
            descId = (passive?.Tells ?? ActiveSkill.All[stat].Tells).In(book),
            spriteName = $"skill_{passive?.Icon ?? $"{hunter}_{place + 1}"}",
            // Six colours serve the seven grades of skills.
            backSpriteName = $"back_{Math.Min(grade, WeaponGrade.MAX_GRADE)}",
        };
    }
}
