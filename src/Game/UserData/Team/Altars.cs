namespace LanternMarch.UserData;

/// <summary>The player's altars, each with its levels above the first and the sacrifices offered to it.</summary>
public class Altars : DicValUD<(int raised, int sacrifices)>
{
    /// <summary>0 for an altar without a sacrifice.</summary>
    public int GetAltarLv(string id) => TryGetValue(id, out var altar) ? altar.raised + 1 : 0;

    public int GetSacrificeCount(string id) => Get(id).sacrifices;

    public override (int raised, int sacrifices) AddVal(string key, (int raised, int sacrifices) value)
    {
        var (raised, sacrifices) = Get(key);
        return Set(key, (raised + value.raised, sacrifices + value.sacrifices));
    }

    public override (int raised, int sacrifices) SubVal(string key, (int raised, int sacrifices) value) =>
        AddVal(key, (-value.raised, -value.sacrifices));

    /// <summary>The first sacrifice raises the altar to level 1.</summary>
    public void AddSacrifice(string id, int count) => AddVal(id, (0, count));

    public void AltarLvUp(string id, int count) => AddVal(id, (count, 0));

    /// <summary>Each altar's levels above the first.</summary>
    public DicInt ExportAltars() => new(this.Select(altar => KeyValuePair.Create(altar.Key, altar.Value.raised)));

    /// <summary>Raises altars without their price, to try things out.</summary>
    public void InputDummyAltars(IEnumerable<GD.Altar> inputs)
    {
        foreach (var altar in inputs)
            AddVal(altar.id, (altar.lv, altar.lv));
    }

    public List<GD.Altar> GetAltarDatas() => [.. Keys.Select(id => new GD.Altar(id, GetAltarLv(id)))];
}
