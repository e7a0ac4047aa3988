using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>Stands for a hunter on the stage, without a stage. He has the weapons and skills of the record.</summary>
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

    /// <summary>The attack from weapons and skills, as of the last <see cref="CalculateStat"/>.</summary>
    internal double Attack { get; private set; }
    internal string? Shown { get; private set; }

    public bool IsActivity() => Fights;
    public void CalculateStat(bool recover) => Attack = weaponHandler.stats[STAT.ATK] + skillHandler.stats[STAT.ATK];
    public void ChangeEquipmentRender(string actorId, string weaponID) => Shown = $"{actorId} {weaponID}";
}
