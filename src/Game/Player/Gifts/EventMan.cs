using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Claims the gifts for being in the game, which come by mail, and updates the attendance book's red dot at midnight.</summary>
public sealed class EventMan : SingletonMono<EventMan>
{
    static Gifts Gifts => UserDataMan.data.gifts;

    /// <summary>To be called once for each game scene, after <see cref="AlarmMan.Init"/>.</summary>
    public void Init()
    {
        StartRoutine(GreetSoon());
        CheckAttendance();
    }

    public void CheckFirstConnectMail()
    {
        if (FirstEvent.IsClaimable(Gifts, MsgTemplate.FIRST_LOGIN)) Client.In.ClaimGift(Kind.firstEvent, MsgTemplate.FIRST_LOGIN);
    }

    /// <summary>Claims the present hourly gift, and sets an alarm for the next one.</summary>
    public void CheckConnectMail()
    {
        var now = TimeSvr.NowJs;
        if (HourlyLogin.GetCurrent(Gifts).IsClaimable(now)) Client.In.ClaimGift(Kind.hourlyLogin);
        AlarmMan.In.AddAlarm(HourlyLogin.GetNextStartHour(now), CheckConnectMail);
    }

    /// <summary>Updates the red dot now, and again at each midnight.</summary>
    public void CheckAttendance()
    {
        NotiMan.In.CheckNotiCondition(NotiConKind.attendance);
        Logic_Network.Tell(Constant.EVENT.REFRESH_SCROLLVIEW);
        AlarmMan.In.AddAlarmMidnight(CheckAttendance);
    }

    IEnumerator<Wait> GreetSoon()
    {
        yield return Wait.Seconds(1);
        CheckFirstConnectMail();
        yield return Wait.Seconds(1);
        CheckConnectMail();
    }
}
