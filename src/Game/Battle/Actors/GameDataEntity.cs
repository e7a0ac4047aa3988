namespace LanternMarch.Battle;

/// <summary>A hunter's levels, weapons and skills. Monsters have none.</summary>
public sealed class GameDataEntity : Component
{
    public Actor actor { get; private set; }
    public BaseHandler? baseHandler { get; private set; }
    public WeaponHandler? weaponHandler { get; private set; }
    public SkillHandler? skillHandler { get; private set; }

    public void Init(Actor actor) => this.actor = actor;

    public void InitStage(BaseHandler baseHandler, WeaponHandler weaponHandler, SkillHandler skillHandler) =>
        (this.baseHandler, this.weaponHandler, this.skillHandler) = (baseHandler, weaponHandler, skillHandler);
}
