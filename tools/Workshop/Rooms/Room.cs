namespace LanternMarch.Workshop;

/// <summary>A scene of the workshop. It holds a camera and the canvas for screens, and whatever it builds itself.</summary>
sealed record Room(string Name, Action Build)
{
    internal void Register() => World.Current.Scenes.Register(Name, () =>
    {
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        Build();
    });

    internal static void Open(string name) => World.Current.Scenes.Load(name);

    /// <summary>A room that is a page of buttons.</summary>
    internal static Room Of(string name, params Trial[] trials) => new(name, () => TrialPage.Show(name, trials));
}

/// <summary>One thing to try: what its button says, and what it does.</summary>
readonly record struct Trial(string Caption, Action Press);
