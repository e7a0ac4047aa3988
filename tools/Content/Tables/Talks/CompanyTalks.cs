using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>Small talk. The more hunters know each other, the more there is to hear; the first four say the most.</summary>
static class CompanyTalks
{
    public static void Tell(TalkTable talks)
    {
        TellFirstFour(talks);
        TellFighters(talks);
        TellDreamers(talks);
        TellLatecomers(talks);
    }

    static void TellFirstFour(TalkTable talks)
    {
        talks.Company(
            (darkKnight, "Was it King Minestro?", "혹 우거지왕이셨던가."),
            (bringer, "Does it sound right?", "느낌이 오세요?"),
            (darkKnight, "It sounds like soup.", "국 이름 같소."));
        talks.Company(
            (bringer, "Are you tired?", "힘드세요?"),
            (darkKnight, "The armour is. I only live here.", "갑옷이 힘들다 하오. 나는 세 들어 살 뿐이오."));
        talks.Company(
            (darkKnight, "What do you see with your eyes closed?", "눈을 감으면 무엇이 보이오?"),
            (bringer, "The same, without the dust.", "똑같아요. 먼지만 없고요."));
        talks.Company(
            (bringer, "The jar is humming.", "단지가 콧노래를 해요."),
            (darkKnight, "Is that good?", "좋은 일이오?"),
            (bringer, "It's a nice tune.", "노래는 좋아요."));
        talks.Company(
            (darkKnight, "I shall hold the line.", "이 선은 내가 지키겠소."),
            (bringer, "Which line?", "무슨 선이요?"),
            (darkKnight, "I drew one.", "방금 그었소."));
        talks.Company(
            (assassin, "Your plume can be seen from two hells away.", "그 투구 깃, 지옥 두 개 밖에서도 보여."),
            (darkKnight, "Thank you.", "고맙소."),
            (assassin, "It wasn't praise.", "칭찬 아니야."));
        talks.Company(
            (assassin, "Nobody saw me do that.", "방금 그거, 아무도 못 봤지."),
            (bringer, "It was very good.", "정말 멋있었어요."),
            (assassin, "You had your eyes shut.", "눈 감고 있었잖아."));
        talks.Company(
            (bringer, "Where do you go when you vanish?", "사라지면 어디로 가세요?"),
            (assassin, "Behind you. There's less wind.", "네 뒤. 바람이 덜 불어."));
        talks.Company(
            (exorcist, "Would you check my spelling?", "맞춤법 좀 봐 주시겠습니까?"),
            (darkKnight, "I cannot read.", "나는 글을 모르오."),
            (exorcist, "Perfect.", "완벽합니다."));
        talks.Company(
            (exorcist, "This one keeps evil away.", "이건 악한 것을 물리칩니다."),
            (assassin, "I'm still here.", "난 아직 있는데."),
            (exorcist, "Then you have passed.", "그럼 합격하셨습니다."));
        talks.Company(
            (bringer, "Why is the bell so big?", "종이 왜 그렇게 커요?"),
            (exorcist, "The small one was for small mistakes.", "작은 실수용은 따로 있었습니다."));
        talks.Company(
            (voodooDoctor, "The mask foresees a fight.", "탈께서 싸움을 내다보십니다."),
            (assassin, "We are in one.", "지금 하고 있어."),
            (voodooDoctor, "The mask accepts your apology.", "사과를 받아 주시겠답니다."));
        talks.Company(
            (exorcist, "Do your skeletons ever complain?", "해골들이 불평은 안 합니까?"),
            (voodooDoctor, "Only about the knees.", "무릎 이야기만 합니다."));
        talks.Company(
            (bringer, "What does the mask want for supper?", "탈께서는 저녁에 뭘 드세요?"),
            (voodooDoctor, "Nothing. Its mouth is painted on. I'd like an egg.", "입은 그린 거라고 하십니다. 저는 달걀이요."));
        talks.Company(
            (darkKnight, "Your skeletons fight with honour.", "그대의 해골들은 명예롭게 싸우오."),
            (voodooDoctor, "They were told there'd be dancing.", "춤추는 자리라고 불렀습니다."));
    }

