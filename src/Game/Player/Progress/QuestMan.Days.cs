using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

// The daily quests are reset at midnight in the player's time zone.
public sealed partial class QuestMan
{
    string alarm = "";

    /// <summary>Resets the daily quests if a midnight has passed since the last reset; else sets an alarm for the next one.</summary>
    public void CheckResetDailyQuest() => Client.In.QueryTs(TimeStamps.Kind.dailyQuest, (_, _, res) => ResetWhenDue(((QueryTsRes)res!).ts));

    void ResetWhenDue(long lastReset)
    {
        var midnight = ConvertJsTime.ToJsTime(TimeTools.GetNextMidnight(ConvertJsTime.ToLocalTime(lastReset)));
        if (midnight < TimeSvr.NowJs) ResetDailyQuest();
        else
        {
            // An alarm may already be set: this is also called when the game returns from the background.
            AlarmMan.In.RemoveAlarm(alarm);
            alarm = AlarmMan.In.AddAlarm(midnight, CheckResetDailyQuest);
        }
    }

    void ResetDailyQuest()
    {
        Client.In.ResetDailyQuest()?.AddWaiter((_, _, res) => ResetWhenDue(((ResetDailyQuestRes)res!).ts), isModal: false);
        Logic_Network.Tell(EVENT.GUIDE_QUEST_REFRESH);
        NotiMan.In.CheckNotiCondition(NotiConKind.quest);
    }
}
