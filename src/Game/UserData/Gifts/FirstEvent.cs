using LanternMarch.UserData;

namespace LanternMarch.Gift;

/// <summary>A gift that comes once, with an event.</summary>
public sealed class FirstEvent : Data
{
    /// <summary>Null before the claim.</summary>
    public static FirstEvent? GetCurrent(Gifts gifts, string id) => gifts.ConvData<FirstEvent>(id);

    public static bool IsClaimable(Gifts gifts, string id) => !gifts.ContainsKey(id);

    /// <summary>Gives the item box to open, which is called like the event; empty if it was claimed before.</summary>
    public static string Claim(Gifts gifts, long now, string id) => gifts.TryAdd(id, new FirstEvent { created = now }) ? id : "";
}
