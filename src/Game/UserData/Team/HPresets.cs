namespace LanternMarch.UserData;

/// <summary>Which hunters march: for each hell, for duels and for the dungeon.</summary>
public class HPresets : DicTUD<List<string>>
{
    public enum Kind { dosan = 0, hanbing = 1, gumsu = 2, hwatang = 3, pungdo = 4, pvp = 100, dun = 200 }

    /// <summary>Null if none is set.</summary>
    public List<string>? GetPreset(Kind kind) => GetPreset(kind.ToString());
    public List<string>? GetPreset(string setId) => Get(setId);

    public List<string> SetPreset(Kind kind, IEnumerable<string> reqHunters) => SetPreset(kind.ToString(), reqHunters);
    public List<string> SetPreset(string setId, IEnumerable<string> reqHunters) => Set(setId, [.. reqHunters]);

    public List<string> SetDefaultPreset(Kind kind) => SetPreset(kind, kind is Kind.pvp or Kind.dun
        ? Hunters.CollectInitHunters(combatOnly: true)
        : Hunters.CollectIntroHunters());

    public bool IsHunterInPreset(Kind kind, string hunterId) => GetPreset(kind)?.Contains(hunterId) ?? false;

    public override void Init()
    {
        Clear();
        SetDefaultPreset(Kind.dosan);
        SetDefaultPreset(Kind.pvp);
        SetDefaultPreset(Kind.dun);
    }

    public override void SetStartData() => Init();
}
