/*
 * Shows a hunter's values straight from his Actor row, so nothing from the player's record or team
 * enters them. The base class calls Find for each table row and stores what isn't null.
 */
using LanternMarch.Tables;

namespace LanternMarch.NStat;

/// <summary>A hunter's stats without levels, weapons, skills and team.</summary>
public sealed class Stat_UI_HunterBase() : Stat_UI(UISTAT.HunterBaseStat)
{
    protected override BigNum? Find(UIStat.Data row, string actorID)
    {
        // An unknown id leaves the figures of the previous call standing.
        if (Actor.Get(actorID) is not { } actor) return null;
        switch (row.statID)
        {
            case STAT.ATK: return actor.atk;
            case STAT.DEF: return actor.def;
            case STAT.MAXHP: return actor.hp;
            case STAT.DEF_PEN: return actor.def_pen;
            case STAT.DODGE: return actor.dod_rat;
            case STAT.ACCURACY: return actor.acc_rat;
            case STAT.CRIT_DMG: return actor.crit_dmg;
            case STAT.CRIT_RATE: return actor.crit_rat;
            case STAT.ATK_SPD: return actor.atk_spd;
            case STAT.MOV_SPD: return actor.mov_spd;
            default:
                // A stat that the table lists needs a case above, or its figure is never updated.
                LogEx.W(Log.to, "목록에 변동이 생겼나봅니다 stat - {0} uistatid {1}", row.statID, row.id);
                return null;
        }
    }
}
