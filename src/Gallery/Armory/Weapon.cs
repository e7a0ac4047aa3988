/*
 * Describes a weapon as an immutable record and supplies a sample list. Grade and Family are read
 * from the Id on each call: FA0600 gives family FA and, from its fourth character alone, grade 6.
 * A change makes a copy by "with", and equality compares all values, IsNew included.
 */
namespace LanternMarch.Gallery;

/// <summary>Made-up weapons for the showcase.</summary>
sealed record Weapon(string Id, string Name, string SecondName, int Level)
{
    public bool IsNew { get; init; }

    // Two letters of the family, then two digits each for grade and variant.
    public int Grade => Id[3] - '0';
    public string Family => Id[..2];

    /// <summary>
    /// Makes a new list on each call, so the caller may change it. It is sorted by falling level,
    /// and the popup keeps that order.
    /// </summary>
    public static List<Weapon> Some() =>
    [
        new("FA0600", "별똥 창", "Falling Star", 90), new("DK0500", "달빛 참수도", "Moonlit Cleaver", 84),
        new("GM0502", "여우 구슬", "Fox Orb", 81) { IsNew = true }, new("WC0500", "번개 지팡이", "Storm Wand", 77),
        new("RN0400", "보랏빛 장도", "Violet Blade", 72), new("BB0400", "밤도끼", "Night Axe", 70), new("VD0401", "혼불 지팡이", "Wisp Staff", 68),
        new("GM0403", "깃털 부채", "Plume Fan", 66), new("RS0300", "얼음 발톱", "Ice Claws", 61), new("VD0301", "뿔 지팡이", "Horn Staff", 60),
        new("IQ0300", "톱니 철퇴", "Cog Mace", 58), new("DM0301", "백조 석궁", "Swan Crossbow", 55), new("EX0301", "서리 방울", "Frost Bell", 52),
        new("AS0203", "쌍둥이 단검", "Twin Daggers", 44) { IsNew = true }, new("RN0202", "녹옥 장도", "Jade Blade", 41),
        new("DK0200", "문지기 대검", "Gatekeeper", 40), new("GM0201", "버들 부채", "Willow Fan", 36), new("BB0102", "나무꾼 도끼", "Woodcutter", 22),
        new("DM0101", "낡은 석궁", "Old Crossbow", 20), new("AS0100", "무딘 단검", "Blunt Daggers", 14), new("IQ0100", "쇠뭉치", "Iron Lump", 9),
    ];
}
