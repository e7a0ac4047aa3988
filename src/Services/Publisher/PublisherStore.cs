using System.Globalization;
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;

namespace LanternMarch.Services;

/// <summary>The publisher's store. It takes no money, and keeps each purchase until the game says that the player has his goods.</summary>
sealed class PublisherStore(Publisher publisher, StandIns owner)
{
    const string UnfinishedKey = "store.unfinished", Currency = "KRW", Sign = "₩";

    internal void TellPrices(string[] products)
    {
        var rows = products.Where(Shop.Db.data.ContainsKey).Select(id => Shop.Get(id)!).ToArray();
        publisher.Answer("main", "onPriceLocalization", new
        {
            price_currency_code = Currency,
            price = rows.ToDictionary(row => row.id, row => $"{row.price * 1_000_000L}"),
            price_old = rows.ToDictionary(row => row.id, row => Sign + row.price.ToString("N0", CultureInfo.InvariantCulture)),
        }, hasFailed: owner.Has(Trouble.Prices));
    }

    internal void Sell(string product)
    {
        if (Shop.Db.data.ContainsKey(product)) World.Current.Post(() => Ask(product));
        else Refuse();
    }

    void Ask(string product) => PopupMsg.DialogYesNo(
        PopupMsg.NOTICE,
        Kit.Say($"A test purchase: {NameOf(product)}.\nIt costs nothing. Buy it?", $"{NameOf(product)}\n시험 구매라 실제로 돈이 나가지 않습니다. 살까요?"),
        () => Pay(product), Refuse);

    void Refuse() => publisher.Answer("main", "onPurchase", null, hasFailed: true);

    static string NameOf(string product)
    {
        var row = Shop.Get(product)!;
        var name = StringTools.ToLang(row.nameLangId);
        // The packs of all hunters have the same names: in the shop a picture tells them apart, here the hunter's name does.
        return Shop.GetKind(product) == ShopKind.hunter
            ? $"{StringTools.ToLang(Actor.Get(Shop.GetHunterFromHunterPack(row))!.nameLangID)} {name}"
            : name;
    }

    void Pay(string product)
    {
        var id = $"{Guid.NewGuid():N}";
        var record = new StoreRecord { store_product_id = product, transaction_id = id, pay_id = id };
        Unfinished = [.. Unfinished, record with { wrong_member = $"{publisher.Member}" }];
        publisher.Answer("main", "onPurchase", record);
    }

    internal void TellUnfinished(string id) => publisher.Answer(id, "onRetryPurchase", Unfinished.Select(
        record => record.wrong_member == $"{publisher.Member}" ? record with { wrong_member = null } : record));

    internal void Finish(string purchase) => Unfinished = [.. Unfinished.Where(record => record.transaction_id != purchase)];

    /// <summary>
    /// Purchases that are paid and perhaps not given yet, each with who paid. They are saved before anybody hears of them.
    /// </summary>
    static StoreRecord[] Unfinished
    {
        get => JsonSerializer.Deserialize<StoreRecord[]>(Settings.Current.GetText(UnfinishedKey, "[]"))!;
        set
        {
            Settings.Current.Set(UnfinishedKey, JsonSerializer.Serialize(value));
            Settings.Current.Flush();
        }
    }
}
