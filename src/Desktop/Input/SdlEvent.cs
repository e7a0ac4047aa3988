using System.Runtime.InteropServices;

namespace LanternMarch.Desktop;

enum SdlEventKind : uint
{
    Window = 0x200,
    KeyDown = 0x300,
    TextEditing = 0x302,
    TextInput = 0x303,
    MouseMotion = 0x400,
    MouseDown = 0x401,
    MouseUp = 0x402,
    MouseWheel = 0x403,
}

/// <summary>An event as the library lays it out in memory, with the fields that we read.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
unsafe struct SdlEvent
{
    [FieldOffset(0)] public SdlEventKind Kind;
    [FieldOffset(12)] public byte WindowChange;
    [FieldOffset(12)] public fixed byte Text[32];
    [FieldOffset(13)] public byte Repeat;
    [FieldOffset(16)] public byte Button;

    /// <summary>While the mouse moves: a bit for each button.</summary>
    [FieldOffset(16)] public uint HeldButtons;
    [FieldOffset(20)] public int X;
    [FieldOffset(24)] public int Y;
    [FieldOffset(20)] public Key Key;
    [FieldOffset(32)] public float Notches;

    public const byte Minimised = 7, Restored = 9, MouseGone = 11;
    public const byte LeftButton = 1;

    public readonly bool HoldsLeftButton => (HeldButtons & 1) != 0;

    public readonly string ReadText()
    {
        fixed (byte* text = Text) return Marshal.PtrToStringUTF8((nint)text) ?? "";
    }
}

/// <summary>The keys that we know, by what is printed on them.</summary>
enum Key
{
    Backspace = 8,
    Enter = 13,
    Escape = 27,
    Delete = 127,
    F11 = 0x40000044,
    Home = 0x4000004A,
    End = 0x4000004D,
    Right = 0x4000004F,
    Left = 0x40000050,
    KeypadEnter = 0x40000058,
}
