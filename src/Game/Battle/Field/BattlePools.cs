using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>Opens the pools of actors, shots, zones, effects and whatever else is on the field.</summary>
public static class BattlePools
{
    /// <summary>A template with what makes it, and which row of its table it stands for.</summary>
    public readonly record struct Kind(string template, Func<string, GameParam?, SceneObject?> make, string id);

    /// <summary>All of them by the steps in which a game's start opens them.</summary>
    public static IEnumerable<(string step, IEnumerable<Kind> kinds)> Steps =>
    [
        ("SetActorPoolCo", Tables.Actor.Db.data.Values.Select(row => new Kind(row.prefabName, ActorFactory.Create, row.actorID))),
        ("SetProjectilePoolCo", Tables.Projectile.Db.data.Values.Select(row => new Kind(row.prefabName, ProjectileFactory.Create, row.projID))),
        ("SetZonePoolCo", Tables.Zone.Db.data.Values.Select(row => new Kind(row.prefabName, ZoneFactory.Create, row.id))),
        ("SetFxPoolCo", Effect.Db.data.Values.Select(row => new Kind(row.prefabName, ParticleFactory.Create, row.fxID))),
        // Not every row has a template: lists make their own slots.
        ("SetEtcPoolCo", ResourceInfo.GetIds(nameof(FACTORY_KIND.PoolObject)).Where(ResourceMan.In.Has)
            .Select(name => new Kind(name, PoolObjectFactory.Create, name))),
    ];

    /// <summary>All at once.</summary>
    public static void Open()
    {
        foreach (var (_, kinds) in Steps)
            foreach (var kind in kinds) Open(kind);
    }

    /// <summary>False if it was open.</summary>
    public static bool Open(Kind kind)
    {
        if (TimeoutPoolManager.In.IsPooled(kind.template)) return false;
        TimeoutPoolManager.In.PrePush(kind.template, kind.make, new GameParam { id = kind.id }, 1);
        return true;
    }
}
