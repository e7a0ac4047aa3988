using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>One step of an actor's plan: what he does, in which state, and when he may.</summary>
public sealed class StepInfo(string stepKey)
{
    public string stepKey { get; } = stepKey;
    public FSM_STATE fsmState { get; init; }

    /// <summary>Which of the state's animations shows it.</summary>
    public int animationIndex { get; init; }

    public Action? actionEnter { get; set; }
    public Action? actionExit { get; set; }
    public STEP_CONDITION stepCondition { get; init; }

    /// <summary>A distance, for <see cref="STEP_CONDITION.IsEnemyIn"/>.</summary>
    public float conditionValue { get; init; }

    /// <summary>Once in a fight.</summary>
    public bool singleUsed { get; init; }
    public int usedCount { get; set; }

    /// <summary>Leaves the plan when it has been done.</summary>
    public bool willRemove { get; init; }

    /// <summary>Nothing reads it.</summary>
    public bool ignoreNextStep { get; init; }

    /// <summary>Kept here, since it is asked for in every frame.</summary>
    public ActorAction.Data action { get; } = ActorAction.Db.data[stepKey];
}

/// <summary>An actor's plan: he goes through it again and again.</summary>
public sealed class Step
{
    readonly List<StepInfo> stepInfos = new(12);
    int curStepIndex;

    public void AddStepInfo(StepInfo info) => stepInfos.Add(info);

    /// <summary>Comes right after the present step.</summary>
    public void AddStepInfoNext(StepInfo info) => stepInfos.Insert(Math.Min(curStepIndex + 1, stepInfos.Count), info);

    public StepInfo GetCurStepInfo() => stepInfos[curStepIndex];

    public void SetStepIndex(int index)
    {
        if (stepInfos.Count == 0) return;
        Leave();
        if (index < 0 || index >= stepInfos.Count) return;
        curStepIndex = index;
        Enter();
    }

    public void SetNextStep()
    {
        if (stepInfos.Count == 0) return;
        Leave();
        if (++curStepIndex >= stepInfos.Count) curStepIndex = 0;
        Enter();
    }

    void Leave()
    {
        var left = stepInfos[curStepIndex];
        left.actionExit?.Invoke();
        if (left.willRemove && stepInfos.Remove(left)) curStepIndex--;
    }

    void Enter()
    {
        if (stepInfos.Count > 0) stepInfos[curStepIndex].actionEnter?.Invoke();
    }

    public void AddStepUsedCount() => GetCurStepInfo().usedCount++;

    public void InitStage()
    {
        SetStepIndex(0);
        foreach (var info in stepInfos) info.usedCount = 0;
    }

    public void ClearStep()
    {
        stepInfos.Clear();
        curStepIndex = 0;
    }

    public StepInfo? GetStepWithKey(string stepKey)
    {
        var found = stepInfos.Find(info => info.stepKey == stepKey);
        if (found == null) LogEx.E(Log.AI, "Cannot find the step Key - {0} ", stepKey);
        return found;
    }

    public void RemoveStepWithKey(string stepKey)
    {
        for (var i = stepInfos.Count - 1; i >= 0; i--)
            if (stepInfos[i].stepKey == stepKey) RemoveAt(i);
    }

    public void RemoveCurStepInfo() => RemoveAt(curStepIndex);

    public void SetEnterAction(string stepKey, Action action)
    {
        foreach (var info in stepInfos)
            if (info.stepKey == stepKey) info.actionEnter = action;
    }

    public void SetExitAction(string stepKey, Action action)
    {
        foreach (var info in stepInfos)
            if (info.stepKey == stepKey) info.actionExit = action;
    }

    // The present step stays the present one, or its follower takes its place.
    void RemoveAt(int index)
    {
        stepInfos.RemoveAt(index);
        if (index < curStepIndex || curStepIndex == stepInfos.Count) curStepIndex = Math.Max(0, curStepIndex - 1);
    }
}
