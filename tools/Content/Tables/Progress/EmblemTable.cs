using LanternMarch.Tables;
using static LanternMarch.ConditionKind;

namespace LanternMarch.Content;

/// <summary>Forty-eight emblems, eight of each material. Their pictures are numbered in the same order.</summary>
static class EmblemTable
{
    const int PerMaterial = 8;

    /// <summary>What emblems raise, in turn.</summary>
    static readonly STAT[] raises = [STAT.TEAM_ATK, STAT.TEAM_HP, STAT.TEAM_DEF, STAT.B_MORE_SOUL, STAT.TEAM_CRIT_DMG, STAT.MORE_ESSENCE];

    static readonly Words start = ("Everyone begins with it.", "누구나 이것부터 답니다."), reborn = ("Rebirths: {0}", "환생 {0}번"),
        ranked = ("Lantern rank {0}", "등불 등급 {0}"), learnt = ("{0}: rebirth level {1}", "{0} 환생 레벨 {1}"),
        reached = ("{0}: stage {1}", "{0} {1}스테이지");

    static readonly (Words Name, ConditionKind Kind, string Target, int Require)[] emblems =
    [
        // Wood
        (("Old Lantern", "낡은 등불"), NONE, "", 0), (("Straw Sandals", "짚신"), stage, "dosan", 10),
        (("Crossed Bones", "엇갈린 뼈"), stage, "dosan", 30), (("Stray Soul", "떠도는 넋"), stage, "dosan", 60),
        (("Anvil", "모루"), samLv, "darkKnight", 2), (("Gate Key", "문 열쇠"), sam, "", 1),
        (("Traveller's Hat", "나그네 갓"), teamRank, "", 2), (("Gourd Bottle", "호리병"), sam, "", 3),
        // Iron
        (("Crossed Arrows", "엇갈린 화살"), stage, "dosan", 100), (("Magpie", "까치"), sam, "", 5),
        (("Blade Mountain", "칼산"), stage, "dosan", 150), (("Temple Bell", "절의 종"), samLv, "exorcist", 5),
        (("White Hound", "흰 개"), samLv, "assassin", 5), (("Spirit Gate", "홍살문"), sam, "", 10),
        (("Fat Toad", "복두꺼비"), samLv, "voodooDoctor", 5), (("Drum of Two Halves", "태극 북"), teamRank, "", 3),
        // Bronze
        (("Snowflake", "눈꽃"), stage, "hanbing", 50), (("Carp", "잉어"), sam, "", 15),
        (("Owl", "부엉이"), samLv, "witch", 10), (("Beacon", "봉수대"), stage, "dosan", 200),
        (("Laughing Mask", "웃는 탈"), samLv, "voodooDoctor", 10), (("Ferry", "나룻배"), sam, "", 20),
        (("Wide Eye", "부릅뜬 눈"), samLv, "demonHunter", 10), (("Crossed Swords", "맞댄 칼"), samLv, "ronin", 10),
        // Silver
        (("Forest of Swords", "칼숲"), stage, "gumsu", 100), (("Scorpion", "전갈"), samLv, "assassin", 15),
        (("Moth", "나방"), sam, "", 30), (("White Snake", "흰 뱀"), stage, "hanbing", 150),
        (("Hourglass", "모래시계"), sam, "", 50), (("Moon Rabbit", "달토끼"), teamRank, "", 5),
        (("Cauldron", "가마솥"), stage, "hwatang", 100), (("Stag", "사슴"), samLv, "gumiho", 15),
        // Gold
        (("Tiger", "호랑이"), samLv, "barbarian", 20), (("Rooster", "수탉"), sam, "", 75),
        (("Fire Lion", "해태"), samLv, "inquisitor", 20), (("Tortoise", "거북"), teamRank, "", 7),
        (("Scales", "저울"), sam, "", 100), (("Wheel", "수레바퀴"), sam, "", 150),
        (("Horned Skull", "뿔 해골"), samLv, "rakshasa", 25), (("Crane", "두루미"), stage, "dosan", 500),
        // Gold before the sun
        (("Dark Wind", "검은 바람"), stage, "pungdo", 200), (("Phoenix", "봉황"), samLv, "fallenAngel", 30),
        (("Dragon", "용"), stage, "dosan", 700), (("Judge of the Dead", "저승 판관"), sam, "", 300),
        (("Crow in the Sun", "삼족오"), teamRank, "", 10), (("Lotus of Fire", "연꽃불"), samLv, "darkKnight", 35),
        (("First Sunrise", "첫 해돋이"), stage, "dosan", 1000), (("Winged Lantern", "날개 돋은 등불"), sam, "", 500),
    ];

    public static void Fill(TableBook book)
    {
        foreach (var (i, (name, kind, target, require)) in emblems.Index())
        {
            var task = TaskOf(book, kind, target);
            book.Get<Emblem.DataSet>().Add(new()
            {
                id = $"{i:000}", index = i, nameLangID = name.In(book), iconSprite = $"emblem_{i:000}", getDescID = HowToGet(kind).In(book),
                statID = kind == NONE ? STAT.NONE : raises[i % raises.Length],
                statValue = kind == NONE ? 0 : Balance.EmblemStrength[i / PerMaterial],
                conKind = kind, eventNo = task.EventNo, target = target, targetNameID = task.TargetName, require = require,
            });
        }
    }

    static Words HowToGet(ConditionKind kind) =>
        kind switch { sam => reborn, teamRank => ranked, samLv => learnt, stage => reached, _ => start };

    static QuestTask TaskOf(TableBook book, ConditionKind kind, string target) => kind switch
    {
        stage => QuestTask.Stage(book, target),
        samLv => QuestTask.RebirthLevel(book, target),
        _ => new(kind),
    };
}