    static void TellFighters(TalkTable talks)
    {
        talks.Company(
            (rakshasa, "What's in the jar?", "그 단지엔 뭐가 들었어?"),
            (bringer, "A soul.", "영혼이요."),
            (rakshasa, "Pickled?", "절인 거?"));
        talks.Company(
            (darkKnight, "You ate the enemy's shield.", "적의 방패를 드셨구려."),
            (rakshasa, "Crust.", "누룽지지."));
        talks.Company(
            (exorcist, "Has anyone seen my lunch talisman?", "도시락 부적 못 보셨습니까?"),
            (rakshasa, "It was dry.", "좀 퍽퍽하더라."));
        talks.Company(
            (barbarian, "HUSH NOW. HUSH NOW.", "자장. 자장. 우리 아가."),
            (assassin, "They can hear us.", "다 들리잖아."),
            (barbarian, "That's how it works.", "들려야 자지."));
        talks.Company(
            (bringer, "How do forty children fall asleep?", "조카 마흔은 어떻게 재우셨어요?"),
            (barbarian, "One by one. Then the first one's up again.", "하나씩 재우지. 다 재우면 첫째가 깬단다."));
        talks.Company(
            (rakshasa, "You cook for forty?", "마흔 명 밥을 했다고?"),
            (barbarian, "For forty-one, today.", "오늘은 마흔하나란다."),
            (rakshasa, "I'll be quiet, uncle.", "얌전히 있을게, 삼촌."));
        talks.Company(
            (inquisitor, "Where were you on the night the lanterns went out?", "등불이 꺼진 밤, 어디 계셨습니까?"),
            (assassin, "Nowhere.", "아무 데도."),
            (inquisitor, "Can anyone confirm that?", "그걸 증언할 분은요?"));
        talks.Company(
            (inquisitor, "State your king.", "섬기는 임금을 대십시오."),
            (darkKnight, "I would be grateful if you found out.", "알아내 주시면 고맙겠소."));
        talks.Company(
            (inquisitor, "You are humming in a restricted area.", "여기서 콧노래는 금지입니다."),
            (barbarian, "It's a lullaby.", "자장가란다."),
            (inquisitor, "Then a little slower, please.", "그럼 조금만 천천히 부탁드립니다."));
        talks.Company(
            (bringer, "What do you write in the book?", "그 책엔 뭘 적으세요?"),
            (inquisitor, "Everyone's name. So that nobody is left behind.", "모두의 이름입니다. 빠뜨리고 가지 않으려고요."));
        talks.Company(
            (inquisitor, "Who ate exhibit four?", "증거물 4호를 누가 먹었습니까?"),
            (rakshasa, "Was it the cheese?", "그 메주?"));
    }

    static void TellDreamers(TalkTable talks)
    {
        talks.Company(
            (witch, "Sit. Sit. Good cloud.", "앉아. 옳지. 착하다."),
            (darkKnight, "It is raining into my helmet.", "투구 안에 비가 오오."),
            (witch, "He likes you.", "좋아해서 그래요."));
        talks.Company(
            (bringer, "Will it be dry tomorrow?", "내일은 맑을까요?"),
            (witch, "I'll ask, but he's in one of his moods.", "물어는 볼게요. 요즘 예민해서요."));
        talks.Company(
            (exorcist, "My ink has run.", "먹물이 다 번졌습니다."),
            (witch, "Does it still work?", "그래도 들어요?"),
            (exorcist, "Better, if I'm honest.", "솔직히 더 잘 듣습니다."));
        talks.Company(
            (gumiho, "In my third life I was a tax collector.", "세 번째 생엔 세금을 걷었답니다."),
            (bringer, "How was it?", "어떠셨어요?"),
            (gumiho, "I understand hell much better now.", "덕분에 지옥이 낯설지 않네요."));
        talks.Company(
            (rakshasa, "Nine tails. Can you spare one?", "꼬리가 아홉이네. 하나만."),
            (gumiho, "I have one life left, and I'd spend it on this conversation.", "목숨이 하나 남았는데, 방금 그 말씀에 쓸 뻔했네요."));
        talks.Company(
            (witch, "Your tails are full of static.", "꼬리에 정전기가 가득해요."),
            (gumiho, "Whose fault is that, I wonder.", "누구 덕분일까요."));
        talks.Company(
            (voodooDoctor, "The mask finds you charming.", "탈께서 매력적인 분이라고 하십니다."),
            (gumiho, "Tell it I have shoes older than it is.", "제 신발이 더 연상이라고 전해 주세요."));
        talks.Company(
            (demonHunter, "Forty-one. Forty-two.", "마흔하나. 마흔둘."),
            (bringer, "Demons?", "악마요?"),
            (demonHunter, "Bolts. I pay for those.", "화살. 내 돈이야."));
        talks.Company(
            (demonHunter, "You move too much to be aimed at.", "넌 너무 움직여서 겨눌 수가 없어."),
            (assassin, "Why were you aiming at me?", "왜 날 겨누는데."),
            (demonHunter, "Practice.", "연습."));
        talks.Company(
            (demonHunter, "What do you regret most?", "제일 후회되는 게 뭐야?"),
            (darkKnight, "I cannot recall.", "기억나지 않소."),
            (demonHunter, "I envy you that.", "그건 부럽네."));
        talks.Company(
            (witch, "Is it true that you sleep with one eye open?", "한쪽 눈 뜨고 잔다는 거 진짜예요?"),
            (demonHunter, "The other one doesn't sleep.", "감은 쪽이 안 자."));
    }

