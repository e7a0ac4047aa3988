namespace LanternMarch.UserData;

/// <summary>The levels of the blessings that the player bought, by the ids of <see cref="PassivePack"/>.</summary>
public class HellBuff : DicIntUD
{
    /// <summary>The one blessing that a rebirth takes away.</summary>
    public const string HideLv = "hideLv";

    public int GetLv(string id) => Get(id);
    public void AddLv(string id, int amount) => AddVal(id, amount);
    public void ResetHideLv() => RemoveSafe(HideLv);

    public List<GD.HellBuff> GetPassiveDatas() => [.. this.Select(passive => new GD.HellBuff(passive.Key, passive.Value))];
}
