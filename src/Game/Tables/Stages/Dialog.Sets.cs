namespace LanternMarch.Tables;

public sealed partial class Dialog
{
    /// <summary>All talks of one kind. Whoever writes the table builds them; the game only reads.</summary>
    public sealed class DialogSet
    {
        public Dictionary<string, SetInfo> sets = [];

        public SetInfo? GetSetInfo(string setID)
        {
            if (sets.TryGetValue(setID, out var set)) return set;
            LogEx.E(Log.to, "Set Id Error {0}", setID);
            return null;
        }

        /// <summary>The first talk in which the hunter speaks.</summary>
        public SetInfo? GetHeroineSallyDialogSet(string hunter)
        {
            foreach (var set in sets.Values)
                if (set.commenters.Contains(hunter)) return set;
            return null;
        }

        public void CreateSetInfoOnce(string setID, DialogKind type, int stage) =>
            sets.TryAdd(setID, new SetInfo { kind = type, stage = stage });

        public void InsertMent(string setID, string commentID)
        {
            if (GetSetInfo(setID) is not { } set) return;
            if (set.mentIDs.Contains(commentID)) LogEx.E(Log.to, "Coment ID Duplicate Error {0}", commentID);
            else set.mentIDs.Add(commentID);
        }

        public void InsertCommentor(string setID, string commentor) => GetSetInfo(setID)?.commenters.AddOnce(commentor);
    }

    public sealed class SetInfo
    {
        public DialogKind kind;
        public int stage;

        /// <summary>Everyone who speaks, each once.</summary>
        [RowOf(TableKind.Actor)] public List<string> commenters = [];

        /// <summary>The lines in their order.</summary>
        [RowOf(TableKind.Dialog)] public List<string> mentIDs = [];

        /// <summary>The first speaker beside the bringer.</summary>
        public string? GetHeroine() => commenters.Find(speaker => speaker != UserData.Hunters.bringer);
    }
}
