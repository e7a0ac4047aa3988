/*
 * Resets the record's daily quest steps and stamps the call's time as their last reset, which the
 * answer repeats.
 */
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Begins the day's quests anew.</summary>
static class ResetDailyQuest
{
    internal static ResetDailyQuestRes Run(FunctionCall call, ResetDailyQuestReq req)
    {
        QuestSteps.ResetDaily(call.Record);
        call.Stamp(TimeStamps.Kind.dailyQuest);
        return new() { ts = call.Now };
    }
}
