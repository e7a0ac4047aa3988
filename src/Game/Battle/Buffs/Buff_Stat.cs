namespace LanternMarch.Battle;

/// <summary>Changes the owner's stats, which add it in whenever they are calculated.</summary>
public sealed class Buff_Stat : BuffBase
{
    public override void SetAction() => Sum();

    public override void RemoveBuff()
    {
        floatValue = 0;
        Sum();
        base.RemoveBuff();
    }

    void Sum()
    {
        if (owner.battle.status.IsActivity()) owner.battle.stat.CalculateStat(false);
    }
}
