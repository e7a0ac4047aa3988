using System.Text.Json;

namespace LanternMarch.UserData;

/// <summary>
/// Everything that the backend keeps about one player. The game holds one such record and the backend its own; no
/// section knows which it belongs to.
/// </summary>
public sealed class UserDataCore
{
    /// <summary>The version of the stored form.</summary>
    public const string VERSION = "20201109-00";

    /// <summary>The sections by their keys, in the order in which <see cref="ForEachData(Action{IUserData})"/> visits them.</summary>
    readonly OrderedDictionary<string, IUserData> dic;

    public UserDataCore() => dic = new()
    {
        [nameof(teamInfo)] = teamInfo,
        [nameof(hunters)] = hunters,
        [nameof(skills)] = skills,
        [nameof(quests)] = quests,
        [nameof(playInfo)] = playInfo,
        [nameof(stageInfo)] = stageInfo,
        [nameof(tickets)] = tickets,
        [nameof(asset)] = asset,
        [nameof(bigset)] = bigset,
        [nameof(altars)] = altars,
        [nameof(hellBuff)] = hellBuff,
        [nameof(dungeon)] = dungeon,
        [nameof(shopInfo)] = shopInfo,
        [nameof(tasset)] = tasset,
        [nameof(gifts)] = gifts,
        [nameof(weapons)] = weapons,
        [nameof(boxes)] = boxes,
        [nameof(wPresets)] = wPresets,
        [nameof(hPresets)] = hPresets,
    };

    public TeamInfo teamInfo { get; } = new();
    public Hunters hunters { get; } = new();
    public Skills skills { get; } = [];
    public Quests quests { get; } = [];
    public PlayInfo playInfo { get; } = new();
    public StageInfo stageInfo { get; } = new();
    public Tickets tickets { get; } = [];
    public Asset asset { get; } = [];
    public Bigset bigset { get; } = [];
    public Altars altars { get; } = [];
    public HellBuff hellBuff { get; } = [];
    public Dungeon dungeon { get; } = new();
    public ShopInfo shopInfo { get; } = new();
    public TAsset tasset { get; } = [];
    public Gifts gifts { get; } = [];
    public Weapons weapons { get; } = [];
    public Boxes boxes { get; } = [];
    public WPresets wPresets { get; } = [];
    public HPresets hPresets { get; } = [];

    public IUserData this[string key] => dic[key];

    public void ForEachData(Action<IUserData> proc) => ForEachData((_, section) => proc(section));

    public void ForEachData(Action<string, IUserData> proc)
    {
        foreach (var (key, section) in dic)
            proc(key, section);
    }

    public void InitDatas() => ForEachData(section => section.Init());
    public void SetStartData() => ForEachData(section => section.SetStartData());
    public void SetEmptyData() => ForEachData(section => section.SetEmptyData());

    /// <summary>Holds the same as the other record from now on, and shares nothing with it.</summary>
    public void Copy(UserDataCore other) => Import(other.Export());

    /// <inheritdoc cref="Copy"/>
    public void Import(UserDataCore other) => Copy(other);

    /// <summary>Takes over the sections that the backend sent. One that is unknown or damaged is refused with all others.</summary>
    public void Import(IEnumerable<KeyValuePair<string, JsonElement>> db)
    {
        foreach (var (section, data) in db.Select(Read).ToList())
            section.Copy(data);
    }

    (IUserData section, IUserData data) Read(KeyValuePair<string, JsonElement> sent)
    {
        if (!dic.TryGetValue(sent.Key, out var section))
            throw new JsonException($"The player's record has no section \"{sent.Key}\".");
        try
        {
            return (section, (IUserData)RecordJson.Read(sent.Value, section.GetType()));
        }
        catch (JsonException e)
        {
            throw new JsonException($"The section \"{sent.Key}\" of the player's record is damaged: {e.Message}", e);
        }
    }

    /// <summary>The record in the form that <see cref="Import"/> takes.</summary>
    public Dictionary<string, JsonElement> Export() => dic.ToDictionary(
        entry => entry.Key,
        entry => JsonSerializer.SerializeToElement(entry.Value, entry.Value.GetType(), RecordJson.options));
}
