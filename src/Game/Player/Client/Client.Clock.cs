using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

// Tickets, gifts and limits are dated, and reading them already applies the time that has passed. If the clock was ahead for a while, the
// game has dated them later than the backend has. Once the clock is right again, such dates must go back too.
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
            CorrectDates();
        }
    }

    /// <summary>Takes over the backend's dates, which a login sets back to now, and has all alarms set again.</summary>
    void CorrectDates()
    {
        // Not taken from the reply: the player may have claimed gifts that the backend doesn't know of yet.
        Record.gifts.ClampDates(TimeSvr.NowJs);
        Send<LoginRes>(PID.Login, MakeLoginReq(), res =>
        {
            Record.Import(res.db.Where(section => IsDated(section.Key)));
            ClampFileDates();
            AlarmMan.In.RingAll();
            Logic_Network.Tell(Constant.EVENT.CHANGE_TICKET, Constant.EVENT.REFRESH_UI);
        })?.AddWaiter(null, isModal: true);
    }

    static bool IsDated(string section) =>
        section is nameof(UserDataCore.tickets) or nameof(UserDataCore.shopInfo) or nameof(UserDataCore.playInfo);

    static void ClampFileDates()
    {
        LocalData.data.loginCache.ClampDates(TimeSvr.NowJs);
        LocalData.mail.mailCache.Forget();
    }
}
