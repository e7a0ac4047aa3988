using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.PVP;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    const int MinutesOfCounting = 10;

    public void RequestBuyTicket(string kind, int count) =>
        Client.In.BuyTicket(kind, count)?.AddWaiter((_, _, _) => Tell(EVENT.CHANGE_TICKET), isModal: true);

    /// <summary>Calls onStart with the reply: the caller starts the fight then.</summary>
    public void RequestDunEnter(bool relay, Action onStart) =>
        Client.In.DunEnter(relay)?.AddWaiter((_, _, _) => onStart(), isModal: true);

    /// <summary>Calls back with the reply, then opens the popup with the level's rewards.</summary>
    public void RequestDunResult(int clearLv, Action? onCleared = null)
    {
        var weapons = Record.dungeon.rewards.ToList();
        Client.In.DunResult(clearLv)?.AddWaiter((_, _, res) =>
        {
            onCleared?.Invoke();
            Tell(EVENT.REFRESH_UI, EVENT.REFRESH_UI_INVENTORY, EVENT.CHANGE_TICKET);
            UIID.Pop_DunSuccess.Open(new DunSpoils(weapons, ((DunResultRes)res!).itemBox, ((DunResultRes)res).stoneCnt));
        }, isModal: true);
    }

    /// <summary>Begins a duel once an opponent is found; false if there can't be one now.</summary>
    public bool RequestPvpEnter()
    {
        if (Client.In.isWaitingStageClearRes || Logic_Samsara.In.isSamsaraProcessing) return false;
        if (IsPvpCalculateTime(TimeSvr.Now) || !ServerMan.In.servicePvp)
        {
            UIID.Pop_NoticeAlert.Open(StringTools.ToLang(22100));
            return false;
        }
        var own = new PvpData();
        own.GenPvpData(Record);
        return Client.In.PvpEnter(own)?.AddWaiter((_, _, res) =>
        {
            Tell(EVENT.REFRESH_UI);
            IField.In?.Begin(GAME_MODE.Pvp, ((PvpEnterRes)res!).data);
        }, isModal: true) != null;
    }

    /// <summary>The result is the name of a <see cref="PvpResultType"/>. The caller shows it when onSettled is called.</summary>
    public void RequestPvpResult(string result, Action onSettled) => Client.In.PvpResult(result)?.AddWaiter((_, _, _) =>
    {
        onSettled();
        Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW, EVENT.REFRESH_UI_INVENTORY);
    }, isModal: true);

    /// <summary>No duel begins in the last minutes of Korea's day, while the leagues are counted.</summary>
    public static bool IsPvpCalculateTime(DateTime utc) =>
        TimeTools.GetNextTime(utc, TimeTools.UTC_MIDNIGHT_KR, 0, 0) - utc <= TimeSpan.FromMinutes(MinutesOfCounting);
}

/// <summary>What a cleared level of the dungeon brought.</summary>
public sealed record DunSpoils(IReadOnlyList<Dungeon.Reward> weapons, string? itemBox, int stoneCnt);
