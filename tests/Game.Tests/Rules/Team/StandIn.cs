using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>A hunter on a stage that is not there, with what the record says he owns.</summary>
sealed class StandIn : ITeamMember
{
    internal StandIn(UserDataCore record, string id)
    {
        baseHandler = new(record.hunters.GetActorsDatas().Single(actor => actor.id == id));
        weaponHandler.SetWeapons(record.weapons.ExportWeaponsOf(id));
        if (record.hunters.GetEquipWeapon(id) is { } weapon) weaponHandler.Equip(weapon);
        skillHandler.SetSkills(record.skills.GetActorSkillDatas(id));
        CalculateStat(true);
    }

    public BaseHandler baseHandler { get; }
    public WeaponHandler weaponHandler { get; } = new();
    public SkillHandler skillHandler { get; } = new();

    internal bool Fights { get; init; } = true;

    /// <summary>Weapons and skills, as last summed.</summary>
    internal double Attack { get; private set; }
    internal string? Shown { get; private set; }

    public bool IsActivity() => Fights;
    public void CalculateStat(bool recover) => Attack = weaponHandler.stats[STAT.ATK] + skillHandler.stats[STAT.ATK];
    public void ChangeEquipmentRender(string actorId, string weaponID) => Shown = $"{actorId} {weaponID}";
}
