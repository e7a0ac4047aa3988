namespace LanternMarch.Battle;

/// <summary>Changes how the owner fights. Some are only marks, read by the skills that gave them.</summary>
public sealed class Buff_Effect : BuffBase
{
    public override void SetAction() => Set(true);

    public override void RemoveBuff()
    {
        Set(false);
        base.RemoveBuff();
    }

    void Set(bool isOn)
    {
        var status = owner.battle.status;
        switch (kind)
        {
            case BUFF.DamageReduce: status.isDamageReduceOn = isOn; break;
            case BUFF.Provoked: (status.isOnProvoked, status.provoker) = (isOn, isOn ? user : null); break;
            case BUFF.Warcry: status.isStepLock = isOn; break;
            case BUFF.Targeting or BUFF.DotDamage: break;
            default: LogEx.E(Log.Battle, "Wrong Buff Kind {0}", kind); break;
        }
    }
}
