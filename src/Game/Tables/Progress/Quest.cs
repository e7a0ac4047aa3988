namespace LanternMarch.Tables;

/// <summary>The quests, with what each of their steps asks for and brings.</summary>
public sealed partial class Quest : TableBase<Quest, Quest.DataSet>
{
    public enum QuestKind { daily = 0, achievement = 1, challenge = 2, guide = 3 }

    public enum QuestState { complete = 0, incomplete = 10000, max = 1000000 }

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];

        // The quests of each kind, in their order.
        [RowOf(TableKind.Quest)] public List<string> dailys = [], achievements = [], challenges = [], emblems = [], guides = [];

        /// <summary>The quests' ids by the kind of progress that they count.</summary>
        public Dictionary<ConditionKind, List<string>> quests = [];

        internal readonly Dictionary<int, Data> byGuideIndex = [];

        /// <summary>Adds a row with all that follows from it. Whoever writes the table uses this; the game only reads.</summary>
        public void Add(Data row)
        {
            row.require.requires = row.kind == QuestKind.guide ? row.require.ExtractRequireGQ() : row.require.ExtractRequire();
            data.Add(row.id, row);
            GetIds(row.kind).Add(row.id);
            quests.TryAdd(row.conditionKind, []);
            quests[row.conditionKind].Add(row.id);
        }

        internal override void MakeIndex()
        {
            foreach (var id in guides)
                foreach (var index in data[id].require.terms)
                    byGuideIndex.TryAdd(index, data[id]);
        }

        internal List<string> GetIds(QuestKind kind) => kind switch
        {
            QuestKind.daily => dailys,
            QuestKind.achievement => achievements,
            QuestKind.challenge => challenges,
            _ => guides,
        };
    }

    public static Data? Get(string id) => Find(Db.data, id);

    /// <summary>The quests of a kind, in their order.</summary>
    public static List<string> GetIds(QuestKind kind) => Db.GetIds(kind);

    /// <summary>Null if no quest counts this kind of progress.</summary>
    public static List<string>? GetQuests(ConditionKind kind) => Db.quests.GetValueOrDefault(kind);

    /// <summary>The guide quest that covers a number of the guide; null after the last one.</summary>
    public static Data? GetGuideQuest(int index) => Db.byGuideIndex.GetValueOrDefault(index);

    /// <summary>The step is how many were claimed before.</summary>
    public static QuestState GetState(string id, int progress, int step)
    {
        if (Get(id) is not { } quest || quest.IsMaxStep(step)) return QuestState.max;
        return progress < quest.GetRequire(step) ? QuestState.incomplete : QuestState.complete;
    }
}
