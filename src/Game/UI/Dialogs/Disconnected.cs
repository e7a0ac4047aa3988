/*
 * Pauses play for as long as it is enabled, with a message over the field and a lantern that
 * blinks between dark and bright. NetNotices shows and hides it, and sets the message and
 * DebugInfo. In developer mode a button also opens a panel, for which a second routine keeps
 * asking DebugInfo for its text.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Holds the game while the connection is lost, and says so. Developers can look at the open requests meanwhile.</summary>
public sealed class Disconnected : CountedOverlay<Disconnected>, ILoggable
{
    const float SecondsPerLook = 0.6f, SecondsPerReport = 0.5f;

    static readonly Colour unlit = new(0.5f, 0.48f, 0.58f);

    Image icon;
    Label textMsg, textDebug;
    Component goDebugInfo;
    TextButton forDebug;
    Routine? showingDebugInfo;

    /// <summary>What the developers read about the requests; the connection monitor tells it.</summary>
    public Func<string> DebugInfo { get; set; } = static () => "";

    public string LogPrefix() => Dbg.Prefix("Svr");

    protected override void Build() => this.With(
        Veil(),
        icon = Ornament("title_lantern").At(Align.Centre, 0, 30),
        Ornament("toast_bar").Size(600, 56).At(Align.Centre, 0, -62).With(textMsg = Label("", Theme.Heading).At(Align.Centre, 0, 4)),
        forDebug = SecondaryButton("Requests", OnToggleDebugInfo).At(Align.TopRight, 16, 16),
        goDebugInfo = Panel().Fill(16, 430, 16, 16).Hidden().With(textDebug = Label("", Theme.SmallBody).Fill(16)));

    protected override void OnEnable()
    {
        forDebug.Object.SetActive(AppMan.In.devMode);
        AppMan.In.PauseGamePlay(true);
        StartRoutine(PlayIcon());
    }

    protected override void OnDisable()
    {
        // The panel is closed with the overlay, so the next showing starts without it and the next
        // press opens it.
        goDebugInfo.Object.SetActive(false);
        // While the game shuts down, AppMan may be gone before this overlay is.
        if (AppMan.HasInstance) AppMan.In.PauseGamePlay(false);
    }

    public void SetMsg(string? msg) => textMsg.Text = msg ?? "";

    public void OnToggleDebugInfo()
    {
        goDebugInfo.Object.SetActive(!goDebugInfo.Object.ActiveSelf);
        // The panel has flipped already, so its new state decides whether a routine starts. The
        // earlier one is stopped first, or two would write the text.
        showingDebugInfo?.Stop();
        showingDebugInfo = goDebugInfo.Object.ActiveSelf ? StartRoutine(ShowDebugInfo()) : null;
    }

    /// <summary>The lantern, unlit and lit.</summary>
    IEnumerator<Wait> PlayIcon()
    {
        for (var isLit = false; ; isLit = !isLit)
        {
            (icon.IsGrey, icon.Colour) = (!isLit, isLit ? Colour.White : unlit);
            yield return Wait.Seconds(SecondsPerLook);
        }
    }

    IEnumerator<Wait> ShowDebugInfo()
    {
        while (true)
        {
            // Asked anew each time, so the open panel follows the requests as they change.
            textDebug.Text = DebugInfo();
            yield return Wait.Seconds(SecondsPerReport);
        }
    }
}
