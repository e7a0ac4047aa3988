/*
 * Holds the texts for the active skills of twelve hunters, two for each, looked up by the skill's
 * STAT. Does states the effect and has numbered places for the values; Tells is a line of flavour
 * without any. Both are in English and Korean. The values are not kept here, so the meaning of
 * each place has to agree with whoever fills it in.
 */
using static LanternMarch.STAT;

namespace LanternMarch.Content;

/// <summary>What a hunter's own two skills do, with the places for their numbers, and what is said about them.</summary>
sealed record ActiveSkill(Words Does, Words Tells)
{
    /// <summary>
    /// What {0} stands for depends on the skill. Mostly it is a percentage of attack, but for
    /// INQUISITOR_01 it is a number of levels and for BARBARIAN_ACTIVE_02 the share of each blow
    /// that is still felt, which RAKSHASA_ACTIVE_02 has in {1}. The two languages may use the
    /// places in a different order, as VOODOODOCTOR_ACTIVE_01 does, but the numbers must mean the
    /// same in both. Counts and times written as words, such as "three times" or "four seconds",
    /// are fixed text and need editing by hand when the skill changes. The percent sign is in the
    /// text, so a value of 250 reads "250%".
    /// </summary>
    public static readonly IReadOnlyDictionary<STAT, ActiveSkill> All = new Dictionary<STAT, ActiveSkill>
    {
        [DARKKNIGHT_ACTIVE_01] = new(
            ("Hits everyone in front of him for {0}% of attack.", "앞에 선 적 모두에게 공격력의 {0}%만큼 피해를 줍니다."),
            ("He used to sweep the royal tombs. The movement is the same.", "왕릉을 쓸던 사람입니다. 동작은 그대로입니다.")),
        [DARKKNIGHT_ACTIVE_02] = new(
            ("Strikes the nearest enemy for {0}% of attack and pushes it back.", "가장 가까운 적에게 공격력의 {0}%만큼 피해를 주고 밀어냅니다."),
            ("His own oath still holds. He tests it on others.", "자기 맹세는 아직 지킵니다. 남의 것으로 시험해 볼 뿐입니다.")),
        [ASSASSIN_ACTIVE_01] = new(
            ("Appears behind the last enemy, hits it three times for {0}% of attack and returns.",
             "맨 뒤의 적 곁에 나타나 공격력의 {0}%만큼 세 번 찌르고 돌아옵니다."),
            ("The front door was watched.", "앞문에는 보는 눈이 있었습니다.")),
        [ASSASSIN_ACTIVE_02] = new(
            ("Cuts those in front three times, each for {0}% of attack.", "앞에 선 적을 세 번 베어 한 대마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("One for hello would have been enough.", "인사는 한 번이면 충분했을 텐데요.")),
        [RAKSHASA_ACTIVE_01] = new(
            ("Leaps at the nearest enemy: {0}% of attack, then {1}% and a shove.", "가장 가까운 적에게 뛰어들어 공격력의 {0}%, 이어서 {1}%만큼 피해를 주고 밀쳐 냅니다."),
            ("Elbows off the table. Then the guests.", "팔꿈치는 식탁에서 내리고, 손님도 내려놓습니다.")),
        [RAKSHASA_ACTIVE_02] = new(
            ("Hits for {0}% of attack, and feels only {1}% of every blow for a moment.", "공격력의 {0}%만큼 때리고, 잠깐 동안 받는 피해를 {1}%로 줄입니다."),
            ("He has swallowed worse.", "더한 것도 삼켜 봤습니다.")),
        [EXORCIST_ACTIVE_01] = new(
            ("Burns the ground for four seconds: {0}% of attack every half second.", "4초 동안 땅을 태워 0.5초마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("The talisman says \"bonfire\". It was meant to say \"peace\".", "부적에는 '모닥불'이라고 적혔습니다. '평안'이라고 쓰려던 겁니다.")),
        [EXORCIST_ACTIVE_02] = new(
            ("Makes attack and defence of everyone in a circle {0}% weaker for {1} seconds.", "원 안에 든 적의 공격력과 방어력을 {1}초 동안 {0}% 낮춥니다."),
            ("The demons are busy correcting it.", "마귀들은 틀린 글자를 고치느라 바쁩니다.")),
        [VOODOODOCTOR_ACTIVE_01] = new(
            ("Skeletons he calls: {1}, each with {0}% of his strength.", "자기 힘의 {0}%를 지닌 해골 {1}구를 부릅니다."),
            ("They still owe the mask a favour. Nobody remembers which.", "탈에게 신세를 졌답니다. 무슨 신세인지는 아무도 모릅니다.")),
        [VOODOODOCTOR_ACTIVE_02] = new(
            ("Three bombs go off ahead, each for {0}% of attack.", "앞쪽에서 폭탄 셋이 터져 하나마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("He translated it politely. It did not help.", "점잖게 옮겼지만 소용없었습니다.")),
        [DEMONHUNTER_ACTIVE_01] = new(
            ("Marks the toughest enemy for {1} seconds, hits it for {0}% of attack and stuns it.",
             "가장 단단한 적을 {1}초 동안 표적으로 삼아 공격력의 {0}%만큼 피해를 주고 기절시킵니다."),
            ("The other eye is for afterwards.", "다른 쪽 눈은 나중을 위한 겁니다.")),
        [DEMONHUNTER_ACTIVE_02] = new(
            ("Four bolts go through everyone, each for {0}% of attack. A marked enemy makes them three times as strong.",
             "화살 넷이 적을 꿰뚫어 하나마다 공격력의 {0}%만큼 피해를 줍니다. 표적을 맞히면 세 배가 됩니다."),
            ("Two left feet, four good bolts.", "발은 둘 다 왼발, 화살은 넷 다 명중.")),
        [WITCH_ACTIVE_01] = new(
            ("Lightning strikes the same place three times, each for {0}% of attack.", "같은 자리에 번개가 세 번 떨어져 한 대마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("It always brings the stick back. On fire.", "막대기는 꼭 물어 옵니다. 불붙은 채로요.")),
        [WITCH_ACTIVE_02] = new(
            ("Thunder picks five times among the enemies, each for {0}% of attack.", "천둥이 적들 가운데서 다섯 번 골라 한 대마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("Good weather. Who is a good weather?", "착하지, 날씨. 누가 착한 날씨지?")),
        [GUMIHO_ACTIVE_01] = new(
            ("Ten jade beads fall, each for {0}% of attack.", "옥구슬 열 알이 떨어져 하나마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("The string broke long ago. She was waiting to use that.", "줄은 백 년 전에 끊어졌습니다. 써먹을 날을 기다렸지요.")),
        [GUMIHO_ACTIVE_02] = new(
            ("A ball of foxfire bursts among the enemies for {0}% of attack.", "여우불 구슬이 적들 사이에서 터져 공격력의 {0}%만큼 피해를 줍니다."),
            ("She lends it to everyone once.", "누구에게나 한 번은 빌려줍니다.")),
        [BARBARIAN_ACTIVE_01] = new(
            ("Shouts, then strikes without a pause for five seconds, each time for {0}% of attack.",
             "한바탕 외치고 5초 동안 쉬지 않고 때려 한 대마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("His mother sang it softer. Not much.", "어머니는 더 작게 불렀습니다. 아주 조금.")),
        [BARBARIAN_ACTIVE_02] = new(
            ("Calls the enemies to him for {2} seconds, and feels only {0}% of every blow for {1}.",
             "적을 {2}초 동안 불러 모으고, {1}초 동안 받는 피해를 {0}%로 줄입니다."),
            ("It is an invitation. It only sounds like the other thing.", "초대하는 겁니다. 다르게 들릴 뿐이지요.")),
        [INQUISITOR_01] = new(
            ("Takes {0} levels off the attack or the defence of all enemies until the stage ends.",
             "스테이지가 끝날 때까지 모든 적의 공격력이나 방어력을 {0}레벨 낮춥니다."),
            ("\"And when did you stop being strong?\"", "\"그래서, 언제부터 약해지셨습니까?\"")),
        [INQUISITOR_02] = new(
            ("Strikes those in front for {0}% of attack, throws the nearest back and stuns it.",
             "앞의 적에게 공격력의 {0}%만큼 피해를 주고, 가장 가까운 적을 날려 기절시킵니다."),
            ("No further questions.", "이상, 질문 마칩니다.")),
        [RONIN_ACTIVE_01] = new(
            ("A cut flies through up to six enemies: {0}% of attack for the first, and {1}% of the hit before for each next.",
             "칼바람이 적을 여섯까지 베고 지나갑니다. 처음에는 공격력의 {0}%, 그다음부터는 앞선 피해의 {1}%입니다."),
            ("The dragon is painted inside the sheath. It took all winter.", "칼집 안쪽에 용을 그려 넣었습니다. 겨우내 걸렸습니다.")),
        [RONIN_ACTIVE_02] = new(
            ("Five cuts fly at the nearest enemy, each for {0}% of attack.", "가장 가까운 적에게 칼바람을 다섯 번 날려 한 대마다 공격력의 {0}%만큼 피해를 줍니다."),
            ("He apologises after the fourth.", "네 번째에는 사과합니다.")),
        [FALLENANGEL_ACTIVE_01] = new(
            ("Makes one of your own {0}% stronger in attack and defence for {1} seconds.", "우리 편 하나의 공격력과 방어력을 {1}초 동안 {0}% 높입니다."),
            ("It was never hers to begin with.", "애초에 자기 것도 아니었습니다.")),
        [FALLENANGEL_ACTIVE_02] = new(
            ("Hurls a spear at the nearest enemy for {0}% of attack and throws it back.", "가장 가까운 적에게 창을 던져 공격력의 {0}%만큼 피해를 주고 날려 보냅니다."),
            ("Thrown on purpose. Regretted on principle.", "일부러 던졌고, 예의상 후회합니다.")),
    };
}
