using LanternMarch.Tables;
using static LanternMarch.Tables.ItemBox;

namespace LanternMarch.Content;

/// <summary>The chests that stages bring, and which stage brings which.</summary>
static class Chests
{
    static readonly Words[] names =
    [
        ("Wooden crate", "나무 궤짝"), ("Bamboo chest", "대나무 함"), ("Blue chest", "푸른 함"),
        ("Violet chest", "보랏빛 함"), ("Palace chest", "궁궐 함"), ("Chest that bites", "무는 함"),
    ];

    static readonly Dictionary<string, Words> nameByHell = new()
    {
        ["dosan"] = ("Chest from the blades", "칼산의 함"), ["hanbing"] = ("Frozen chest", "얼어붙은 함"), ["gumsu"] = ("Rooted chest", "뿌리내린 함"),
        ["hwatang"] = ("Chest that still steams", "김이 나는 함"), ["pungdo"] = ("Chest nobody lost", "주인 없는 함"),
    };

    public static void Fill(TableBook book)
    {
        for (var grade = 1; grade <= names.Length; grade++)
            BoxLook.Chest(grade, names[grade - 1]).Add(book, BoxIds.Chest(grade), Holds(grade));

        foreach (var hell in book.Get<Themes.DataSet>().data.Values)
        {
            var grade = hell.elite ? Balance.EliteHellChest : Balance.HellChest;
            BoxLook.TaggedChest(grade, nameByHell[hell.id], $"tag_{hell.id}")
                .Add(book, BoxIds.HellChest(hell.id), Holds(grade, hell.bonusItemHunters));
        }

        AddBonus(book, BoxIds.EliteBonus1, ("Purse of the dark wind", "검은 바람의 주머니"), Balance.EliteBonus);
        AddBonus(book, BoxIds.EliteBonus2, ("Tribute of the city", "풍도의 공물"), Balance.RareEliteBonus);
        BoxLook.Wrapped(("Monk's parcel", "스님의 보따리")).Add(book, BoxIds.DungeonBonus1, Contents.Read(Balance.TempleBonus));
        BoxLook.Wrapped(("Monk's best parcel", "스님이 아끼던 보따리")).Add(book, BoxIds.DungeonBonus2, Contents.Read(Balance.RareTempleBonus));

        book.Get<ItemBoxDrop.DataSet>().data["normal"] = MakeBands(Balance.Drops);
        book.Get<ItemBoxDrop.DataSet>().data["elite"] = MakeBands(Balance.EliteDrops);
    }

    /// <summary>The weapons of a chest's grade, for these hunters or for everyone.</summary>
    public static WeaponRand Weapons(int grade, params string[] hunters)
    {
        var rates = Balance.ChestWeapons[grade - 1];
        return new()
        {
            rate = rates, hunters = hunters,
            pickMin = [.. rates.Select(_ => 1)], pickMax = [.. rates.Select(rate => rate == 100 ? 2 : 1)],
        };
    }

    static Entry[] Holds(int grade, params string[] hunters) => [Weapons(grade, hunters), .. Contents.Read(Balance.ChestExtras[grade - 1])];

    static void AddBonus(TableBook book, string id, Words name, string contents) =>
        BoxLook.TaggedChest(Balance.EliteHellChest, name, "tag_pungdo").Add(book, id, Contents.Read(contents));

    static ItemBoxDrop.Data[] MakeBands((int LastStage, int[] Weights)[] bands)
    {
        var start = Balance.StagesPerChest;
        return [.. bands.Select(band =>
        {
            var row = new ItemBoxDrop.Data { start = start, end = band.LastStage, rates = band.Weights };
            start = row.end + Balance.StagesPerChest;
            return row;
        })];
    }
}
