using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Tables.Unlock;

namespace LanternMarch;

/// <summary>What the player has unlocked. It is not saved, but worked out from his record at the start.</summary>
public sealed class UnlockMan : SingletonPure<UnlockMan>
{
    readonly HashSet<string> _alreadyUnlocks = [], stackUnlocks = [];

    public IReadOnlySet<string> alreadyUnlocks => _alreadyUnlocks;

    /// <summary>Hunters who joined, and whom a screen still has to introduce.</summary>
    public Queue<string> Newcomers { get; } = [];

    public bool IsUnlocked(string id) => _alreadyUnlocks.Contains(id);
    public bool IsUnlocked(UnlockID id) => IsUnlocked(id.ToString());

    /// <summary>The stage at which a hunter joins, as in "Stage 27". Empty once he has joined.</summary>
    public string GetJoiningPlace(string hunter) =>
        !IsUnlocked(hunter) && Unlock.Db.data.GetValueOrDefault(hunter) is { type: ContentsType.hunter } row
            ? StringTools.ToLangForm(row.conditionDesc, row.require)
            : "";

    /// <summary>Works the unlocks out from the record, without announcing them.</summary>
    public void Init()
    {
        GameReset();
        foreach (var row in Unlock.Db.data.Values)
            if (CondiMan.GetCurValueFromUserData(UserDataMan.data, row.conKind, row.eventNo, row.target) is not 0 and var value
                && value >= row.require)
                _alreadyUnlocks.Add(row.id);
        Logic_Fever.In.isFeverUnlock = IsUnlocked(UnlockID.fever);
    }

    public void ConditionChanged(CondiInfo condi)
    {
        if (Unlock.GetUnlocks(condi.kind) is not { } unlocks) return;
        foreach (var id in unlocks)
            if (!IsUnlocked(id) && Unlock.Get(id) is { } row && condi.Fulfils(row.eventNo, row.target, row.require)) UnlockProcess(row);
    }

    /// <summary>The unlocks since the last call, to be announced to the player.</summary>
    public List<string> CollectUnlocks()
    {
        List<string> opened = [.. stackUnlocks];
        stackUnlocks.Clear();
        return opened;
    }

    /// <summary>For a record that was reset.</summary>
    public void GameReset()
    {
        _alreadyUnlocks.Clear();
        stackUnlocks.Clear();
        Newcomers.Clear();
    }

    void UnlockProcess(Data row)
    {
        _alreadyUnlocks.Add(row.id);
        stackUnlocks.Add(row.id);
        if (row.type == ContentsType.hunter)
        {
            Newcomers.Enqueue(row.id);
            Join(row.id);
        }
        else if (row.id == nameof(UnlockID.dun)) LineUp(HPresets.Kind.dun);
        else if (row.id == nameof(UnlockID.pvp)) LineUp(HPresets.Kind.pvp);
        else if (row.id == nameof(UnlockID.fever)) Logic_Fever.In.isFeverUnlock = true;
    }

    /// <summary>He takes a place on the march, if one is empty.</summary>
    static void Join(string hunter)
    {
        if (UserDataMan.data.hPresets.GetPreset(HPresets.Kind.dosan) is { Count: < Constant.RULES.MAX_STAGE_MEMBER } going && !going.Contains(hunter))
            Logic_Network.In.RequestTeamSetting(nameof(HPresets.Kind.dosan), [.. going, hunter]);
    }

    static void LineUp(HPresets.Kind kind) =>
        Logic_Network.In.RequestTeamSetting(kind.ToString(), Hunters.CollectInitHunters(combatOnly: true));
}
