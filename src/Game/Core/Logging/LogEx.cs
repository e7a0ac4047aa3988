using System.Text;

namespace LanternMarch;

/// <summary>
/// The game's log: L, I and V write information, W warnings, E errors, each by channel, by the object that speaks, or
/// (logL and so on) by the scene object it is about. Arguments are set into the text only where there are any.
/// </summary>
public static partial class LogEx
{
    /// <summary>Muted channels drop their information and warnings, never their errors.</summary>
    public static bool CheckIgnored(Log kind) =>
        kind is Log.Table or Log.AI or Log.Battle or Log.Check or Log.Sound or Log.Stage or Log.Dialog;

    public static string Make(Log kind, string? addStr) => kind == Log.to ? addStr ?? "" : Make(kind.ToString(), addStr);
    public static string Make(ILoggable loggable, string? addStr) => $"{loggable.LogPrefix()} {addStr}";
    public static string Make(string prefix, string? addStr) => $"[{prefix}] {addStr}";

    /// <summary>The owner's prefix and, in brackets, those of what belongs to it: texts or other loggable objects.</summary>
    public static string AddPrefix(ILoggable loggable, params ReadOnlySpan<object?> prefixStrs)
    {
        var text = new StringBuilder(loggable.LogPrefix());
        foreach (var part in prefixStrs)
            if (part is string word) text.Append(Dbg.Prefix(word));
            else if (part is ILoggable other) text.Append(other.LogPrefix());
        return text.ToString();
    }
}
