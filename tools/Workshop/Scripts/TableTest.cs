using LanternMarch.Tables;

namespace LanternMarch.Workshop;

/// <summary>Everybody who bears weapons has a row that says where they hang. Stops with an error at one who hasn't.</summary>
sealed class TableTest : Component
{
    protected override void Start()
    {
        TableMan.Load(RefKind.Client);
        foreach (var actor in Actor.Db.data.Values.Where(static actor => actor.actorType == ACTOR_TYPE.HUNTER))
            foreach (var attached in ActorSpine.Get(actor.actorID)!.weaopnAttaches) _ = attached;
    }
}
