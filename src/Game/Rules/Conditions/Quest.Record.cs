using LanternMarch.UserData;

namespace LanternMarch.Tables;

public sealed partial class Quest
{
    /// <summary>Whether the player's record itself keeps what the quest counts, and it isn't 0.</summary>
    public static bool IsPreserve(string id) =>
        Get(id) is { } quest && CondiMan.GetCurValueFromUserData(UserDataMan.data, quest.conditionKind, quest.eventNo, quest.target) != 0;
}
