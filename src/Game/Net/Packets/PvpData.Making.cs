/*
 * Builds a team's duel snapshot from the player's record. The short overload passes on the
 * sections of the core; the long one copies title, rank and emblem, then adds a hunter for each id
 * in the duel line-up. For each of them, _CalcPvpStat gathers the bonuses of team, weapons and
 * skills, and applies them to the hunter's table row.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.STAT;

namespace LanternMarch.PVP;

public sealed partial class PvpData
{
    public void GenPvpData(UserDataCore core) =>
        GenPvpData(core.hunters, core.hPresets, core.wPresets, core.skills, core.teamInfo, core.stageInfo, core.weapons, core.altars);

    /// <summary>Takes the line-up for duels. Its stats come from the equipped weapons, also where the preset names others.</summary>
    public void GenPvpData(Hunters hunters, HPresets hPresets, WPresets wPresets, UserData.Skills skills, TeamInfo teamInfo,
        StageInfo stageInfo, Weapons weapons, Altars altars)
    {
        (title, rank, emblem) = (teamInfo.curTitle, stageInfo.rank, teamInfo.curEmblem);
        var preset = wPresets.GetPreset(WPresets.Kind.pvp);
        // The list is refilled in place, so a second call replaces the line-up instead of
        // appending to it. Without a preset it stays empty.
        this.hunters.Clear();
        foreach (var id in hPresets.GetPreset(HPresets.Kind.pvp) ?? [])
            this.hunters.Add(new()
            {
                id = id,
                equip = preset?.FindWeaponOf(id) ?? hunters.GetEquipWeapon(id),
                skills = new(skills.Get(id)!.Where(skill => Skill.Get(skill.Key)?.type == SKILL_TYPE.Active)),
                stat = _CalcPvpStat(id, hunters, skills, weapons, altars),
            });
    }

    static Stat _CalcPvpStat(string hunterID, Hunters hunters, UserData.Skills skills, Weapons weapons, Altars altars)
    {
        // None of these inputs depends on hunterID, so all hunters of one line-up get the same
        // team bonuses.
        var team = new StatPvpTeam();
        team.CalculateTeamStat(
            weapons.ExportAllWeapons(), weapons.ExportWeapons(hunters.GetEquipList()), skills.GetAllSkillDatas(), altars.GetAltarDatas());
        var (byWeapons, bySkills) = (new WeaponHandler(), new SkillHandler());
        byWeapons.SetWeapons(weapons.ExportWeaponsOf(hunterID));
        if (hunters.GetEquipWeapon(hunterID) is { } equipped) byWeapons.Equip(equipped);
        bySkills.SetSkills(skills.GetActorSkillDatas(hunterID));

        var row = Actor.Get(hunterID)!;
        // Attack, defence and health are raised through HunterGrowth, with the duel bonuses
        // included. The others just add their bonuses to the row, without any for duels. The
        // movement bonus is scaled first, so 20 adds 0.2; range takes no bonus.
        return new()
        {
            atk = Strength(row.atk, ATK, TEAM_ATK, PVP_ATK, TEAM_PVP_ATK),
            def = Strength(row.def, DEF, TEAM_DEF, PVP_DEF, TEAM_PVP_DEF),
            hp = Strength(row.hp, MAXHP, TEAM_HP, PVP_HP, TEAM_PVP_HP) * (double)Rules.Db.data.pvpHpRatio,
            defPen = row.def_pen + Bonus(DEF_PEN, TEAM_DEF_PEN),
            dodge = row.dod_rat + Bonus(DODGE, TEAM_DODGE),
            acc = row.acc_rat + Bonus(ACCURACY, TEAM_ACC),
            critDmg = row.crit_dmg + Bonus(CRIT_DMG, TEAM_CRIT_DMG),
            critRate = row.crit_rat + Bonus(CRIT_RATE, TEAM_CRIT_RATE),
            atkSpd = row.atk_spd + Bonus(ATK_SPD, TEAM_ATK_SPD),
            movSpd = row.mov_spd + Bonus(MOV_SPD, TEAM_MOV_SPD) * 0.01,
            atkRng = row.atk_rng,
        };

        // A hunter's soul level doesn't count in duels.
        BigNum Strength(double value, STAT own, STAT all, STAT ownInDuels, STAT allInDuels) => HunterGrowth.Raise(
            value,
            byWeapons.stats[own] + byWeapons.stats[ownInDuels] + (team[all] + team[allInDuels]) + (bySkills.stats[own] + bySkills.stats[ownInDuels]),
            soulLv: 1, hunters.GetSamsaraLv(hunterID));

        // A plain sum: 3 from weapons, 2 from skills and 5 from the team add 10 to the row's
        // value.
        double Bonus(STAT own, STAT all) => byWeapons.stats[own] + bySkills.stats[own] + team[all];
    }
}
