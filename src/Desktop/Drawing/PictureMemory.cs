using System.Runtime.InteropServices;

namespace LanternMarch.Desktop;

/// <summary>
/// A renderer in software takes megabytes for each picture. The C library on Linux would give them back to the system every time, and
/// getting them anew costs a fifth of the drawing.
/// </summary>
static class PictureMemory
{
    const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>The library allows no larger blocks than this among what it keeps.</summary>
    const int LargestBlock = 32 << 20;

    public static unsafe void Keep()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var mallopt)) return;
        var set = (delegate* unmanaged<int, int, int>)mallopt;
        set(MapThreshold, LargestBlock);
        set(TrimThreshold, 4 * LargestBlock);
    }
}
