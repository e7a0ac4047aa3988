using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>What a team may be called.</summary>
public static class TeamNames
{
    public static bool IsAllowed(string name) =>
        !string.IsNullOrWhiteSpace(name) && name.Length <= Rules.Db.data.teamNameLengthLimit && !TextFilterMan.In.CheckSlang(name);

    /// <summary>The first name is free.</summary>
    public static void Rename(UserDataCore record, string name)
    {
        if (record.teamInfo.HasTeamName()) record.Pay(AssetKind.jewel, Rules.Db.data.teamNameChangeFee);
        record.teamInfo.title = name;
    }
}
