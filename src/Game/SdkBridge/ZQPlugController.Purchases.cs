namespace LanternMarch.ZorbePlus.Vakt;

// The publisher's store.
public sealed partial class ZQPlugController
{
    /// <summary>Answers with the products' prices in the player's currency.</summary>
    public void GetPriceLocalization(string[] productID, ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::PriceLocalization product count: " + productID.Length);
        OnPriceLocalization = callback;
        Call("getPriceLocalization", [productID]);
    }

    /// <inheritdoc cref="GetPriceLocalization(string[], ZQEventHandler)"/>
    public void GetPriceLocalization(string[] productID, long measure, ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::PriceLocalization product count: " + productID.Length);
        OnPriceLocalization = callback;
        Call("getPriceLocalization", productID, measure);
    }

    public bool Purchase(string storeInAppId, ZQEventHandler callback)
    {
        ZQUtils.Log($"ZQ::Purchase - storeInAppId:{storeInAppId}");
        OnPurchase = callback;
        return Ask("purchase", storeInAppId);
    }

    public bool Purchase(string storeInAppId, bool isFirstPay, ZQEventHandler callback)
    {
        ZQUtils.Log($"ZQ::Purchase - storeInAppId:{storeInAppId}, isFirstPay: {isFirstPay}");
        OnPurchase = callback;
        return Ask("purchase", storeInAppId, isFirstPay);
    }

    public bool Purchase(string storeInAppId, string userPayload, ZQEventHandler callback)
    {
        ZQUtils.Log($"ZQ::Purchase - storeInAppId:{storeInAppId}, userPayload:{userPayload}");
        OnPurchase = callback;
        return Ask("purchase", storeInAppId, userPayload);
    }

    public bool Purchase(string storeInAppId, bool isFirstPay, string userPayload, string ci, string ciIssueDate, ZQEventHandler callback)
    {
        // ci is the official number of the player as a person: it must not stand in a log.
        ZQUtils.Log($"ZQ::Purchase - storeInAppId:{storeInAppId}, isFirstPay: {isFirstPay}, userPayload: {userPayload}, ci:***, " +
            $"ciIssueDate:{ciIssueDate}");
        OnPurchase = callback;
        return Ask("purchase", storeInAppId, isFirstPay, userPayload, ci, ciIssueDate);
    }

    /// <summary>Answers with what was paid and not finished yet.</summary>
    public void RetryUnfinishedPurchase(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::RetryUnfinishedPurchase");
        Call("retryUnfinishedPurchase", registerCallback(callback));
    }

    /// <summary>Tells the store that the player has his goods. The callback is never called.</summary>
    public void FinishPurchase(string? purchaseId, string? payId, ZQEventHandler? callback = null)
    {
        ZQUtils.Log($"ZQ::FinishPurchase - purchaseId:{purchaseId}, payId:{payId}");
        Call("finishPurchase", purchaseId, payId);
    }

    public void finishPurchase(string purchaseId) => Call("finishPurchase", purchaseId);

    /// <summary>Asks for nothing, like the next one: it only sets the listeners to what the SDK reports by itself.</summary>
    public void RestoreCompletedPurchases(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::Restore");
        OnRestoreCompleted = callback;
    }

    public void RestoreAllTransaction(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::RestoreAllTransaction");
        OnRestoreCompletedPurchases = callback;
    }

    public void RegisterPromotion()
    {
        ZQUtils.Log("ZQ::Purchase - RegisterPromotion");
        Call("registerpromotion");
    }

    public void UnregisterPromotion()
    {
        ZQUtils.Log("ZQ::Purchase - UnregisterPromotion");
        Call("unregisterpromotion");
    }
}
