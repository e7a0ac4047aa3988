namespace LanternMarch.Tables;

/// <summary>Every box, as a recipe: opening one draws what lies in it.</summary>
public sealed partial class ItemBox : TableBase<ItemBox, ItemBox.DataSet>
{
    const string StageBox = "00", NormalWeaponBox = "01";

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    /// <summary>What could be drawn, and how likely that is in a thousand.</summary>
    public readonly record struct RateInfo(string name, int count, int rate, Sprite? picture);

    /// <summary>Fails for an id that is no box.</summary>
    public static Data Get(string itemID) => Db.data.TryGetValue(itemID, out var box)
        ? box
        : throw new KeyNotFoundException($"There is no box \"{itemID}\".");

    public static void SortBoxListWithPrority(List<string> boxes) => boxes.Sort((a, b) => GetOrder(a).CompareTo(GetOrder(b)));

    public static bool IsStageBox(string id) => Get(id).GetBoxInfo()?.kind == StageBox;

    /// <summary>The usual weapon box of the same grade.</summary>
    public static Data GetNormalWeaponBoxData(string id) => Get(StageBox + NormalWeaponBox + Get(id).GetBoxInfo()?.grade);

    /// <summary>Whose weapons alone a box holds; null for one that is for everybody.</summary>
    public static string? GetHunter(string id) => Get(id).GetItem<WeaponRand>(0)?.hunters is [var only] ? only : null;

    /// <summary>The box's name. Where it holds the weapons of one hunter alone, the hunter's name stands before it.</summary>
    public static string GetName(string id)
    {
        var name = StringTools.ToLang(Get(id).GetDesc(0)!.nameID);
        return GetHunter(id) is { } hunter
            ? $"{StringTools.ToLang(Actor.Get(hunter)!.nameLangID)} {char.ToLowerInvariant(name[0])}{name[1..]}"
            : name;
    }

    public static string GetBoxSpriteName(string id) => Get(id).GetBoxSpriteName();

    /// <summary>How a box looks on the field; the type "_Open" is the opened one.</summary>
    public static string GetFieldBoxSpriteName(string boxID, string type) => GetNormalWeaponBoxData(boxID).GetBoxSpriteName() + type;

    /// <summary>The tag on a stage box that holds something special, null for others.</summary>
    public static string? GetBoxHunterPositionTagSpriteName(string boxID) =>
        Get(boxID).GetBoxInfo() is { kind: StageBox, type: not NormalWeaponBox } ? Get(boxID).GetDesc(1)?.sprite : null;

    public static Sprite? GetBoxSprite(string id) => DynamicResourceManager.GetItemBoxSprite(GetBoxSpriteName(id));

    public static Sprite? GetFieldBoxSprite(string boxID, string type) =>
        DynamicResourceManager.GetItemBoxSprite(GetFieldBoxSpriteName(boxID, type));

    public static Sprite? GetBoxHunterPositionTagSprite(string boxID) =>
        GetBoxHunterPositionTagSpriteName(boxID) is { } name ? DynamicResourceManager.GetItemBoxSprite(name) : null;

    public static List<RateInfo> GetRandPickRatio(string id)
    {
        if (Get(id).GetRandPickInfo() is not { } pick) return [];
        return [.. pick.ids.Select((what, i) =>
            new RateInfo(RandPick.GetName(what), pick.counts[i], pick.rates[i], RandPick.GetPicture(what)))];
    }

    /// <summary>Names the sections of the record that opening the box can change.</summary>
    public static void GetRefUserDatas(ISet<string> refs, string itemId, bool fromBoxes)
    {
        foreach (var entry in Get(itemId).Values.SelectMany(list => list)) entry.AddRefUserDatas(refs);
        if (fromBoxes) refs.UnionWith(RewardBox.GetSections(RewardBox.Kind.box));
    }

    /// <summary>The grade that a box's frame shows; 1 for boxes without a grade.</summary>
    public static int GetGrade(string id) => int.TryParse(Get(id).GetBoxInfo()?.grade, out var grade) ? grade : 1;

    static int GetOrder(string id) => Get(id).GetBoxInfo()?.order ?? 0;
}
