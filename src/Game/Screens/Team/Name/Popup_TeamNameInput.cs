/*
 * Takes the new name, strips it while it is entered and checks it before it is confirmed.
 * OnInputFieldValueChanged keeps the stripped text in inputName, and both buttons and the
 * submitted field lead to Decide. Decide either opens a notice and stays, or hands over to another
 * popup through LeaveTo. Nothing is renamed or paid here: the name only goes on to
 * Pop_TeamNameConfirm.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

/// <summary>The player writes what his procession shall be called. The first name is free.</summary>
public sealed class Popup_TeamNameInput : UIObject
{
    string inputName = "";

    InputField inputField;
    TextButton btn_free;
    DealButton btn_price;

    static UserDataCore Record => UserDataMan.data;

    protected override void Build()
    {
        var limit = Rules.Db.data.teamNameLengthLimit;
        this.With(
            PopupFrame(Say("The procession's name", "행렬의 이름"), "team", Close).With(
                Column(gap: 14, Align.Top).Padding(90, 28, 90, 24).With(
                    inputField = TextField("", limit).Size(460, 52),
                    Label(Say(50110, limit), Theme.Text.In(Theme.Mist))),
                btn_free = PrimaryButton(Say("Name it", "이름 짓기"), Decide).Size(240, 56),
                btn_price = DealButton(ButtonKind.Primary, Say("Name it", "이름 짓기"), "jewel", $"{Rules.Db.data.teamNameChangeFee}", Decide)));
        inputField.Changed += OnInputFieldValueChanged;
        // The shown text decides only whether the buttons can be pressed; the name itself comes
        // from Changed.
        inputField.Typing += shown => btn_free.Interactable = btn_price.Interactable = shown != "";
        // Submitting does not go through the buttons, so their disabled state does not stop an
        // empty name; this check does.
        inputField.Submitted += _ => { if (inputName != "") Decide(); };
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        inputField.Hint!.Text = Record.teamInfo.curTitle;
        // The fee decides which of the two buttons is shown.
        var isFree = TeamNames.GetFee(Record) == 0;
        btn_free.Object.SetActive(isFree);
        btn_price.Object.SetActive(!isFree);
        btn_free.Interactable = btn_price.Interactable = false;
        World.Current.Input.Focus(inputField);
    }

    void OnInputFieldValueChanged(string text)
    {
        // "Fox 7!" becomes "Fox7", which differs from the text, so the message appears and the
        // field is rewritten. Should that raise Changed again, the second pass finds nothing to
        // strip and returns.
        inputName = string.Concat(text.Where(IsAllowed));
        if (inputName == text) return;
        ShortMsg.Show(Say(50270));
        inputField.Text = inputName;
    }

    /// <summary>Latin letters, digits and whole Korean syllables.</summary>
    static bool IsAllowed(char letter) => char.IsAsciiLetterOrDigit(letter) || letter is >= '\uAC00' and <= '\uD7AF';

    void Decide()
    {
        // The first check that applies wins. The present name or a refused word keeps this popup
        // open for another try, while too few jewels lead away from it. A fee of zero comes from
        // GetFee, so the free name takes the same path.
        if (inputName == Record.teamInfo.title) UIID.Pop_NoticeAlert.Open(Say("It is called that already.", "이미 그 이름으로 불리고 있어요."));
        else if (!Record.asset.CheckEnough(AssetKind.jewel, TeamNames.GetFee(Record))) LeaveTo(UIID.Pop_NotEnoughJewel);
        else if (TextFilterMan.In.CheckSlang(inputName)) UIID.Pop_NoticeAlert.Open(Say(22000));
        else LeaveTo(UIID.Pop_TeamNameConfirm, inputName);
    }

    void LeaveTo(UIID next, string? name = null)
    {
        next.Open(name);
        Close();
    }
}
