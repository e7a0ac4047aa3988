namespace LanternMarch;

/// <summary>Home of the static operations that make objects for a pool, one class for each kind.</summary>
public abstract class GameFactory : Component;

public enum FACTORY_KIND
{
    None = -1,
    Actor,
    Projectile,
    PoolObject,
    ZoneObject,
}

/// <summary>What a pool's maker needs to know beyond the key.</summary>
public class GameParam
{
    public string id { get; set; } = "";
}

public sealed class GameParamLifeTime : GameParam
{
    public float LifeTime { get; set; }
}
