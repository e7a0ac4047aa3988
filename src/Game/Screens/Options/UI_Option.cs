/*
 * Keeps the options popup in step with settings that live elsewhere: in SoundMan, LocalData,
 * NetAuth and Client. RefreshUI reads them all anew, on opening, on return from the background and
 * after a link attempt. Linking an account asks first, then pauses play until the sign-in answers.
 * Starting over asks too, and ends in a restart of the game.
 */
using LanternMarch.Network;
using static LanternMarch.StringTools;

namespace LanternMarch.UI;

/// <summary>Sound, language and account, and the way to start over.</summary>
public sealed partial class UI_Option : UIObject
{
    const float SecondsToReturn = 0.2f;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        ServerMan.In.Flush();
        RefreshUI();
        // The pages that it opens may cover the game.
        AppMan.SetIgnoreSleep();
    }

    public override void OnClose()
    {
        AppMan.SetIgnoreSleep(false);
        base.OnClose();
    }

    protected override void OnBackground(bool isHidden)
    {
        // Leaving the game for another page may have changed what is shown. The popup can be
        // closed during the 0.2 seconds of delay, so it is asked again before it is drawn.
        if (!isHidden) AppMan.In.DelayedCall(() => { if (IsOpened()) RefreshUI(); }, SecondsToReturn);
    }

    void RefreshUI()
    {
        (bgm.IsOn, sfx.IsOn, dialog.IsOn) = (!SoundMan.muteBgm, !SoundMan.muteSfx, LocalData.data.gameCache.onDialog);
        var language = AppSettings.GetSupportedLanguageName(Tables.Lang.activatedLanguage);
        lang.Text = Kit.Say($"Language: {language}", $"언어: {language}");
        store.Text = IsLinked(GameService.BuiltInAuthKind) ? Kit.Say("Sign out", "로그아웃") : SayLink(GameService.BuiltInAuthKind);
        // Set before the text below, which reads it back to choose between offering the link and
        // stating it.
        facebook.Interactable = !IsLinked(AuthKind.Facebook);
        facebook.Text = facebook.Interactable ? SayLink(AuthKind.Facebook) : Kit.Say("Facebook is linked", "Facebook 연결됨");
        txtShotId.Text = Client.In.shortId ?? "";
        // Without a short id, the caption and the copy button would have nothing to belong to.
        identity.Object.SetActive(txtShotId.Text != "");
        txtVersion.Text = AppSettings.MakeVersionStr();
    }

    /// <summary>
    /// HasLinked can also answer null; only a plain true counts as linked.
    /// </summary>
    static bool IsLinked(AuthKind kind) => NetAuth.In.HasLinked(kind) == true;

    static string SayLink(AuthKind kind) => Kit.Say($"Link {Auth.GetAuthLang(kind)}", $"{Auth.GetAuthLang(kind)} 연결");

    static void SetDialog(bool isOn)
    {
        LocalData.data.gameCache.onDialog = isOn;
        LocalData.data.SaveAll();
        // A talk that is already running would otherwise go on after the switch is off.
        if (!isOn) Logic_Dialog.In.StopDialog();
    }

    void OnClickCopy()
    {
        Device.Current.Clipboard = txtShotId.Text;
        UIID.Pop_NoticeAlert.Open(ToLang(1006150));
    }

    void OnClickStore()
    {
        // One button for both ways: it signs out when linked, and otherwise offers the link, just
        // as RefreshUI labels it.
        if (IsLinked(GameService.BuiltInAuthKind)) NetAuth.In.Logout(GameService.BuiltInAuthKind);
        else CheckLinkWith(GameService.BuiltInAuthKind);
    }

    void OnClickFacebook() => CheckLinkWith(AuthKind.Facebook);

    void OnClickAchieve()
    {
        // Achievements belong to the platform's account, so without it the link is offered
        // instead.
        if (IsLinked(GameService.BuiltInAuthKind)) GameServiceMan.ShowAchievements();
        else CheckLinkWith(GameService.BuiltInAuthKind);
    }

    static void OnClickTerms() => QuonMan.In.OpenTermsAndPolicy();
    static void OnClickCustomer() => QuonMan.In.OpenCustomerCenter();

    void CheckLinkWith(AuthKind kind) => PopupMsg.DialogYesNo(ToLang(1006200), ToLang(1006210), () => StartLinkWith(kind));

    void StartLinkWith(AuthKind kind)
    {
        this.L("User Selected Link: {0}", kind);
        AppMan.In.PauseGamePlay(true);
        NetAuth.In.StartAuth(kind, link: true, res =>
        {
            // Counts for each successful sign-in, also for one that switched accounts.
            if (res.result) CondiMan.BroadCast(ConditionKind.account, 0, null, CondiInfo.ValueType.add, 1);
            // After a switch, play stays paused and the message takes over. In the other cases,
            // failure included, play goes on and the popup, if still open, shows the new state.
            if (res is { result: true, switched: true }) MsgBoxSys.OtherProcessionWaits();
            else
            {
                AppMan.In.PauseGamePlay(false);
                if (IsOpened()) RefreshUI();
            }
        });
    }

    static void OnResetData()
    {
        // Holds the game and input while the question stands. Both answers let go of this:
        // cancelling does no more, while confirming pauses play instead until the restart.
        AppMan.In.PauseGameAndLockInput(true);
        PopupMsg.ConfirmCancel(
            Kit.Say("Start over?", "처음부터 다시 할까요?"),
            Kit.Say(
                "Your hunters, weapons, jewels and every stage you have walked are lost for good, and the game begins anew. Nobody asks twice.",
                "사냥꾼과 무기, 보석, 걸어온 스테이지가 모두 사라지고 게임이 새로 시작됩니다. 되돌릴 수 없습니다. 두 번 묻지 않습니다."),
            () =>
            {
                AppMan.In.PauseGameAndLockInput(false);
                AppMan.In.PauseGamePlay(true);
                // What boosts used since the last report would come too late: nothing is left to take it from.
                TAssetMan.In.ResetConsumes();
                // The restart hangs on the answer to the request, not on the press.
                Client.In.ResetData()?.AddWaiter(static (_, _, _) => AppMan.In.FinishGame(GM.Logout.Mode.Restart), isModal: true);
            },
            static () => AppMan.In.PauseGameAndLockInput(false));
    }
}
