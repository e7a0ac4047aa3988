using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Engine;
using LanternMarch.Tables;

namespace LanternMarch.Desktop.Showcase;

/// <summary>Attacks a place again and again, and shows what the tables say that its animations' events look like.</summary>
sealed class Brawler : Component
{
    static readonly Vector3 chest = new(0, 1, 0), middle = new(0, 0.8f, 0);

    string[] moves = [];
    SkeletonState? state;
    int turn;

    internal ActorSpine.Data Spine { get; set; } = null!;
    internal Vector3 Foe { get; set; }
    internal float Delay { get; set; }

    /// <summary>1 if it fights to the right, -1 to the left.</summary>
    int Side => Foe.X > Object.Position.X ? 1 : -1;

    protected override void Start()
    {
        state = Object.FindDown<SkeletonAnimation>()?.State;
        moves = [.. Spine.attacks, .. Spine.skills];
        if (state != null && moves.Length > 0) StartRoutine(Begin());
    }

    IEnumerator<Wait> Begin()
    {
        yield return Wait.Seconds(Delay);
        Attack();
    }

    void Attack() => state!.Set(moves[turn++ % moves.Length]).Listen(Show, Attack);

    void Show(string happens)
    {
        if (happens.StartsWith("fx_"))
        {
            if (Effect.GetDataWithEventName(Spine.actorID, happens) is { } look) ShowOwn(look);
        }
        else if (happens.StartsWith("fire_") && Projectile.Db.data.GetValueOrDefault(Object.Name) is { } shot) Shoot(shot);
        else if (happens.Contains("_hit_")) Pop(Effect.GetPrefabName("50000")!, 10).SetPosition(Foe + middle);
    }

    /// <summary>Where its template says, as seen from the fighter.</summary>
    void ShowOwn(Effect.Data look)
    {
        var effect = Pop(look.prefabName, look.sortOffset);
        effect.SetPosition(Object.Position + chest + effect.Object.LocalPosition * new Vector3(Side, 1, 1));
    }

    void Shoot(Projectile.Data shot)
    {
        var from = Object.Position + middle + new Vector3(0.7f * Side, 0, 0);
        Pop(shot.muzzleFxID, 10).SetPosition(from);
        var body = Pop(shot.bodyFxID, 10);
        body.SetPosition(from);
        body.Object.MoveTo(Foe + middle, 0.75f / shot.speed).OnDone(() =>
        {
            body.Recycle();
            Pop(shot.burstFxID, 10).SetPosition(Foe + middle);
        });
    }

    PoolobjectParticle Pop(string template, int order)
    {
        var pools = TimeoutPoolManager.In;
        if (!pools.IsPooled(template)) pools.PrePush(template, PoolObjectFactory.Create, null, 1);
        var effect = pools.Pop<PoolobjectParticle>(template)!;
        if (Side < 0) effect.Flip();
        effect.SetSortingOrder("Object_0", Figures.OrderAt(Object.Position.Y) + order);
        return effect;
    }
}
