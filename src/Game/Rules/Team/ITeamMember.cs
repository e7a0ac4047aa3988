namespace LanternMarch;

/// <summary>A fighter on the stage, as far as a team knows him.</summary>
public interface ITeamMember
{
    BaseHandler baseHandler { get; }
    WeaponHandler weaponHandler { get; }
    SkillHandler skillHandler { get; }

    /// <summary>Alive and still in the fight.</summary>
    bool IsActivity();

    /// <summary>Sums his figures anew; health is refilled only on request.</summary>
    void CalculateStat(bool recover);

    /// <summary>Shows the weapon in his hands.</summary>
    void ChangeEquipmentRender(string actorId, string weaponID);
}
