using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>
/// Packages that bring a hunter, and those with things for one who has joined. Screens write the hunter's name before these names: "Witch
/// gets a present", "Witch weapon case".
/// </summary>
static class HunterPacks
{
    public static void Fill(TableBook book)
    {
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true))
        {
            var code = Hunters.ToHunterCode(hunter);
            AddWeapons(book, hunter, code);
            if (Balance.HunterTerms[hunter].Price is > 0 and var jewels) AddHunter(book, hunter, code, jewels);
        }
    }

    static void AddWeapons(TableBook book, string hunter, string code)
    {
        BoxLook.Case(("Weapon case", "무기함")).Add(book, BoxIds.Case(code), Chests.Weapons(Balance.CaseGrade, hunter));

        book.Sell($"case_{code}", $"coin.{code}", ("weapon case", "무기함"), BuyKind.itemBox, BoxIds.Case(code))
            .For(PayKind.teamCoin, Balance.CaseTeamCoins);

        book.Sell($"own_{code}", $"hunter.{code}.own", ("gets a present", "깜짝 선물"),
            Contents.Read($"{BoxIds.Case(code)} {Balance.HunterPresent}"))
            .For(PayKind.jewel, Balance.HunterPresentPrice).Limit(Balance.HunterPresentsPerWeek, ShopRecType.week);
    }

    static void AddHunter(TableBook book, string hunter, string code, int jewels)
    {
        book.Sell($"join_{code}", $"hunter.{code}.single", ("joins the march", "합류"), Contents.Read(hunter))
            .For(PayKind.jewel, jewels).Limit(1, ShopRecType.count);
        book.Sell($"join_{code}_armed", $"hunter.{code}.set", ("joins, well armed", "무장 합류"),
                Contents.Read($"{hunter}, {BoxIds.Case(code)} {Balance.HunterLuggage}"))
            .For(PayKind.cash, Neat(jewels * Balance.MoneyPerHunterJewel)).Limit(1, ShopRecType.count);
    }

    /// <summary>Like the other prices in money: 5,500, 11,000.</summary>
    static int Neat(int money) => (money + 550) / 1100 * 1100;
}
