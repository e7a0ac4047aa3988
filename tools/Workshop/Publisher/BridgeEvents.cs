namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>Logs what the SDK reports by itself, while its page is open.</summary>
sealed class BridgeEvents : Component
{
    readonly ZQPlugController sdk = ZQPlugController.Instance;

    /// <summary>The label with which a purchase of an earlier run is logged. After that, Retried is called.</summary>
    internal string RetryLine { get; set; } = "OnRetryPurchase";
    internal Action<string>? Retried { get; set; }

    /// <summary>Also logs the other events: the menus only want closed pages and purchases.</summary>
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
