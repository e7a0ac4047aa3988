/*
 * Tests quests, guide quest texts, unlocks and emblems. The constructor fills Lang before each
 * test, and the rows' nameLangID, msg, explain, conditionDesc and getDescID refer to its texts.
 * Each test then builds its own rows and checks the states, texts or rewards that come from them
 * for a given step, rank or progress.
 */
using LanternMarch.Tables;
using static LanternMarch.Tables.GuideQuestTemplate.ParamKind;

namespace LanternMarch.Tests;

public class ProgressTests : TableTest
{
    public ProgressTests() => Fill<Lang>(new Lang.DataSet
    {
        data =
        {
            [1] = ["The Witch", ""], [2] = ["Raise {0} to {1}", ""], [3] = ["Go on", ""], [4] = ["Reach {0}", ""], [5] = ["The Altar", ""],
            [6] = ["{0} at level {1}", ""], [2001000] = ["to open it", ""],
        },
    });

    [Fact]
    public void Steps_add_up_and_a_guide_quests_steps_are_its_list()
    {
        var rows = new Quest.DataSet();
        rows.Add(new()
        {
            id = "kills", kind = Quest.QuestKind.achievement, conditionKind = ConditionKind.kill,
            require = new() { adds = [10, 50], terms = [3, 2] },
        });
        rows.Add(new()
        {
            id = "guide", kind = Quest.QuestKind.guide, conditionKind = ConditionKind.kill,
            require = new() { adds = [5, 7], terms = [8, 9] },
        });
        Fill<Quest>(rows);

        // Three steps of 10 and then two of 50 add up to these sums. A guide quest is not expanded
        // this way: it has one step for each of its adds.
        Assert.Equal([10, 20, 30, 80, 130], Quest.Get("kills")!.require.requires);
        Assert.Equal((5, 2), (Quest.Get("kills")!.normalQuestTotalStep, Quest.Get("guide")!.normalQuestTotalStep));
        // Each pair is progress and step, with steps counted from 0. Step 3 needs 80, so 79 is not
        // enough, and step 5 lies past the five steps, which gives max.
        Assert.Equal(
            [Quest.QuestState.incomplete, Quest.QuestState.complete, Quest.QuestState.complete, Quest.QuestState.max],
            new[] { (79, 3), (80, 3), (130, 4), (0, 5) }.Select(at => Quest.GetState("kills", at.Item1, at.Item2)));
        Assert.Equal(["kills", "guide"], Quest.GetQuests(ConditionKind.kill)!);
        Assert.Null(Quest.GetQuests(ConditionKind.mail));
        // 9 is among the guide quest's terms, 10 is not.
        Assert.Equal("guide", Quest.GetGuideQuest(9)!.id);
        Assert.Null(Quest.GetGuideQuest(10));
    }

    /// <summary>
    /// Kind and event number must match. A null target passes, and a given one must equal the
    /// quest's own.
    /// </summary>
    [Theory]
    [InlineData("witch", null, true)]
    [InlineData("witch", "witch", true)]
    [InlineData("witch", "ronin", false)]
    [InlineData("", "witch", false)]
    public void Progress_without_a_target_counts_for_every_quest(string wanted, string? target, bool counts)
    {
        var quest = new Quest.Data { conditionKind = ConditionKind.samLv, eventNo = 1, target = wanted };
        Assert.Equal(counts, quest.Check(ConditionKind.samLv, 1, target));
        Assert.False(quest.Check(ConditionKind.samLv, 2, target));
    }

    [Fact]
    public void A_steps_reward_grows()
    {
        var reward = new Quest.Reward { kind = "BigSet", id = "stone", initVal = 100, incVal = 10 };
        // Step 3 adds incVal three times: 100 + 3 * 10.
        Assert.Equal(130, reward.AddReward(new(), 3).bigsets.stone);
    }

    [Fact]
    public void A_guide_quest_fills_its_templates_places()
    {
        Fill<GuideQuestTemplate>(new GuideQuestTemplate.DataSet
        {
            data = { ["raise"] = new() { msg = 2, msgParams = [target, req], icon = "face_{0}{1}", explain = 3 } },
        });
        var quest = new Quest.Data { templateId = "raise", target = "witch", targetNameID = 1, require = new() { requires = [4, 6] } };

        // msgParams sets the order of the places. target becomes the text of targetNameID, and req
        // takes requires[1], which is 6, because steps count from 0. The two kinds have different
        // colours.
        Assert.Equal("Raise <color=yellow>The Witch</color> to <color=#F37708>6</color>", GuideQuestTemplate.GetMsgWithParam(quest, 1));
        // The icon gets the raw target, not its name, in the first place and nothing in the
        // second.
        Assert.Equal(("Go on", "face_witch"), (GuideQuestTemplate.GetExplainWithParam(quest, 1), GuideQuestTemplate.MakeIconName(quest)));
    }

    [Fact]
    public void A_rebirth_tells_what_its_new_rank_opens()
    {
        var rows = new Unlock.DataSet();
        rows.Add(new()
        {
            id = "altar", nameLangID = 5, conKind = ConditionKind.teamRank, require = 11, isNotiSamsara = true, conditionDesc = 4,
        });
        rows.Add(new() { id = "fever", nameLangID = 1, conKind = ConditionKind.stage, require = 11 });
        Fill<Unlock>(rows);

        // The old rank is excluded and the new one included, so the altar, at 11, is named on
        // going from 10 to 11 but not from 11 to 12. The stage unlock with the same number is left
        // out.
        Assert.Equal(["The Altar"], Unlock.GetUnlockTeamRank(10, 11));
        Assert.Empty(Unlock.GetUnlockTeamRank(11, 12));
        // The second line is text 2001000, an id that no row here names.
        Assert.Equal("Reach 11\nto open it", Unlock.GetConditionStr(Unlock.UnlockID.altar));
        Assert.Equal((11, 0), (Unlock.GetRequire("fever"), Unlock.GetRequire("dun")));
    }

    [Fact]
    public void An_emblem_tells_how_to_get_it()
    {
        Fill<Actor>(new Actor.DataSet { data = { ["witch"] = new() { nameLangID = 1 } } });
        var rows = new Emblem.DataSet();
        rows.Add(new() { id = "000", getDescID = 3 });
        rows.Add(new() { id = "001", getDescID = 6, conKind = ConditionKind.samLv, target = "witch", require = 5 });
        rows.Add(new() { id = "002", getDescID = 4, conKind = ConditionKind.kill });
        Fill<Emblem>(rows);

        // Select runs only while Assert.Equal reads it, so the log has to be taken afterwards. The
        // kill condition has no description of its own and gives a blank text and one error.
        Assert.Equal(["Go on", "The Witch at level 5", ""], new[] { "000", "001", "002" }.Select(Emblem.GetDescHowToGet));
        Assert.Equal(["Error: 엠블럼에 없던 조건 kill"], TakeLog());
    }
}
