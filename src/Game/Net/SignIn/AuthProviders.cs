/*
 * Starts the sign-in for the kinds of account other than email and leaves the outcome to
 * AuthFirebase, which reports it through NotifyResult(). The guest sign-ins go straight to
 * Follow(), as they have no id to show; the others pass theirs to Enter(), which fails without
 * one.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>For tools and tests: signs in as this device's guest.</summary>
public sealed class AuthLocal : AuthFirebase
{
    /// <summary>
    /// As the kind is NoAuth, NetAuth.SetCurrentAuth() doesn't store it as the recent one.
    /// </summary>
    public override AuthKind authKind => AuthKind.NoAuth;
    protected override void StartAuth() => Follow(firebaseAuth.AsGuest());
}

public sealed class AuthGuest : AuthFirebase
{
    public override AuthKind authKind => AuthKind.Guest;
    protected override void StartAuth() => Follow(firebaseAuth.AsGuest());
}

public sealed class AuthGooglePlay : AuthFirebase
{
    public override AuthKind authKind => AuthKind.GooglePlay;

    /// <summary>
    /// The code is null while the player is signed out of the game service; Enter() then ends the
    /// attempt as Failed.
    /// </summary>
    protected override void StartAuth() => GameServiceMan.In.RequestCredentials(code =>
    {
        this.L("RequestCredentials() -> {0}", code != null);
        Enter(code as string);
    });

    protected override FindAccountReq MakeQueryAccountReq() => new()
    {
        provider = new() { id = ConvProviderId(authKind)!, uid = GameServiceMan.gameService!.localUserId },
    };
}

public sealed class AuthGameCenter : AuthFirebase
{
    public override AuthKind authKind => AuthKind.GameCenter;

    protected override void StartAuth() => GameServiceMan.In.RequestCredentials(code => Enter(code as string));
}

public sealed class AuthFacebook : AuthFirebase
{
    public override AuthKind authKind => AuthKind.Facebook;
    protected override void StartAuth() => Enter(FacebookMan.In.GetAccessToken());
}
