using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Which names a team may have, what a new one costs, and how it gets it.</summary>
public static class TeamNames
{
    public static bool IsAllowed(string name) =>
        !string.IsNullOrWhiteSpace(name) && name.Length <= Rules.Db.data.teamNameLengthLimit && !TextFilterMan.In.CheckSlang(name);

    /// <summary>Jewels. The first name is free.</summary>
    public static int GetFee(UserDataCore record) => record.teamInfo.HasTeamName() ? Rules.Db.data.teamNameChangeFee : 0;

    public static void Rename(UserDataCore record, string name)
    {
        record.Pay(AssetKind.jewel, GetFee(record));
        record.teamInfo.title = name;
    }
}
