using LanternMarch.Battle;

namespace LanternMarch;

/// <summary>The rules of a fight beside the march, for its field and its screen.</summary>
public interface IFight
{
    /// <summary>Battle seconds until it ends by itself.</summary>
    float leftTime { get; }

    /// <summary>Whether the fight has begun: the popup that presents both sides has closed.</summary>
    bool isReady { get; set; }

    /// <summary>Those who have a gauge, the player's side first.</summary>
    IReadOnlyList<Team> teams { get; }

    /// <summary>What the player's side has for its skills.</summary>
    float GetUserTeamActiveSkillGage();

    void UseActiveSkill(Actor actor);

    /// <summary>Who was hit gains for his side.</summary>
    void TakeDamage(Actor actor);

    void StopCountDown();
    void BattleOver(bool isWin);

    /// <summary>Stops clock and gauges, whatever the result. No skill can be called any more.</summary>
    void End();
}
