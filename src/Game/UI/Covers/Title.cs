using System.Numerics;
using LanternMarch.Network;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The title picture with the one bar of the start. It stands from the intro to the field, across the scenes between them.</summary>
public sealed class Title : Overlay<Title>
{
    const float SecondsToZoom = 0.5f, SecondsToFill = 0.5f;

    readonly Dictionary<string, Label> info = [];
    Image logo;
    Component status, gauge;
    Label textStatus, textRate;
    Bar bar;
    (SeqProc Process, float From, float To)? followed;

    static bool IsLive => NetInit.In.stage == ConnectSettings.Stage.live;

    /// <summary>Whether the logo has arrived in its place.</summary>
    public static bool isReady => activated && !Tweens.ArePlaying(In.logo.Object);

    /// <summary>The player touched the title before its start button was there: then the game starts without it.</summary>
    internal bool WasTouched { get; private set; }

    protected override void Build() => this.With(
        TitlePicture(out logo),
        Area().Size(440, 52).At(Align.Bottom, 0, 30).With(
            status = Row().At(Align.TopLeft, 2).With(textStatus = Label("", Theme.Number.Inked()), Dots(Theme.Number.Inked())),
            gauge = Area().Fill().With(
                textRate = Label("", Theme.Number.In(Theme.Lantern).Inked()).At(Align.TopRight, 2),
                bar = Bar("fever", 0, width: 440, thin: false).At(Align.Bottom))),
        Row(gap: 12).At(Align.BottomRight, 16, 12).With(Info("Server"), Info("Version"), Info("Auth")));

    Label Info(string kind) => info[kind] = Label("", Theme.Small.In(Theme.Mist));

    /// <summary>Does nothing if it is open already.</summary>
    public static void Open()
    {
        if (activated) return;
        In.Object.SetActive(true);
        In.WasTouched = false;
        In.SetStatusText("", gaugeOn: false);
        SoundMan.In.PlayBgmFadeInOut(SoundId.Title);
        In.logo.Object.ScaleTo(1, SecondsToZoom).From(new Vector3(4, 4, 1)).Ease(Ease.InQuint).OnDone(In.ExpectFights);
    }

    /// <summary>Loads what every fight shows while there is time. One picture of an atlas page loads the whole page.</summary>
    void ExpectFights()
    {
        string[] ahead = ["icon/box_gift", "icon/skill_darkKnight_1", "fx/soft_glow/0", "fx/bolt_burst/0", "fx/bolt_muzzle/0"];
        Object.GetAdd<ExpectedPictures>().Sprites =
            [ExpectedPictures.PartOf(Hunters.bringer), .. ahead.Select(name => World.Current.Content.Sprites.Find(name)!)];
    }

    public static void Close()
    {
        if (activated) In.Object.SetActive(false);
    }

    /// <summary>Shows the version and, unless it is the live one, the server.</summary>
    public void SetVersionInfo()
    {
        SetInfo("Server", IsLive ? "" : NetInit.In.MakeServerDisplayStr());
        SetInfo("Version", AppSettings.MakeVersionStr());
    }

    /// <summary>Shows how the player signed in, unless the server is the live one.</summary>
    public void SetAuthInfo() => SetInfo("Auth", IsLive ? "" : NetAuth.In.currentAuth?.authKindCode ?? "N");

    /// <summary>Does nothing for a kind that has no label.</summary>
    public void SetInfo(string kind, string val)
    {
        if (!info.TryGetValue(kind, out var label)) return;
        label.Text = val;
        label.Object.SetActive(val != "");
    }

    public void SetStatusText(string text, bool gaugeOn)
    {
        followed = null;
        textStatus.Text = text;
        status.Object.SetActive(text != "");
        gauge.Object.SetActive(gaugeOn);
    }

    /// <summary>Lets the bar follow a sequence, which fills it from one share to the other.</summary>
    public void Follow(SeqProc process, string text, float from, float to)
    {
        SetStatusText(text, gaugeOn: true);
        followed = (process, from, to);
    }

    /// <summary>The share that shows now.</summary>
    public float Progress => bar.Value;

    /// <summary>Moves the bar; to 0 at once.</summary>
    public void GoTo(float share, float seconds)
    {
        Tweens.Kill(bar);
        if (share > 0) bar.GoTo(share, seconds).Ease(Ease.InOutCubic).OnStep(ShowRate);
        else (bar.Value, textRate.Text) = (0, "");
    }

    void ShowRate() => textRate.Text = Percent(bar.Value);

    protected override void Update()
    {
        // Input is locked for most of this time, so a widget wouldn't hear the touch.
        WasTouched |= Object.World.Input.IsDown && !PopupMsg.activated;
        if (followed is not var (process, from, to)) return;
        var share = from + (to - from) * process.progress;
        if (share <= bar.Value) return;
        bar.Value = MathF.Min(share, bar.Value + Time.RealDelta / SecondsToFill);
        ShowRate();
    }
}
