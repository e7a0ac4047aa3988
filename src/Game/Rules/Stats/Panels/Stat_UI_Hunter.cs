/*
 * Refills the weapon and skill sums for one hunter before the base class calls Find for each row,
 * because a subclass's Find may read those sums.
 */
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>A panel that counts what one hunter owns.</summary>
public abstract class Stat_UI_Hunter(UserDataCore record, UISTAT kind) : Stat_UI(kind)
{
    protected readonly UserDataCore record = record;
    protected readonly Stat_Weapon weapon = new(record);
    protected readonly Stat_Skill skill = new(record);

    public override void CalculateStat(string actorID = "")
    {
        weapon.CalculateEquipStat(actorID);
        skill.CalculateSkillStat(actorID);
        base.CalculateStat(actorID);
    }
}
