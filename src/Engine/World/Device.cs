namespace LanternMarch.Engine;

/// <summary>The machine around a game, as far as the game may use it. Without a host, nothing of it is there.</summary>
public class Device
{
    static readonly WorldLocal<Device> current = new(static () => new Device());

    public static Device Current { get => current.Value; set => current.Value = value; }

    /// <summary>From 0 to 1; null without a battery.</summary>
    public virtual float? BatteryLevel => null;

    public virtual bool IsCharging => false;
    public virtual string Clipboard { get; set; } = "";
    public virtual DeviceFacts Facts => new();

    /// <summary>Saves the next picture of the window as a PNG file.</summary>
    public virtual void SavePicture(string path) { }

    /// <summary>Opens an address with whatever the user has for it.</summary>
    public virtual void OpenAddress(string url) { }
}

/// <summary>What a report says of the machine. Memory counts in megabytes; 0 and empty texts stand for unknown.</summary>
public sealed record DeviceFacts
{
    public string Model { get; init; } = "";
    public string Name { get; init; } = "";
    public string Kind { get; init; } = "Unknown";
    public string System { get; init; } = "";
    public long Memory { get; init; }
    public int Processors { get; init; }
    public string Processor { get; init; } = "";
    public int ScreenWidth { get; init; }
    public int ScreenHeight { get; init; }
    public float DotsPerInch { get; init; }
    public bool IsFullScreen { get; init; }
    public string GraphicsCard { get; init; } = "";
    public string GraphicsMaker { get; init; } = "";
    public int LargestTexture { get; init; }

    /// <summary>Bytes that textures take now.</summary>
    public long TextureMemory { get; init; }
}
