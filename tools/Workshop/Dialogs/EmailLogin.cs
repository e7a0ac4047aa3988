/*
 * Checks an address and a password by length, then signs in with them or creates an account.
 * OnOpen fills the fields from the values that AuthEmail keeps, and the buttons start requests
 * that finish in callbacks while WebLoading is shown. A successful sign-in ends in CloseOnSuccess,
 * which saves the pair, reports and closes; a registration leaves the form open.
 */
using LanternMarch.Network;

namespace LanternMarch.UI;

/// <summary>Signs up, in, or links an account with an address and a password.</summary>
public sealed partial class EmailLogin : UIObject
{
    public const int ID_LENGTH_MIN = 4, ID_LENGTH_MAX = 20, PW_LENGTH_MIN = 4, PW_LENGTH_MAX = 20;

    public enum Mode { SignUpOrIn = 0, Link = 1 }

    public enum ChkCode { Okay = 0, WrongLength = 1 }

    public sealed record Param(Mode mode, Action? onSuccess = null, Action? onCancel = null);

    Param? _param;
    /// <summary>
    /// Tells OnClose whether the form ends by signing in or by giving up. OnOpen resets it, so an
    /// earlier success can't silence a later cancel.
    /// </summary>
    bool hasSucceeded;

    public string _id { get => inputId.Text; set => inputId.Text = value; }
    public string _pw { get => inputPw.Text; set => inputPw.Text = value; }

    public static ISignIn firebaseAuth => AuthFirebase.firebaseAuth;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        (_param, hasSucceeded) = ((Param)param!, false);
        frame.Title.Text = StringTools.ToLangSys(_param.mode == Mode.Link ? 1004100 : 1004110);
        (_id, _pw) = (AuthEmail.authEmail, AuthEmail.authPw);
    }

    public override void OnClose()
    {
        base.OnClose();
        // Closing without success counts as cancelling, whichever way it came about. The callback
        // must run before the next line drops _param.
        if (!hasSucceeded) _param?.onCancel?.Invoke();
        (_param, _pw) = (null, "");
    }

    public static ChkCode CheckValidId(string? val) => Check(val, ID_LENGTH_MIN, ID_LENGTH_MAX);
    public static ChkCode CheckValidPw(string? val) => Check(val, PW_LENGTH_MIN, PW_LENGTH_MAX);

    /// <summary>
    /// Both limits are included: with 4 and 20, "abc" is too short and "abcd" passes. A null has no
    /// length, so it is WrongLength, too.
    /// </summary>
    static ChkCode Check(string? val, int min, int max) => val?.Length is { } length && length >= min && length <= max ? ChkCode.Okay : ChkCode.WrongLength;

    public static bool CheckIdOrAlarm(string? str) => CheckOrAlarm(CheckValidId(str), 1004410, ID_LENGTH_MIN, ID_LENGTH_MAX);
    public static bool CheckPwOrAlarm(string? str) => CheckOrAlarm(CheckValidPw(str), 1004420, PW_LENGTH_MIN, PW_LENGTH_MAX);

    static bool CheckOrAlarm(ChkCode code, int reason, int min, int max)
    {
        if (code == ChkCode.WrongLength) ShortMsg($"{StringTools.ToLangSys(reason)}({min}-{max})");
        return code == ChkCode.Okay;
    }

    public static void ShortMsg(string msg) => UI.ShortMsg.Show(msg);

    public void OnClickLogin()
    {
        // The checks stop at the first failure, so a player with two bad fields is told of the
        // address only.
        if (CheckIdOrAlarm(_id) && CheckPwOrAlarm(_pw) && _param?.mode == Mode.SignUpOrIn) LoginWithEmail(_id, _pw);
    }

    public void LoginWithEmail(string email, string pw)
    {
        WebLoading.Show(true);
        var auth = new AuthEmail();
        auth.StartAuth(new(new AuthEmail.Param(email, pw), link: false, res =>
        {
            // Comes before the result is examined, so that a failed sign-in also uncovers the form
            // for another try.
            WebLoading.Show(false);
            if (res != AuthRes.Success)
            {
                NetAuth.ShowLoginFailed(AuthKind.Email, shortMsg: true);
                return;
            }
            ServerMan.In.AuthChanged(auth);
            NetAuth.In.SetCurrentAuth(auth);
            CloseOnSuccess();
        }));
    }

    public void OnClickRegister()
    {
        if (!CheckIdOrAlarm(_id) || !CheckPwOrAlarm(_pw)) return;
        WebLoading.Show(true);
        RegisterUser(_id, _pw, static _ => WebLoading.Show(false));
    }

    /// <summary>The dialog stays open, since the player signs in next.</summary>
    public void RegisterUser(string email, string pw, Action<bool> onRes) =>
        firebaseAuth.AsNew(new("email", email, pw)).WaitForResult(user =>
        {
            UI.ShortMsg.Show("계정이 생성되었습니다!", $"Firebase RegisterUser succeeded.\nDisplayName: '{email}', UserId: '{user.Id}'");
            onRes(true);
        }, failure =>
        {
            UI.ShortMsg.Show("계정 생성 실패!", failure.dbgMsg);
            onRes(false);
        });

    public void CloseOnSuccess()
    {
        // Must come before Close, because OnClose empties the password field. The flag is set
        // before Close as well, or OnClose would report a cancel.
        AuthEmail.SaveAuthParam(_id, _pw);
        hasSucceeded = true;
        _param?.onSuccess?.Invoke();
        Close();
    }
}
