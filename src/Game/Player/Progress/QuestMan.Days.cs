using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

// The quests of the day begin anew at the player's midnight.
public sealed partial class QuestMan
{
    /// <summary>Now, if a midnight has passed since they last began; else at the next one.</summary>
    public void CheckResetDailyQuest() => Client.In.QueryTs(TimeStamps.Kind.dailyQuest, (_, _, res) => ResetWhenDue(((QueryTsRes)res!).ts));

    void ResetWhenDue(long lastReset)
    {
        var midnight = ConvertJsTime.ToJsTime(TimeTools.GetNextMidnight(ConvertJsTime.ToLocalTime(lastReset)));
        if (midnight < TimeSvr.NowJs) ResetDailyQuest();
        else AlarmMan.In.AddAlarm(midnight, ResetDailyQuest);
    }

    void ResetDailyQuest()
    {
        // Before the record changes: yesterday's claims go first.
        Client.In.ResetDailyQuest()?.AddWaiter((_, _, res) => ResetWhenDue(((ResetDailyQuestRes)res!).ts), isModal: false);
        TellScreens();
    }
}
