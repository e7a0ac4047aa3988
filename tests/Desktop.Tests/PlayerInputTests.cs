using System.Runtime.InteropServices;
using System.Text;

namespace LanternMarch.Desktop.Tests;

public class PlayerInputTests
{
    sealed class InputLog : Component, IHearClick, IHearText
    {
        internal List<string> Lines { get; } = [];

        public void OnClick(Touch touch) => Lines.Add("click");
        public void OnFocus(bool isFocused) => Lines.Add(isFocused ? "focus" : "blur");
        public void OnText(string text) => Lines.Add(text);
        public void OnCompose(string unfinished) => Lines.Add(unfinished + "...");
        public void OnKey(EditKey key) => Lines.Add(key.ToString());
    }

    static PlayerInputTests() => NativeLibrary.SetDllImportResolver(typeof(PlayerInputTests).Assembly, Sdl.Find);

    [DllImport("SDL2")]
    static extern int SDL_PushEvent(ref SdlEvent happened);

    static void Happens(SdlEvent happened) => Assert.Equal(1, SDL_PushEvent(ref happened));

    static unsafe void Writes(SdlEventKind kind, string text)
    {
        var happened = new SdlEvent { Kind = kind };
        Encoding.UTF8.GetBytes(text, new Span<byte>(happened.Text, 32));
        Happens(happened);
    }

    [ScreenFact]
    public void A_quick_tap_clicks_and_typed_syllables_arrive_in_order() => DrawingThread.Run((world, _) =>
    {
        using var input = new PlayerInput(world);
        var log = new SceneObject("sheet").Add<Canvas>().Object.Add<InputLog>();
        log.Object.Add<TouchArea>();
        var others = new List<Key>();
        input.OtherKey += others.Add;

        Happens(new() { Kind = SdlEventKind.KeyDown, Key = Key.Left });
        Happens(new() { Kind = SdlEventKind.KeyDown, Key = Key.Left, Repeat = 1 });
        foreach (var kind in new[] { SdlEventKind.MouseMotion, SdlEventKind.MouseDown, SdlEventKind.MouseUp })
            Happens(new() { Kind = kind, Button = SdlEvent.LeftButton, X = 300, Y = 200 });
        input.Tell();
        Writes(SdlEventKind.TextEditing, "하");
        Writes(SdlEventKind.TextInput, "한");
        Happens(new() { Kind = SdlEventKind.KeyDown, Key = Key.Left });
        Happens(new() { Kind = SdlEventKind.KeyDown, Key = Key.Left, Repeat = 1 });
        Happens(new() { Kind = SdlEventKind.KeyDown, Key = Key.Escape });
        input.Tell();

        Assert.Equal(["focus", "click", "하...", "한", "Left", "Left", "blur"], log.Lines);
        Assert.Equal([Key.Left], others);
    });

    [ScreenFact]
    public void A_button_that_was_let_go_elsewhere_holds_nothing() => DrawingThread.Run((world, _) =>
    {
        using var input = new PlayerInput(world);
        var log = new SceneObject("sheet").Add<Canvas>().Object.Add<InputLog>();
        log.Object.Add<TouchArea>();
        Happens(new() { Kind = SdlEventKind.MouseDown, Button = SdlEvent.LeftButton, X = 300, Y = 200 });
        Happens(new() { Kind = SdlEventKind.MouseMotion, HeldButtons = 1, X = 301, Y = 200 });
        input.Tell();
        Assert.True(world.Input.IsDown);
        Happens(new() { Kind = SdlEventKind.MouseMotion, X = 302, Y = 200 });
        input.Tell();
        Assert.False(world.Input.IsDown);
        Assert.Equal(["focus"], log.Lines);
    });
}
