/*
 * Drives input fields, sliders, toggles and buttons through simulated keys, touches and mouse
 * moves, and checks what they report and draw. The tests put a control on Canvas, act on it
 * through World.Input, and then compare the events gathered in heard, the state of the control or
 * the quads from Painter. Play lets time pass where an effect needs it, and Painter.Collect has to
 * run after the last change and before Vertices or Seen is read. Pointer positions are pixels from
 * the upper left with the middle at (640, 360), while Rect.Centre counts from the middle in units
 * of 80 pixels, upwards positive.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

public sealed class ControlTests : TestScreen
{
    static readonly TextStyle style = new(20);

    /// <summary>
    /// xUnit makes a new instance for each test and each row of a theory, so this starts empty and
    /// nothing has to clear it. Tests compare the whole list, so an event too many fails as surely
    /// as a missing one.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>
    /// Builds a field of 100 by 40 whose text lies in a masked area with a margin of 10, which
    /// leaves a window of 80 by 20. The hint reads "Name", so a test gives an empty field the focus
    /// by clicking that text.
    /// </summary>
    InputField Field(int limit = 0, bool masked = false)
    {
        var field = Part<InputField>(f => (f.Limit, f.IsMasked) = (limit, masked)).Also<InputField, Image>().Size(100, 40);
        Label label, hint;
        Image caret;
        Canvas.With(field.With(
            hint = Label("Name", style),
            Area().Fill(10).Also<Rect, Mask>().With(label = Label("", style).With(caret = Picture(null)))));
        (field.Label, field.Hint, field.Caret) = (label, hint, caret);
        // Both events go into one list, which lets a test check their order too. Submitted gets
        // the prefix "Enter" to tell it from a change to the same text.
        field.Changed += t => heard.Add(t);
        field.Submitted += t => heard.Add($"Enter {t}");
        return field;
    }

    [Fact]
    public void A_field_hears_keys_only_while_it_has_the_focus()
    {
        var field = Field();
        World.Input.Type("x");
        // The x typed before the click must leave no trace; the first entry in heard is "abd".
        Assert.False(World.Input.WantsText);
        World.Input.Click("Name");
        Assert.True(World.Input.WantsText);
        World.Input.Type("abd");
        World.Input.Press(EditKey.Left);
        // Left puts the caret between b and d, so c makes "abcd". The line break in the same input
        // is neither written nor taken for Enter: no "Enter abcd" is expected.
        World.Input.Type("c\n");
        World.Input.Press(EditKey.End);
        World.Input.Press(EditKey.Backspace);
        World.Input.Press(EditKey.Enter);
        // A click outside the field takes the focus away, so the x that follows is not heard.
        World.Input.Click(new Vector2(5, 5));
        World.Input.Type("x");
        Assert.Equal(["abd", "abcd", "abc", "Enter abc"], heard);
        Assert.Equal("abc", field.Label!.Text);
        Assert.False(field.Hint!.Object.IsActive);
    }

    [Fact]
    public void An_unfinished_syllable_shows_where_it_will_stand()
    {
        // The limit of 3 matters only at the end: two syllables and the one put between them fill
        // the field.
        var field = Field(limit: 3);
        World.Input.Click("Name");
        World.Input.Type("달밤");
        World.Input.Press(EditKey.Left);
        foreach (var step in (string[])["ㅂ", "비", "빛"])
        {
            World.Input.Compose(step);
            // The unfinished syllable stands at the caret, between the two written ones, and each
            // step replaces the one before it. Only the label has it; Text stays as it was until
            // the syllable is typed.
            Assert.Equal($"달{step}밤", field.Label!.Text);
        }
        Assert.Equal("달밤", field.Text);
        World.Input.Type("빛");
        // The field is full now, so neither the unfinished nor the finished fourth syllable may
        // show up in the text or the label.
        World.Input.Compose("ㄱ");
        World.Input.Type("가");
        Assert.Equal(("달빛밤", "달빛밤"), (field.Text, field.Label!.Text));
    }

    /// <summary>The platform sends a finished syllable after the key or the touch that finished it, or not at all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_syllable_in_the_making_is_kept_whatever_the_player_does_next(bool comesLate)
    {
        // The field has to commit the unfinished syllable itself on Enter, on Home and on losing
        // the focus, and then has to swallow the same syllable if the platform still sends it.
        // Both rows of the theory therefore expect the same events.
        var field = Field();
        var searched = new List<string>();
        field.Typing += searched.Add;
        World.Input.Click("Name");
        World.Input.Type("달");
        World.Input.Compose("비");
        World.Input.Compose("빛");
        // Typing reports unfinished steps as well, while Changed, which fills heard, reports only
        // what is committed: "달비" is in this list and not in the other.
        Assert.Equal(["달", "달비", "달빛"], searched);
        // The platform takes a stroke back by itself.
        World.Input.Press(EditKey.Backspace);
        // Backspace during a composition must not touch the committed text, or the player would
        // lose a stroke of the syllable and the 달 before it with one key.
        Assert.Equal("달빛", field.Label!.Text);

        // Enter commits first and submits then, so heard gets "달빛" before "Enter 달빛". A late 빛
        // adds no entry.
        World.Input.Press(EditKey.Enter);
        if (comesLate) World.Input.Type("빛");
        World.Input.Compose("ㅂ");
        World.Input.Compose("밤");
        // The syllable is committed where it stood, at the end, before Home moves the caret. The
        // next one, 새, is therefore put in front: "새달빛밤".
        World.Input.Press(EditKey.Home);
        if (comesLate) World.Input.Type("밤");
        World.Input.Compose("새");
        World.Input.Click(new Vector2(5, 5));
        if (comesLate) World.Input.Type("새");
        Assert.Equal(["달", "달빛", "Enter 달빛", "달빛밤", "새달빛밤"], heard);
        Assert.Equal("새달빛밤", field.Label.Text);

        // A new composition ends the wait for a late syllable. If the one from before never came,
        // the 새 typed here is still a new one and must be written, which gives two of them in a
        // row.
        World.Input.Click(field);
        World.Input.Press(EditKey.Home);
        World.Input.Compose("새");
        World.Input.Type("새");
        Assert.Equal("새새달빛밤", field.Text);
    }

    [Fact]
    public void A_field_refuses_letters_that_the_typeface_lacks()
    {
        var field = Field();
        World.Input.Click("Name");
        // The é, both kana and the emoji are dropped one by one and the rest of the input is kept.
        // The spaces on either side of the kana remain, hence two in a row after the comma.
        World.Input.Type("José, かな 1 😀!");
        Assert.Equal("Jos,  1 !", field.Text);
    }

    [Fact]
    public void What_is_written_shows_as_it_stands_or_as_dots_and_moves_along_when_it_is_long()
    {
        var field = Field();
        // Markup in a field's text must appear letter by letter instead of being applied.
        field.Text = "<b>me</b>";
        Assert.Equal(["<b>me</b>"], field.Label!.ShownLines);
        World.Input.Click(field);
        World.Input.Type("and a long rest");
        Painter.Collect();
        // The mask is 80 pixels wide, so the visible part of the long text can't be wider. At
        // least 60 shows that the text still fills the window after it has moved left.
        Assert.InRange(Painter.Seen().Single(s => s.Graphic == field.Label).Where.Size.X * 80, 60, 80);
        Assert.True(field.Label.Rect.Offset.X < -50);

        var secret = Field(masked: true);
        secret.Text = "lantern";
        // Seven letters give seven dots in the label.
        Assert.Equal("•••••••", secret.Label!.Text);
    }

    [Fact]
    public void A_slider_follows_the_finger_in_its_steps()
    {
        Slider slider;
        Rect knob;
        // The slider is 400 wide around the middle and so reaches from 440 to 840; its four steps
        // are 100 pixels each.
        Canvas.With(slider = Part<Slider>(s => (s.Least, s.Most, s.Step) = (1, 5, 1)).Also<Slider, Image>().Size(400, 40).With(
            knob = Area().Size(20, 20)));
        slider.Knob = knob;
        slider.Changed += v => heard.Add($"{v}");
        slider.Released += () => heard.Add("released");
        // The middle gives 3. Moving on to 660 would be 3.2, which rounds to the same step and
        // raises no second event; 1200 lies beyond the end and gives 5.
        World.Input.Press(new Vector2(640, 360));
        World.Input.Move(new Vector2(660, 360));
        World.Input.Move(new Vector2(1200, 300));
        // The knob stops with its centre on the slider's edge, 200 from the middle, though the
        // finger is far outside.
        Assert.Equal(200, knob.Centre.X * 80, 0.01f);
        World.Input.Release(new Vector2(1200, 300));
        // Values set by code are held within the bounds as well: -3 becomes 1. Raising Least to 2
        // then pushes the value up, and both changes are reported.
        slider.Value = -3;
        slider.Least = 2;
        Assert.Equal(["3", "5", "released", "1", "2"], heard);
    }

    [Fact]
    public void A_toggle_shows_what_belongs_to_its_state()
    {
        Toggle toggle;
        Label on, off;
        Canvas.With(toggle = Part<Toggle>().Also<Toggle, Image>().Size(60, 30).With(on = Label("on", style), off = Label("off", style)));
        (toggle.OnLook, toggle.OffLook) = (on, off);
        toggle.Changed += v => heard.Add($"{v}");
        // A toggle starts switched off. The click finds the text of the look now showing, so each
        // click has to name the state that it leaves.
        World.Input.Click("off");
        Assert.True(on.IsActive && !off.IsActive);
        World.Input.Click("on");
        toggle.Interactable = false;
        // The click still finds the text, but a toggle that isn't Interactable ignores it, so
        // heard gets no third entry.
        World.Input.Click("off");
        Assert.Equal(["True", "False"], heard);
    }

    [Fact]
    public void What_the_mouse_is_on_gets_brighter_than_it_is()
    {
        Toggle toggle;
        // TouchArea takes the pointer without drawing a quad, so the quads counted below come from
        // the looks alone.
        Canvas.With(toggle = Part<Toggle>().Also<Toggle, TouchArea>().Size(60, 30));
        toggle.With(Part<Image>().Size(20, 20), Part<Image>().Size(20, 20));
        var looks = toggle.Object.FindAllDown<Image>();
        (toggle.OnLook, toggle.OffLook) = (looks[0], looks[1]);
        Assert.Equal(1, Quads());
        World.Input.Move(new Vector2(640, 360));
        Play(0.2);
        // The second quad is the brightening laid over the look. It has to follow when a click
        // swaps the looks, so the count stays at two after the click.
        Assert.Equal(2, Quads());
        World.Input.Click(new Vector2(640, 360));
        Assert.Equal(2, Quads());
        World.Input.Leave();
        Play(0.2);
        Assert.Equal(1, Quads());

        int Quads()
        {
            Painter.Collect();
            return Painter.Vertices.Length / 4;
        }
    }

    [Fact]
    public void A_gleam_passes_once_over_a_picture_or_the_letters_of_a_text()
    {
        Passes(Part<Image>().Size(100, 100), quads: 1);
        // The label is 400 wide, but its five letters lie within 50 pixels of the middle. The
        // range check below thus proves that the gleam keeps to the letters and doesn't cross the
        // empty room beside them.
        Passes(Label("IIIII", style).Aligned(Align.Centre).Size(400, 100), quads: 5);

        void Passes(Widget widget, int quads)
        {
            // The widget of the call before has to go, or its quads would be counted as well.
            Canvas.Object.DestroyChildren();
            Canvas.With(widget);
            widget.ShineOnce(1);
            // Half a second is the middle of the pass that lasts one second. The further second
            // below takes it past its end, when only the widget's own quads may be left.
            Play(0.5);
            Painter.Collect();
            Assert.True(Painter.Vertices.Length / 4 > quads);
            Assert.All(Painter.Vertices.ToArray(), v => Assert.InRange(v.Position.X * 80, -50, 50));
            Play(1);
            Painter.Collect();
            Assert.Equal(quads, Painter.Vertices.Length / 4);
        }
    }

    [Fact]
    public void A_pressed_button_sinks_even_where_a_layout_places_it()
    {
        Button button;
        Row row;
        Canvas.With(row = Row().With(button = Part<Button>().Also<Button, Image>().Size(100, 40)));
        World.Input.Press(new Vector2(640, 360));
        Assert.Equal(-2, button.Object.Rect.Centre.Y * 80, 0.01f);
        // Ten pixels of padding at the top make the centred row higher and move the button down by
        // 5. The 2 that it sinks come on top of that, which gives -7, and releasing it leaves -5.
        row.Padding(0, 10, 0, 0);
        Assert.Equal(-7, button.Object.Rect.Centre.Y * 80, 0.01f);
        World.Input.Release(new Vector2(640, 360));
        Assert.Equal(-5, button.Object.Rect.Centre.Y * 80, 0.01f);
    }

    [Fact]
    public void A_field_that_is_hidden_lets_go_of_the_focus()
    {
        var field = Field();
        World.Input.Back += () => heard.Add("back");
        World.Input.Click("Name");
        // Hiding the field drops the unfinished syllable instead of committing it: the label is
        // empty and heard has no change, only the "back" that reached the listener once the field
        // had let go.
        World.Input.Compose("달");
        field.Object.SetActive(false);
        World.Input.PressBack();
        field.Object.SetActive(true);
        Assert.Equal((false, false, ""), (field.IsFocused, World.Input.WantsText, field.Label!.Text));
        Assert.Equal(["back"], heard);
    }
}
