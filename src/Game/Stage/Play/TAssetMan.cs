using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Spends the time of speed boosts while they run: a second each second, reported to the backend now and then.</summary>
public sealed class TAssetMan : SingletonMono<TAssetMan>, ILoggable
{
    public const float FLUSH_TERM = 300;

    readonly Dictionary<TAssetKind, SafeCoroutine> consuming = new(3);

    /// <summary>Seconds spent since the last report.</summary>
    readonly DicLong consumes = [];

    readonly SafeCoroutine flushing;
    bool _buyPossible2x = true, _buyPossible3x = true;

    public string LogPrefix() => "TAsset";

    public TAssetMan() => flushing = new(this);

    public void Init() => flushing.Start(FlushNowAndThen());

    public void StartConsume(TAssetKind kind)
    {
        if (!consuming.TryGetValue(kind, out var run)) consuming[kind] = run = new SafeCoroutine(this);
        run.Start(Consume(kind));
    }

    public void StopConsume(TAssetKind kind) => consuming.GetValueOrDefault(kind)?.Stop();

    /// <summary>To be called when the record begins anew: drops what was not reported yet.</summary>
    public void ResetConsumes()
    {
        consumes.Clear();
        StopConsume(TAssetKind.spd2x);
        StopConsume(TAssetKind.spd3x);
    }

    public void Flush(bool sync)
    {
        if (consumes.Count == 0) return;
        Logic_Network.In.RequestConsumeTAsset(new DicLong(consumes), sync);
        consumes.Clear();
    }

    public int GetLeftTime(TAssetKind kind) => (int)GetLeftTime(kind.ToStr());
    public long GetLeftTime(string kind) => UserDataMan.data.tasset.Get(kind);

    /// <summary>Seconds until so much is used up that another one may be bought; 0 for now.</summary>
    public int GetBuyPossibleTime(string productId) => (int)ShopLocks.GetExcessTime(UserDataMan.data, Shop.Get(productId)!);

    public void BuyPossibleChecker()
    {
        Check(ref _buyPossible2x, Shop.TASSET_SPEED2X, TAssetKind.spd2x);
        Check(ref _buyPossible3x, Shop.TASSET_SPEED3X, TAssetKind.spd3x);
    }

    void Check(ref bool wasPossible, string product, TAssetKind kind)
    {
        var isPossible = GetBuyPossibleTime(product) == 0;
        if (isPossible == wasPossible) return;
        wasPossible = isPossible;
        // Otherwise the backend, which still counts with more, would refuse it.
        if (isPossible) Flush(false);
        Broadcaster<TAssetKind>.SendEvent(Constant.EVENT.CHANGED_TASSET, kind);
    }

    IEnumerator<Wait> Consume(TAssetKind kind)
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (!UserDataMan.data.tasset.Use(kind.ToStr(), 1)) break;
            consumes.AddVal(kind.ToStr(), 1);
            BuyPossibleChecker();
        }
        Flush(false);
        // Last, since whoever hears it may begin this boost anew.
        Broadcaster<TAssetKind>.SendEvent(Constant.EVENT.CHANGED_TASSET, kind);
    }

    IEnumerator<Wait> FlushNowAndThen()
    {
        while (true)
        {
            yield return Wait.Seconds(FLUSH_TERM);
            Flush(false);
        }
    }
}
