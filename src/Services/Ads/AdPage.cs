using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Services;

/// <summary>An ad from the night market. Who stays to its end gets his reward there and then; who leaves before gets none.</summary>
sealed class AdPage : Component
{
    const int Seconds = 5;

    const string TurnKey = "ads.turn";

    Bubble text;
    Label countdown;
    Figure speaker;
    Action earned = static () => { }, closed = static () => { };

    /// <summary>Shows the next of the ads in turn. Which one that is, the settings remember from start to start.</summary>
    internal static void Open(Action earned, Action closed)
    {
        var turn = Settings.Current.GetInt(TurnKey);
        Settings.Current.Set(TurnKey, turn + 1);
        var page = Part<AdPage>();
        (page.earned, page.closed) = (earned, closed);
        (var who, page.text.Text) = NightMarketAds.All[turn % NightMarketAds.All.Length];
        page.speaker.Show(who, scale: 0.96f);
        var sheet = new SceneObject("Ad").Add<Canvas>(c => (c.Layer, c.Order) = (Layers.Names[^1], 1000)).With(page);
        World.Current.Scenes.Keep(sheet.Object);
    }

    protected override void Build() => this.Fill().With(Page(NightMarket,
        Ornament("halo").Size(760, 760).At(Align.BottomLeft, 50, -80),
        speaker = Part<Figure>().At(Align.BottomLeft, 376, 0),
        text = SpeechBubble("").At(Align.TopLeft, 600, 176),
        Column(gap: 16, Align.Top).At(Align.BottomLeft, 680, 120).With(
            countdown = Label("", Theme.Heading.Inked()),
            SecondaryButton(Say("No, thank you", "그만 보기"), Leave).Size(280, 64))));

    protected override void Start() => StartRoutine(CountDown());

    // In real time, as the game stands still behind it.
    IEnumerator<Wait> CountDown()
    {
        for (var left = Seconds; left > 0; left--)
        {
            countdown.Text = Say($"Your reward comes in {left}", $"{left}초 뒤에 보상을 드립니다");
            yield return Wait.RealSeconds(1);
        }
        earned();
        Leave();
    }

    void Leave()
    {
        Object.Root.Destroy();
        closed();
    }
}
