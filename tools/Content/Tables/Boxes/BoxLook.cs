using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>What a box is and how it looks. Lower orders stand first in lists.</summary>
sealed record BoxLook(string Kind, string Type, int Grade, int Order, Words Name, string Sprite)
{
    const string Stage = "00", Offering = "06", HunterCase = "11", Gift = "20";
    const string Usual = "01", Special = "02";

    /// <summary>A second line: the tag on a chest, or what an urn gives and how much.</summary>
    (Words Name, string Sprite, int Count)? Inside { get; init; }

    /// <summary>A chest with weapons, of a grade that decides how it looks on the field.</summary>
    public static BoxLook Chest(int grade, Words name) => new(Stage, Usual, grade, 20 - grade, name, $"box_stage{grade}");

    /// <summary>A chest that holds something of its own, with a tag that tells what.</summary>
    public static BoxLook TaggedChest(int grade, Words name, string tag) =>
        new(Stage, Special, grade, 10 - grade, name, $"box_stage{grade}") { Inside = (name, tag, 1) };

    public static BoxLook Offerings(Words name, Words offering, int count) =>
        new(Offering, Usual, 0, 30, name, "box_sacrifice") { Inside = (offering, "box_sacrifice_Open", count) };

    public static BoxLook Case(Words name) => new(HunterCase, Usual, 0, 20, name, "box_weapon");
    public static BoxLook Wrapped(Words name) => new(Gift, Usual, 0, 40, name, "box_gift");

    /// <summary>Puts a box that looks like this into the book.</summary>
    public void Add(TableBook book, string id, params IEnumerable<ItemBox.Entry> contents)
    {
        var box = new ItemBox.Data();
        box.Add(new ItemBox.BoxInfo { kind = Kind, type = Type, grade = Grade == 0 ? "" : $"{Grade:00}", order = Order });
        box.Add(new ItemBox.Desc { nameID = Name.In(book), sprite = Sprite, count = [1] });
        if (Inside is var (name, sprite, count)) box.Add(new ItemBox.Desc { nameID = name.In(book), sprite = sprite, count = [count] });
        foreach (var entry in contents) box.Add(entry);
        book.Get<ItemBox.DataSet>().data.Add(id, box);
    }
}
