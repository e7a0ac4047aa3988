/*
 * Runs one attempt to sign in or link as a chain of steps on NetAuth's SeqProc: platform or social
 * login, backend, publisher, then AuthCompleted(). StartAuth() queues the steps that the kind
 * needs, and their callbacks go on, try again or jump to AuthCompleted(). What the steps learn
 * gathers in one TryRes, which the caller gets at the end. The screen is unlocked while the player
 * answers a dialog of the attempt and locked again before the chain moves on.
 */
using LanternMarch.UI;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

public sealed partial class NetAuth
{
    /// <summary>The result of an attempt to sign in.</summary>
    public sealed class TryRes
    {
        public Auth? auth { get; internal set; }

        /// <summary>Another user is signed in now than before.</summary>
        public bool switched { get; internal set; }

        public bool result { get; internal set; }
    }

    /// <summary>One attempt. A step that fails can be tried again; a link can also be given up.</summary>
    sealed class TryAuth(NetAuth man, AuthKind authKind, bool link, Action<TryRes>? onCompleted)
    {
        const float SecondsToAnswer = 20;

        readonly TryRes tryRes = new();
        /// <summary>
        /// Belongs to the manager, not to the attempt, so a second attempt started meanwhile would
        /// work on the same chain.
        /// </summary>
        readonly SeqProc seqProc = man.seqProc;

        internal void StartAuth()
        {
            man.L("StartAuth - kind: {0}, link: {1}", authKind, link);
            man.SetStatus(Status.InProgress);
            // A guest without link gets AuthenticateWithFirebase, LoginQuon and AuthCompleted;
            // GooglePlay with link gets SignInGameService, AuthenticateWithFirebase and
            // AuthCompleted.
            seqProc.Init("Svr", "Auth", "NetAuth");
            if (Auth.IsStoreAuth(authKind)) seqProc.AddProc("SignInGameService", SignInGameService, 1);
            if (authKind == AuthKind.Facebook) seqProc.AddProc("SignInFacebook", SignInFacebook, 1);
            if (authKind < AuthKind.Email) seqProc.AddProc("AuthenticateWithFirebase", AuthenticateWithFirebase, 1);
            // Makes the user a member of the publisher. Whoever links an account is one already.
            if (authKind == AuthKind.Guest || !link && (Auth.IsStoreAuth(authKind) || Auth.IsSocialAuth(authKind)))
                seqProc.AddProc("LoginQuon", LoginQuon, 1);
            seqProc.AddProc("AuthCompleted", AuthCompleted, 1);
            seqProc.Play();
            LockScreen(true, null);
        }

        void SignInGameService(ISeqProc seq)
        {
            man.L("SignInGameService()");
            GameServiceMan.In.Login(res => Go(seq, "SignInGameService", res, GameService.BuiltInAuthKindLang));
        }

        void SignInFacebook(ISeqProc seq)
        {
            man.L("SignInFacebook");
            if (FacebookMan.In.IsLoggedIn()) seq.GoNext();
            else FacebookMan.In.LoginWithReadPermissions(res => Go(seq, "SignInFacebook", res, Auth.GetAuthLang(authKind)));
        }

        void Go(ISeqProc seq, string step, bool res, string name)
        {
            man.L("{0}() -> Result: {1}", step, res);
            if (res) seq.GoNext();
            else ShowFailedAlert(seq, name);
        }

        void AuthenticateWithFirebase(ISeqProc seq)
        {
            // Made anew on each run of the step, as an Auth serves one attempt and a retry must
            // not meet the state of the last.
            var provider = tryRes.auth = Auth.Create(authKind)!;
            // No answer within SecondsToAnswer counts as Failed, so the player gets a dialog
            // instead of a screen that stays locked.
            var answer = man.InTime(SecondsToAnswer, AuthRes.Failed, res =>
            {
                man.L("AuthenticateWithFirebase: {0}", res);
                if (res == AuthRes.NeedSwitching) HandleNeedSwitching(seq, provider);
                else if (res == AuthRes.Failed) ShowFailedAlert(seq, Auth.GetAuthLang(authKind));
                else
                {
                    // Has to come before SetCurrentAuth(), which changes isAuthenticated. A first
                    // sign-in isn't switched but calls AuthChanged(); a sign-in over an earlier
                    // one does both; a link to the signed-in user does neither.
                    tryRes.switched = isAuthenticated && !link;
                    if (!isAuthenticated || !link) ServerMan.In.AuthChanged(provider);
                    man.SetCurrentAuth(provider);
                    seq.GoNext();
                }
            });
            provider.StartAuth(new(null, link, res => answer(res)));
        }

        void LoginQuon(ISeqProc seq)
        {
            // Relies on the backend step before it, which has set currentAuth.
            var serial = $"{NetInit.In.MakeServerIdentifier()}.{man.currentAuth!.userId}";
            QuonMan.In.LoginByProviderSNS(QuonMan.PROVIDER_FIREBASE, serial, res =>
            {
                if (res == AuthRes.Success) seq.GoNext();
                else ShowFailedAlert(seq, ToLang(25090));
            });
        }

        void AuthCompleted(ISeqProc seq)
        {
            // Only an explicit false means failure, so a chain that arrives without a value counts
            // as a success.
            tryRes.result = seq.GetParam() is not false;
            LockScreen(false, null);
            if (tryRes.result && authKind != AuthKind.NoAuth) ShowLoginSuccess();
            man.SetStatus(Status.Completed);
            seq.Stop();
            // Comes last, so that the callback finds the status Completed and the chain stopped.
            onCompleted?.Invoke(tryRes);
        }

        /// <summary>
        /// The name has to match the one given to AddProc() in StartAuth().
        /// </summary>
        static void SetFailedAndStop(ISeqProc seq) => seq.Go("AuthCompleted", false);

        void ShowFailedAlert(ISeqProc seq, string name)
        {
            LockScreen(false, null);
            var text = $"{ToLang(23500)}\n{string.Format(ToLang(23510), name)}";
            // Without link the one button tries again; with link, index 1 tries again and any
            // other answer gives up.
            if (!link) PopupMsg.DialogOne(PopupMsg.NOTICE, text, ToLang(21040), () => GoOn(again: true));
            else PopupMsg.Dialog(PopupMsg.NOTICE, text, idx => GoOn(again: idx == 1), ToLang(21010), ToLang(21040));

            void GoOn(bool again)
            {
                LockScreen(true, null);
                if (again) seq.GoAgain();
                else SetFailedAndStop(seq);
            }
        }

        /// <summary>The account belongs to another user, with a team of his own. The player chooses which one to go on with.</summary>
        void HandleNeedSwitching(ISeqProc seq, Auth provider)
        {
            LockScreen(false, null);
            Native.In.DialogConfirmCancel(PopupMsg.WARRNING, $"{ToLang(23520)}\n{ToLang(23530)}\n\n{ToLang(23540)}", () =>
            {
                LockScreen(true, null);
                tryRes.switched = true;
                man.SetCurrentAuth(provider);
                seq.Go("AuthCompleted", true);
            }, () =>
            {
                LockScreen(true, null);
                // GameServiceMan.Login() is skipped while the player is signed in, so without this
                // sign-out the next attempt would meet the same account. The attempt ends as
                // failed whether or not the sign-out works.
                if (authKind != AuthKind.GooglePlay) SetFailedAndStop(seq);
                else GameServiceMan.In.Logout(_ => SetFailedAndStop(seq));
            });
        }
    }
}
