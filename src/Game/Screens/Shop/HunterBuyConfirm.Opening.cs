namespace LanternMarch.UIData;

public sealed partial class HunterBuyConfirm
{
    /// <summary>The hunter to be introduced.</summary>
    public sealed record GetDataSet(string hunterID);
}
