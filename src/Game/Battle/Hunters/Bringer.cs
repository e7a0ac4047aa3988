namespace LanternMarch.Battle;

/// <summary>She never fights: opening a box only looks like a skill.</summary>
public sealed class Bringer : Hunter
{
    protected override bool Do(string moment) => moment is "skill_01_hit_01" or "skill_01_hit_01_sound";
}
