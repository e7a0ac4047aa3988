using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Puts products into the shop: book.Sell(what).For(price).Limit(how often).</summary>
static class ShopBook
{
    /// <summary>A product that is a box of its own.</summary>
    public static Tables.Shop.Data Sell(this TableBook book, string id, string category, Words name,
        params IEnumerable<ItemBox.Entry> contents)
    {
        BoxLook.Wrapped(name).Add(book, id, contents);
        return book.Sell(id, category, name, BuyKind.itemBox, id);
    }

    public static Tables.Shop.Data Sell(this TableBook book, string id, string category, Words name, BuyKind kind, string target,
        int quantity = 1)
    {
        var product = new Tables.Shop.Data
        {
            id = id, category = category, nameLangId = name.In(book), buyKind = kind, buyTargetID = target, quantity = quantity,
        };
        book.Get<Tables.Shop.DataSet>().data.Add(id, product);
        return product;
    }

    /// <summary>Sets the price. If the product has levels, each costs a step more than the last, up to the highest price.</summary>
    public static Tables.Shop.Data For(this Tables.Shop.Data product, PayKind pay, int price, int step = 0, int highest = 0)
    {
        (product.payKind, product.price, product.priceAdd, product.priceMax) = (pay, price, step, highest);
        return product;
    }

    /// <summary>Lets the product be bought so often in each period.</summary>
    public static void Limit(this Tables.Shop.Data product, int count, ShopRecType period) =>
        (product.buyLimit, product.resetType) = (count, period);

    /// <summary>Lets the product be bought once, and again after so many seconds.</summary>
    public static void Rest(this Tables.Shop.Data product, int seconds) =>
        (product.buyLimit, product.resetType, product.resetVal) = (1, ShopRecType.ts, seconds);
}
