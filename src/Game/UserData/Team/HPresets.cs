/*
 * Stores lists of hunter ids by string key. The overloads that take a Kind pass its name on as
 * that key. Init fills three of the teams, and ids are checked once the section is read from JSON.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternMarch.UserData;

/// <summary>Which hunters march: for each hell, for duels and for the dungeon.</summary>
public class HPresets : DicTUD<List<string>>, IJsonOnDeserialized
{
    /// <summary>
    /// The names are the stored keys, so renaming one orphans the teams saved under it.
    /// </summary>
    public enum Kind { dosan = 0, hanbing = 1, gumsu = 2, hwatang = 3, pungdo = 4, pvp = 100, dun = 200 }

    /// <summary>Null if none is set.</summary>
    public List<string>? GetPreset(Kind kind) => GetPreset(kind.ToString());
    public List<string>? GetPreset(string setId) => Get(setId);

    public List<string> SetPreset(Kind kind, IEnumerable<string> reqHunters) => SetPreset(kind.ToString(), reqHunters);
    /// <summary>
    /// Copies the ids, so the caller's list stays separate.
    /// </summary>
    public List<string> SetPreset(string setId, IEnumerable<string> reqHunters) => Set(setId, [.. reqHunters]);

    public List<string> SetDefaultPreset(Kind kind) => SetPreset(kind, kind is Kind.pvp or Kind.dun
        ? Hunters.CollectInitHunters(combatOnly: true)
        : Hunters.CollectIntroHunters());

    public bool IsHunterInPreset(Kind kind, string hunterId) => GetPreset(kind)?.Contains(hunterId) ?? false;

    void IJsonOnDeserialized.OnDeserialized()
    {
        foreach (var hunter in Values.SelectMany(team => team))
            if (!Hunters.attrs.ContainsKey(hunter)) throw new JsonException($"There is no hunter '{hunter}'.");
    }

    /// <summary>
    /// The other hells get no entry, so GetPreset gives null for them until one is set.
    /// </summary>
    public override void Init()
    {
        Clear();
        SetDefaultPreset(Kind.dosan);
        SetDefaultPreset(Kind.pvp);
        SetDefaultPreset(Kind.dun);
    }

    public override void SetStartData() => Init();
}
