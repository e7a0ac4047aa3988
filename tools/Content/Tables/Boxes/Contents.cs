using System.Globalization;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>
/// Reads what a box gives: "jewel 20, stone 5-10, chest2 1". A name is a currency or ticket, "offering", a hunter (without a
/// number), a weapon or a box, which is given unopened.
/// </summary>
static class Contents
{
    public static IEnumerable<ItemBox.Entry> Read(string text) => text.Split(", ").Select(ReadEntry);

    static ItemBox.Entry ReadEntry(string text)
    {
        if (text.Split(' ') is not [var id, .. var amount]) throw new InvalidDataException("A box gives nothing.");
        if (amount.Length == 0 && Hunters.CanCombat(id)) return new ItemBox.Hunter { id = id };
        int[] range = [.. amount.SelectMany(numbers => numbers.Split('-')).Select(text => int.Parse(text, CultureInfo.InvariantCulture))];
        if (range.Length is not (1 or 2)) throw new InvalidDataException($"\"{text}\" in a box: a name and how many, as in \"stone 5-10\"");

        switch (FindCurrency(id))
        {
            case RewardBox.Kind.asset: return new ItemBox.Asset { id = id, range = range };
            case RewardBox.Kind.bigset: return new ItemBox.Bigset { id = id, range = range };
            case RewardBox.Kind.ticket: return new ItemBox.Ticket { id = id, range = range };
        }
        if (id == "offering") return new ItemBox.Sacrifice { id = id, range = range };
        if (Hunters.ToHunterId(id.AsSpan(0, 2)) != "") return new ItemBox.Weapon { id = id, range = range };
        return new ItemBox.Box { id = BoxIds.Find(id), count = -range[0], detail = true };
    }

    /// <summary>The part of a bag that a currency or ticket goes to; null for what is neither.</summary>
    public static RewardBox.Kind? FindCurrency(string id) =>
        Enum.IsDefined(typeof(AssetKind), id) ? RewardBox.Kind.asset
        : Enum.IsDefined(typeof(BigsetKind), id) ? RewardBox.Kind.bigset
        : Enum.IsDefined(typeof(TicketKind), id) ? RewardBox.Kind.ticket
        : null;
}
