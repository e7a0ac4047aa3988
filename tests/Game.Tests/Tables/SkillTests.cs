/*
 * Checks the texts and the order of skills on three rows. The constructor fills three tables that
 * depend on each other: a Skill names a Stat, and the Stat names its texts in Lang by number.
 * xUnit makes a new instance for each case, so every case starts from the same rows. Passive and
 * active skills read the arrays of a Stat differently, which the effect cases show.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class SkillTests : TableTest
{
    public SkillTests()
    {
        Fill<Lang>(new Lang.DataSet
        {
            data =
            {
                [1] = ["Edge {0}", ""], [2] = ["Attack", ""], [3] = ["%", ""], [4] = ["Hits for {0}, then {1}", ""],
                [5] = ["{1} skeletons of {0}", ""],
            },
        });
        Fill<Stat>(new Stat.DataSet
        {
            data =
            {
                [STAT.ATK] = new()
                {
                    skillnameId = 1, effectId = 2, unitLangID = 3, skillStartVals = [5, 10, 15], skillAddVals = [1, 2, 3],
                },
                [STAT.RONIN_ACTIVE_02] = new() { effectId = 4, skillStartVals = [100, 50.5f], skillAddVals = [10, 0] },
                [STAT.VOODOODOCTOR_ACTIVE_01] = new() { effectId = 5, skillStartVals = [30, 10, 20], skillAddVals = [1, 0, 0] },
            },
        });
        Fill<Skill>(new Skill.DataSet
        {
            data =
            {
                ["RN0301"] = new() { hunterID = "ronin", type = SKILL_TYPE.Passive, grade = 3, gradeIndex = 1, statID = STAT.ATK },
                ["VD0100"] = new() { hunterID = "voodooDoctor", grade = 1, statID = STAT.VOODOODOCTOR_ACTIVE_01 },
                ["RN0101"] = new() { hunterID = "ronin", grade = 1, gradeIndex = 1, statID = STAT.RONIN_ACTIVE_02 },
            },
        });
    }

    /// <summary>
    /// A value is start + (level - 1) * add. The passive gives 15 + 2 * 3 = 21; the active fills
    /// {0} from the first position, 100 + 2 * 10 = 120, and {1} from the second. Level 121 gives
    /// 1300, shortened to 1.3a, and level 0 counts as level 1. For the skeletons, 10 and 20 are
    /// levels at which one more joins the first.
    /// </summary>
    [Theory]
    [InlineData("RN0301", 3, "Attack + <color=green>21</color>%")]
    [InlineData("RN0101", 3, "Hits for 120, then 50.5")]
    [InlineData("RN0101", 121, "Hits for 1.3a, then 50.5")]
    [InlineData("RN0101", 0, "Hits for 100, then 50.5")]
    [InlineData("VD0100", 9, "1 skeletons of 38")]
    [InlineData("VD0100", 10, "2 skeletons of 39")]
    [InlineData("VD0100", 20, "3 skeletons of 49")]
    public void An_effect_is_told_with_the_values_of_its_level(string skill, int level, string text) =>
        Assert.Equal(text, Skill.GetSkillEffect(skill, level));

    [Fact]
    public void A_hunters_skills_form_a_ladder()
    {
        // The skills come in the order of the table's rows, not sorted by grade.
        Assert.Equal(["RN0301", "RN0101"], Skill.GetSkills("ronin"));
        Assert.Empty(Skill.GetSkills("bringer"));
        // Grade 3 with gradeIndex 1 stands at index 11; no row stands at 0, which gives null.
        Assert.Equal("RN0301", Skill.GetSkillWithHunterAndIndex("ronin", 11));
        Assert.Null(Skill.GetSkillWithHunterAndIndex("ronin", 0));
        Assert.Equal([0, 10], new[] { "RN0101", "RN0301" }.Select(Skill.GetUnLockSamsaraLv));
        Assert.Equal("Edge 3", Skill.GetSkillName("RN0301"));
    }

    /// <summary>
    /// Counting starts at {0} and stops at the first gap, so {1} alone counts as nothing.
    /// </summary>
    [Theory]
    [InlineData("{0} and {1}", 2)]
    [InlineData("only {1}", 0)]
    [InlineData("0 and 1", 0)]
    public void Places_count_up_to_the_first_one_missing(string text, int count) => Assert.Equal(count, Skill.GetParamCount(text));
}
