using LanternMarch.Network;

namespace LanternMarch.UI;

/// <summary>
/// Asks how the player wants to sign in. Opened with true it links the chosen account to the guest's record. Only a choice that
/// works closes it.
/// </summary>
public sealed partial class PopAccount : UIObject
{
    bool tryLink;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        tryLink = param is true;
        this.L("PopAccount - link: {0}", tryLink);
        question.Title = tryLink ? Kit.Say(1006200) : Kit.Say("Who carries the lantern?", "누가 등불을 드나요?");
        choices.Show(Auth.MakeSupportedList(), (PopAccountItem item, AuthKind kind) => item.SetData(kind, OnClickAuthKind));
    }

    void OnClickAuthKind(AuthKind kind)
    {
        this.L("Selected AuthKind : {0}", kind);
        if (!NetAuth.In.IsAuth(kind)) StartRoutine(_WaitForAuth(kind));
        else
        {
            this.L("Already authenticated.");
            Close();
        }
    }

    IEnumerator<Wait> _WaitForAuth(AuthKind kind)
    {
        WebLoading.Show();
        var isOther = false;
        NetAuth.In.StartAuth(kind, tryLink, res => isOther = tryLink && res is { result: true, switched: true });
        yield return Wait.For(static () => NetAuth.isCompleted);
        WebLoading.Hide();
        if (isOther) MsgBoxSys.OtherProcessionWaits();
        else if (NetAuth.isAllReady) Close();
    }
}
