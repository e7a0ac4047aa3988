namespace LanternMarch;

/// <summary>What a team needs of a fighter on the stage.</summary>
public interface ITeamMember
{
    BaseHandler baseHandler { get; }
    WeaponHandler weaponHandler { get; }
    SkillHandler skillHandler { get; }

    /// <summary>Alive and still in the fight.</summary>
    bool IsActivity();

    /// <summary>Sums up his stats again; health is refilled only with recover.</summary>
    void CalculateStat(bool recover);

    /// <summary>Shows the weapon in his hands.</summary>
    void ChangeEquipmentRender(string actorId, string weaponID);
}
