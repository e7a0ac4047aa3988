using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>How far each quest is, and how many of its steps were claimed.</summary>
public class Quests : DicTUD<Quests.Data>
{
    public sealed class Data
    {
        /// <summary>The progress.</summary>
        public int v;

        /// <summary>Claimed steps.</summary>
        public int s;

        public bool HasVal() => v > 0 || s > 0;
    }

    public override Data GetDefault(string key) => new();

    public int GetStep(string id) => TryGetValue(id, out var quest) ? Math.Max(0, quest.s) : 0;
    public int GetProgress(string id) => TryGetValue(id, out var quest) ? quest.v : 0;

    public bool HasVal(string id) => TryGetValue(id, out var quest) && quest.HasVal();

    public void SetNextStep(string id) => GetAdd(id).s++;
    public int AddProgress(string id, int upCnt) => GetAdd(id).v += upCnt;
    public int SetProgress(string id, int value) => GetAdd(id).v = value;
    public void SetData(string id, int progress, int step) => (GetAdd(id).v, GetAdd(id).s) = (progress, step);

    public bool IsMaxStep(string id) => Quest.Get(id)?.IsMaxStep(GetStep(id)) ?? true;
    public bool IsClaimable(string id) => GetCompleteStep(id) > 0;

    /// <summary>How many steps can be claimed at once.</summary>
    public int GetCompleteStep(string id)
    {
        if (Quest.Get(id) is not { } row)
            return 0;
        var (step, progress) = (GetStep(id), GetProgress(id));
        var next = step;
        while (!row.IsMaxStep(next) && progress >= row.GetRequire(next))
            next++;
        return next - step;
    }

    /// <summary>The number in the guide that comes next, from 1.</summary>
    public int GetCurGuideQuest()
    {
        var last = 0;
        foreach (var id in Keys)
            if (GetStep(id) is > 0 and var step && Quest.Get(id) is { kind: Quest.QuestKind.guide, require.terms: var terms })
                last = Math.Max(last, terms[Math.Min(step, terms.Length) - 1]);
        return last + 1;
    }

    /// <summary>Null after the last one.</summary>
    public Quest.Data? GetCurGuideQuestData() => Quest.GetGuideQuest(GetCurGuideQuest());
}
