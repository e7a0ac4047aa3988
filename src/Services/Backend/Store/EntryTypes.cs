using System.Collections.Frozen;
using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>
/// The types of those entries without which a player can't go on. They are tried as the store opens, so that a damaged entry is found then.
/// </summary>
static class EntryTypes
{
    static readonly FrozenDictionary<string, Type> sections = FindSections();

    /// <summary>Fails with a <see cref="JsonException"/>.</summary>
    internal static void Check(string path, string json)
    {
        var value = JsonElement.Parse(json);
        if (Of(path.Split('/')) is { } type) RecordJson.Read(value, type);
    }

    static FrozenDictionary<string, Type> FindSections()
    {
        var found = new Dictionary<string, Type>();
        new UserDataCore().ForEachData((key, section) => found.Add(key, section.GetType()));
        return found.ToFrozenDictionary();
    }

    static Type? Of(string[] path) => path switch
    {
        ["documents", "user", _] => typeof(FunctionCall.AccountData),
        ["documents", "mails", _] => typeof(Mails),
        ["documents", "absence", _] => typeof(ClaimOff.Paid),
        ["documents", "pvp", _] => typeof(DuelWeek),
        ["documents", "leagues" or "ranks", _, "players", _] => typeof(LeagueRow),
        ["documents", var section, _] => sections.GetValueOrDefault(section),
        ["realtime", "ts", ..] => typeof(long),
        ["signin", "present" or "guest"] => typeof(string),
        ["signin", "users", _] => typeof(Dictionary<string, string>),
        _ => null,
    };
}
