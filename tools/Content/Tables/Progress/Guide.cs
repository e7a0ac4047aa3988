using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ConditionKind;

namespace LanternMarch.Content;

/// <summary>
/// The first days, step by step. Each step asks for something that is open when the player gets there: see Balance.OpenByStage
/// and JoiningStages for stages, OpenByRank for what follows the first rebirth.
/// </summary>
static class Guide
{
    public static void Fill(TableBook book)
    {
        GuideTexts.Fill(book);
        var number = 0;

        Level(Hunters.darkKnight, 3, "jewel 10");
        Level(Hunters.bringer, 5, "jewel 10");
        Stage("dosan", 5, "jewel 20");
        Step("blaze", new(fever), 1, "jewel 20");
        Step("mail", new(mail), 1, "skullCoin 5");
        Step("wear", new(weaponEquip), 1, "stone 20");
        Step("sharpen", new(weaponLv), 1, "stone 30");
        Stage("dosan", 10, "chest1 1");
        Step("chest", new(inventory), 1, "stone 30");
        Level(Hunters.assassin, 15, "jewel 20");
        Step("present", new(present), 1, "jewel 20");
        Step("attendance", new(attendance), 1, "skullCoin 10");
        Stage("dosan", 20, "spd3x 1800");
        Step("shop", QuestTask.Open("shop"), 1, "jewel 30");
        Step("daily", new(quest, 1, nameof(Quest.QuestKind.daily)), 1, "jewel 30");
        Stage("dosan", 30, "chest2 1");
        Step("lineup", QuestTask.Open("teamSettingStage"), 1, "jewel 20");
        Level(Hunters.exorcist, 60, "jewel 30");
        Step("emblem", new(emblem), 1, "stone 50");
        Stage("dosan", 45, "jewel 30");
        Step("saving", QuestTask.Open("powerSaving"), 1, "jewel 30");
        Stage("dosan", 60, "chest2 2");
        Level(Hunters.voodooDoctor, 120, "jewel 30");
        Step("name", new(teamName), 1, "jewel 50");
        Stage("dosan", 70, "pvp 2");
        Step("duel", new(pvp), 1, "jewel 50");
        Step("ranking", QuestTask.Open("weeklyRanking"), 1, "jewel 20");
        Stage("dosan", 85, "spd3x 1800");
        Stage("dosan", 100, "chest3 1");
        Step("rebirth", new(sam), 1, "essence 50");

        // A brighter lantern.
        Step("rebirthLevel", QuestTask.RebirthLevel(book, Hunters.darkKnight), 1, "essence 50");
        Step("skill", QuestTask.SkillLevels(book, Hunters.darkKnight), 1, "essence 50");
        Step("temple", new(dun), 1, "dun 2");
        Stage("hanbing", 10, "jewel 50");
        Step("lottery", new(helldom), 1, "skullCoin 10");
        Step("weaponSet", new(weaponPreset), 1, "stone 100");
        Stage("hanbing", 50, "chest3 1");
        Step("blessing", QuestTask.Blessing(book, "blessing_attack"), 1, "jewel 100");
        Step("rebirth", new(sam), 2, "essence 200");
        Stage("dosan", 130, "chest3 2");
        Step("temple", new(dun), 10, "dundrop 5");
        Stage("hanbing", 100, "jewel 100");
        Stage("dosan", 160, "samReserve 2");
        Stage("dosan", 200, "chest4 1");
        Step("rebirth", new(sam), 4, "essence 500");
        Step("transcend", new(weaponCw), 1, "stoneCw 10");
        Stage("gumsu", 50, "chest4 2");
        Stage("dosan", 300, "chest5 1");

        void Level(string hunter, int level, string reward) => Step("level", QuestTask.SoulLevel(book, hunter), level, reward);
        void Stage(string hell, int stage, string reward) => Step("stage", QuestTask.Stage(book, hell), stage, reward);

        void Step(string template, QuestTask task, int count, string reward)
        {
            number++;
            var text = book.Get<GuideQuestTemplate.DataSet>().data[template].msg;
            book.Ask(Quest.QuestKind.guide, $"guide{number:00}", text, task, [(count, number)], QuestBook.ReadReward(reward), template);
        }
    }
}
