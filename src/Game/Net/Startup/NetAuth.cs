namespace LanternMarch.Network;

/// <summary>Who plays, as the backend knows him.</summary>
public sealed class NetAuth : SingletonMono<NetAuth>
{
    /// <summary>The user is signed in, and nothing about that is under way.</summary>
    public static bool isAllReady => isAuthenticated;

    public static bool isAuthenticated => Backend.IsConnected && Backend.In.SignIn.User != null;
}
