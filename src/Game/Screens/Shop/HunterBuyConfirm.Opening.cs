namespace LanternMarch.UIData;

public sealed partial class HunterBuyConfirm
{
    /// <summary>Who is to be won.</summary>
    public sealed record GetDataSet(string hunterID);
}
