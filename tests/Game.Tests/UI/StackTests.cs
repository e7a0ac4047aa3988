using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Game.Tests.UI;

/// <summary>Screens open and close by chance, and after each step a player looks, touches and presses the back key.</summary>
public sealed class StackTests : TestWorld
{
    static readonly Vector2 centre = new(640, 360);

    static readonly UIID[] pages =
        [UIID.Pan_Stage, UIID.Pop_Shop, UIID.Pop_Quest, UIID.Pop_PvpDraw, UIID.Pop_Chatting, UIID.Pop_SamsaraResult];
    static readonly UIID[] notices = [UIID.Pop_NoticeBox, UIID.Pop_NoticeSlideBar];

    readonly Painter painter = new();
    readonly List<string> steps = [];

    /// <summary>The open screens, the newest last.</summary>
    readonly List<Page> stack = [];

    public StackTests()
    {
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        var canvas = UICanvas.Make();
        foreach (var id in pages) canvas.AddPrefab(id.GetName()!, ScreenTable.Screen<Page>(id));
        foreach (var id in notices) canvas.AddPrefab(id.GetName()!, ScreenTable.Screen<Pop_NoticeSlideBar>(id));
    }

    /// <summary>A screen with a part of a higher order, like the march's portraits. It may open another screen in OnOpen.</summary>
    sealed class Page : UIObject
    {
        public int Pressed { get; private set; }

        protected override void Build() => this.With(
            Part<Image>(i => i.TakesTouches = false).Size(300, 300).At(Align.Centre).Also<Image, Sorting>(s => s.Order = 10),
            Kit.PrimaryButton("Press", () => Pressed++).At(Align.Centre),
            Kit.CloseButton(Close).At(Align.TopRight).Also<Button, AndroidBackReceiver>());

        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            (param as Action<Page>)?.Invoke(this);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_newest_screen_lies_above_all_others_and_answers(int seed)
    {
        var dice = new Random(seed);
        for (var i = 0; i < 300; i++)
        {
            switch (dice.Next(stack.Count is 0 or > 3 ? 5 : 10))
            {
                case 0: Do("notice", () => notices[dice.Next(2)].Open()); break;
                case 1: Do("short message", () => ShortMsg.Show("Hello")); break;
                case < 4 when stack.Count > 0: Close(stack[dice.Next(stack.Count)], page => page.Close()); break;
                case 4 when stack.Count > 0: Close(stack[^1], _ => World.Input.PressBack()); break;
                default: Open(dice, mayLead: stack.Count < 3); break;
            }
            Play(dice.Next(3) * 0.3);
            Look();
            Touch();
        }
    }

    void Do(string step, Action act)
    {
        steps.Add(step);
        act();
    }

    void Open(Random dice, bool mayLead)
    {
        // The last page hides the others, so no page opens it in its own OnOpen.
        var id = pages[dice.Next(mayLead ? pages.Length : pages.Length - 1)];
        var leads = mayLead && dice.Next(5) == 0;
        Do($"open {id}", () => id.Open((Action<Page>)(page =>
        {
            stack.Add(page);
            if (leads) Open(dice, mayLead: false);
        })));
    }

    void Close(Page page, Action<Page> how) => Do($"close {page.uiName}", () =>
    {
        how(page);
        Assert.True(page.isClosed, Tell("still open"));
        stack.Remove(page);
    });

    /// <summary>Checks that each screen is drawn above those before it, with its backdrop right behind it.</summary>
    void Look()
    {
        painter.Collect();
        List<UIObject> seen = [];
        foreach (var sight in painter.Seen())
            if (sight.Graphic.Object.FindUp<UIObject>() is { } screen and not NoticeScreen && screen != seen.LastOrDefault()) seen.Add(screen);
        var expected = stack.Where(page => page.IsActive)
            .SelectMany(page => page.uiOpt.HasVal(UIOpt.Blind) ? [page.uiBlind!, page] : new UIObject[] { page });
        Assert.True(expected.SequenceEqual(seen), Tell(string.Join(" ", seen.Select(screen => $"{screen.uiName}:{screen.sortingLayerName}"))));
    }

    void Touch()
    {
        if (stack.Count == 0) return;
        var before = stack[^1].Pressed;
        Play(0.5); // Screens ignore touches in their first moment, as those were meant for what was there before.
        World.Input.Click(centre);
        Assert.True(stack[^1].Pressed == before + 1, Tell("not touched"));
    }

    string Tell(string fault) => $"{fault}, after {string.Join(", ", steps.TakeLast(10))}";
}
