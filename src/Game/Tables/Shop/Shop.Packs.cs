using System.Globalization;
using LanternMarch.UserData;

namespace LanternMarch.Tables;

// The codes in a category stand right behind its section's name and a dot, two characters each: hunter.DK, helldom.0210.
public sealed partial class Shop
{
    /// <summary>The packs of one hunter: those for players who own the hunter already, or the others.</summary>
    public static List<Data> GetHunters(string hunter, bool isOwn) =>
        [.. GetDatas(ShopKind.hunter).Where(pack => GetHunterFromHunterPack(pack) == hunter && IsContainHunter(pack) != isOwn)];

    public static string GetHunterFromHunterPack(Data data) => GetHunterFromCategory(data, ShopKind.hunter);

    /// <summary>Empty for a code of no hunter.</summary>
    public static string GetHunterFromCategory(Data data, ShopKind kind) => Hunters.ToHunterId(GetCode(data, kind, 0).ToUpperInvariant());

    /// <summary>
    /// What a product is called. The rows of a hunter's goods leave out whose they are: "joins the march", "weapon case".
    /// </summary>
    public static string GetName(Data data, string between = " ")
    {
        var name = StringTools.ToLang(data.nameLangId);
        return GetHunter(data) is { } hunter ? $"{StringTools.ToLang(Actor.Get(hunter)!.nameLangID)}{between}{name}" : name;
    }

    /// <summary>The hunter that a product is made for; null if it is for no single one.</summary>
    public static string? GetHunter(Data data)
    {
        var kind = GetKind(data.id);
        return kind is ShopKind.hunter or ShopKind.coin && GetHunterFromCategory(data, kind) is not "" and var hunter ? hunter : null;
    }

    public static bool IsContainHunter(Data data) => !data.category.Contains("own");
    public static bool IsSinglePack(Data data) => data.category.Contains("single");

    public static Data? GetDataAlivePack(int Num)
    {
        foreach (var pack in GetDatas(ShopKind.alive))
            if (GetNumAlivePackData(pack) == Num) return pack;
        LogEx.E(Log.to, "NoMatching AlivePack {0}", Num);
        return null;
    }

    public static int GetNumAlivePackData(Data data) => GetNumber(data, ShopKind.alive, 0);

    /// <summary>1 for a box of skull coins, 2 for one of jewels.</summary>
    public static int GetHellDomSlotType(Data data) => GetNumber(data, ShopKind.helldom, 0);

    /// <summary>How many boxes at once.</summary>
    public static int GetHellDomCountType(Data data) => GetNumber(data, ShopKind.helldom, 1);

    static int GetNumber(Data data, ShopKind kind, int place)
    {
        var code = GetCode(data, kind, place);
        if (int.TryParse(code, NumberStyles.None, CultureInfo.InvariantCulture, out var number)) return number;
        LogEx.E(Log.to, "GetHellDomSlotIdx ParseError " + code);
        return 0;
    }

    static string GetCode(Data data, ShopKind kind, int place)
    {
        var codes = data.category.AsSpan(Math.Min(data.category.Length, kind.ToString().Length + 1));
        return codes.Length >= place * 2 + 2 ? codes.Slice(place * 2, 2).ToString() : "";
    }
}