    static void TellLatecomers(TalkTable talks)
    {
        talks.Company(
            (ronin, "No hurry.", "급할 것 없소."),
            (darkKnight, "They are charging at us.", "적이 달려오고 있소."),
            (ronin, "Then we needn't walk.", "하면 우린 안 걸어도 되겠구려."));
        talks.Company(
            (bringer, "What's that in your mouth?", "입에 문 건 뭐예요?"),
            (ronin, "A straw. It was here before me.", "지푸라기요. 나보다 먼저 와 있더이다."));
        talks.Company(
            (inquisitor, "Occupation?", "직업은요?"),
            (ronin, "Walking.", "걷는 중이오."),
            (inquisitor, "Employer?", "고용주는요?"),
            (ronin, "The road.", "길이오."));
        talks.Company(
            (ronin, "You carry a heavy sword for a light oath.", "맹세는 가벼운데 칼이 무겁구려."),
            (darkKnight, "It was the other way round when I began.", "처음엔 그 반대였소."));
        talks.Company(
            (fallenAngel, "From up there, you all look like fireflies.", "위에서 보면 다들 반딧불 같아요."),
            (bringer, "And from down here?", "여기서 보면요?"),
            (fallenAngel, "Like people who snore.", "코 고는 사람들이요."));
        talks.Company(
            (exorcist, "I once wrote a talisman to call an angel.", "천사를 부르는 부적을 쓴 적이 있습니다."),
            (fallenAngel, "That was you? I came down for 'angle'.", "그거였어요? '찬사'라고 적혀 있어서 칭찬하러 왔는데."));
        talks.Company(
            (witch, "Does the halo mind the rain?", "후광은 비 맞아도 돼요?"),
            (fallenAngel, "It rusts a little. I find it friendlier.", "조금 녹슬어요. 그편이 정이 가더라고요."));
        talks.Company(
            (gumiho, "I waited a thousand years to be human.", "사람이 되려고 천 년을 기다렸어요."),
            (fallenAngel, "I waited a thousand to stop being looked up to.", "전 우러름을 안 받으려고 천 년이요."),
            (gumiho, "Chestnut?", "군밤 드실래요?"));
        talks.Company(
            (rakshasa, "Is that wing spoken for?", "그 날개, 임자 있어?"),
            (fallenAngel, "Both of them. By me.", "둘 다요. 저요."));
        talks.Company(
            (ronin, "Did it hurt, when you fell?", "떨어질 때 아프지 않았소?"),
            (fallenAngel, "Only the stopping.", "멈출 때만요."));
        talks.Company(
            (barbarian, "You're up late, little one.", "얘야, 아직 안 자고."),
            (demonHunter, "I am two hundred.", "나 이백 살이야."),
            (barbarian, "Then it's well past your bedtime.", "그럼 잘 시간이 한참 지났구나."));
        talks.Company(
            (bringer, "One, two, three. Everyone is here.", "하나, 둘, 셋. 다 있네요."),
            (ronin, "You counted the lantern.", "등불도 세셨소."),
            (bringer, "I always do.", "늘 같이 세요."));
    }
}
