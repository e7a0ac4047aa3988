using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>A hunter of the player's team on the march.</summary>
public sealed class Stat_Battle_Hunter : Stat_Battle
{
    public override void CalculateStat(bool recover)
    {
        buff.CalculateBuffStat();
        var row = owner.Row;
        var team = ((TeamStage)owner.team!).teamStat;
        var isBlazing = Logic_Fever.In.GetState() == Logic_Fever.FeverState.Using;
        double penalty = Tables.Themes.GetPenaltyRatio(UserData.UserDataMan.data.stageInfo.theme, owner.actorID);

        stat[ATK] = Buffed(CalculateADH(row.atk, ATK, TEAM_ATK, team), ATK_UP, ATK_DOWN) * (isBlazing ? Logic_Fever.GetFeverAtk() : 1) * penalty;
        stat[DEF] = Buffed(CalculateADH(row.def, DEF, TEAM_DEF, team), DEF_UP, DEF_DOWN) * penalty;
        stat[MAXHP] = Buffed(CalculateADH(row.hp, MAXHP, TEAM_HP, team), MAX_HP_UP, MAX_HP_DOWN) * penalty;
        SetOthers(
            CalculateETC(row.def_pen, DEF_PEN, TEAM_DEF_PEN, team),
            CalculateETC(row.crit_rat, CRIT_RATE, TEAM_CRIT_RATE, team),
            CalculateETC(row.crit_dmg, CRIT_DMG, TEAM_CRIT_DMG, team),
            CalculateETC(row.acc_rat, ACCURACY, TEAM_ACC, team),
            CalculateETC(row.dod_rat, DODGE, TEAM_DODGE, team),
            CalculateETC(row.atk_spd, ATK_SPD, TEAM_ATK_SPD, team));
        stat[MOV_SPD] = CalculateMovSpd(row.mov_spd, team) * (isBlazing ? Logic_Fever.GetFeverMovSpd() : 1);
        stat[ATK_RNG] = row.atk_rng;
        if (recover) Recover();
    }

    /// <summary>Attack, defence or health, raised by bonuses and levels.</summary>
    BigNum CalculateADH(BigNum statBase, STAT statPersonal, STAT statTeam, StatTeam team)
    {
        var levels = owner.data.baseHandler!.actorData;
        var soulLv = levels.lv + team.stats.GetWhole(TEAM_LV_UP) + team.stats.GetWhole(HIDE_LV);
        return HunterGrowth.Raise(statBase, GetBonus(statPersonal, statTeam, team), soulLv, levels.samLv);
    }

    /// <summary>Bonuses add to these, they don't scale them.</summary>
    double CalculateETC(double statBase, STAT statPersonal, STAT statTeam, StatTeam team) =>
        (statBase + GetBonus(statPersonal, statTeam, team)).ToDouble();

    double CalculateMovSpd(double statBase, StatTeam team) =>
        Buffed(statBase + GetBonus(MOV_SPD, TEAM_MOV_SPD, team).ToDouble() * 0.01, MOV_SPD_UP, MOV_SPD_DOWN);

    BigNum GetBonus(STAT statPersonal, STAT statTeam, StatTeam team) =>
        owner.data.weaponHandler!.stats[statPersonal] + team[statTeam] + owner.data.skillHandler!.stats[statPersonal];
}
