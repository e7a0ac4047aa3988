namespace LanternMarch;

/// <summary>What a step of a sequence sees of it: how to report its progress, and how to move on.</summary>
public interface ISeqProc
{
    /// <summary>The running step's own share, from 0 to 1.</summary>
    float curProcProgress { get; set; }

    /// <summary>Each of the three takes effect in the next frame, and the step that starts then may read the parameter.</summary>
    void GoAgain(object? param = null);
    void Go(string procName, object? param = null);
    void GoNext(object? param = null);

    /// <summary>What the step was started with; gone after its first stretch.</summary>
    object? GetParam();

    void Stop();
}
