using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>Opens the pools of all that fights, flies and flashes.</summary>
public static class BattlePools
{
    /// <summary>In seconds; what lies idle longer is let go.</summary>
    const float IdleSeconds = 5;

    public static void Open()
    {
        foreach (var row in Tables.Actor.Db.data.Values) Open(row.prefabName, ActorFactory.Create, row.actorID);
        foreach (var row in Tables.Projectile.Db.data.Values) Open(row.prefabName, ProjectileFactory.Create, row.projID);
        foreach (var row in Tables.Zone.Db.data.Values) Open(row.prefabName, ZoneFactory.Create, row.id);
        foreach (var row in Effect.Db.data.Values) Open(row.prefabName, ParticleFactory.Create, row.fxID);
        foreach (var name in (string[])[Constant.POOL_OBJECT.SKILL_BOX, Constant.POOL_OBJECT.ITEM_BOX, Constant.POOL_OBJECT.DROP_SOUL_COIN,
            Constant.POOL_OBJECT.UI_HPBAR, Constant.POOL_OBJECT.UI_DAMAGE,
            Constant.POOL_OBJECT.UI_BUFFBAR, Constant.POOL_OBJECT.UI_BUFF, Constant.POOL_OBJECT.UI_TALKBOX,
            Constant.POOL_OBJECT.UI_STAT_LOG]) Open(name, PoolObjectFactory.Create, name);
    }

    static void Open(string template, Func<string, GameParam?, SceneObject?> make, string id)
    {
        if (!TimeoutPoolManager.In.IsPooled(template)) TimeoutPoolManager.In.PrePush(template, make, new GameParam { id = id }, 1, IdleSeconds);
    }
}
