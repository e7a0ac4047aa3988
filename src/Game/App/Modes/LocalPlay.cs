using LanternMarch.Network;

namespace LanternMarch.GM;

/// <summary>Starts without logo, intro and account, for tools and tests.</summary>
public sealed class LocalPlay : GameMode
{
    protected override void Start()
    {
        TimeSvr.In.RequestTimeRefresh();
        StartPlay();
    }

    public static void StartPlay()
    {
        SignIn();
        SceneMan.In.ChangeSceneAsync(SceneKind.Login, new Login.Param(Login.StartMode.Initial));
    }

    /// <summary>The shortest way onto the field.</summary>
    public static void StartLocalPlayForBuildTest()
    {
        SignIn();
        SceneMan.In.ChangeSceneAsync(SceneKind.Game);
    }

    public static void SignIn()
    {
        NetInit.In.svrKind = SvrKind.Local;
        NetInit.In.Ignite();
        NetAuth.In.StartAuth(AuthKind.NoAuth, link: false, null);
        // The login waits for the store's prices.
        if (!Outside.IsConnected) return;
        QuonIAP.In.Init(isLive: false);
        QuonIAP.In.RegisterProducts();
    }
}
