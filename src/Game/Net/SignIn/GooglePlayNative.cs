/*
 * Connects GameService to the device's game centre, whose Player tells whether somebody is signed
 * in. A successful sign-in is followed at once by a request for an auth code, kept in
 * serverAuthCode until _RequestCredentials() hands it out. Later requests ask the game centre for
 * another.
 */
namespace LanternMarch;

/// <summary>The game service of this platform.</summary>
public sealed class GooglePlayNative() : GameService(Kind.GooglePlay)
{
    /// <summary>The code that proves the player to the backend. It is valid once.</summary>
    string serverAuthCode = "";

    static IGameCentre Centre => Outside.In.GameCentre;

    public override string localUserId => Centre.Player?.Id ?? "";
    public override string localUserName => Centre.Player?.Name ?? "";

    public override bool CheckSignedIn() => Centre.Player != null;
    public override void ShowAchievements() => Centre.ShowAchievements();

    public override void SubmitAchievement(string id, int addCount, int curStep, int totalStep)
    {
        // The cast keeps the fraction: 3 of 4 steps give 75, where whole-number division would
        // give 0. addCount has no part in it.
        var progress = (double)curStep / totalStep * 100;
        this.L("SubmitAchievement() id: {0}, progress: {1}", id, progress);
        Centre.ReportProgress(id, progress, res => this.L("SubmitAchievement() - {0}", StringTools.ToRes(res)));
    }

    protected override void _SignIn(ResponseHandler onRes) => SignIn("SignIn...", silently: false, onRes);
    protected override void _SignInSilent(ResponseHandler onRes) => SignIn("SignInSilent...", silently: true, onRes);

    protected override void _SignOut(ResponseHandler onRes)
    {
        Centre.SignOut();
        onRes(true, "");
    }

    protected override void _RequestCredentials(Action<object?> onRes)
    {
        if (serverAuthCode == "") Centre.RequestAuthCode(onRes);
        else
        {
            var code = serverAuthCode;
            // Cleared before the callback runs, so that a request made from inside it can't get
            // the same code again.
            serverAuthCode = "";
            onRes(code);
        }
    }

    void SignIn(string what, bool silently, ResponseHandler onRes)
    {
        this.L(what);
        Centre.SignIn(silently, (success, message) =>
        {
            if (silently) this.L("{0}{1}", what, message);
            if (!success) onRes(false, message);
            else
                Centre.RequestAuthCode(code =>
                {
                    // The sign-in succeeds even without a code; _RequestCredentials() then asks
                    // for one later.
                    serverAuthCode = code ?? "";
                    onRes(true, message);
                });
        });
    }
}
