using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ConditionKind;

namespace LanternMarch.Content;

/// <summary>Things to have done once, pinned up as notices with a picture and two lines.</summary>
static class Challenges
{
    public static void Fill(TableBook book)
    {
        Add("boss", 50, ("Manners", "예의범절"), ("Reach stage {0} in the Mountain of Blades.", "도산지옥 {0}스테이지까지 가세요."),
            ("Someone large waits there. Bow first.", "덩치 큰 분이 기다립니다. 인사부터 하세요."), QuestTask.Stage(book, "dosan"), 100);
        Add("daily", 200, ("Regular guest", "단골손님"), ("Sign the attendance book {0} times.", "출석부에 도장을 {0}번 찍으세요."),
            ("The record keeper wept a little.", "명부 서기가 조금 울었습니다."), new(attendance), 14);
        Add("bringer", 30, ("Ticklish", "간지럼"), ("Poke the crier {0} times. He stands among the events.", "이벤트 화면에서 까치 전령을 {0}번 찔러 보세요."),
            ("He will deny that he liked it.", "좋았으면서 아니라고 할 겁니다."), new(npcTouch, 1, "events"), 10);
        Add("kill", 100, ("Look up", "위를 보세요"), ("Bring down {0} that fly.", "날아다니는 괴물을 {0}마리 떨어뜨리세요."),
            ("They never expect it. They never look down.", "꿈에도 모를 겁니다. 아래를 안 보니까요."), new(kill, 1, "sky"), 300);
        Add("box", 100, ("What's inside", "뭐가 들었을까"), ("Open {0} chests.", "상자를 {0}개 여세요."),
            ("One of them sneezed.", "그중 하나는 재채기를 했습니다."), new(inventory), 50);
        Add("fever", 100, ("Warm hands", "따뜻한 손"), ("Light the Blaze {0} times.", "불꽃을 {0}번 피우세요."),
            ("Nobody has asked where the wood comes from.", "장작이 어디서 났는지는 아무도 안 물었습니다."), new(fever), 50);
        Add("hunter", 200, ("One more bowl", "밥 한 그릇 더"), ("Let the Rakshasa join.", "나찰을 행렬에 들이세요."),
            ("Count the spoons afterwards.", "다녀간 뒤엔 숟가락을 세어 보세요."), QuestTask.Hunter(book, Hunters.rakshasa), 1);
        Add("duel", 100, ("Well met", "잘 싸웠습니다"), ("Fight {0} duels.", "결투를 {0}번 하세요."),
            ("The tiger remembers the wins. All four.", "호랑이는 이긴 것만 기억합니다. 네 번이요."), new(pvp), 30);
        Add("rebirth", 300, ("Here again", "또 오셨네요"), ("Be reborn {0} times.", "{0}번 환생하세요."),
            ("The gatekeeper stopped asking for your name.", "문지기가 이제 이름을 안 묻습니다."), new(sam), 10);
        Add("dungeon", 150, ("Damp socks", "젖은 양말"), ("Visit the Sunken Temple {0} times.", "가라앉은 사원에 {0}번 가세요."),
            ("It has sunk by another finger since.", "그새 손가락 한 마디만큼 더 가라앉았습니다."), new(dun), 30);
        Add("level", 200, ("An oath kept", "지킨 맹세"), ("Raise the Dark Knight to rebirth level {0}.", "암흑기사를 환생 레벨 {0}까지 올리세요."),
            ("The king is still forgotten. The oath isn't.", "왕은 잊혔어도 맹세는 남았습니다."), QuestTask.RebirthLevel(book, Hunters.darkKnight), 10);
        Add("soul", 200, ("Cold feet", "시린 발"), ("Reach stage {0} in the Hell of Cold Ice.", "한빙지옥 {0}스테이지까지 가세요."),
            ("Bring a scarf. Bring two.", "목도리를 챙기세요. 두 개요."), QuestTask.Stage(book, "hanbing"), 100);
        Add("weapon", 300, ("Worth a song", "노래가 될 무기"), ("Find a noble weapon in a chest.", "상자에서 고귀한 무기를 하나 찾으세요."),
            ("It will mention this to the other weapons.", "다른 무기들에게 자랑할 겁니다."), QuestTask.Weapons(book, WEAPON_GRADE.legend), 1);
        Add("sacrifice", 200, ("Blessed", "복 받은 사람"), ("Have the Grinder's blessing at level {0}.", "칼갈이의 축복을 {0}레벨까지 받으세요."),
            ("He says you squint nicely.", "눈썰미가 좋다고 하십니다."), QuestTask.Blessing(book, "blessing_attack"), 5);
        Add("stage", 300, ("{0} steps", "{0}계단"), ("Reach stage {0} in the Mountain of Blades.", "도산지옥 {0}스테이지까지 가세요."),
            ("From up there you can see the first one.", "거기서는 첫 계단이 보입니다."), QuestTask.Stage(book, "dosan"), 300);
        Add("expedit", 500, ("City lights", "도시의 불빛"), ("Reach stage {0} in the City of Dark Wind.", "풍도지옥 {0}스테이지까지 가세요."),
            ("There are none. That is why you came.", "하나도 없습니다. 그래서 오신 거고요."), QuestTask.Stage(book, "pungdo"), 100);

        void Add(string icon, int jewels, Words name, Words line1, Words line2, QuestTask task, int count)
        {
            var id = $"challenge_{icon}";
            (name, line1) = (name.With(count), line1.With(count));
            book.Ask(Quest.QuestKind.challenge, id, name.In(book), task, [(count, 1)], QuestBook.Jewels(jewels));
            book.Get<ChallengeQuest.DataSet>().data.Add(id, new()
            {
                id = id, nameLangID = name.In(book), comment_1 = line1.In(book), comment_2 = line2.In(book), iconName = $"quest_{icon}",
            });
        }
    }
}
