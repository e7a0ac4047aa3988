using LanternMarch.DirizuroCommon;
using static LanternMarch.Constant.CAPACITY;

namespace LanternMarch.Battle;

/// <summary>Gives buffs to actors, and counts their time down.</summary>
public sealed class BuffMan : MonoSingleton<BuffMan>
{
    readonly List<BuffBase> _allBuffs = new(BUFF_TOTAL_MAX_COUNT), passing = new(BUFF_TOTAL_MAX_COUNT);
    readonly List<BuffBase> spent = new(BUFF_TOTAL_MAX_COUNT), idle = new(BUFF_TOTAL_MAX_COUNT);

    protected override void OnEnable() => this.Hear(Constant.EVENT.STAGE_END, EndBattle);

    protected override void Update()
    {
        passing.AddRange(_allBuffs);
        foreach (var buff in passing)
            if (buff.isOn) buff.DoUpdate();
        passing.Clear();
        // No code still works with a buff that ended in this frame: its object may be used again.
        idle.AddRange(spent);
        spent.Clear();
    }

    void EndBattle()
    {
        foreach (var buff in _allBuffs.ToArray())
            if (buff.isOn) buff._OnBattleEnd();
    }

    /// <summary>
    /// Gives the buff, new or refreshed. Null if the target can't have any: he takes no part in the fight, or has fallen.
    /// </summary>
    public BuffBase? SetBuff(Actor? user, Actor target, BUFF kind, BUFF_TAG tags, float duration, float floatValue, int intValue,
        float addtionalValue)
    {
        var status = target.battle.status;
        if (!status.isBattleObject || !status.IsActivity()) return null;
        var buffs = target.battle.buff;
        if ((tags & BUFF_TAG.CC) != 0)
        {
            buffs.RemoveBuffsWithTag(BUFF_TAG.CC);
            Broadcaster<Actor>.SendEvent(Constant.EVENT.ACTOR_CC_ON, target);
        }
        if (buffs.GetBuff(kind) is { } existing)
        {
            existing.Refresh(duration);
            return existing;
        }
        if (_AddFactory(kind) is not { } buff) return null;
        buff.InitBuff(user, target, kind, tags, duration, 1, floatValue, intValue, addtionalValue);
        buffs.AddBuff(buff);
        _allBuffs.Add(buff);
        buff.SetAction();
        buffs.RefreshBuffUI();
        return buff;
    }

    public void RemoveBuff(BuffBase buff)
    {
        if (!buff.isOn) return;
        RemoveBuffFromActor(buff);
        buff.owner.battle.buff.RemoveBuff(buff);
    }

    /// <summary>Leaves the owner's own list to the caller.</summary>
    public void RemoveBuffFromActor(BuffBase buff)
    {
        if (!buff.isOn) return;
        buff.isOn = false;
        _allBuffs.Remove(buff);
        spent.Add(buff);
        if ((buff.tags & BUFF_TAG.CC) != 0) Broadcaster<Actor>.SendEvent(Constant.EVENT.ACTOR_CC_OFF, buff.owner);
    }

    BuffBase? _AddFactory(BUFF kind)
    {
        switch (kind)
        {
            case >= BUFF.Atk_Up and <= BUFF.E_Hp_Lv_Down: return Take<Buff_Stat>();
            case >= BUFF.DamageReduce and <= BUFF.DotDamage: return Take<Buff_Effect>();
            case BUFF.Stun: return Take<Buff_Stun>();
            case BUFF.KnockBack: return Take<Buff_Knockback>();
            case BUFF.KnockStun: return Take<Buff_KnockStun>();
            default:
                LogEx.E(Log.Battle, "Wrong buff kind {0}", kind);
                return null;
        }
    }

    T Take<T>() where T : BuffBase, new()
    {
        for (var i = idle.Count - 1; i >= 0; i--)
        {
            if (idle[i] is not T buff) continue;
            idle.RemoveAt(i);
            return buff;
        }
        return new T();
    }
}
