using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

// The quests of the day begin anew at the player's midnight.
public sealed partial class QuestMan
{
    string alarm = "";

    /// <summary>Now, if a midnight has passed since they last began; else at the next one.</summary>
    public void CheckResetDailyQuest() => Client.In.QueryTs(TimeStamps.Kind.dailyQuest, (_, _, res) => ResetWhenDue(((QueryTsRes)res!).ts));

    void ResetWhenDue(long lastReset)
    {
        var midnight = ConvertJsTime.ToJsTime(TimeTools.GetNextMidnight(ConvertJsTime.ToLocalTime(lastReset)));
        if (midnight < TimeSvr.NowJs) ResetDailyQuest();
        else
        {
            // Another one may be set since the game was last in the background.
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
