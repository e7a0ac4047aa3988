/*
 * Turns an AuthKind into texts for the player, and tells which kinds rest on a platform's game
 * service or a social network and which ones are supported. NetAuth's sign-in attempt picks its
 * steps by these checks, so a new kind has to find its place here too.
 */
namespace LanternMarch.Network;

// Names and traits of the kinds of sign-in, for screens.
public abstract partial class Auth
{
    public static string GetAuthLang(AuthKind kind) => kind switch
    {
        AuthKind.Guest => StringTools.ToLang(25000),
        AuthKind.GooglePlay => StringTools.ToLang(25010),
        AuthKind.GameCenter => StringTools.ToLang(25020),
        AuthKind.Facebook => StringTools.ToLang(25030),
        AuthKind.Email => StringTools.ToLang(25040),
        _ => $"{kind}",
    };

    /// <summary>For the corner of the title.</summary>
    public static string GetAuthCode(AuthKind kind) => kind switch
    {
        AuthKind.Guest => "GUEST",
        AuthKind.GameCenter => "GC",
        AuthKind.GooglePlay => "GP",
        AuthKind.Facebook => "FB",
        AuthKind.Email => "EM",
        _ => "UN",
    };

    /// <summary>
    /// Case matters, since NetAuth stores a kind under its exact name; a name that fits none gives
    /// NoAuth.
    /// </summary>
    public static AuthKind GetAuthKind(string name) => PrimTools.ToEnum(name, AuthKind.NoAuth, ignoreCase: false);

    public static bool IsStoreAuth(AuthKind kind) => kind is AuthKind.GameCenter or AuthKind.GooglePlay;
    public static bool IsSocialAuth(AuthKind kind) => kind == AuthKind.Facebook;

    /// <summary>
    /// &amp;&amp; binds before ||, so a store kind counts only if it is the built-in one: with
    /// GooglePlay built in, GameCenter gives false.
    /// </summary>
    public static bool IsSupported(AuthKind kind) =>
        kind is AuthKind.Guest or AuthKind.Facebook or AuthKind.Email || IsStoreAuth(kind) && kind == GameService.BuiltInAuthKind;

    /// <summary>The accounts that a player can choose from.</summary>
    public static List<AuthKind> MakeSupportedList() => [.. new[] { AuthKind.GameCenter, AuthKind.GooglePlay }.Where(IsSupported)];
}
