namespace LanternMarch.Content;

static class Templates
{
    /// <summary>Templates are named like their figures, shots and places, with a capital.</summary>
    public static string NameOf(string id) => char.ToUpperInvariant(id[0]) + id[1..];
}
