using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Logic_UserTeam
{
    /// <summary>Takes over what the record now holds of one kind, and returns it.</summary>
    public IReadOnlyList<GD.GameData> RefreshTeamDataSet(TeamDataType type)
    {
        var datas = TeamData.ReadDatas(Record, type);
        userTeam.teamData.SetDatas(type, datas);
        // Equipped weapons are counted apart, with levels of their own.
        if (type == TeamDataType.weapon) RefreshTeamDataSet(TeamDataType.equip);
        Logic_Fever.In.RecalculateFeverStat();
        return datas;
    }

    /// <summary>For new levels of a hunter. Only he is worked out again, as levels are bought by the dozen.</summary>
    public void ChangedActorData(string actorID)
    {
        if (!Record.hunters.HasHunter(actorID)) return;
        var actor = new GD.Actor(actorID, Record.hunters.GetSoulLv(actorID), Record.hunters.GetSamsaraLv(actorID));
        userTeam.ChangeActor(actor);
        if (FindInBattle(actorID) is not { } member) return;
        member.baseHandler.SetData(actor);
        member.CalculateStat(recover: false);
    }

    public void ChangedSkillData(string skillID)
    {
        if (Refresh<GD.Skill>(TeamDataType.skill, skillID) is { } skill)
            FindInBattle(Skill.Get(skillID)?.hunterID)?.skillHandler.ChangeSkill(skill);
    }

    /// <summary>After a refund, which takes levels back.</summary>
    public void ChangedSkills(string actorID)
    {
        RefreshTeamDataSet(TeamDataType.skill);
        FindInBattle(actorID)?.skillHandler.SetSkills(Record.skills.GetActorSkillDatas(actorID));
        ChangedActorData(actorID);
    }

    public void ChangedWeaponData(string weaponID)
    {
        if (Refresh<GD.Weapon>(TeamDataType.weapon, weaponID) is not { } weapon || FindOwner(weapon) is not { } member) return;
        member.weaponHandler.ChangeWeapon(weapon);
        member.CalculateStat(recover: false);
    }

    public void ChangedWeaponDatas()
    {
        foreach (var weapon in RefreshTeamDataSet(TeamDataType.weapon).Cast<GD.Weapon>())
            FindOwner(weapon)?.weaponHandler.ChangeWeapon(weapon);
    }

    /// <summary>After a reward, which may have held anything.</summary>
    public void ChangedByReward()
    {
        if (team == null) return; // the game hasn't begun yet
        RefreshTeamDataSet(TeamDataType.actor);
        RefreshTeamDataSet(TeamDataType.skill);
        RefreshTeamDataSet(TeamDataType.altar);
        ChangedWeaponDatas();
    }

    public void ChangedEquip(string actorID, string weaponID)
    {
        RefreshTeamDataSet(TeamDataType.equip);
        Equip(actorID, weaponID);
    }

    public void ChangedEquipAll()
    {
        RefreshTeamDataSet(TeamDataType.equip);
        foreach (var (hunter, weapon) in Record.hunters.eqs) Equip(hunter, weapon);
    }

    /// <summary>Takes over all emblems that are earned by now: at the game's start, and after each new one.</summary>
    public void ChangedEmblem(IEnumerable<string> ownEmblems)
    {
        userTeam.teamData.SetDatas(TeamDataType.emblem, TeamInfo.GetEmblemDatas(ownEmblems));
        Logic_Fever.In.RecalculateFeverStat();
    }

    public void ChangedHellBuff()
    {
        RefreshTeamDataSet(TeamDataType.hellBuff);
        CalculateStat();
    }

    /// <summary>Works out everyone on the stage again, after a change that concerns the whole team.</summary>
    public void CalculateStat()
    {
        foreach (var member in userTeam.inBattles.Values) member.CalculateStat(recover: false);
        Logic_Fever.In.RecalculateFeverStat();
    }

    public void ChangedFeverState() => CalculateStat();

    void Equip(string hunter, string weaponID)
    {
        if (hunter == Hunters.bringer || FindInBattle(hunter) is not { } member) return;
        // The weapon may have been bought since the hunter was placed on the stage.
        if (Record.weapons.GetWeapon(weaponID) is { } weapon) member.weaponHandler.ChangeWeapon(new(weaponID, weapon));
        member.weaponHandler.Equip(weaponID);
        member.CalculateStat(recover: false);
        member.ChangeEquipmentRender(hunter, weaponID);
    }

    T? Refresh<T>(TeamDataType type, string id) where T : GD.GameData =>
        (T?)RefreshTeamDataSet(type).FirstOrDefault(data => data.id == id);

    ITeamMember? FindOwner(GD.Weapon weapon) => FindInBattle(Weapon.Get(weapon.id)?.hunter);
    ITeamMember? FindInBattle(string? id) => id == null ? null : userTeam.inBattles.GetValueOrDefault(id);
}
