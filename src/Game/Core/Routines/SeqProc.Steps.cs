/*
 * Holds the list of steps and turns the position in it into names and a total progress. Init
 * empties the list, so steps are added after it and before Play, which resets curStep.
 */
namespace LanternMarch;

public sealed partial class SeqProc
{
    readonly List<ProcInfo> sequence = [];
    string[] sequenceTitles = [];

    public delegate void ProcCall(ISeqProc seq);

    public delegate IEnumerator<Wait> ProcCoroutine(ISeqProc seq);

    /// <summary>Of all steps together, from 0 to 1 by their weights.</summary>
    public float progress =>
        curStep < 0 ? 0 :
        curStep >= sequence.Count ? 1 :
        (WeightBefore(curStep) + sequence[curStep].progressWeight * curProcProgress) / WeightBefore(sequence.Count);

    public float curProcProgress { get; set; }
    public string curProcName => GetProcName(curStep);
    /// <summary>
    /// The last title; it needs an Init with at least one, as an empty array has no last element.
    /// </summary>
    public string sequenceTitle => sequenceTitles[^1];

    public void Init(params string[] sequenceTitles)
    {
        this.sequenceTitles = sequenceTitles;
        sequence.Clear();
        (isDone, isRunning, param) = (false, false, null);
    }

    /// <summary>A step that throws is tried again so many times.</summary>
    public void AddProc(string procName, ProcCall? proc, float progressWeight, int retries = 0) =>
        sequence.Add(new ProcInfo(procName, proc, progressWeight, retries));

    /// <inheritdoc cref="AddProc"/>
    public void AddCort(string procName, ProcCoroutine? proc, float progressWeight, int retries = 0) =>
        sequence.Add(new ProcInfo(procName, proc, progressWeight, retries));

    /// <summary>
    /// Empty for a step outside the list, such as -1 before the first one starts.
    /// </summary>
    public string GetProcName(int step) => PrimTools.HasIndex(sequence, step) ? sequence[step].procName : "";

    public string LogPrefix() => Dbg.Prefix("Seq", sequenceTitles);

    /// <summary>
    /// Given the count, this is the total that progress divides by. With weights 1 and 3 and the
    /// second step half done, progress is (1 + 3 * 0.5) / 4 = 0.625.
    /// </summary>
    float WeightBefore(int step)
    {
        var weight = 0f;
        for (var i = 0; i < step; i++) weight += sequence[i].progressWeight;
        return weight;
    }

    readonly record struct ProcInfo(string procName, Delegate? proc, float progressWeight, int retries);
}
