namespace LanternMarch;

/// <summary>The channel of a log record; some are muted, see <see cref="LogEx.CheckIgnored"/>.</summary>
public enum Log
{
    /// <summary>No channel: the record gets no prefix.</summary>
    to,
    Table,
    Svr,
    Build,
    UI,
    Sound,
    Destroy,
    Check,
    AI,
    Battle,
    Asset,
    Resources,
    Seq,
    GD,
    Stage,
    UD,
    Dialog,
    Gift,
}
