using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>All buffs on one actor, good and bad.</summary>
public sealed class Buff(Actor owner)
{
    public List<BuffBase> buffs { get; } = new(Constant.CAPACITY.BUFF_MAX_COUNT);
    public Actor owner { get; } = owner;

    public BuffBase? GetBuff(BUFF kind)
    {
        foreach (var buff in buffs)
            if (buff.kind == kind) return buff;
        return null;
    }

    public BuffBase? GetBuff(BuffBase buf) => buffs.Contains(buf) ? buf : null;

    public bool HasCC()
    {
        foreach (var buff in buffs)
            if ((buff.tags & BUFF_TAG.CC) != 0) return true;
        return false;
    }

    public void AddBuff(BuffBase buff) => buffs.Add(buff);

    public void RemoveBuff(BuffBase buff)
    {
        buffs.Remove(buff);
        RefreshBuffUI();
    }

    /// <summary>Ends each of them, which undoes what it did.</summary>
    public void RemoveBuffsWithTag(BUFF_TAG tag)
    {
        for (var i = 0; i < buffs.Count;)
        {
            var buff = buffs[i];
            if ((buff.tags & tag) != 0) buff.RemoveBuff();
            if (i < buffs.Count && buffs[i] == buff) i++;
        }
    }

    /// <summary>Drops all without undoing what they did: the next fight begins with new stats.</summary>
    public void RemoveAllBuff()
    {
        foreach (var buff in buffs) BuffMan.In.RemoveBuffFromActor(buff);
        buffs.Clear();
        RefreshBuffUI();
    }

    public void RefreshBuffUI() => Broadcaster<Actor>.SendEvent(Constant.EVENT.REFRESH_UI_BUFF, owner);
}
