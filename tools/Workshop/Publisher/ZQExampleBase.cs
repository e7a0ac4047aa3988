using LanternMarch.UI;
using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>Tries the publisher's SDK call by call, and shows what comes back.</summary>
partial class ZQExampleBase : Component
{
    /// <summary>Called with each text that is entered in the input panel.</summary>
    Func<string, bool>? func_name;

    protected static ZQPlugController Sdk => ZQPlugController.Instance;

    protected override void Start()
    {
        NotificationMan.In.notification.RegisterRemoteNotification(static token => ZQUtils.Log("Received Registration Token: " + token));
        Object.Add<BridgeEvents>(static events => (events.Retried, events.HearsAll) = (FinishRetried, true));
        Init();
    }

    static void FinishRetried(string msg)
    {
        if (JSON.FromJson<Verify>(msg)?.value is not { } purchase) return;
        ZQUtils.Log(purchase.pay_id);
        Sdk.FinishPurchase(purchase.order_id, purchase.pay_id);
    }

    public void Init()
    {
        ZQUtils.Log("ZQ::Init");
        var settings = ZorbePlusSettings.Instance;
        var json = new PropertyBuilder(settings.ZorbeAppId, settings.ZorbeAppKey, settings.ZorbeAppSecret)
            .TargetServer(settings.TargetServer).LogLevel(settings.LogLevel).ShareUdid(true).AndroidUseImei(true).UseAnalytics(true)
            .UseRetryUnfinishedPurchaseOnLogin(true).AndroidMarket(settings.AndroidMarket)
            .AndroidScreenOrientation(settings.AndroidScreenOrientation).AndroidCsboardOrientation(settings.AndroidCSBoardOrientation)
            .AndroidOnestoreApplicationId(Samples.Get("storeApplication")).ToJSON();
        LogResult.Text = "init Success!! \n" + ZQUtils.Mask(json);
        Sdk.Initialize(json);
    }

    /// <summary>A button that writes its lines before it does anything.</summary>
    protected static Trial Act(string name, Action call, params string[] lines) => new(name, () =>
    {
        foreach (var line in lines) ZQUtils.Log(line);
        call();
    });

    /// <summary>A button that logs its own name. Some do no more.</summary>
    protected static Trial Act(string name, Action? call = null) => Act(name, call ?? (static () => { }), "ZQ::" + name);

    /// <summary>Logs an answer behind one of two labels, and shows it behind one of two texts if there are any.</summary>
    protected ZQEventHandler Pair(string succeeded, string failed, string? showSuccess = null, string? showFailure = null)
    {
        return new(msg => Tell(succeeded, msg, showSuccess), msg => Tell(failed, msg, showFailure));

        void Tell(string label, string msg, string? shown)
        {
            ZQUtils.Log(label, msg);
            if (shown != null) LogResult.Text = shown + msg;
        }
    }

    protected ZQEventHandler Pair(string name) => Pair($"{name} succ: ", $"{name} fail: ");

    void Ask(Func<string, bool> waiting)
    {
        func_name = waiting;
        InputPanel.Object.SetActive(true);
    }

    public void input_ok()
    {
        InputPanel.Object.SetActive(false);
        ZQUtils.Log("ZQ:: Parameter : " + InputParameter.Text);
        func_name?.Invoke(InputParameter.Text);
        InputParameter.Text = "";
    }

    public void input_cancel()
    {
        InputPanel.Object.SetActive(false);
        InputParameter.Text = "";
    }
}
