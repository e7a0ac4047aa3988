namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>Writes down what the SDK tells by itself, for as long as its page stands.</summary>
sealed class BridgeEvents : Component
{
    readonly ZQPlugController sdk = ZQPlugController.Instance;

    /// <summary>What a purchase of an earlier run is announced as, and what else comes of it.</summary>
    internal string RetryLine { get; set; } = "OnRetryPurchase";
    internal Action<string>? Retried { get; set; }

    /// <summary>Hears the rest, too: the menus only want to know of closed pages and of purchases.</summary>
    internal bool HearsAll { get; set; }

    protected override void Start()
    {
        sdk.OnViewClose += ViewClose;
        sdk.OnRetryPurchase += RetryPurchase;
        sdk.OnRetryUnfinishedPurchaseStart += RetryStart;
        sdk.OnRetryUnfinishedPurchaseEnd += RetryEnd;
        if (!HearsAll) return;
        sdk.OnViewError += ViewError;
        sdk.OnReceiveNotification += ReceiveNotification;
        sdk.OnUnfinishPurchaseCount += UnfinishedCount;
    }

    protected override void OnDestroy()
    {
        sdk.OnViewClose -= ViewClose;
        sdk.OnViewError -= ViewError;
        sdk.OnRetryPurchase -= RetryPurchase;
        sdk.OnRetryUnfinishedPurchaseStart -= RetryStart;
        sdk.OnRetryUnfinishedPurchaseEnd -= RetryEnd;
        sdk.OnReceiveNotification -= ReceiveNotification;
        sdk.OnUnfinishPurchaseCount -= UnfinishedCount;
    }

    void ViewClose(string msg) => ZQUtils.Log("OnViewClose", msg);
    void ViewError(string msg) => ZQUtils.Log("OnViewError", msg);
    void RetryStart(string msg) => ZQUtils.Log("OnRetryUnfinishedPurchaseStart", msg);
    void RetryEnd(string msg) => ZQUtils.Log("OnRetryUnfinishedPurchaseEnd", msg);
    void ReceiveNotification(string msg) => ZQUtils.Log("OnReceiveNotification", msg);
    void UnfinishedCount(string msg) => ZQUtils.Log("OnUnfinishPurchaseCount", msg);

    void RetryPurchase(string msg)
    {
        ZQUtils.Log(RetryLine, msg);
        Retried?.Invoke(msg);
    }
}
