using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Begins the day's quests anew.</summary>
static class ResetDailyQuest
{
    internal static ResetDailyQuestRes Run(Visit visit, ResetDailyQuestReq req)
    {
        QuestSteps.ResetDaily(visit.Record);
        visit.Stamp(TimeStamps.Kind.dailyQuest);
        return new() { ts = visit.Now };
    }
}
