using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The player owns his first hunters from the start, but some of them meet him only on the way.</summary>
public static class Joining
{
    /// <summary>The fighters whom he has met.</summary>
    public static List<string> MakeJoinedList(UserDataCore record) =>
        record.hunters.MakeOwnHunterList(combatOnly: true).FindAll(hunter => HasJoined(record, hunter));

    static bool HasJoined(UserDataCore record, string hunter) =>
        Unlock.Db.data.GetValueOrDefault(hunter) is not { type: Unlock.ContentsType.hunter } row
        || CondiMan.GetCurValueFromUserData(record, row.conKind, row.eventNo, row.target) >= row.require;
}
