/*
 * Holds the icon, name and flavour line of each passive skill, looked up by the STAT that it
 * changes. One entry serves all grades of a skill: the name has a place {0} in both languages that
 * tells the grades apart, while the flavour line has none and stays the same. Unlike an active
 * skill, an entry has no sentence about its effect, so that wording has to come from elsewhere.
 */
using static LanternMarch.STAT;

namespace LanternMarch.Content;

/// <summary>A kind of skill that always works: the same for every hunter who has it, told apart by its grade.</summary>
sealed record PassiveSkill(string Icon, Words Name, Words Tells)
{
    /// <summary>
    /// The STAT is the only key that tells skills apart, because icons are shared: "moveSpeed"
    /// serves MOV_SPD, TEAM_MOV_SPD and FEVER_MOV_SPD_UP, and "counter" serves both TEAM_DEF_PEN
    /// and PVP_ATK. An icon's name may also differ from its stat, as "resist" does for TEAM_DODGE,
    /// so neither can be worked out from the other. A new name needs {0} in English and in Korean,
    /// or its grades would look alike: "Marching Song {0}" filled with 3 becomes "Marching Song 3".
    /// Entries are set by index, so a STAT written twice would silently keep the later one instead
    /// of failing.
    /// </summary>
    public static readonly IReadOnlyDictionary<STAT, PassiveSkill> All = new Dictionary<STAT, PassiveSkill>
    {
        [ATK] = new("attack", ("Sharper Edge {0}", "벼린 날 {0}"), ("An hour at the whetstone, and fewer words at the gate.", "숫돌 앞에서 한 시간, 문 앞에서는 한마디.")),
        [DEF] = new("defence", ("Thicker Hide {0}", "두꺼운 살가죽 {0}"), ("What does not hurt does not interrupt.", "아프지 않으면 하던 일을 멈출 필요도 없습니다.")),
        [MAXHP] = new("health", ("Second Helping {0}", "한 그릇 더 {0}"), ("A bigger bowl makes a bigger hunter.", "그릇이 커야 사냥꾼도 큽니다.")),
        [DEF_PEN] = new("armourBreak", ("Loose Seams {0}", "헐거운 솔기 {0}"), ("Every armour was sewn by somebody in a hurry.", "어떤 갑옷이든 급히 꿰맨 자리가 있습니다.")),
        [DODGE] = new("dodge", ("Elsewhere {0}", "딴 데 있기 {0}"), ("The best armour is another place.", "가장 좋은 갑옷은 다른 자리입니다.")),
        [ACCURACY] = new("accuracy", ("Steady Hand {0}", "흔들림 없는 손 {0}"), ("Breathe out first. Then let go.", "먼저 숨을 내쉬고, 그다음에 놓습니다.")),
        [CRIT_DMG] = new("critDamage", ("Where It Hurts {0}", "아픈 데 {0}"), ("Knows the place. Regrets it, a little.", "어디가 아픈지 압니다. 조금은 미안해하면서요.")),
        [CRIT_RATE] = new("critChance", ("Lucky Thumb {0}", "운 좋은 엄지 {0}"), ("Practice, said with a straight face.", "연습의 결과라고, 정색하고 말합니다.")),
        [ATK_SPD] = new("attackSpeed", ("Short Temper {0}", "급한 성미 {0}"), ("Does not wait for the other's turn.", "상대의 차례를 기다려 주지 않습니다.")),
        [MOV_SPD] = new("moveSpeed", ("Good Shoes {0}", "좋은 신발 {0}"), ("The road to hell is paved, but badly.", "지옥길도 포장은 되어 있습니다. 엉망으로요.")),

        [TEAM_ATK] = new("teamAttack", ("Marching Song {0}", "행군가 {0}"), ("Everyone hits on the beat.", "모두가 박자에 맞춰 때립니다.")),
        [TEAM_DEF] = new("teamDefence", ("Shoulder to Shoulder {0}", "어깨동무 {0}"), ("The one in the middle is warm, too.", "가운데 선 사람은 따뜻하기까지 합니다.")),
        [TEAM_HP] = new("teamHealth", ("Shared Soup {0}", "나눠 먹는 국 {0}"), ("Do not ask what is in it. Ask for more.", "뭐가 들었는지 묻지 마세요. 더 달라고 하세요.")),
        [TEAM_DEF_PEN] = new("counter", ("Pointed Advice {0}", "뾰족한 조언 {0}"), ("Tells the others where to push.", "어디를 찔러야 하는지 모두에게 일러 줍니다.")),
        [TEAM_DODGE] = new("resist", ("Heads Down {0}", "모두 숙여 {0}"), ("Shouted in time, for once.", "이번만은 제때 외칩니다.")),
        [TEAM_ACC] = new("reach", ("Pointing Finger {0}", "저기, 저기 {0}"), ("Rude, but helpful.", "무례하지만 도움은 됩니다.")),
        [TEAM_CRIT_DMG] = new("doubleStrike", ("Gossip {0}", "험담 {0}"), ("Everyone now knows the enemy's sore spot.", "이제 모두가 적의 아픈 데를 압니다.")),
        [TEAM_CRIT_RATE] = new("luck", ("Four-Leaf Clover {0}", "네 잎 클로버 {0}"), ("Found on a grave. It counts.", "무덤가에서 찾았습니다. 그래도 네 잎입니다.")),
        [TEAM_ATK_SPD] = new("teamSpeed", ("Faster Drum {0}", "빠른 북 {0}"), ("Whoever drums decides.", "북을 치는 사람이 정합니다.")),
        [TEAM_MOV_SPD] = new("moveSpeed", ("Late for Supper {0}", "저녁밥 시간 {0}"), ("Nothing moves a procession like the smell of rice.", "밥 냄새만큼 행렬을 재촉하는 것도 없습니다.")),

        [B_MORE_SOUL] = new("soulGain", ("Kind Words {0}", "다정한 말 {0}"), ("Lost souls follow whoever asks them nicely.", "길 잃은 영혼은 상냥하게 묻는 쪽을 따라갑니다.")),
        [B_GET_TIME_DOWN] = new("lanternSpeed", ("Trimmed Wick {0}", "다듬은 심지 {0}"), ("A clean flame is seen sooner.", "깨끗한 불꽃은 더 빨리 눈에 띕니다.")),
        [B_LV_COST_DOWN] = new("lanternRange", ("Oil at Cost {0}", "본전에 산 기름 {0}"), ("Knows a merchant who owes a favour.", "신세 진 상인을 하나 알고 있습니다.")),
        [H_LV_COST_DOWN] = new("soulCost", ("Haggling {0}", "흥정 {0}"), ("Walks away twice. Comes back once.", "두 번 돌아서고, 한 번 돌아옵니다.")),
        [MORE_ESSENCE] = new("essenceGain", ("Last Drop {0}", "마지막 한 방울 {0}"), ("Turns the bottle over and waits.", "병을 뒤집어 놓고 기다립니다.")),
        [OFFLINE_SPEED] = new("regen", ("Sleepwalking {0}", "잠결 행군 {0}"), ("The feet know the way by now.", "이제는 발이 길을 압니다.")),
        [STAGE_SKIP] = new("cooldown", ("Side Door {0}", "샛문 {0}"), ("Every hell has one, for the cleaners.", "어느 지옥에나 청소부용 문은 있습니다.")),
        [STAGE_SKIP_DOUBLE] = new("revive", ("Borrowed Key {0}", "빌린 열쇠 {0}"), ("Opens two doors. Will be returned.", "문 두 개가 열립니다. 돌려줄 겁니다.")),
        [TEAM_LV_UP] = new("experience", ("Old Lessons {0}", "오래된 가르침 {0}"), ("Shows everyone a trick. Then another.", "모두에게 요령을 하나 가르칩니다. 그리고 하나 더요.")),
        [H_MAX_LV_UP] = new("skillDamage", ("Higher Ceiling {0}", "높아진 천장 {0}"), ("Who says that was the top?", "거기가 끝이라고 누가 그랬습니까?")),

        [E_LV_DOWN] = new("smallDamage", ("Bad Reputation {0}", "나쁜 소문 {0}"), ("The enemies have heard of you, and slept badly.", "적들이 소문을 듣고 잠을 설쳤습니다.")),
        [E_ATK_LV_DOWN] = new("damageTaken", ("Hard Stare {0}", "매서운 눈길 {0}"), ("Their arms grow heavy under it.", "그 눈길 아래에서는 팔이 무거워집니다.")),
        [E_DEF_LV_DOWN] = new("meleeDamage", ("Rust {0}", "녹 {0}"), ("It was only a matter of time. Now it is a matter of seconds.", "시간문제였는데, 이제는 몇 초 문제입니다.")),
        [E_HP_LV_DOWN] = new("rangedDamage", ("Cold Draught {0}", "찬 바람 {0}"), ("Half of them came with a cough.", "절반은 기침을 하며 나타납니다.")),

        [PVP_ATK] = new("counter", ("Grudge {0}", "앙금 {0}"), ("Never forgets a face, or where to hit it.", "얼굴은 잊지 않습니다. 어디를 때릴지도요.")),
        [PVP_DEF] = new("block", ("Poker Face {0}", "시치미 {0}"), ("Was that a hit? Nobody can tell.", "맞은 건가요? 아무도 모릅니다.")),
        [PVP_HP] = new("healing", ("Pride {0}", "자존심 {0}"), ("Will not fall down while the tiger is watching.", "호랑이가 보고 있는 동안에는 쓰러지지 않습니다.")),
        [RAID_ATK] = new("bossDamage", ("Big Game {0}", "큰 사냥감 {0}"), ("The larger it is, the harder to miss.", "클수록 빗맞히기가 어렵습니다.")),
        [RAID_DEF] = new("damageTaken", ("Wet Socks {0}", "젖은 버선 {0}"), ("After the temple's water, nothing else feels bad.", "사원의 물을 건너고 나면 다른 건 아무렇지도 않습니다.")),
        [RAID_HP] = new("revive", ("Held Breath {0}", "참은 숨 {0}"), ("Half the temple is under water. So is half the hunter.", "사원의 절반은 물속입니다. 사냥꾼의 절반도요.")),
        [TEAM_PVP_ATK] = new("meleeDamage", ("Ringside Shouts {0}", "결투장 훈수 {0}"), ("Everyone knows better from outside the ring. This time it helps.", "훈수는 원래 밖에서 더 잘 보입니다. 이번엔 쓸모도 있고요.")),
        [TEAM_PVP_DEF] = new("defence", ("Right to Remain Silent {0}", "묵비권 {0}"), ("Nobody admits that it hurt.", "아팠다고 인정하는 사람이 없습니다.")),
        [TEAM_PVP_HP] = new("healing", ("Second Wind {0}", "다시 이는 바람 {0}"), ("Everyone gets up once more, for the look of it.", "다들 한 번은 더 일어납니다. 체면이 있으니까요.")),
        [TEAM_RAID_ATK] = new("bossDamage", ("Temple Manners {0}", "사원 예절 {0}"), ("Bow first. It brings you closer.", "먼저 절부터 합니다. 그러면 가까워지니까요.")),
        [TEAM_RAID_HP] = new("teamHealth", ("Dry Towels {0}", "마른 수건 {0}"), ("Enough for everyone. Nobody asks from where.", "모두 쓸 만큼 있습니다. 어디서 났는지는 묻지 않습니다.")),

        [FEVER_ATK_UP] = new("feverPower", ("Oil on the Fire {0}", "불에 기름 {0}"), ("Sensible people would not. That is the point.", "점잖은 사람이라면 안 할 일입니다. 그래서 합니다.")),
        [FEVER_MOV_SPD_UP] = new("moveSpeed", ("Burning Heels {0}", "불붙은 뒤꿈치 {0}"), ("A strong reason to keep running.", "계속 달릴 이유로는 충분합니다.")),
        [FEVER_GAGE_MORE] = new("feverCharge", ("Dry Kindling {0}", "마른 불쏘시개 {0}"), ("Catches at the first insult.", "욕 한마디에도 불이 붙습니다.")),
        [FEVER_MAX_BONUS] = new("feverLength", ("Deep Hearth {0}", "깊은 아궁이 {0}"), ("Room for one more log. There is always room.", "장작 하나 더 들어갑니다. 언제나 들어갑니다.")),
    };
}
