/*
 * Writes log records in the name of the object that speaks. Its LogPrefix is asked anew for each
 * record, so the prefix may change with the object's state, and Make adds no brackets of its own
 * around it. These records pass no mute check.
 */
namespace LanternMarch;

public static partial class LogEx
{
    public static void L(this ILoggable loggable, string? str, params ReadOnlySpan<object?> args) =>
        Journal.Info(Make(loggable, Dbg.Fill(str, args)));

    public static void I(this ILoggable loggable, string? str, params ReadOnlySpan<object?> args) => L(loggable, str, args);
    /// <summary>
    /// Calls the function straight away, so building the text costs the same as passing it ready
    /// made.
    /// </summary>
    public static void I(this ILoggable loggable, Func<string> makeStr) => L(loggable, makeStr());
    public static void V(this ILoggable loggable, string? str, params ReadOnlySpan<object?> args) => L(loggable, str, args);
    public static void V(this ILoggable loggable, Func<string> makeStr) => L(loggable, makeStr());

    public static void W(this ILoggable loggable, string? str, params ReadOnlySpan<object?> args) =>
        Journal.Warn(Make(loggable, Dbg.Fill(str, args)));

    public static void E(this ILoggable loggable, string? str, params ReadOnlySpan<object?> args)
    {
        Journal.Error(Make(loggable, Dbg.Fill(str, args)));
        Dbg.Pause();
    }

    /// <inheritdoc cref="A(Log, bool, string?, ReadOnlySpan{object?})"/>
    public static void A(this ILoggable loggable, bool condition, string? str = null, params ReadOnlySpan<object?> args) =>
        Dbg.A(condition);
}
