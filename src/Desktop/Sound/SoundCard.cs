using System.Runtime.InteropServices;

namespace LanternMarch.Desktop;

/// <summary>
/// The few calls of the sound library that the framework keeps to itself. Without them, sounds play on unheard when somebody unplugs his
/// headphones.
/// </summary>
static unsafe partial class SoundCard
{
    const string Library = "openal";
    const int Connected = 0x313;

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint GetContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint GetCard(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void Ask(nint card, int what, int count, int* answer);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial void* FindCall(nint card, string name);

    /// <summary>False once the card that we play on is unplugged.</summary>
    internal static bool IsThere
    {
        get
        {
            int answer;
            Ask(GetCard(GetContext()), Connected, 1, &answer);
            return answer != 0;
        }
    }

    /// <summary>Lets everything play on with the card that the system now prefers. False if there is none.</summary>
    internal static bool Replace()
    {
        var card = GetCard(GetContext());
        return ((delegate* unmanaged<nint, byte*, int*, byte>)FindCall(card, "alcReopenDeviceSOFT"))(card, null, null) != 0;
    }
}
