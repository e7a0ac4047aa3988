/*
 * Turns the state of the network into what the player sees: WebLoading for a plain wait,
 * Disconnected for a late answer, and a dialog when the game can't go on. Only the late state is
 * remembered here, in isLate.
 */
using LanternMarch.Network;
using static LanternMarch.Network.Monitor;
using static LanternMarch.StringTools;

namespace LanternMarch.UI;

/// <summary>Tells the player what becomes of the game's requests.</summary>
public sealed class NetNotices : INetNotices
{
    bool isLate;

    public void Wait(bool isOn) => WebLoading.Show(isOn);

    public void TellLate(NetStatus reason)
    {
        // Show is called only when lateness begins or ends, to keep its count even. From
        // NetworkDisconnected to ResponseDelaying nothing is shown again, but the message below
        // still changes.
        if (isLate != (reason != NetStatus.NoProblem)) Disconnected.Show(isLate = !isLate);
        if (!isLate) return;
        Disconnected.In.DebugInfo = () => ServerMan.In.MakeDebugString();
        Disconnected.In.SetMsg(ToLangSys(reason switch
        {
            NetStatus.NetworkDisconnected => 502110,
            NetStatus.ResponseDelaying => 502120,
            _ => 502130,
        }));
    }

    public void End(NetEnding why, string details)
    {
        // Nothing here releases the input again: each dialog below leads to Quit or Restart. A new
        // NetEnding needs its own case, or the game would stay locked without a word.
        AppMan.In.PauseGameAndLockInput(true);
        // Bound now, so the button quits the world that is current here, even if another has
        // become so by then.
        Action leave = World.Current.Quit;
        switch (why)
        {
            case NetEnding.ServerError: Native.In.AlertConfirm("SERVER SENT ERROR", details, World.Current.Restart); break;
            case NetEnding.NotSaved: PopupMsg.Notice(ToLangSys(12140), ToLangSys(1140), leave); break;
            case NetEnding.SaveLost: PopupMsg.Notice(Kit.Say(
                "Your saved game was moved or deleted. Put it back in its folder, then start again.",
                "저장된 게임이 옮겨졌거나 지워졌습니다. 원래 폴더에 돌려놓고 다시 시작해 주세요."), ToLangSys(1140), leave); break;
            case NetEnding.LoginRefused: PopupMsg.Notice($"{ToLang(23500)}\n({details})", leave); break;
            case NetEnding.LoggedInElsewhere: MsgBoxSys.AlreadyLoggedIn(leave); break;
            case NetEnding.ServiceClosed: PopupMsg.Notice(ToLangSys(12120), leave); break;
            case NetEnding.AccountClosed: PopupMsg.Notice($"{ToLangSys(300130)}\n'{details}'", leave); break;
        }
    }

    public void Say(string title, string text) => Native.In.AlertConfirm(title, text, null);
    public void SayServerCheck() => MsgBoxSys.ServerCheck(null);
}
