using System.Reflection;
using System.Runtime.InteropServices;

namespace LanternMarch.Desktop;

/// <summary>
/// The few calls of the window library that the framework keeps to itself: it only samples the mouse once a frame, which
/// loses quick taps, and says nothing of syllables that are still being put together.
/// </summary>
static unsafe partial class Sdl
{
    const string Library = "SDL2";

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetHint(string name, string value);

    [LibraryImport(Library, EntryPoint = "SDL_InitSubSystem")]
    private static partial int InitSubSystem(uint systems);

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial byte* GetCurrentVideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    internal static partial void AddEventWatch(delegate* unmanaged[Cdecl]<void*, SdlEvent*, int> watch, void* data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    internal static partial void DelEventWatch(delegate* unmanaged[Cdecl]<void*, SdlEvent*, int> watch, void* data);

    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput")]
    internal static partial void StartTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput")]
    internal static partial void StopTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayDPI")]
    private static partial int GetDisplayDpi(int display, float* diagonal, float* across, float* down);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayBounds")]
    private static partial int GetBounds(int display, Engine.PixelRect* area);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayUsableBounds")]
    private static partial int GetFreeBounds(int display, Engine.PixelRect* area);

    [LibraryImport(Library, EntryPoint = "SDL_GL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial void* FindDrawingCall(string name);

    [LibraryImport(Library, EntryPoint = "SDL_GetPreferredLocales")]
    private static partial byte** GetPreferredLocales();

    [LibraryImport(Library, EntryPoint = "SDL_GetPowerInfo")]
    private static partial PowerState GetPowerInfo(int* seconds, int* percent);

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    private static partial byte* GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetClipboardText(string text);

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceFrom")]
    private static partial nint MakeSurface(
        void* pixels, int width, int height, int bitsEach, int bytesPerRow, uint red, uint green, uint blue, uint alpha);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon")]
    private static partial void SetIcon(nint window, nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    private static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    private static partial void Free(void* memory);

    [LibraryImport(Library, EntryPoint = "SDL_OpenURL", StringMarshalling = StringMarshalling.Utf8)]
    internal static partial int OpenAddress(string url);

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ShowMessage(uint kind, string title, string text, nint window);

    enum PowerState { Unknown, OnBattery, NoBattery, Charging, Charged }

    internal static (float? Level, bool IsCharging) GetBattery()
    {
        int percent;
        var state = GetPowerInfo(null, &percent);
        return (percent < 0 ? null : percent / 100f, state == PowerState.Charging);
    }

    internal static string Clipboard
    {
        get
        {
            var text = GetClipboardText();
            try { return Marshal.PtrToStringUTF8((nint)text) ?? ""; }
            finally { Free(text); }
        }
        set => SetClipboardText(value);
    }

    /// <summary>Makes a part of a page the window's icon. Only the thread that draws may set it.</summary>
    internal static void SetIcon(nint window, ReadOnlySpan<byte> page, int pageWidth, Engine.PixelRect part)
    {
        fixed (byte* first = page[((part.Y * pageWidth + part.X) * 4)..])
        {
            var surface = MakeSurface(first, part.Width, part.Height, 32, pageWidth * 4, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
            SetIcon(window, surface);
            FreeSurface(surface);
        }
    }

    /// <summary>The user's language by its two letters; null if the system names none.</summary>
    internal static string? Language
    {
        get
        {
            // A list of pairs, language and country. It is read once, so its few bytes are never freed.
            var locales = GetPreferredLocales();
            return locales == null ? null : Marshal.PtrToStringUTF8((nint)(*locales));
        }
    }

    /// <summary>May be called again: the library counts. False if nothing can show a picture.</summary>
    internal static bool InitVideo()
    {
        // Otherwise a Windows desktop that shows everything larger blows up a small picture.
        SetHint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        return InitSubSystem(0x20) == 0;
    }

    /// <summary>
    /// A plain box that stands alone, until it is closed. On Linux it is as wide as its longest line, even beyond the screen: so each part of
    /// the text has its own.
    /// </summary>
    internal static void ShowError(string text) =>
        ShowMessage(0x10, "Lantern March", text.Replace(". ", ".\n").Replace(": ", ":\n"), 0);

    /// <summary>
    /// The name of the video driver, such as "x11". Where there is no screen, the library still takes one, and draws unseen.
    /// </summary>
    internal static string VideoDriver => Marshal.PtrToStringUTF8((nint)GetCurrentVideoDriver()) ?? "";

    internal static float DotsPerInch
    {
        get
        {
            float dots;
            return GetDisplayDpi(0, &dots, null, null) == 0 && dots > 0 ? dots : 96;
        }
    }

    /// <summary>The part of the screen that no task bar covers.</summary>
    internal static Engine.PixelRect FreeScreen
    {
        get
        {
            Engine.PixelRect area;
            GetFreeBounds(0, &area);
            // Of several screens, some desktops only tell what is free of another one.
            if (area.Width == 0) GetBounds(0, &area);
            return area;
        }
    }

    /// <summary>
    /// The maker of the graphics card, and the width of the largest texture that it takes. Only the thread that draws may ask.
    /// </summary>
    internal static (string Maker, int LargestTexture) GetGraphics()
    {
        int width;
        ((delegate* unmanaged<uint, int*, void>)FindDrawingCall("glGetIntegerv"))(0x0D33, &width);
        var maker = ((delegate* unmanaged<uint, byte*>)FindDrawingCall("glGetString"))(0x1F00);
        return (Marshal.PtrToStringUTF8((nint)maker) ?? "", width);
    }

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    // The same file that the framework loads.
    internal static nint Find(string name, Assembly assembly, DllImportSearchPath? path) => name != Library ? 0 : NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0", assembly, path);
}
