using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>What is placed on the field and taken off it again. Only actors use the arguments.</summary>
public interface IStageObject
{
    void InitStage(GAME_MODE mode, ACTOR_TAG myTag, ACTOR_TAG targetTag, ACTOR_SIZE size, Vector3 pos, NStat.Stat_Battle stat,
        BattleStatus status) { }

    /// <summary>Takes it out of the fight.</summary>
    void RemoveStage() { }

    /// <summary>Takes it off the field, back to its pool.</summary>
    void ClearStage();
}
