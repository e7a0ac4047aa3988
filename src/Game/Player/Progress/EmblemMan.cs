using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>The emblems that the player has earned. They are not saved, but worked out from his record at the start.</summary>
public sealed class EmblemMan : SingletonPure<EmblemMan>
{
    readonly HashSet<string> ownEmblems = [];

    public bool HasEmblem(string id) => ownEmblems.Contains(id);

    /// <summary>Works the earned emblems out from the record, without announcing them.</summary>
    public void Init()
    {
        ownEmblems.Clear();
        ownEmblems.UnionWith(Emblem.GetOwned(UserDataMan.data));
        Logic_UserTeam.In.ChangedEmblem(ownEmblems);
    }

    public void ConditionChanged(CondiInfo condi)
    {
        if (Emblem.GetEmblems(condi.kind) is not { } emblems) return;
        foreach (var id in emblems)
            if (!HasEmblem(id) && Emblem.Get(id) is { } row && condi.Fulfils(row.eventNo, row.target, row.require)) Complete(id);
    }

    /// <summary>For a record that was reset.</summary>
    public void Reset() => ownEmblems.Clear();

    void Complete(string id)
    {
        LocalData.data.gameCache.notiEmblems.Add(id);
        NotiMan.In.ChangeCondition(NotiConKind.emblem, id, hasNew: true);
        ownEmblems.Add(id);
        Logic_UserTeam.In.ChangedEmblem(ownEmblems);
        Logic_Network.Tell(EVENT.CHANGE_EMBLEM);
    }
}
