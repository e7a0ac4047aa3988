/*
 * Holds a fighter's GD.Actor, which SetData replaces whole without recalculating any stats.
 */
namespace LanternMarch;

/// <summary>A fighter's levels.</summary>
public sealed class BaseHandler(GD.Actor actorData)
{
    public GD.Actor actorData { get; private set; } = actorData;

    public void SetData(GD.Actor data) => actorData = data;
}
