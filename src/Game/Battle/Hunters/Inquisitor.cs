namespace LanternMarch.Battle;

public sealed class Inquisitor : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": WeakenAll(); return true;
            case "act_skill_02_hit_01": Hammer(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Takes levels from all foes until the fight ends: from their defence, or from their attack.</summary>
    void WeakenAll()
    {
        StageMan.In.finder.FindActorsWithTags(this, battle.targetTag, false, false, ai.tempTargets);
        if (ai.tempTargets.Count == 0)
        {
            Aim(null);
            return;
        }
        var kind = Rands.Range(0, 1) == 0 ? BUFF.E_Def_Lv_Down : BUFF.E_Atk_Lv_Down;
        var levels = (int)GetPower();
        foreach (var foe in ai.tempTargets) BuffMan.In.SetBuff(this, foe, kind, BUFF_TAG.STAGEREMOVE, 9999, levels, levels, 0);
        ai.step.AddStepUsedCount();
    }

    /// <summary>Throws the nearest one back and stuns him: here buffTime is the distance, and buffValue the stun's seconds.</summary>
    void Hammer()
    {
        StrikeAhead(height: 2);
        if (FindNearest() is not { } target) return;
        if (target.battle.status.IsCCApplicable())
            BuffMan.In.SetBuff(this, target, BUFF.KnockStun, BUFF_TAG.Control, 2.5f, Action.buffTime, AwayFrom(target), Action.buffValue);
        ShakeCamera();
    }
}
