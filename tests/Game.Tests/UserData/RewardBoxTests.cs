/*
 * Checks RewardBox by itself, without tables or a record: its JSON, copying and merging, and the
 * hints it gives about the sections that a reward touches.
 */
using System.Text.Json;

namespace LanternMarch.Tests;

public class RewardBoxTests
{
    [Fact]
    public void A_bag_travels_whole_and_leaves_its_empty_parts_out()
    {
        Assert.Equal("{}", JsonSerializer.Serialize(new RewardBox()));

        var bag = new RewardBox();
        // 1500 is large enough to show the short form of a bigset: 1.5 with unit 1.
        foreach (var kind in Enum.GetValues<RewardBox.Kind>())
            bag.AddItem(kind, $"a {kind}", 1500);
        var text = JsonSerializer.Serialize(bag);
        Assert.StartsWith("""{"hunters":["a hunter"],"sacrifices":{"a sacrifice":1500},""", text);
        Assert.Contains(""""bigsets":{"a bigset":{"v":1.5,"u":1}}"""", text);
        Assert.Equal(text, JsonSerializer.Serialize(JsonSerializer.Deserialize<RewardBox>(text)));
        Assert.Equal(text, JsonSerializer.Serialize(new RewardBox(bag)));
    }

    [Fact]
    public void A_hunter_comes_once_a_buff_each_time_and_merged_bags_keep_both()
    {
        var bag = new RewardBox();
        for (var i = 0; i < 2; i++)
            bag.AddItem(RewardBox.Kind.hunter, "witch", 1).AddItem(RewardBox.Kind.userbuff, "spd3x", 1);
        Assert.Equal((1, 2), (bag.hunters.Count, bag.userbuff.Count));
        // Merging appends without looking for doubles, unlike AddItem, so the witch is in twice.
        Assert.Equal(["witch", "witch"], new RewardBox(bag).Add(bag).hunters);

        var hints = new HashSet<string>();
        bag.MakeHints(hints);
        // Two kinds of items touch four sections, because a hunter brings a weapon and a skill
        // along.
        Assert.Equal(["hunters", "weapons", "skills", "shopInfo"], hints);
    }
}
