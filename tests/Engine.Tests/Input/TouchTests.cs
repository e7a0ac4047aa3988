/*
 * Checks how presses, moves and releases in the window reach the widgets of a canvas. Buttons
 * write their names into one shared list when clicked, and tests compare that list after feeding
 * places to World.Input. A touch goes to the topmost widget under it, unless a canvas group lets
 * it through, and a drag can take it away from a button. Places are window pixels with y growing
 * downwards; the centre is (640, 360).
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

public sealed class TouchTests : TestScreen
{
    readonly List<string> heard = [];

    Button Button(string name)
    {
        var button = Part<Button>(b => b.Clicked += () => heard.Add(name)).Also<Button, Image>().Size(100, 40);
        return button.Named(name).With(Label(name, new TextStyle()).At(Align.Centre));
    }

    [Fact]
    public void A_click_is_a_press_and_a_release_on_the_same_button()
    {
        Canvas.With(Button("Equip"), Button("Sell").At(Align.Left));
        World.Input.Click("Equip");
        World.Input.Press(new Vector2(640, 360));
        // Pressed on Equip and released on Sell, so neither is clicked.
        World.Input.Release(new Vector2(50, 360));
        World.Input.Press(new Vector2(50, 360));
        // Sell covers x from 0 to 100 and y from 340 to 380. This corner is still inside, while
        // 101 in the next click is not.
        World.Input.Release(new Vector2(99, 379));
        World.Input.Click(new Vector2(101, 360));
        Assert.Equal(["Equip", "Sell"], heard);
    }

    [Fact]
    public void A_press_that_never_ended_clicks_nothing()
    {
        Canvas.With(Button("Equip"), Button("Sell").At(Align.Left));
        World.Input.Press(new Vector2(640, 360));
        // A new press replaces the unfinished one, so the release clicks Sell alone.
        World.Input.Press(new Vector2(50, 360));
        World.Input.Release(new Vector2(50, 360));
        foreach (var lose in (Action[])[World.Input.Cancel, () => World.TellBackground(isHidden: true)])
        {
            World.Input.Press(new Vector2(640, 360));
            lose();
            World.Input.Release(new Vector2(640, 360));
        }
        Assert.Equal(["Sell"], heard);
    }

    [Fact]
    public void A_quick_second_press_spares_what_the_first_one_uncovered()
    {
        Button close;
        Canvas.With(Button("Buy"), close = Button("Close"), Button("Raise").At(Align.Left));
        close.Clicked += () => close.Object.SetActive(false);
        // Close lies over Buy and hides itself at the first click. The second comes too soon to
        // reach Buy, which nobody had seen there.
        Twice(new Vector2(640, 360));
        // Raise stays where it is, so both quick clicks count; the guard is against a changed
        // target and not against speed.
        Twice(new Vector2(50, 360));
        Play(0.5);
        Twice(new Vector2(640, 360));
        Assert.Equal(["Close", "Raise", "Raise", "Buy", "Buy"], heard);

        void Twice(Vector2 place)
        {
            World.Input.Click(place);
            World.Input.Click(place);
        }
    }

    [Fact]
    public void What_is_parked_beside_the_screen_is_out_of_reach()
    {
        // The picture is 1280 wide in a window of 1680, so it begins at 200. Equip lies from 50 to
        // 150 and Sell from 150 to 250: the clicks at 100 and 180 are on buttons but in the bar,
        // and 220 is in the picture.
        Screen.Size = new Vector2(1680, 720);
        Canvas.With(Button("Equip").At(Align.Left, -150), Button("Sell").At(Align.Left, -50));
        World.Input.Click(new Vector2(100, 360));
        World.Input.Click(new Vector2(180, 360));
        World.Input.Click(new Vector2(220, 360));
        Assert.Equal(["Sell"], heard);
    }

    sealed class HoverLog : Component, IHearHover
    {
        public List<string> Heard = [];
        public void OnHover(bool isOver) => Heard.Add($"{Object.Name} {isOver}");
    }

    [Fact]
    public void The_mouse_is_looked_for_once_a_picture_and_where_that_shows_it()
    {
        Column list;
        Canvas.With(list = Column().With(Row("first"), Row("second"), Row("third")));
        // The mouse crosses all three rows between two pictures, yet just the row under its last
        // place is told.
        for (var y = 320; y <= 400; y++) World.Input.Move(new Vector2(640, y));
        Play(0.1);
        Assert.Equal(["third True"], heard);
        // The list slides down one row under a resting mouse, so the hover changes without any
        // move.
        list.Object.Rect.Offset = new Vector2(0, -40);
        Play(0.1);
        World.Input.Leave();
        Assert.Equal(["third True", "third False", "second True", "second False"], heard);

        HoverLog Row(string name) => Part<HoverLog>(l => l.Heard = heard).Also<HoverLog, Image>().Size(100, 40).Named(name);
    }

    [Fact]
    public void The_topmost_widget_takes_the_touch_however_transparent()
    {
        Image veil;
        CanvasGroup group;
        // The veil is added last and so lies on top. Being clear does not let touches through;
        // BlocksTouches does.
        Canvas.With(Button("Equip"), veil = Picture(null).Fill());
        veil.Colour = Colour.Clear;
        group = veil.Object.Add<CanvasGroup>();
        Assert.Contains("'Image' lies over it", Assert.Throws<InvalidOperationException>(() => World.Input.Click("Equip")).Message);
        group.BlocksTouches = false;
        World.Input.Click("Equip");
        group.BlocksTouches = true;
        veil.Object.SiblingIndex = 0;
        World.Input.Click("Equip");
        // A canvas with a layer of its own lifts the veil above the button again, although it is
        // still the first sibling.
        veil.Object.Add<Canvas>(c => c.Layer = "UI_3");
        Assert.Throws<InvalidOperationException>(() => World.Input.Click("Equip"));
        Assert.Equal(["Equip", "Equip"], heard);
    }

    [Fact]
    public void A_locked_button_shows_it_and_does_nothing()
    {
        Button button;
        Canvas.With(button = Button("Equip"));
        var group = Canvas.Object.Add<CanvasGroup>();
        var face = button.Object.Find<Image>()!;

        World.Input.Press(new Vector2(640, 360));
        // Gives the face time to reach the colour of the new state before the two are compared.
        Play(0.2);
        Assert.Equal((ControlState.Pressed, button.Colours.Pressed), (button.State, face.Tint));
        World.Input.Release(new Vector2(640, 360));
        Assert.Equal(ControlState.Hovered, button.State);

        group.Interactable = false;
        World.Input.Click("Equip");
        Play(0.2);
        Assert.Equal((ControlState.Disabled, button.Colours.Disabled), (button.State, face.Tint));
        group.Interactable = true;
        // The group is open again, but the button's own lock is enough to stop the click.
        button.Interactable = false;
        World.Input.Click("Equip");
        Assert.Equal(["Equip"], heard);
    }

    sealed class DragLog : Component, IHearDrag, IHearPress, IHearRelease
    {
        public readonly List<string> Heard = [];
        public void OnPress(Touch touch) => Heard.Add("press");
        public void OnRelease(Touch touch) => Heard.Add("release");
        public void OnDragStart(Touch touch) => Heard.Add("start");
        /// <summary>
        /// Records the whole way since the press, not the last step: back from 6 to 4 gives "4" and
        /// not "-2".
        /// </summary>
        public void OnDrag(Touch touch) => Heard.Add($"{MathF.Round(touch.Way.X * 80)}");
        public void OnDragEnd(Touch touch) => Heard.Add("end");
    }

    [Fact]
    public void A_drag_takes_the_touch_from_the_button_it_began_on()
    {
        Button button;
        DragLog list;
        Canvas.With(list = Part<DragLog>().With(button = Button("Equip")));
        var at = new Vector2(640, 360);
        World.Input.Press(at);
        World.Input.Move(at + new Vector2(5, 0));
        Assert.Equal(ControlState.Pressed, button.State);
        // Five pixels still count as a press and the sixth begins a drag. The button then gives up
        // the touch, so releasing over it clicks nothing.
        World.Input.Move(at + new Vector2(6, 0));
        Assert.NotEqual(ControlState.Pressed, button.State);
        World.Input.Release(at + new Vector2(4, 0));
        // The list hears no press or release, as the button on top of it took the press.
        Assert.Equal(["start", "6", "4", "end"], list.Heard);
        Assert.Empty(heard);
    }
}
