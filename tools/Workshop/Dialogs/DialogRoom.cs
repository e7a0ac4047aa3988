/*
 * Fills a workshop page with entries that each open one dialog: message boxes of several kinds,
 * the e-mail form, the form for a new account and the choice of a region. An entry builds its
 * parameter only when it is picked, so nothing is shared between two openings. Answers come back
 * through callbacks: Heard makes those that write a word to the journal, while a successful e-mail
 * sign-in logs the client in again.
 */
using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch.Workshop;

/// <summary>Dialogs that the game has no use for yet, each as it may be opened. What they answer stands in the log.</summary>
static class DialogRoom
{
    const string Title = "The ferry", Question = "He takes no coins, only stories. Tell him one?";

    internal static Room Room { get; } = new("Dialogs", static () => TrialPage.ShowWithLog("Dialogs",
    [
        new("Confirm", static () => MsgBox.SetOkConfirm(Title, Question, Heard("confirmed")).Open()),
        new("Confirm or cancel", static () => MsgBox.SetOkConfirmCancel(Title, Question, Heard("confirmed"), Heard("cancelled")).Open()),
        new("Warn", static () => MsgBox.SetWarnConfirm(Title, Question, Heard("confirmed")).Open()),
        new("Warn or cancel", static () => MsgBox.SetWarnConfirmCancel(Title, Question, Heard("confirmed"), Heard("cancelled")).Open()),
        new("Yes or no", static () => MsgBox.SetYesNo(Title, Question, Heard("yes"), Heard("no")).Open()),
        new("Modal", static () => MsgBox.SetModal(Title, Question, MsgBox.ButtonType.Confirm, null, MsgBox.IconType.None).Open()),
        new("Gone in two seconds", static () => MsgBox.SetAutoClose(2, "", Question, MsgBox.IconType.None, onlyOnce: true).Open()),
        new("With things", OpenWithThings),
        new("Sign in by e-mail", static () => OpenEmail(EmailLogin.Mode.SignUpOrIn)),
        new("Link by e-mail", static () => OpenEmail(EmailLogin.Mode.Link)),
        new("A new account", static () => UIID.AccountRegister.Open(new AccountRegister.Param("turtle", "slowly", Heard("confirmed")))),
        new("Choose a region", static () => UIID.SelectServer.Open(new SelectServer.Param(
            ConnectSettings.MakeMarketList(includeDev: true), ConnectSettings.Market.KOREA, static market => Journal.Info($"{market}")))),
    ]));

    /// <summary>
    /// Binds the word now but writes it only when the dialog calls the returned action.
    /// </summary>
    static Action Heard(string answer) => () => Journal.Info(answer);

    static void OpenWithThings()
    {
        var (jewel, ticket) = (Kit.Sprite("icon_jewel"), Kit.Sprite("icon_ticket"));
        // The box has to be open before rows are added, since AddItem puts them into a column that
        // Build creates and OnClose empties.
        var box = MsgBox.SetOkConfirmCancel(Title, "").Open()!;
        box.AddItem_Headline("What he takes");
        box.AddItem_Asset(jewel, 30);
        box.AddItem_AssetToAsset(jewel, "30", ticket, "1");
    }

    /// <summary>After signing in he is another player, so that one's record must be fetched.</summary>
    static void OpenEmail(EmailLogin.Mode mode) => UIID.FirebaseEmailLogin.Open(new EmailLogin.Param(mode, static () =>
    {
        // CloseOnSuccess runs this while the form is still open. The old session must end first,
        // or Login would meet a player who is still signed in.
        Client.In.Logout();
        Client.In.Login();
    }, Heard("cancelled")));
}
