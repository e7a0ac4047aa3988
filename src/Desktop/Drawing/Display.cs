namespace LanternMarch.Desktop;

static class Display
{
    /// <summary>Whether there is a screen. Without one the window library reports no error, and nobody sees what it draws.</summary>
    public static bool IsThere =>
        (!OperatingSystem.IsLinux() || HasServer) && Sdl.InitVideo() && Sdl.VideoDriver is not ("offscreen" or "dummy");

    static bool HasServer => Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 }
        || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };
}
