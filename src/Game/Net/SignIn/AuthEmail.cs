namespace LanternMarch.Network;

/// <summary>An address and a password. The address is kept among the settings, the password where nobody can read it.</summary>
public sealed class AuthEmail : AuthFirebase
{
    public sealed record Param(string email, string password)
    {
        public override string ToString() => email; // never the password
    }

    const string EmailKey = "firebase.auth.email", PasswordEntry = "firebase.auth.emailPw";

    public static string authEmail
    {
        get => Settings.Current.GetText(EmailKey);
        set => Settings.Current.Set(EmailKey, value);
    }

    public static string authPw
    {
        get => Outside.In.Secrets.Get(PasswordEntry);
        set => Outside.In.Secrets.Set(PasswordEntry, value);
    }

    /// <summary>What the last sign-in used; null unless both are there.</summary>
    public static Param? authParam => (authEmail, authPw) is ({ Length: > 0 } email, { Length: > 0 } password) ? new(email, password) : null;

    public override AuthKind authKind => AuthKind.Email;

    protected override void StartAuth()
    {
        var param = initParam!.param as Param;
        Enter(param?.email, param?.password);
    }

    public static void ResetAuthParam() => (authEmail, authPw) = ("", "");

    /// <summary>An empty one keeps what was stored.</summary>
    public static void SaveAuthParam(string id, string pw)
    {
        if (id != "") authEmail = id;
        if (pw != "") authPw = pw;
        Settings.Current.Flush();
    }
}
