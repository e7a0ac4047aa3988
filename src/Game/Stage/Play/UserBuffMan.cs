using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Boosts whose time runs from the purchase on, whether or not anybody plays.</summary>
public enum UserBuff { autoLv = 0, spd3x = 1 }

/// <summary>Knows how long each of them still runs, and tells when triple speed is over.</summary>
public sealed class UserBuffMan : SingletonMono<UserBuffMan>
{
    readonly SafeCoroutine watching;

    public UserBuffMan() => watching = new(this);

    protected override void OnEnable()
    {
        ServerMan.In.AddListener(PID.BuyStuff, OnBought);
        this.Hear(Constant.EVENT.CHANGED_USERBUFF, Watch);
    }

    protected override void OnDisable()
    {
        if (ServerMan.HasInstance) ServerMan.In.RemoveListener(PID.BuyStuff, OnBought);
    }

    /// <summary>Seconds; 0 or less for one that doesn't run.</summary>
    public int RemainTime(UserBuff kind) => UserDataMan.data.shopInfo.GetRemainedTime(UserBuffToShopId(kind), TimeSvr.NowJs);

    public static string UserBuffToShopId(UserBuff buff) => buff switch
    {
        UserBuff.autoLv => Shop.USERBUFF_AUTOLV,
        UserBuff.spd3x => Shop.USERBUFF_SPD3X,
        _ => throw new ArgumentOutOfRangeException(nameof(buff), buff, "Wrong UserBuff Kind"),
    };

    /// <summary>Also at the login, for one that still runs.</summary>
    public void Watch() => watching.Start(RemainTime(UserBuff.spd3x) > 0 ? UntilSpeedEnds() : null);

    IEnumerator<Wait> UntilSpeedEnds()
    {
        do yield return Wait.Seconds(1);
        while (RemainTime(UserBuff.spd3x) > 0);
        Broadcaster.SendEvent(Constant.EVENT.CHANGED_USERBUFF);
    }

    static void OnBought(long pn, int code, ResData? res)
    {
        if (Shop.Get(((BuyStuffRes)res!).product)?.buyKind == BuyKind.userBuff) Broadcaster.SendEvent(Constant.EVENT.CHANGED_USERBUFF);
    }
}
