namespace LanternMarch.Tables;

public sealed partial class Quest
{
    public sealed class Data
    {
        public string id = "";

        /// <summary>With a target, {0} is the target's name.</summary>
        [TextId] public int nameID;

        /// <summary>The texts of a guide quest; empty for other quests.</summary>
        [RowOf(TableKind.GuideQuestTemplate, Optional = true)] public string templateId = "";
        public QuestKind kind;

        public ConditionKind conditionKind;
        public int eventNo;

        /// <summary>The hunter, weapon, skill or hell that it must be about; empty for any.</summary>
        public string target = "";
        [TextId(Optional = true)] public int targetNameID, subtargetNameId;

        public Require require = new();
        public Reward reward = new();

        /// <summary>The steps of any quest, of a guide quest too.</summary>
        public int normalQuestTotalStep => require.CalcTotalStep();

        public int GetRequire(int step) => require.Get(step);
        public int GetJewel(int step) => reward.GetVal(step);
        public bool IsMaxStep(int step) => step >= normalQuestTotalStep;

        /// <summary>Whether progress counts for this quest. Without a target, it counts for all quests of its kind and number.</summary>
        public bool Check(ConditionKind kind, int eventNo, string? target) =>
            kind == conditionKind && eventNo == this.eventNo && (string.IsNullOrEmpty(target) || target == this.target);
    }

    /// <summary>What must be reached at each step.</summary>
    public sealed class Require
    {
        /// <summary>How much more each step asks for than the one before. For a guide quest, what each step asks for.</summary>
        public int[] adds = [];

        /// <summary>For how many steps each value in adds holds. For a guide quest, the numbers of the guide that it covers.</summary>
        public int[] terms = [];

        /// <summary>By step, from 0: what follows from the other two.</summary>
        public List<int> requires = [];

        public int Get(int step) => requires[step];
        public int CalcTotalStep() => requires.Count;
        public bool FindIdxGQ(int idx) => terms.Contains(idx);

        internal List<int> ExtractRequireGQ() => [.. adds];

        internal List<int> ExtractRequire()
        {
            var steps = new List<int>();
            for (var i = 0; i < terms.Length; i++)
                for (var n = 0; n < terms[i]; n++)
                    steps.Add(steps.LastOrDefault() + adds[i]);
            return steps;
        }
    }

    public sealed class Reward : IHasReferences
    {
        /// <summary>The name of a <see cref="RewardBox.Kind"/>.</summary>
        public string kind = "";
        public string id = "";

        /// <summary>How much the first step brings, and what each further one adds.</summary>
        public int initVal, incVal;

        public int GetVal(int step) => initVal + step * incVal;
        public RewardBox.Kind GetKind() => PrimTools.ToEnum<RewardBox.Kind>(kind, ignoreCase: true);
        public RewardBox AddReward(RewardBox box, int step) => box.AddItem(GetKind(), id, GetVal(step));

        IEnumerable<(string field, ReferenceAttribute leadsTo, string id)> IHasReferences.References =>
            [(nameof(id), new RowOfAttribute(GetTable(GetKind())), id)];

        static TableKind GetTable(RewardBox.Kind kind) => kind switch
        {
            RewardBox.Kind.box => TableKind.ItemBox,
            RewardBox.Kind.hunter => TableKind.Actor,
            RewardBox.Kind.sacrifice => TableKind.Altar,
            RewardBox.Kind.weapon => TableKind.Weapon,
            _ => TableKind.Assets,
        };
    }
}
