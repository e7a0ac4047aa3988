/*
 * Checks single widgets by what a player would see and do. The constructor starts the game with
 * fresh user data, a camera and a bare canvas; each test adds its part with Show, clicks or holds
 * through World.Input, and lets time pass with Play. Handlers write into told, and Shown gives the
 * visible text, so most results are compared as short lists or strings. Times in Play are chosen
 * to fall between two events of a widget and not on one.
 */
using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Game.Tests.UI;

public sealed class WidgetTests : TestWorld
{
    static readonly Vector2 middle = new(640, 360);

    readonly Canvas canvas;
    readonly List<string> told = [];

    public WidgetTests()
    {
        GameStart.Run();
        UserDataMan.ConnectData(new UserDataCore());
        UserDataMan.data.SetStartData();
        new SceneObject("Camera").Add<Camera>();
        canvas = new SceneObject("Canvas").Add<Canvas>();
    }

    static UserDataCore Record => UserDataMan.data;

    /// <summary>
    /// Joins the texts in tree order. A label that has faded to an alpha of 0 counts as gone, even
    /// while its object still exists.
    /// </summary>
    string Shown() => string.Join(" ", canvas.Object.FindAllDown<Label>().Where(l => l.Text != "" && l.Colour.A > 0).Select(l => l.Text));

    T Show<T>(T part) where T : Component
    {
        canvas.With(part);
        return part;
    }

    [Fact]
    public void A_page_keeps_touches_from_what_it_hides()
    {
        Show(Kit.PrimaryButton("March", () => told.Add("below")).At(Align.Centre));
        Show(Kit.Page("duel", Kit.PrimaryButton("Duel", () => told.Add("above")).At(Align.Top)));
        // The page has nothing to press in the middle, so this click must end at the page itself
        // and not reach the button below.
        World.Input.Click(middle);
        World.Input.Click("Duel");
        Assert.Equal(["above"], told);
    }

    [Fact]
    public void A_switch_hands_its_value_on_or_keeps_one_child_on()
    {
        var parent = Show(Part<Toggler2>()).With(Part<ActiveToggler2>(), Part<ActiveToggler2>(t => t.inverseSelf = true), Part<ActiveToggler2>());
        // The children were added after the parent was shown, so it has to collect them before it
        // can hand a value on.
        parent.CollectChildren();
        parent.SetValue(false);
        // The middle child turns the value round and is on when the parent's is off.
        Assert.Equal("010", Ons());
        parent.SetChildEx(0, true);
        Assert.Equal("110", Ons());

        // Toggling makes the child's value true, which its inverseSelf shows as off.
        parent.GetChild(1)!.Toggle();
        Assert.Equal("100", Ons());

        parent.GetChild(1)!.inverseSelf = false;
        parent.exclusiveChild = true;
        parent.SetChild(1, true);
        parent.SetChild(2, true);
        Assert.Equal("001", Ons());
        parent.SetChild(2, false);
        // With exclusiveChild set, the parent no longer hands its own value down, so no child
        // comes on.
        parent.SetValue(true);
        Assert.Equal("000", Ons());

        string Ons() => string.Concat(parent.Object.Children.Select(child => child.ActiveSelf ? '1' : '0'));
    }

    [Fact]
    public void A_button_that_is_switched_off_is_grey_and_silent()
    {
        var button = Show(Kit.RoundButton("gift")).Also<Button, ButtonToggler2>(t => t.onClick += () => told.Add("click"));
        var toggler = button.Object.Find<ButtonToggler2>()!;
        // SetValue greys the images listed here, so the list must be filled before it.
        toggler.images = [button.Object.Find<Image>()!];
        toggler.SetValue(false);
        World.Input.Click(button);
        Assert.True(toggler.images[0].IsGrey);
        toggler.SetValue(true);
        World.Input.Click(button);
        Assert.Single(told);
    }

    [Fact]
    public void A_button_that_looks_off_says_why()
    {
        var button = Show(Kit.PrimaryButton("Be reborn", () => told.Add("not yet")));
        // LooksOff changes only the look. The click still arrives, so that the handler can give
        // the reason, unlike with a ButtonToggler2 that is off.
        button.LooksOff = true;
        World.Input.Click("Be reborn");
        Assert.Equal(["not yet"], told);
    }

