namespace LanternMarch.Battle;

/// <summary>Makes effects for their pools.</summary>
public sealed class ParticleFactory : GameFactory
{
    public static SceneObject? Create(string asset_name, GameParam? game_param) => PoolObjectFactory.Create(asset_name, game_param);
}
