using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The player owns his first hunters from the start, but some join the march only at a certain stage.</summary>
public static class Joining
{
    /// <summary>He has joined, and doesn't march before the player calls him.</summary>
    public static bool IsWaiting(UserDataCore record, string hunter) => HasJoined(record, hunter) && !Marches(record, hunter);

    /// <summary>In the hell where the player is now.</summary>
    static bool Marches(UserDataCore record, string hunter) =>
        record.hPresets.GetPreset(record.stageInfo.theme)?.Contains(hunter) == true;

    static bool HasJoined(UserDataCore record, string hunter) =>
        Unlock.Db.data.GetValueOrDefault(hunter) is not { type: Unlock.ContentsType.hunter } row
        || CondiMan.GetCurValueFromUserData(record, row.conKind, row.eventNo, row.target) >= row.require;
}
