/*
 * Writes log records about a scene object, with its name in brackets as the prefix. Journal gets
 * the object itself too, beside the finished text. No channel is involved, so CheckIgnored is not
 * asked and nothing is muted here.
 */
namespace LanternMarch;

public static partial class LogEx
{
    public static void logL(this SceneObject context, string? str, params ReadOnlySpan<object?> args) =>
        Journal.Info(Make(context.Name, Dbg.Fill(str, args)), context);

    public static void logI(this SceneObject context, string? str, params ReadOnlySpan<object?> args) => logL(context, str, args);
    /// <summary>
    /// The function runs at once, on every call: it delays nothing. Its text goes through Dbg.Fill
    /// with no arguments.
    /// </summary>
    public static void logI(this SceneObject context, Func<string> makeStr) => logL(context, makeStr());
    public static void logV(this SceneObject context, string? str, params ReadOnlySpan<object?> args) => logL(context, str, args);
    public static void logV(this SceneObject context, Func<string> makeStr) => logL(context, makeStr());

    public static void logW(this SceneObject context, string? str, params ReadOnlySpan<object?> args) =>
        Journal.Warn(Make(context.Name, Dbg.Fill(str, args)), context);

    public static void logE(this SceneObject context, string? str, params ReadOnlySpan<object?> args)
    {
        Journal.Error(Make(context.Name, Dbg.Fill(str, args)), context);
        // Follows the write, so the record precedes the pause.
        Dbg.Pause();
    }

    /// <inheritdoc cref="A(Log, bool, string?, ReadOnlySpan{object?})"/>
    public static void logA(this SceneObject context, bool condition, string? str = null, params ReadOnlySpan<object?> args) =>
        Dbg.A(condition);
}
