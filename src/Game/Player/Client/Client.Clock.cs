using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

// Tickets, gifts and limits are dated, and merely looking at them works out what time has brought. Where the clock was ahead for a
// while, the game has seen a time that the backend never did.
public sealed partial class Client
{
    /// <summary>The latest time that the game has seen, in milliseconds since 1970.</summary>
    long latest;

    protected override void Update()
    {
        var now = TimeSvr.NowJs;
        if (now > latest - TimeTools.ONE_SEC_MIL) latest = now;
        else if (allReady)
        {
            latest = now;
            TakeTimesBack();
        }
    }

    /// <summary>A login brings the backend's times back to now: the game takes them over, and all who wait for a moment look again.</summary>
    void TakeTimesBack()
    {
        // Gifts are claimed here first, and some perhaps before the reply.
        Record.gifts.BringBack(TimeSvr.NowJs);
        Send<LoginRes>(PID.Login, MakeLoginReq(), res =>
        {
            Record.Import(res.db.Where(section => IsDated(section.Key)));
            BringFilesBack();
            AlarmMan.In.RingAll();
            Logic_Network.Tell(Constant.EVENT.CHANGE_TICKET, Constant.EVENT.REFRESH_UI);
        })?.AddWaiter(null, isModal: true);
    }

    static bool IsDated(string section) =>
        section is nameof(UserDataCore.tickets) or nameof(UserDataCore.shopInfo) or nameof(UserDataCore.playInfo);

    static void BringFilesBack()
    {
        LocalData.data.loginCache.BringBack(TimeSvr.NowJs);
        LocalData.mail.mailCache.Forget();
    }
}
