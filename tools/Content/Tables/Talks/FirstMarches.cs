using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>
/// A hunter hears the first talk in which he speaks. So the bringer, who answers everyone, has her own before all others,
/// and nobody else speaks in two.
/// </summary>
static class FirstMarches
{
    public static void Tell(TalkTable talks)
    {
        talks.First(bringer,
            (bringer, "One, two. Everyone is here. One, two. Still.", "하나, 둘. 다 있네요. 하나, 둘. 아직 다 있고요."));
        talks.First(darkKnight,
            (darkKnight, "I swore to follow the light. It was a figure of speech, but here we are.", "빛을 따르리라 맹세했소. 비유였소만, 이리 되었구려."),
            (bringer, "It's warmer at the front.", "앞쪽이 더 따뜻해요."));
        talks.First(assassin,
            (assassin, "You won't notice me.", "나 있는 줄 모를 거야."),
            (bringer, "You are standing on my foot.", "지금 제 발 밟고 계세요."));
        talks.First(rakshasa,
            (rakshasa, "I'll eat whatever is left.", "난 남은 거나 먹지."),
            (bringer, "We haven't started yet.", "아직 시작도 안 했는데요."),
            (rakshasa, "Then it's all left.", "그럼 다 남은 거네."));
        talks.First(exorcist,
            (exorcist, "This talisman will protect us from ghosts.", "이 부적이 우리를 귀신에게서 지켜 줄 겁니다."),
            (bringer, "It says 'goats'.", "'귀신'이 아니라 '귀선'인데요."),
            (exorcist, "From those as well.", "배도 막아 줍니다."));
        talks.First(voodooDoctor,
            (voodooDoctor, "The mask greets you all. I just carry it.", "탈께서 인사하십니다. 저는 들고만 있습니다."),
            (bringer, "And how are you?", "본인은 안녕하세요?"),
            (voodooDoctor, "Nobody has asked before. Fine, I think.", "그건 처음 듣는 질문입니다. 안녕한 것 같습니다."));
        talks.First(demonHunter,
            (demonHunter, "I work alone.", "난 혼자 일해."),
            (bringer, "So does everyone here.", "여기 다 그래요."),
            (demonHunter, "Fine. Together, then.", "좋아. 그럼 같이 혼자."));
        talks.First(witch,
            (witch, "Is it all right if I bring the weather?", "날씨도 데려왔는데, 괜찮을까요?"),
            (bringer, "Is it house-trained?", "가릴 건 가리나요?"),
            (witch, "Outdoors.", "밖에서는요."));
        talks.First(gumiho,
            (gumiho, "I shall wait until you need me.", "필요해질 때까지 기다릴게요."),
            (bringer, "We need you now.", "지금 필요한데요."),
            (gumiho, "That was quick. I had packed for a century.", "빠르기도 해라. 백 년 치 짐을 쌌는데."));
        talks.First(barbarian,
            (barbarian, "WHO PUT OUT THE NIGHT LIGHT?", "누가 애들 머리맡 등을 껐느냐."),
            (bringer, "We are on our way to ask.", "지금 물어보러 가는 길이에요."),
            (barbarian, "I'll whisper.", "그럼 조용히 가마."));
        talks.First(inquisitor,
            (inquisitor, "Name, purpose of journey, anything to declare?", "성명, 여행 목적, 신고할 물건."),
            (bringer, "Lantern, light, one lantern.", "등불지기, 빛, 등불 하나요."),
            (inquisitor, "Refreshing.", "드물게 명료하군요."));
        talks.First(ronin,
            (ronin, "Going my way?", "같은 방향이오?"),
            (bringer, "Down.", "아래로요."),
            (ronin, "What luck.", "이런 인연이 있나."));
        talks.First(fallenAngel,
            (fallenAngel, "Is this the bottom?", "여기가 바닥인가요?"),
            (bringer, "Not nearly.", "한참 남았어요."),
            (fallenAngel, "Oh, good. I'd have been early.", "다행이네요. 일찍 온 줄 알았어요."));
    }
}
