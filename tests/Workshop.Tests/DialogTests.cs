/*
 * Tries message boxes and the email login in the "Dialogs" room, which the constructor enters
 * before each test. Boxes are answered by a press or left to their timer, and the login dialog is
 * filled in and driven through its own click handlers. Time moves only when the visit plays, so
 * whatever needs a delay or a reply must be followed by Play.
 */
using LanternMarch.Network;
using LanternMarch.UI;
using static LanternMarch.UI.MsgBox;

namespace LanternMarch.Workshop.Tests;

public sealed class DialogTests : IDisposable
{
    readonly Visit visit = new();

    public DialogTests() => visit.Enter("Dialogs");

    public void Dispose() => visit.Dispose();

    [Theory]
    [InlineData("Cancel", ButtonType.Cancel)]
    [InlineData("OK", ButtonType.Confirm)]
    [InlineData(null, ButtonType.Cancel)]
    public void A_box_tells_how_it_was_answered(string? pressed, ButtonType answer)
    {
        var heard = ButtonType.None;
        var box = Set("", "Tell him one?", ButtonType.ConfirmCancel, button => heard = button, IconType.None).Open()!;
        // Without a button to press, the blind behind the box is clicked, and this counts as
        // Cancel.
        if (pressed == null) box.OnClickBlind();
        else visit.Press(visit.Buttons().Find(button => button is TextButton { Text: var text } && text == pressed)!);
        Assert.Equal((answer, answer, true), (heard, box.buttonClicked, box.isClosed));
    }

    [Fact]
    public void A_box_can_stay_alone_and_go_by_itself()
    {
        var box = SetAutoClose(2, "", "Gone soon", IconType.None, onlyOnce: true).Open()!;
        // With onlyOnce, the same box can't be opened again while the first one is up, and Open
        // gives null.
        Assert.Null(SetAutoClose(2, "", "Gone soon", IconType.None, onlyOnce: true).Open());
        visit.Play(1.5f);
        Assert.True(box.IsOpened());
        // 1.5 and 1 make 2.5 seconds, past the limit of 2. A box that closes itself reports no
        // button.
        visit.Play(1);
        Assert.Equal((true, ButtonType.None), (box.isClosed, box.buttonClicked));
    }

    /// <summary>
    /// The texts have 3, 4, 20 and 21 letters, one on either side of both limits.
    /// </summary>
    [Theory]
    [InlineData("abc", false)]
    [InlineData("abcd", true)]
    [InlineData("12345678901234567890", true)]
    [InlineData("123456789012345678901", false)]
    public void Names_and_passwords_have_four_to_twenty_letters(string text, bool isValid) => Assert.Equal(
        (isValid, isValid), (EmailLogin.CheckIdOrAlarm(text), EmailLogin.CheckPwOrAlarm(text)));

    /// <summary>After each try, whether it worked or not, the cover that waits for the reply is gone.</summary>
    [Fact]
    public void A_player_makes_an_account_and_signs_in_with_it()
    {
        var hasSignedIn = false;
        var dialog = (EmailLogin)UIID.FirebaseEmailLogin.Open(new EmailLogin.Param(EmailLogin.Mode.SignUpOrIn, () => hasSignedIn = true))!;
        Do("turtle@well", "slowly", dialog.OnClickRegister);
        // Registering already sets the user. His id is kept here to show that the later login
        // finds the same account and doesn't make another.
        var made = EmailLogin.firebaseAuth.User!.Id;
        Do("turtle@well", "slowly", dialog.OnClickRegister);
        Assert.Contains(visit.Shown(), text => text.Contains("Somebody has this email account already"));
        // A wrong password must not run the callback, which the next successful login then does.
        Do("turtle@well", "quickly", dialog.OnClickLogin);
        Assert.False(hasSignedIn);
        Do("turtle@well", "slowly", dialog.OnClickLogin);
        Assert.Equal((true, true, made), (hasSignedIn, dialog.isClosed, EmailLogin.firebaseAuth.User!.Id));
        Assert.Equal(("turtle@well", "slowly"), (AuthEmail.authEmail, AuthEmail.authPw));
        Assert.DoesNotContain(visit.Written, static text => text.Contains("slowly"));

        // Fills the fields directly, as if typed, and plays 0.3 seconds so that the reply can
        // arrive before the cover is checked.
        void Do(string name, string password, Action press)
        {
            (dialog._id, dialog._pw) = (name, password);
            press();
            visit.Play(0.3f);
            Assert.False(WebLoading.activated);
        }
    }
}
