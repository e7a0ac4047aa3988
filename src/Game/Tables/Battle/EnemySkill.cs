namespace LanternMarch.Tables;

/// <summary>What a skill of an enemy does. The game loads no such table.</summary>
public sealed class EnemySkill
{
    public string enemySkillID = "";
    public string ownerID = "";
    public float damageValue;
    public BUFF buffKind;
    public float duration;
    public float valueFloat;
    public int valueInt;
}
