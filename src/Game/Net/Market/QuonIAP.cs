using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.ZorbePlus.Vakt;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

/// <summary>
/// Sells what is paid in cash, through the publisher's store. What was paid is given once, also if the game ended in between: the next
/// login completes it.
/// </summary>
public sealed partial class QuonIAP : SingletonMono<QuonIAP>, ILoggable
{
    /// <summary>The store knows the prices.</summary>
    public bool readyToBuy { get; set; }

    /// <summary>A purchase is being paid for or delivered.</summary>
    public bool isPurchasing => underWay > 0;
    int underWay;

    /// <summary>Players pay with real money: then the log leaves details out.</summary>
    public bool isRealLive { get; set; }

    static ZQPlugController Sdk => ZQPlugController.Instance;

    public string LogPrefix() => IAP.LogPrefix();

    protected override void OnAwake()
    {
        Sdk.OnRetryPurchase += msg =>
        {
            LogTest("OnRetryPurchase: {0}", msg);
            CompleteAll(msg);
        };
        Sdk.OnRetryUnfinishedPurchaseStart += msg => LogTest("OnRetryUnfinishedPurchaseStart: {0}", msg);
        Sdk.OnRetryUnfinishedPurchaseEnd += msg => LogTest("OnRetryUnfinishedPurchaseEnd: {0}", msg);
        Sdk.OnUnfinishPurchaseCount += msg => LogTest("OnUnfinishPurchaseCount: {0}", msg);
    }

    public void Init(bool isLive)
    {
        isRealLive = isLive;
        LogTest("Init() - live: {0}", $"{isLive}");
        (readyToBuy, underWay, currencyCode) = (false, 0, "");
    }

    public void Purchase(string productId)
    {
        if (!readyToBuy || !HasProduct(productId))
        {
            this.W("Not initialized!");
            PopupMsg.Notice(ToLangSys(904010));
            // Asks for the prices again, so that the next try may work.
            RegisterProducts();
            return;
        }
        this.L("Purchase InApp - {0}", productId);
        Begin();
        // The store's page may cover the game. Leave turns this off again.
        AppMan.SetIgnoreSleep(true);
        var isThere = true;
        Sdk.Purchase(productId, new(msg =>
        {
            LogTest("Purchase succ: {0}", msg);
            Leave();
            CompleteAll(msg);
        }, msg =>
        {
            LogTest("OnPurchaseFailed: {0}", msg);
            Leave();
            PopupMsg.Notice(ToLangSys(904010));
        }));

        void Leave()
        {
            // The store may tell of a purchase more than once.
            if (!isThere) return;
            isThere = false;
            AppMan.SetIgnoreSleep(false);
            End();
        }
    }

    /// <summary>Gives what was paid in earlier runs and never given.</summary>
    public void RetryUnfinishedPurchase()
    {
        this.L("RetryUnfinishedPurchase()");
        Begin();
        var answer = this.InTime(SecondsToAnswer, "", msg =>
        {
            End();
            CompleteAll(msg);
        });
        Sdk.RetryUnfinishedPurchase(new(msg =>
        {
            this.L("Retry Purchase succ: {0}", ZQUtils.Mask(msg));
            answer(msg);
        }, msg =>
        {
            this.L("Retry Purchase failed: {0}", ZQUtils.Mask(msg));
            answer("");
        }));
    }

    /// <summary>The player has his goods: the store needn't remember the payment any more.</summary>
    public void MarkAsPurchaseCompleted(string transaction_id, string pay_id)
    {
        if (readyToBuy) Sdk.FinishPurchase(transaction_id, pay_id);
    }

    void CompleteAll(string msg)
    {
        foreach (var record in StoreRecord.ReadAll(msg))
            if (IsEmpty(record.wrong_member) && IsEmpty(record.error_code)) Complete(record);
    }

    void Complete(StoreRecord record)
    {
        Begin();
        var paid = new Payment { transaction = record.transaction_id, payId = record.pay_id };
        var sent = ServerMan.In.client?.Deliver(record.store_product_id, paid);
        if (sent == null)
        {
            this.E("The product {0} was paid for, but the game can't deliver it.", record.store_product_id);
            End();
            return;
        }
        sent.AddWaiter((_, _, _) =>
        {
            MarkAsPurchaseCompleted(record.transaction_id, record.pay_id);
            End();
            Analy.In.LogPurchaseEvent(record.store_product_id);
            ShortMsg.Show(ToLangSys(904000), Shop.GetName(Shop.Get(record.store_product_id)!));
        }, isModal: true);
    }

    void Begin()
    {
        underWay++;
        WebLoading.Show(true).StatusText(Kit.Say("Asking the merchant", "상인에게 묻는 중"));
    }

    void End()
    {
        underWay--;
        WebLoading.Show(false);
    }

    void LogTest(string text, string msg)
    {
        if (!isRealLive) this.L(text, ZQUtils.Mask(msg));
    }
}

/// <summary>The names of the stores, and the prefix of log records about purchases.</summary>
public static class IAP
{
    public const string STORE_APPLE = "apple", STORE_GOOGLE = "google", STORE_BUILTIN = STORE_GOOGLE;

    public static string LogPrefix() => Dbg.Prefix("IAP");
}
