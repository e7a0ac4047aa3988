/*
 * Hold what a team owns, one container for each kind, behind IContainer. SetDatas replaces the
 * whole content, while Change swaps or adds a single entry. KeyedContainer keeps one entry for
 * each id, but EmblemContainer is a plain list in which repeats stay.
 */
using LanternMarch.Tables;

namespace LanternMarch;

public sealed class ActorContainer : KeyedContainer<GD.Actor>;
public sealed class WeaponContainer : KeyedContainer<GD.Weapon>;
public sealed class AltarContainer : KeyedContainer<GD.Altar>;
public sealed class HellBuffContainer : KeyedContainer<GD.HellBuff>;

public sealed class SkillContainer : KeyedContainer<GD.Skill>
{
    public List<GD.Skill> GetSkillDatas(string actorID) => [.. Owned.Where(skill => Skill.Get(skill.id)?.hunterID == actorID)];
}

public sealed class EmblemContainer : IContainer
{
    readonly List<GD.Emblem> emblems = [];

    public void SetDatas(IEnumerable<GD.GameData> datas)
    {
        emblems.Clear();
        emblems.AddRange(datas.Cast<GD.Emblem>());
    }

    public IReadOnlyList<GD.GameData> GetDatas() => emblems;
}

public abstract class KeyedContainer<T> : IContainer where T : GD.GameData
{
    readonly Dictionary<string, T> owned = [];

    protected IEnumerable<T> Owned => owned.Values;

    public void SetDatas(IEnumerable<GD.GameData> datas)
    {
        owned.Clear();
        // A damaged record may name a thing twice. It counts once then, instead of keeping the player out.
        foreach (var data in datas) owned[data.id] = (T)data;
    }

    public void Change(T data) => owned[data.id] = data;

    /// <summary>
    /// The list must be a List of T: TeamData.GetDatas casts it back to IReadOnlyList of T, which
    /// would fail for a list of the base type.
    /// </summary>
    public IReadOnlyList<GD.GameData> GetDatas() => owned.Values.ToList();
}
