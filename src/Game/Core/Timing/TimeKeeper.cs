namespace LanternMarch;

/// <summary>
/// The one object that carries what every scene counts on: the battle clock, delayed calls and cool-downs. The game makes
/// it once, at its start.
/// </summary>
public static class TimeKeeper
{
    public static SceneObject Make()
    {
        var keeper = new SceneObject("TimeKeeper");
        World.Current.Scenes.Keep(keeper);
        keeper.Add<GTimer>();
        keeper.Add<DelayCallbackManager>();
        keeper.Add<Cooler>();
        return keeper;
    }
}
