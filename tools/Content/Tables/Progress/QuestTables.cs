using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ConditionKind;
using static LanternMarch.Tables.Quest.QuestKind;

namespace LanternMarch.Content;

/// <summary>What can be done today, and what can be done again and again.</summary>
static class QuestTables
{
    public static void Fill(TableBook book)
    {
        AddDailies(book);
        AddAchievements(book);
    }

    static void AddDailies(TableBook book)
    {
        Add("attendance", ("Sign the attendance book", "출석부에 도장 찍기"), new(attendance), 1);
        Add("kill", ("Send monsters home", "괴물 돌려보내기"), new(kill), 300);
        Add("stage", ("Win stages", "스테이지 돌파하기"), new(stage), 50);
        Add("fever", ("Light the Blaze", "불꽃 피우기"), new(fever), 3);
        Add("present", ("Open presents", "선물 열기"), new(present), 3);
        Add("inventory", ("Open chests", "상자 열기"), new(inventory), 2);
        Add("weapon", ("Sharpen weapons", "무기 벼리기"), new(weaponLv), 2);
        Add("mail", ("Fetch your mail", "우편 받기"), new(mail), 1);
        Add("duel", ("Fight duels", "결투하기"), new(pvp), 3);
        Add("temple", ("Visit the Sunken Temple", "가라앉은 사원 가기"), new(dun), 2);

        void Add(string id, Words name, QuestTask task, int count) =>
            book.Ask(daily, $"daily_{id}", name.In(book), task, [(count, 1)], QuestBook.Jewels(Balance.DailyQuestJewels));
    }

    static void AddAchievements(TableBook book)
    {
        foreach (var hell in book.Get<Themes.DataSet>().data.Keys)
            Add($"stage_{hell}", ("Go deeper: {0}", "{0} 더 깊이 가기"), QuestTask.Stage(book, hell), (50, 20));
        Add("stages", ("Win stages", "스테이지 돌파하기"), new(stage), (100, 5), (500, 5), (2000, 10));
        Add("kills", ("Send monsters home", "괴물 돌려보내기"), new(kill), (500, 5), (5000, 5), (20000, 10));
        Add("rebirths", ("Be reborn", "환생하기"), new(sam), (1, 5), (5, 5), (10, 17));
        Add("rank", ("Raise the lantern's rank", "등불 등급 올리기"), new(teamRank), (2, 1), (1, 10));
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true))
            Add($"level_{hunter}", ("Rebirth levels: {0}", "{0} 환생 레벨 올리기"), QuestTask.RebirthLevel(book, hunter), (5, 7));
        Add("weapons", ("Find weapons", "무기 찾기"), new(weaponGet), (20, 5), (100, 15));
        foreach (var grade in new[] { WEAPON_GRADE.legend, WEAPON_GRADE.epic })
            Add($"weapons_{grade}", ("Find: {0}", "{0} 찾기"), QuestTask.Weapons(book, grade), (1, 5), (5, 5));
        Add("sharpen", ("Sharpen weapons", "무기 벼리기"), new(weaponLv), (10, 5), (50, 10));
        Add("transcend", ("Add stars to weapons", "무기 초월하기"), new(weaponCw), (1, 5), (5, 8));
        Add("blaze", ("Light the Blaze", "불꽃 피우기"), new(fever), (20, 5), (100, 10));
        Add("duels", ("Fight duels", "결투하기"), new(pvp), (10, 5), (50, 10));
        Add("temple", ("Visit the Sunken Temple", "가라앉은 사원 가기"), new(dun), (10, 5), (50, 10));
        Add("chests", ("Open chests", "상자 열기"), new(inventory), (10, 5), (50, 10));
        Add("lottery", ("Try the merchant's luck", "도깨비 상자 뽑기"), new(helldom), (5, 5), (20, 10));
        Add("attendance", ("Come by every day", "매일 들르기"), new(attendance), (7, 20));

        void Add(string id, Words name, QuestTask task, params (int, int)[] steps) =>
            book.Ask(achievement, $"achieve_{id}", name.In(book), task, steps,
            QuestBook.Jewels(Balance.AchievementJewels, Balance.AchievementJewelsStep));
    }
}
