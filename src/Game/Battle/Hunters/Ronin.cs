/*
 * One skill sends a dragon shot straight on, the other fires up to five cuts at the nearest foe.
 */
namespace LanternMarch.Battle;

public sealed class Ronin : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "fire_skill_01_hit_01": SendTheDragon(); return true;
            case "fire_skill_02_hit_01" or "fire_skill_02_hit_02" or "fire_skill_02_hit_03" or "fire_skill_02_hit_04" or "fire_skill_02_hit_05":
                Cut();
                return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Sent with his whole attack: <see cref="DragonShotBullet"/> takes the skill's percentage of each hit.</summary>
    void SendTheDragon()
    {
        ShootAhead(battle.stat.stat[STAT.ATK], ShotPoint);
        ShakeCamera();
    }

    void Cut()
    {
        // Each cut searches anew, so when one foe falls the next cut can go to another.
        if (FindNearest() is { } target) Shoot(GetSkillDamage(), target, ShotPoint);
    }
}
