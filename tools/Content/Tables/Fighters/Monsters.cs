using System.Globalization;
using static LanternMarch.ENEMY_BATTLE_TYPE;
using static LanternMarch.ENEMY_THEME_TYPE;

namespace LanternMarch.Content;

/// <summary>
/// An enemy: its skeleton, the part it plays in its hell, what it is called, and what its large ones are called. Shot is
/// the effect that it throws, empty for those who strike by hand.
/// </summary>
sealed record Monster(ENEMY_THEME_TYPE Hell, ENEMY_BATTLE_TYPE Part, string Skeleton, Words Name, Words LargeName)
{
    public string Shot { get; init; } = "";

    /// <summary>A second move: shooters stun with it, the others throw back.</summary>
    public bool HasSkill { get; init; }

    public bool IsHeavy { get; init; }

    /// <summary>Where it differs from others of its part.</summary>
    public double? Reach { get; init; }

    public bool IsShooter => Shot != "";

    /// <summary>Hell, part and size make the id; the small one's is also the skeleton's.</summary>
    public string IdOf(ACTOR_SIZE size) => ((int)Hell + (int)Part + (int)size).ToString(CultureInfo.InvariantCulture);
}

static class Monsters
{
    /// <summary>Each hell has one for each part, so a new monster takes the place of another.</summary>
    public static readonly Monster[] All =
    [
        // The Mountain of Blades
        new(dosan, cM, "skeleton", ("Skeleton Sentry", "해골 파수병"), ("The Sentry Nobody Relieved", "교대 없는 파수병")),
        new(dosan, cR, "pigman", ("Butcher's Boy", "푸줏간 돼지"), ("The Butcher Who Rounds Up", "저울 속이는 푸주한")) { IsHeavy = true, Reach = 1.5 },
        new(dosan, nM, "demonFighter", ("Club Goblin", "방망이 도깨비"), ("The Goblin with the Bigger Club", "왕방망이 도깨비")) { IsHeavy = true, HasSkill = true },
        new(dosan, nR, "blackman", ("Reaper's Clerk", "저승 아전"), ("The Reaper Who Has Your Address", "번지수 아는 저승사자")) { Shot = "curse_skull" },
        new(dosan, s, "crow", ("Blade-Hill Crow", "칼산 까마귀"), ("The Crow That Counts", "셈하는 까마귀")) { Shot = "thorn" },

        // The Hell of Cold Ice
        new(hanbing, cM, "lizardman", ("Ice Lizard", "얼음 도마뱀"), ("The Lizard Who Won't Shed", "허물 안 벗는 도마뱀")),
        new(hanbing, cR, "ghoul", ("Drooling Ghoul", "침 흘리는 시귀"), ("The Ghoul with a Napkin", "턱받이 두른 시귀")) { Shot = "spit" },
        new(hanbing, nM, "golem", ("Hail Golem", "우박 거인"), ("The Golem Who Dropped a Mountain", "산을 떨어뜨린 거인")) { Shot = "rock", HasSkill = true, Reach = 3 },
        new(hanbing, nR, "banshee", ("Banshee", "통곡귀"), ("The Widow of the North Wind", "북풍의 과부")) { Shot = "scream", HasSkill = true },
        new(hanbing, s, "bat", ("Frost Bat", "서리 박쥐"), ("The Bat with Cold Ears", "귀 시린 박쥐")) { Shot = "scream" },

        // The Forest of Swords
        new(gumsu, cM, "hound13", ("Thorn Hound", "가시 사냥개"), ("Number Thirteen", "열세 번째 개")),
        new(gumsu, cR, "larva", ("Leaf Grub", "잎 갉는 애벌레"), ("The Grub That Stayed a Grub", "나비 되기 싫은 애벌레")) { Shot = "spit" },
        new(gumsu, nM, "scarabman", ("Scarab Guard", "풍뎅이 문지기"), ("The Scarab Who Polishes Himself", "제 몸에 광내는 풍뎅이")),
        new(gumsu, nR, "spitter", ("Spitting Bud", "퉤퉤꽃"), ("The Flower Best Not Smelt", "맡지 않는 편이 좋은 꽃")) { Shot = "spit" },
        new(gumsu, s, "lamia", ("Leaf Serpent", "잎새 뱀아씨"), ("The Lady of the Upper Branches", "윗가지 아씨")) { Shot = "thorn" },

        // The Boiling Cauldrons
        new(hwatang, cM, "devilman", ("Cauldron Imp", "가마솥 마귀"), ("The Imp Who Minds the Fire", "불 때는 마귀")) { HasSkill = true },
        new(hwatang, cR, "demonWorrior", ("Spear Demon", "창 던지는 마졸"), ("The Demon with One More Spear", "창이 늘 하나 더 있는 마장")) { Shot = "thrown_spear" },
        new(hwatang, nM, "abomination", ("Pot Carrier", "솥 나르는 덩치"), ("The Cook Who Never Tastes", "간 안 보는 주방장")) { IsHeavy = true, HasSkill = true },
        new(hwatang, nR, "alchemist", ("Broth Alchemist", "국물 연금술사"), ("The Alchemist of One More Pinch", "한 꼬집 더 연금술사")) { Shot = "flask", HasSkill = true },
        new(hwatang, s, "flyking", ("Soup Fly", "국물 파리"), ("His Majesty in the Soup", "국에 빠지신 전하")) { Shot = "spit" },

        // The City of Dark Wind
        new(pungdo, cM, "scorpion", ("Spark Scorpion", "불똥 전갈"), ("The Scorpion at the Toll Gate", "통행세 받는 전갈")) { HasSkill = true },
        new(pungdo, cR, "nightmare", ("Night Mare", "밤말"), ("The Horse Nobody Ordered", "아무도 안 부른 말")) { Shot = "lightning_ball" },
        new(pungdo, nM, "alligator", ("Alley Alligator", "골목 악어"), ("The Landlord of Dark Wind", "풍도의 집주인")) { IsHeavy = true, HasSkill = true },
        new(pungdo, nR, "zealot", ("Candle Zealot", "촛불 신도"), ("The Preacher of the Last Candle", "마지막 초의 설교자")) { Shot = "candle_flame", HasSkill = true },
        new(pungdo, s, "mothman", ("Lantern Moth", "등불 나방"), ("The Moth Who Has Seen Your Light", "등불을 알아본 나방")) { Shot = "dust_puff", HasSkill = true },
    ];

    /// <summary>Waits at the thousandth stage of every hell. His part is one that the hells' own enemies leave free.</summary>
    public static readonly Monster King =
        new(hanbing, (ENEMY_BATTLE_TYPE)50, "fronzenKing", ("The Frozen King", "얼어붙은 왕"), ("The Frozen King", "얼어붙은 왕")) { IsHeavy = true, Reach = 2.5 };

    public static Monster Find(ENEMY_THEME_TYPE hell, ENEMY_BATTLE_TYPE part) => All.Single(monster => monster.Hell == hell && monster.Part == part);
}