    [Fact]
    public void A_held_portrait_clicks_faster_and_faster()
    {
        var portrait = Show(Part<PortraitButton>()).Also<PortraitButton, TouchArea>().Size(100, 100);
        portrait.onClick += () => told.Add("");
        World.Input.Press(middle);
        Play(0.6);
        // Three clicks fall in the first 0.6 seconds and six to eight in the second after it, so
        // the pause between them shrinks.
        Assert.Equal(3, told.Count);
        Play(1);
        World.Input.Release(middle);
        Assert.InRange(told.Count, 9, 11);
        var count = portrait.continuousPressCount;
        Play(0.3);
        World.Input.Press(middle);
        // A new press within 0.3 seconds carries the series on, while one after 0.5 seconds starts
        // again from 1.
        Assert.Equal(count + 1, portrait.continuousPressCount);
        World.Input.Release(middle);
        Play(0.5);
        World.Input.Press(middle);
        Assert.Equal(1, portrait.continuousPressCount);
    }

    [Fact]
    public void A_held_button_repeats_its_click()
    {
        var button = Show(Kit.RoundButton("gift", () => told.Add(""), size: 100)).Also<Button, ButtonRepeater>();
        var repeater = button.Object.Find<ButtonRepeater>()!;
        World.Input.Press(middle);
        Play(0.7);
        Assert.Equal(3, told.Count);
        Play(0.8);
        Assert.InRange(told.Count, 9, 11);
        // The button was held for 0.7 + 0.8 = 1.5 seconds; the range leaves room for where the
        // counting starts.
        Assert.InRange(repeater.GetPressingTime(), 1.2f, 1.6f);
        // A cancelled touch ends the repeating and must not count as a last click either.
        World.Input.Cancel();
        told.Clear();
        Play(1);
        Assert.Empty(told);
    }

    [Fact]
    public void Buttons_under_one_key_cool_down_together()
    {
        var (one, other) = (Make(), Make());
        World.Input.Click(other);
        // The cooling belongs to the key and not to the component, so switching the object off and
        // on does not free the button.
        one.Object.SetActive(false);
        one.Object.SetActive(true);
        Assert.False(one.Interactable || other.Interactable);
        // The cool time is 3 seconds, and the wait allows about one more before both must be
        // usable.
        Play(4.1);
        Assert.True(one.Interactable && other.Interactable);

        Button Make() => Show(Kit.RoundButton("gift")).Also<Button, ButtonCooler>(c => (c.coolerKey, c.coolTime) = ("feed", 3));
    }

    [Fact]
    public void A_gain_floats_up_from_its_counter()
    {
        var jewels = Show(Kit.CurrencyPill("jewel"));
        jewels.Show(1500);
        Assert.Equal("1,500", Shown());
        // The first amount and an unchanged one show no gain; 1500 to 1530 and 1530 to 1570 give
        // +30 and +40, which float side by side. The fall to 70 further down shows no loss, and
        // the gains are gone 1.1 seconds later.
        jewels.Show(1500);
        jewels.Show(1530);
        jewels.Show(1570);
        Assert.Equal("1,570 +30 +40", Shown());
        jewels.Show(70);
        Play(1.1);
        Assert.Equal("70", Shown());
        Assert.Equal(1, jewels.Object.FindDown<Label>()!.Object.LocalScale.X);
    }

    [Fact]
    public void Balances_are_shown_in_the_same_form_as_prices()
    {
        BigNum owned = 1240;
        Show(Kit.CurrencyPill("stone")).Show(owned);
        // The expected text is made by BigNum itself, so the pill has to use that form and not one
        // of its own.
        Assert.Equal($"{owned}", Shown());
    }

