using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

partial class ZQExampleBase
{
    Trial[] Purchases =>
    [
        Buy("PurcaseOnestore", "Purchase Onestore", "storeProduct1"),
        Buy("PurcaseOnestore2", "Purchase Onestore", "storeProduct2"),
        Buy("Purchase1", "Purchase storeInAppId", "consumable1"),
        Buy("NonConsumablePurchase", "Non_Consumable1 Purchase storeInAppId", "nonConsumable1", "Non_Consumable Purchase"),
        Buy("NonConsumablePurchase2", "Non_Consumable2 Purchase storeInAppId", "nonConsumable2", "Non_Consumable Purchase"),
        Act("Purchase2", () => Sdk.Purchase(Product, IsFirstPay, Pair("Purchase")), "ZQ::Purchase storeInAppId, isFirstPay"),
        Act("Purchase3", () => Sdk.Purchase(Product, "MY PAYLOAD", Pair("Purchase")), "ZQ::Purchase storeInAppId, userPayload"),
        Act("Purchase4", () => Sdk.Purchase(Product, IsFirstPay, "MY PAYLOAD", "MY CI", "CI ISSUE DATE", Pair("Purchase")),
            "ZQ::Purchase storeInAppId, isFirstPay, userPayload, ci, ciIssueDate"),
        Act("FinishPurchase2", static () => Sdk.FinishPurchase("PURCHASE01", "PAY01"), "ZQ::FinishPurchase purchaseId, payId"),
        Act("RetryUnfinishedPurchase", () => Sdk.RetryUnfinishedPurchase(
            Pair("retryUnfinishedPurchase succ: ", "retryUnfinishedPurchase fail: ", "get Success \n", "get fail \n")),
            "ZQ::show retryUnfinishedPurchase"),
        Act("Restore", () => Sdk.RestoreCompletedPurchases(new(RestoreAll, static msg => ZQUtils.Log("Restore Purchase fail: ", msg))),
            "ZQ::Restore Purchase"),
        Act("getPrice", () => Sdk.GetPriceLocalization(
            [.. ((string[])["consumable1", "consumable2", "subscription1", "subscription2"]).Select(Samples.Get)],
            Pair("price Localization success: ", "price Localization fail: ", "Success Price Localization \n", "Fail Price Localization\n")),
            "ZQ::getPriceLocalization"),
    ];

    static string Product => Samples.Get("consumable1");
    static bool IsFirstPay => Rands.Range(0f, 1f) < 0.5f;

    Trial Buy(string name, string line, string sample, string label = "Purchase")
    {
        var product = Samples.Get(sample);
        return Act(name, () => Sdk.Purchase(
            product, Pair($"{label} succ: ", $"{label} fail: ", "Purchase Success \n", "Purchase fail \n")), $"ZQ::{line} - {product}");
    }

    void RestoreAll(string msg)
    {
        ZQUtils.Log("Restore Purchase succ: ", msg);
        Sdk.RestoreAllTransaction(Pair("RestoreAllTransaction verify"));
    }
}
