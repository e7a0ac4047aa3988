using LanternMarch.Network;

namespace LanternMarch.GM;

/// <summary>A mode in which the game is played. It saves when it ends.</summary>
public class PlayMode : GameMode
{
    public enum StartMode { AfterLogin = 0 }

    public sealed record Param(StartMode mode, object? param = null);

    public Param? param { get; private set; }

    protected override void Awake() => param = SceneMan.In.GetSceneParam(retainParam: true) as Param;

    public override void Finish()
    {
        base.Finish();
        ServerMan.In.Flush();
    }
}
