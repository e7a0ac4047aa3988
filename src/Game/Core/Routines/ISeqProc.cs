namespace LanternMarch;

/// <summary>What a sequence offers to its steps: they report their progress, and decide which step comes next.</summary>
public interface ISeqProc
{
    /// <summary>The running step's own share, from 0 to 1.</summary>
    float curProcProgress { get; set; }

    /// <summary>Each of the three takes effect in the next frame, and the step that starts then may read the parameter.</summary>
    void GoAgain(object? param = null);
    void Go(string procName, object? param = null);
    void GoNext(object? param = null);

    /// <summary>The parameter that the step was started with; null after the step's first wait.</summary>
    object? GetParam();

    void Stop();
}
