using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Claims what the player gets just for being here, and keeps the attendance book's red dot right past midnight.</summary>
public sealed class EventMan : SingletonMono<EventMan>
{
    static Gifts Gifts => UserDataMan.data.gifts;

    /// <summary>Once for each game scene, after its alarms.</summary>
    public void Init()
    {
        StartRoutine(GreetSoon());
        CheckAttendance();
    }

    public void CheckFirstConnectMail()
    {
        if (FirstEvent.IsClaimable(Gifts, MsgTemplate.FIRST_LOGIN)) Client.In.ClaimGift(Kind.firstEvent, MsgTemplate.FIRST_LOGIN);
    }

    /// <summary>Now, and whenever the next gift of the day is due.</summary>
    public void CheckConnectMail()
    {
        var now = TimeSvr.NowJs;
        if (HourlyLogin.GetCurrent(Gifts).IsClaimable(now)) Client.In.ClaimGift(Kind.hourlyLogin);
        AlarmMan.In.AddAlarm(HourlyLogin.GetNextStartHour(now), CheckConnectMail);
    }

    /// <summary>Now, and at each midnight.</summary>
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
