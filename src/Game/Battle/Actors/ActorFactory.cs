namespace LanternMarch.Battle;

/// <summary>Makes actors for their pools.</summary>
public sealed class ActorFactory : GameFactory
{
    /// <summary>Null if there is no such template. A template makes one kind of actor, so the parameter has nothing to add.</summary>
    public static SceneObject? Create(string asset_name, GameParam? game_param)
    {
        if (ResourceMan.In.GetPrefab(asset_name)?.Make() is not { } made) return null;
        made.Find<Actor>()!.Init();
        made.Find<StageEntity>()!.PoolKey = asset_name;
        return made;
    }
}

public static class EnConvertor
{
    /// <summary>The name of an enemy's grade, by which quests count the fallen.</summary>
    public static string? ConvertBTtoGT(int bt)
    {
        switch ((ENEMY_BATTLE_TYPE)bt)
        {
            case ENEMY_BATTLE_TYPE.cM or ENEMY_BATTLE_TYPE.cR: return nameof(ENEMY_GRADE_TYPE.common);
            case ENEMY_BATTLE_TYPE.nM or ENEMY_BATTLE_TYPE.nR: return nameof(ENEMY_GRADE_TYPE.normal);
            case ENEMY_BATTLE_TYPE.s: return nameof(ENEMY_GRADE_TYPE.sky);
            default:
                LogEx.E(Log.to, "변환할수 없는 타입");
                return null;
        }
    }
}
