/*
 * Checks the dictionary types that hold saved data: their JSON form and order, what they do about
 * missing keys, how amounts are compared and spent, and how stored preferences are read back.
 */
using System.Text.Json;

namespace LanternMarch.Tests;

public class ContainerTests
{
    [Fact]
    public void Containers_are_written_as_their_entries_alone_and_keep_their_order()
    {
        // 2500 is written as 2.5 with a unit of 1, a step of one thousand.
        var wallets = new DicBig { [BigsetKind.stone] = 2500 };
        Assert.Equal("""{"stone":{"v":2.5,"u":1}}""", JsonSerializer.Serialize(wallets));

        var read = JsonSerializer.Deserialize<DicInt>("""{"b":1,"a":2}""")!;
        Assert.Equal(new("b", 1), read.GetFirst());
        Assert.Equal(new("a", 2), read.GetLast());
        Assert.Equal("{\n  \"b\": 1,\n  \"a\": 2\n}", read.ToString());

        // The values of a tuple are fields, which System.Text.Json leaves out unless it is told to
        // include them.
        Assert.Contains("\"Item2\": 8", new DicT<(int, int)> { ["a"] = (7, 8) }.ToString());
        Assert.Equal("""{"Friday":1}""", JsonSerializer.Serialize(new DicUV<DayOfWeek, int> { [DayOfWeek.Friday] = 1 }));
    }

    [Fact]
    public void A_missing_entry_is_put_in_only_when_asked()
    {
        var lists = new DicT<List<string>>();
        Assert.Null(lists.Get("a"));
        Assert.Empty(lists);
        // The second call must return the list that the first one stored, as a list newly made
        // would not be the same object.
        Assert.Same(lists.GetAdd("a", _ => []), lists.GetAdd("a", _ => []));

        var counts = new DicInt { ["kept"] = 1 };
        // Copy adds to what is there, while Set below replaces it.
        counts.Copy(new DicInt { ["new"] = 2 });
        Assert.Equal(["kept", "new"], counts.Keys);
        counts.Set(new DicInt { ["only"] = 3 });
        Assert.Equal(["only"], counts.Keys);
        Assert.Equal((3, 0), (counts.GetRemove("only"), counts.GetRemove("only")));

        // The "b" has no value after it and is left out.
        counts.AddPairs("a", 1, "b");
        Assert.Equal(["a"], counts.Keys);
        // Pairs go in one by one, so "c" is already stored when the existing "a" makes the call
        // throw, and "a" keeps its 1.
        Assert.Throws<ArgumentException>(() => counts.AddPairs("c", 1, "a", 2));
        Assert.Equal((1, 1), (counts["a"], counts["c"]));
    }

    [Fact]
    public void Amounts_start_from_nothing_and_only_those_above_it_count()
    {
        var counts = new DicInt();
        Assert.Equal(-2, counts.SubVal("a", 2));
        // The entry is there but holds -2, and only amounts above 0 count.
        Assert.False(counts.HasValues());
        Assert.False(counts.IsEqual("missing", 0));
        Assert.True(new DicBool { ["off"] = false }.HasValue("off"));

        var wallets = new DicBig { essence = 5000 };
        // A missing entry equals 0 in DicBig but not in DicInt.
        Assert.True(wallets.IsEqual("missing", 0));
        // A refused use takes nothing, so the full 5000 can still be spent next.
        Assert.False(wallets.TryUse(BigsetKind.essence, 5001));
        Assert.True(wallets.TryUse(BigsetKind.essence, 5000));
        Assert.Equal(BigNum.zero, wallets.essence);
        Assert.Equal(BigsetKind.NONE, DicBig.ConvKind("Essence"));
    }

    [Fact]
    public void Objects_that_came_from_a_file_are_read_with_all_their_fields()
    {
        var held = JsonSerializer.Deserialize<DicObj>("""{"ranking":{"kind":"pvp","ts":7}}""")!;
        Assert.Equal(("pvp", 7), held.ConvertTo<Ranking>("ranking") is { } ranking ? (ranking.kind, ranking.ts) : default);
    }

    [Fact]
    public void Preferences_read_the_same_after_they_were_stored()
    {
        var prefs = new DicPrefs();
        prefs.SetBool("seen", true);
        prefs.SetFloat("volume", 0.5f);
        prefs.SetString("name", "등불");
        prefs = JsonSerializer.Deserialize<DicPrefs>(JsonSerializer.Serialize(prefs))!;

        Assert.Equal((1, 0.5f), (prefs.GetInt("seen", 0, false), prefs.GetFloat("volume", 1, false)));
        Assert.Equal("등불", prefs.GetString("name", "", false));
        // Reading with remove takes the entry out, so the second read gets the default.
        Assert.True(prefs.GetBool("seen", false, remove: true));
        Assert.False(prefs.GetBool("seen", false, remove: true));
    }
}
