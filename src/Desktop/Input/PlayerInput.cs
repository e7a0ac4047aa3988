/*
 * Takes the window library's events as they occur and passes them to the world's input in the same
 * order. The library calls Hear, which only queues a copy; Tell later empties the queue and turns
 * each event into a call on world.Input or, for keys without a meaning there, into OtherKey. Tell
 * also switches the library's text input on and off as the world asks. Dispose has to be called,
 * as the library keeps a pointer to the object until then.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using LanternMarch.Engine;

namespace LanternMarch.Desktop;

/// <summary>Tells a world what the player does, everything in its order.</summary>
sealed unsafe class PlayerInput : IDisposable
{
    readonly World world;
    readonly Queue<SdlEvent> events = new();
    /// <summary>
    /// The library can carry only a plain pointer, so it gets this handle's, which also keeps the
    /// object from being collected.
    /// </summary>
    GCHandle self;
    bool isTyping;

    public PlayerInput(World world)
    {
        this.world = world;
        // Five pixels at 100 dots per inch, so 4.8 at 96.
        world.Input.DragThreshold = 5 * Sdl.DotsPerInch / 100;
        world.Input.TakenOver += ForgetSyllable;
        self = GCHandle.Alloc(this);
        // SDL may have text input on from the start, while isTyping begins as false.
        Sdl.StopTextInput();
        Sdl.AddEventWatch(&Hear, (void*)GCHandle.ToIntPtr(self));
    }

    /// <summary>Keys that mean nothing to the world itself.</summary>
    public event Action<Key>? OtherKey;

    /// <summary>The window is minimised.</summary>
    public bool IsHidden { get; private set; }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(void* self, SdlEvent* happened)
    {
        // The event is copied, since the pointer holds only during the call. The range relies on
        // the numeric order of the kinds.
        if (happened->Kind is >= SdlEventKind.Window and <= SdlEventKind.MouseWheel)
            ((PlayerInput)GCHandle.FromIntPtr((nint)self).Target!).events.Enqueue(*happened);
        return 0;
    }

    /// <summary>Passes on what happened since the last call.</summary>
    public void Tell()
    {
        while (events.TryDequeue(out var happened)) Tell(happened);
        // Asked after the events, as one of them may have changed what the world wants.
        if (isTyping == world.Input.WantsText) return;
        isTyping = world.Input.WantsText;
        if (isTyping) Sdl.StartTextInput();
        else Sdl.StopTextInput();
    }

    void Tell(in SdlEvent happened)
    {
        var input = world.Input;
        switch (happened.Kind)
        {
            case SdlEventKind.MouseMotion:
                // The button was released outside the window, which nobody reported.
                if (input.IsDown && !happened.HoldsLeftButton) input.Cancel();
                input.Move(new Vector2(happened.X, happened.Y));
                break;
            case SdlEventKind.MouseDown when happened.Button == SdlEvent.LeftButton: input.Press(new Vector2(happened.X, happened.Y)); break;
            case SdlEventKind.MouseUp when happened.Button == SdlEvent.LeftButton: input.Release(new Vector2(happened.X, happened.Y)); break;
            case SdlEventKind.MouseWheel: input.Wheel(happened.Notches); break;
            case SdlEventKind.TextInput: input.Type(happened.ReadText()); break;
            case SdlEventKind.TextEditing: input.Compose(happened.ReadText()); break;
            case SdlEventKind.KeyDown: Press(happened.Key, happened.Repeat > 0); break;
            case SdlEventKind.Window when happened.WindowChange == SdlEvent.MouseGone: input.Leave(); break;
            case SdlEventKind.Window when happened.WindowChange is SdlEvent.Minimised or SdlEvent.Restored:
                IsHidden = happened.WindowChange == SdlEvent.Minimised;
                break;
        }
    }

    static void ForgetSyllable()
    {
        Sdl.StopTextInput();
        Sdl.StartTextInput();
    }

    /// <summary>A key that is held down repeats only while the player types.</summary>
    void Press(Key key, bool isHeld)
    {
        // Edit keys come before the check for held ones: a held Backspace goes on deleting, while
        // a held Escape counts once.
        if (isTyping && EditKeyOf(key) is { } edit) world.Input.Press(edit);
        else if (isHeld) return;
        else if (key == Key.Escape) world.Input.PressBack();
        else OtherKey?.Invoke(key);
    }

    static EditKey? EditKeyOf(Key key) => key switch
    {
        Key.Enter or Key.KeypadEnter => EditKey.Enter,
        Key.Backspace => EditKey.Backspace,
        Key.Delete => EditKey.Delete,
        Key.Left => EditKey.Left,
        Key.Right => EditKey.Right,
        Key.Home => EditKey.Home,
        Key.End => EditKey.End,
        _ => null,
    };

    public void Dispose()
    {
        // The watch goes first, as Hear must not be called with a freed handle.
        Sdl.DelEventWatch(&Hear, (void*)GCHandle.ToIntPtr(self));
        self.Free();
    }
}
