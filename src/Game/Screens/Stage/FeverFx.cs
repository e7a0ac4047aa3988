namespace LanternMarch.UIData;

/// <summary>The hunter who has his say as the Blaze is lit.</summary>
public sealed partial class FeverFx
{
    public sealed record OpenData(string hunterID);
}
