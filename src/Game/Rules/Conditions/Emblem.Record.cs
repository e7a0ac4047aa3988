using LanternMarch.UserData;

namespace LanternMarch.Tables;

public sealed partial class Emblem
{
    /// <summary>The emblems that a player has earned. One that asks for nothing belongs to everyone.</summary>
    public static IEnumerable<string> GetOwned(UserDataCore record) =>
        from row in Db.data.Values
        let value = CondiMan.GetCurValueFromUserData(record, row.conKind, row.eventNo, row.target)
        where row.conKind == ConditionKind.NONE || value != 0 && value >= row.require
        select row.id;
}
