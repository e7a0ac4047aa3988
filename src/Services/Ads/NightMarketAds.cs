/*
 * Supplies the pairs of speaker and line that AdPage shows one at a time. AdPage keeps a running
 * turn in the settings and takes it modulo the length of All, so the position in the list decides
 * when an ad comes up, and the first follows the last. The speaker's name goes to the page's
 * figure, the line to its speech bubble.
 */
using static LanternMarch.UI.Kit;

namespace LanternMarch.Services;

/// <summary>Who advertises what. Nobody speaks twice in a row.</summary>
static class NightMarketAds
{
    /// <summary>
    /// Six speakers take turns in the same order, four times over, which makes 24 entries. The wrap
    /// brings no repeat either, as arenaMaster ends the list and merchant begins it: turn 23 gives
    /// the last entry, and turn 24 gives 24 % 24 = 0, the first. An ad put in or taken out must
    /// keep neighbours different, the two ends included, and shifts which ad a saved turn leads to.
    /// The list must not be empty, or the modulo would divide by zero. It is built anew on each
    /// read.
    /// </summary>
    internal static (string Who, string Text)[] All =>
    [
        ("merchant", Say("The night market is open. Prices are fair. Do not ask the monk.", "야시장이 열렸어요. 값은 정직해요. 스님께는 묻지 마세요.")),
        ("dungeonGuide", Say("Rooms to let in the Sunken Temple. Some of them are dry.", "가라앉은 사원에 빈방이 있어요. 마른 방도 있어요.")),
        ("recordKeeper", Say("Left something in a former life? It will be in the register.", "지난 생에 두고 온 것이 있나요? 명부에 적혀 있습니다.")),
        ("crier", Say("Great news. The details may be wrong, but it is great news.", "큰 소식이에요. 내용은 틀릴 수 있지만 큰 소식인 건 맞아요.")),
        ("gatekeeper", Say("Rebirths, done while you wait. You have waited here before.", "환생, 기다리시는 동안 해 드려요. 전에도 여기서 기다리셨죠.")),
        ("arenaMaster", Say("Spectators wanted. Bring a bench, and somebody to sit on it.", "구경꾼을 구합니다. 의자는 가져오십시오. 앉을 사람도요.")),
        ("merchant", Say("Lanterns, second-hand. The first hand has no further use for them.", "중고 등불 팔아요. 전 주인은 이제 쓸 일이 없대요.")),
        ("dungeonGuide", Say("Lessons in patience. The first one begins soon.", "참을성을 가르쳐요. 첫 수업은 곧 시작해요.")),
        ("recordKeeper", Say("Mistakes in the register are mended free of charge. There are none.", "명부의 오류는 무료로 고쳐 드립니다. 오류는 없습니다.")),
        ("crier", Say("Letters carried overnight. Which night, I never said.", "편지는 하룻밤이면 가요. 어느 밤인지는 말씀 안 드렸어요.")),
        ("gatekeeper", Say("Found at the gate: one umbrella, one name. Ask inside.", "문 앞에서 주웠어요. 우산 하나, 이름 하나. 안에 물어보세요.")),
        ("arenaMaster", Say("Lost a duel? I remember nothing of the kind. Come again.", "결투에서 지셨다고요? 그런 기억은 없습니다. 또 오십시오.")),
        ("merchant", Say("Everything at half price. I doubled it this morning.", "전부 반값이에요. 아침에 두 배로 올려 뒀거든요.")),
        ("dungeonGuide", Say("The temple sinks a finger a year. Come before it is a cellar.", "사원은 한 해에 한 마디씩 가라앉아요. 지하실이 되기 전에 오세요.")),
        ("recordKeeper", Say("Lost your name? We keep spare ones, in alphabetical order.", "이름을 잃어버리셨나요? 여벌이 있습니다. 가나다순으로.")),
        ("crier", Say("Tonight's weather: night. I have it from the night itself.", "오늘 밤 날씨는 밤이에요. 밤한테 직접 들었어요.")),
        ("gatekeeper", Say("A stamp for each rebirth. Ten stamps, and you get a stamp.", "환생할 때마다 도장 하나. 열 개를 모으면 도장을 하나 더 드려요.")),
        ("arenaMaster", Say("Duels every day. On holidays, louder ones.", "결투는 매일 있습니다. 쉬는 날엔 더 시끄럽습니다.")),
        ("merchant", Say("Maps of all five hells. I add a sixth at no charge.", "다섯 지옥 지도예요. 여섯 번째는 덤으로 그려 드려요.")),
        ("dungeonGuide", Say("Candles to wear on the head. Both hands stay free for doing nothing.", "머리에 얹는 초예요. 두 손이 비니 아무것도 안 하기에 좋아요.")),
        ("recordKeeper", Say("Ink in three colours: black, black, and black for special days.", "먹물은 세 가지 색입니다. 검정, 검정, 그리고 명절용 검정.")),
        ("crier", Say("First with the news since tomorrow. Subscribe yesterday.", "내일부터 가장 빠른 소식. 구독은 어제까지 받아요.")),
        ("gatekeeper", Say("Please leave this life as you wish to find it.", "다음에 오실 분을 위해 이번 생을 깨끗이 써 주세요. 그분이 손님이시거든요.")),
        ("arenaMaster", Say("For sale: one gong, hardly struck. The stick tells another story.", "징을 팝니다. 거의 안 쳤습니다. 채는 딴말을 합니다만.")),
    ];
}
