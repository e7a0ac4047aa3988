/*
 * Draws the Blaze's charge and passes the player's touch on to Logic_Fever, which holds the state
 * and the amount. Two paths keep the view current: FEVER_STATE_CHANGE leads to Show, which sets
 * lantern, halo, embers and blinking, while Update polls the amount each frame for the bar and its
 * numbers. A touch goes through Light, which may leave a wish in isWanted for Update to retry.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Logic_Fever;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>The Blaze's lantern: full, it is lit, and lights the Blaze when it is touched.</summary>
public sealed class UIFever : Component
{
    Button btnFever;
    Image lantern;
    Rect imgFeverOn;
    Bar imgBar;
    Opacity blinking;
    Label txtMaxFever;
    Particles fxFever;
    (int Now, float Most) shown;
    /// <summary>
    /// True while a touch still waits to be carried out; Update then calls Light each frame.
    /// </summary>
    bool isWanted;

    static Logic_Fever Rule => Logic_Fever.In;

    protected override void Build()
    {
        this.Size(228, 108).With(
            imgFeverOn = Area().Size(68, 95).At(Align.BottomLeft, 0, 4).With(Ornament("halo").Size(230, 230)),
            fxFever = Part<Particles>(p => p.Style = Bits.Embers("#FF8A2B", rate: 22)).At(Align.BottomLeft, 34, 40).Hidden(),
            btnFever = Part<Button>().Also<Button, ButtonSfx>(s => s.animationOn = true).Size(68, 95).At(Align.BottomLeft, 0, 4).With(
                lantern = Piece("title_lantern").Fill()),
            Label(Say("Blaze", "불꽃"), Theme.Text.In(Theme.Lantern)).At(Align.BottomLeft, 78, 60),
            imgBar = Bar("fever", 0, 50, thin: false).At(Align.BottomLeft, 78, 38),
            txtMaxFever = Label("", Theme.Small.In(Theme.Paper)).At(Align.BottomLeft, 78, 16));
        blinking = imgBar.Object.Add<Opacity>();
        (btnFever.Face, btnFever.Colours) = (lantern, Theme.Frame);
        btnFever.Clicked += OnPressFeverButton;
    }

    protected override void OnEnable()
    {
        this.Hear<FeverState>(Constant.EVENT.FEVER_STATE_CHANGE, Show);
        // The event tells only of changes, so the present state is drawn by hand at first.
        Show(Rule.state);
    }

    public void OnPressFeverButton()
    {
        if (!Logic_Samsara.In.isSamsaraProcessing) Light();
    }

    public void ResizeFever() => imgBar.Size(Rule.MaxFever * 0.5f, 17);

    /// <summary>
    /// If the player touches the button between two fights, the Blaze is lit as the next one begins: its shout would end with the old stage.
    /// </summary>
    protected override void Update()
    {
        if (isWanted) Light();
        SetFeverGaguage();
    }

    void Light()
    {
        if (StageMan.In.GetCurState() == STAGE_STATE.PLAY) Rule.UseFever();
        // Read after UseFever: if the state is still Full, as it is outside PLAY, the wish stays
        // for the next frame. Any other state drops it.
        isWanted = Rule.state == FeverState.Full;
    }

    public void SetFeverGaguage()
    {
        imgBar.Value = Rule.GetCurFeverAmount();
        // Rounded up, so 41.2 of 100 reads 42/100. The bar above moves every frame, but the text
        // and width change only with these numbers.
        var now = ((int)MathF.Ceiling(Rule.CurFever), Rule.MaxFever);
        if (now == shown) return;
        shown = now;
        ResizeFever();
        txtMaxFever.Text = $"{shown.Now}/{shown.Most}";
    }

    void Show(FeverState state)
    {
        var isLit = state != FeverState.Charging;
        imgFeverOn.Object.SetActive(isLit);
        (lantern.IsGrey, lantern.Colour) = (!isLit, isLit ? Colour.White : new(0.42f, 0.4f, 0.5f));
        btnFever.Interactable = state == FeverState.Full;
        fxFever.Object.SetActive(state == FeverState.Using);
        // The old loop must end before the value is reset, or it would go on fading. Full and
        // Using both blink, so passing from one to the other starts afresh.
        Tweens.Kill(blinking);
        blinking.Value = 1;
        if (isLit) blinking.FadeTo(0.5f, 0.3f).Loop(yoyo: true);
    }
}
