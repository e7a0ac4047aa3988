using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace LanternMarch;

/// <summary>Builds log prefixes, and logs without one.</summary>
public static class Dbg
{
    /// <summary>Each word in brackets: "[Svr][Client]".</summary>
    public static string Prefix(string header, params ReadOnlySpan<string> args)
    {
        if (args.Length == 0) return $"[{header}]";
        var text = new StringBuilder($"[{header}]");
        foreach (var arg in args) text.Append('[').Append(arg).Append(']');
        return text.ToString();
    }

    public static void L(string? str, params ReadOnlySpan<object?> args) => Journal.Info(Fill(str, args));
    public static void I(string? str, params ReadOnlySpan<object?> args) => L(str, args);
    public static void I(Func<string> makeStr) => L(makeStr());
    public static void W(string? str, params ReadOnlySpan<object?> args) => Journal.Warn(Fill(str, args));

    public static void E(string? str, params ReadOnlySpan<object?> args)
    {
        Journal.Error(Fill(str, args));
        Pause();
    }

    /// <summary>Stops in the debugger if the condition fails; writes nothing.</summary>
    public static void A(bool condition, string? str = null, params ReadOnlySpan<object?> args)
    {
        if (!condition) Pause();
    }

    public static bool IsLoggingI() => false;

    /// <summary>The calls that led here, a line each, without the nearest few; at most count of them if it isn't 0.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetCallStackInfo(int frame, int count)
    {
        var frames = new StackTrace(fNeedFileInfo: true).GetFrames();
        var end = count == 0 ? frames.Length : Math.Min(frame + count, frames.Length);
        var text = new StringBuilder();
        for (var i = frame + 1; i < end; i++)
            text.Append($"{frames[i].GetMethod()} (at {frames[i].GetFileName()}:{frames[i].GetFileLineNumber()})\n");
        return text.ToString();
    }

    internal static string Fill(string? str, ReadOnlySpan<object?> args) =>
        str == null ? "" : args.Length == 0 ? str : string.Format(CultureInfo.InvariantCulture, str, args);

    internal static void Pause()
    {
        if (Debugger.IsAttached) Debugger.Break();
    }
}
