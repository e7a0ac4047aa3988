namespace LanternMarch;

public static partial class LogEx
{
    public static void L(this Log kind, string? str, params ReadOnlySpan<object?> args)
    {
        // Muting is checked before the text is filled, so a dropped record costs no formatting.
        if (!CheckIgnored(kind)) Journal.Info(Make(kind, Dbg.Fill(str, args)));
    }

    public static void I(this Log kind, string? str, params ReadOnlySpan<object?> args) => L(kind, str, args);
    public static void V(this Log kind, string? str, params ReadOnlySpan<object?> args) => L(kind, str, args);

    public static void W(this Log kind, string? str, params ReadOnlySpan<object?> args)
    {
        if (!CheckIgnored(kind)) Journal.Warn(Make(kind, Dbg.Fill(str, args)));
    }

    public static void E(this Log kind, string? str, params ReadOnlySpan<object?> args)
    {
        Journal.Error(Make(kind, Dbg.Fill(str, args)));
        // Comes after the write, so the record is already handed over when the pause begins.
        Dbg.Pause();
    }

    /// <summary>Stops in the debugger if the condition fails; writes nothing.</summary>
    public static void A(this Log kind, bool condition, string? str = null, params ReadOnlySpan<object?> args) => Dbg.A(condition);
}
