/*
 * Works out a hunter's stats from his table row, his own bonuses and those of his team. Sum drives
 * it: it fetches the row, the team's stats, the fever state and the penalty, and hands the results
 * to SetStrength and SetOthers. Stat bonuses come from GetBonus, and the three Calculate methods
 * differ in how they apply them: together with growth by level, as a plain sum, or in hundredths.
 */
using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>A hunter of the player's team on the march.</summary>
public class Stat_Battle_Hunter : Stat_Battle
{
    protected override void Sum()
    {
        var row = owner.Row;
        // The owner must be in a TeamStage: with another kind of team the cast throws.
        var team = ((TeamStage)owner.team!).teamStat;
        var isBlazing = Logic_Fever.In.GetState() == Logic_Fever.FeverState.Using;
        var (feverAtk, feverMov) = isBlazing ? (Logic_Fever.GetFeverAtk(), Logic_Fever.GetFeverMovSpd()) : (1, 1);
        var penalty = _GetPenaltyRaito();

        // Fever multiplies attack here and movement speed below, while the penalty touches only
        // these three. An attack of 200 with fever 2 and penalty 0.5 stays 200.
        SetStrength(
            CalculateADH(row.atk, ATK, TEAM_ATK, team) * feverAtk * penalty,
            CalculateADH(row.def, DEF, TEAM_DEF, team) * penalty,
            CalculateADH(row.hp, MAXHP, TEAM_HP, team) * penalty);
        SetOthers(
            CalculateETC(row.def_pen, DEF_PEN, TEAM_DEF_PEN, team),
            CalculateETC(row.crit_rat, CRIT_RATE, TEAM_CRIT_RATE, team),
            CalculateETC(row.crit_dmg, CRIT_DMG, TEAM_CRIT_DMG, team),
            CalculateETC(row.acc_rat, ACCURACY, TEAM_ACC, team),
            CalculateETC(row.dod_rat, DODGE, TEAM_DODGE, team),
            CalculateMovSpd(row.mov_spd, MOV_SPD, TEAM_MOV_SPD, team) * feverMov,
            CalculateETC(row.atk_spd, ATK_SPD, TEAM_ATK_SPD, team),
            row.atk_rng);
    }

    /// <summary>A factor below 1 in a hell where the hunter is weaker.</summary>
    protected virtual float _GetPenaltyRaito() => Tables.Themes.GetPenaltyRatio(UserData.UserDataMan.data.stageInfo.theme, owner.actorID);

    /// <summary>Attack, defence or health, raised by bonuses and levels.</summary>
    protected virtual BigNum CalculateADH(BigNum statBase, STAT statPersonal, STAT statTeam, StatTeam team)
    {
        var levels = owner.data.baseHandler!.actorData;
        // Bonus levels count like his own: level 10 with 3 and 2 more goes into Raise as 15. samLv
        // is passed apart and gets none of them.
        var soulLv = levels.lv + team.stats.GetWhole(TEAM_LV_UP) + team.stats.GetWhole(HIDE_LV);
        return HunterGrowth.Raise(statBase, GetBonus(statPersonal, statTeam, team), soulLv, levels.samLv);
    }

    /// <summary>Bonuses are added to these stats, they don't multiply them.</summary>
    double CalculateETC(double statBase, STAT statPersonal, STAT statTeam, StatTeam team) =>
        (statBase + GetBonus(statPersonal, statTeam, team)).ToDouble();

    /// <summary>A bonus of 100 percent adds one unit a second.</summary>
    double CalculateMovSpd(double statBase, STAT statPersonal, STAT statTeam, StatTeam team) =>
        statBase + GetBonus(statPersonal, statTeam, team).ToDouble() * 0.01;

    /// <summary>
    /// Weapons 10, team 5 and skills 20 make 35. Both handlers must be set before Sum runs.
    /// </summary>
    protected BigNum GetBonus(STAT statPersonal, STAT statTeam, StatTeam team) =>
        owner.data.weaponHandler!.stats[statPersonal] + team[statTeam] + owner.data.skillHandler!.stats[statPersonal];
}
