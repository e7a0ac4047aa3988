/*
 * Holds amounts by key; Init removes the entries, while start and empty data alike set five
 * currencies to zero.
 */
namespace LanternMarch.UserData;

/// <summary>The currencies that grow without end.</summary>
public class Bigset : DicBig, IUserData
{
    public void Copy(IUserData data) => Set((DicBig)data);
    public void Init() => Clear();
    public void SetStartData() => (essence, stone, stoneCw, teamCoin, hellCoin) = (0, 0, 0, 0, 0);
    public void SetEmptyData() => SetStartData();
}
