using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// Chooses the next talk. While one is still going on, the next must be of another kind.
public sealed partial class Logic_Dialog
{
    /// <summary>The last party talk, which isn't told twice in a row.</summary>
    string? _lastSetID;

    public Dialog.SetInfo? GetDialogSet(int stageNo)
    {
        if (GetChobanDialog(stageNo) is { } first) return first;
        if (curState != State.sally)
        {
            if (GetSallyDialg() is { } sally) return sally;
            if (curState == State.party) return null;
        }
        return GetPartyDialog();
    }

    /// <summary>What belongs to a stage of the first run.</summary>
    public Dialog.SetInfo? GetChobanDialog(int stageNo)
    {
        if (UserDataMan.data.playInfo.totalSamCount >= 1) return null;
        var set = SetsOf(DialogKind.Choban).Values.FirstOrDefault(set => set.stage == stageNo);
        return set != null && _CheckHasAllCommentors(set.commenters) ? Choose(State.choban, set) : null;
    }

    /// <summary>The first words of a hunter who is new on the march.</summary>
    public Dialog.SetInfo? GetSallyDialg()
    {
        var cache = LocalData.data.gameCache;
        foreach (var hunter in InBattle.Keys)
        {
            if (cache.HasSallyHunter(hunter) || Dialog.Db.sets[DialogKind.Sally].GetHeroineSallyDialogSet(hunter) is not { } set) continue;
            cache.sallyHunters.Add(hunter);
            return Choose(State.sally, set);
        }
        return null;
    }

    public Dialog.SetInfo? GetPartyDialog()
    {
        if (!Rands.PercentF(Rules.Db.data.dialogRatio)) return null;
        var sets = SetsOf(DialogKind.Party);
        var id = sets.Keys.Where(id => id != _lastSetID && _CheckHasAllCommentors(sets[id].commenters)).ToList().GetRandomValue();
        return id == null ? null : Choose(State.party, sets[_lastSetID = id]);
    }

    public static bool _CheckHasAllCommentors(List<string> commenters) => commenters.TrueForAll(InBattle.ContainsKey);

    Dialog.SetInfo Choose(State state, Dialog.SetInfo set)
    {
        curState = state;
        return set;
    }

    static Dictionary<string, Dialog.SetInfo> SetsOf(DialogKind kind) => Dialog.Db.sets[kind].sets;
}
