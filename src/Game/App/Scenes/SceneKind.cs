namespace LanternMarch;

/// <summary>The scenes that the game runs through; each is named after its member.</summary>
public enum SceneKind
{
    None = 0,
    Logo = 1,
    Intro = 2,
    Login = 3,
    Game = 4,
    Logout = 5,

    /// <summary>Leads to the game without the intro, for tools.</summary>
    LocalPlay = 6,
}
