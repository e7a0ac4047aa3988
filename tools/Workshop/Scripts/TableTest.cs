using LanternMarch.Tables;

namespace LanternMarch.Workshop;

/// <summary>Reads which parts of every hunter's skeleton hold weapons. Throws if a hunter has no row in ActorSpine.</summary>
sealed class TableTest : Component
{
    protected override void Start()
    {
        TableMan.Load(RefKind.Client);
        foreach (var actor in Actor.Db.data.Values.Where(static actor => actor.actorType == ACTOR_TYPE.HUNTER))
            foreach (var attached in ActorSpine.Get(actor.actorID)!.weaopnAttaches) _ = attached;
    }
}