    [Fact]
    public void Tickets_come_back_before_the_players_eyes()
    {
        AlarmMan.In.Init();
        Play(0.5); // so that it rings in the middle of a second
        var (row, now) = (Tables.Tickets.Get("pvp")!, TimeSvr.NowJs);
        var ticket = Record.tickets[TicketKind.pvp];
        (ticket.tc, ticket.ts) = (row.incMax - 2, now - row.incCycleMil + 5_000);
        Show(Kit.TicketPill(TicketKind.pvp, static () => { }, out _));
        Assert.Equal($"{row.incMax - 2} / {row.incMax} 5s", Shown());
        Play(2.5);
        // Of the 5 seconds 2.5 are left, and the text rounds them up.
        Assert.EndsWith("3s", Shown());
        Play(3.2);
        // After 5.7 seconds one ticket has come back and the next cycle has just begun, so nearly
        // all of it is left and is shown as whole.
        Assert.Equal($"{row.incMax - 1} / {row.incMax} {TimeTools.ToText(TimeSpan.FromSeconds(row.incCycleSec), 0)}", Shown());
        // Moving the start back by a full cycle makes the last ticket due at once. A full purse
        // shows no countdown.
        ticket.ts -= row.incCycleMil;
        AlarmMan.In.RingAll();
        Assert.Equal($"{row.incMax} / {row.incMax}", Shown());
    }

    [Theory]
    [InlineData("", "quest+daily", true)]
    [InlineData("", "quest+daily quest-daily", true)]
    [InlineData("", "quest+daily quest-", false)]
    [InlineData("daily", "quest+achievement", false)]
    [InlineData("daily", "quest+daily quest-achievement", true)]
    [InlineData("daily", "quest+daily quest-daily", false)]
    public void A_red_dot_is_lit_while_something_waits_for_it(string target, string news, bool isLit)
    {
        LocalData.In.Open("somebody");
        NotiMan.In.Init();
        var dot = Show(Kit.Noti("quests", target));
        // Each word is a kind of five letters, a sign for on or off, and a name. "quest-" has no
        // name and passes null, which puts out everything of that kind. A dot with an empty target
        // is lit by any name, one with "daily" by that alone.
        foreach (var one in news.Split(' '))
            NotiMan.In.ChangeCondition(NotiConKind.quest, one[6..] is "" ? null : one[6..], one[5] == '+');
        Assert.Equal(isLit, dot.icon.showing);
    }

    [Fact]
    public void A_character_touched_ten_times_is_angry_for_a_while()
    {
        var merchant = Show(Kit.Figure("merchant")).Also<Figure, UI_Npc>();
        var bubble = Kit.SpeechBubble("").At(Align.Top);
        var chat = Show(bubble.Also<Bubble, NPCChat>(c => c.txtChat = bubble)).Object.Find<NPCChat>()!;
        chat.Setting("Welcome.", "Hands off.", 5);
        // The figure and the bubble are separate parts, and only this handler lets the bubble
        // learn of the touches.
        merchant.Touched += chat.OnClickNPC;
        for (var i = 0; i < 10; i++) World.Input.Click(merchant);
        var npc = merchant.Object.Find<UI_Npc>()!;
        Assert.Equal(("Hands off.", true), (Shown(), npc.isFullTouched));
        Play(5.1);
        Assert.Equal("Welcome.", Shown());
        // The bubble calms down after its 5 seconds, but the figure has a longer time of its own
        // and is still in its other pose. Only later do its animation and its click count go back.
        Assert.Equal("idle_02", merchant.Render.GetSkeletonAnimation().State!.Animation!.Name);
        Play(5);
        Assert.Equal(("idle_01", 0), (merchant.Render.GetSkeletonAnimation().State!.Animation!.Name, npc.clickCount));
    }

    [Fact]
    public void Gains_roll_up_one_after_the_other()
    {
        var roller = Show(Part<TextRoller>());
        // A line starts every 0.5 seconds and lasts 1, so the first is seen from 0 to 1 and the
        // second from 0.5 to 1.5. The checks at 0, 0.6, 1.1 and 1.6 seconds fall between those
        // changes.
        roller.Init(2, Colour.White, 20, term: 0.5f, animTime: 1, moveY: 80);
        roller.AddMessage("Attack 12", Colour.White, 20, hasShiny: true);
        roller.AddMessage("Defence 7", Colour.White);
        roller.Play();
        Assert.Equal("Attack 12", Shown());
        Play(0.6);
        Assert.Equal("Attack 12 Defence 7", Shown());
        Play(0.5);
        Assert.Equal("Defence 7", Shown());
        Play(0.5);
        Assert.Equal("", Shown());

        roller.AddMessage("Dodge 3", Colour.White);
        roller.Play();
        // Switching the roller off drops the line that is under way, and it does not come back.
        roller.Object.SetActive(false);
        roller.Object.SetActive(true);
        Assert.Equal("", Shown());
    }
}
