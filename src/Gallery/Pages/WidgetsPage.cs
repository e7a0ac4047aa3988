/*
 * Puts the widgets of Kit on one sheet, each kind with usual, empty or overlong content, so that a
 * change to a widget shows its effect at the edges too. Build is a single expression. Slot and
 * Changed exist to serve it: they set up a part in statements and hand it back as a value for the
 * list.
 */
using LanternMarch.UI;
using static LanternMarch.Gallery.Sheet;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

/// <summary>The game's widgets, each as usual, without content, and with too much of it.</summary>
static class WidgetsPage
{
    /// <summary>
    /// Used on a button, in a message and in a tooltip, so one edit changes the three trials.
    /// </summary>
    const string TooLong = "Enhance everything that can be enhanced";

    /// <summary>
    /// The samples go to the limits on purpose: bars at 0, 0.02 and 1, a button, a pill and a tab
    /// without text, and numbers wider than their usual room. Keep such cases when adding a widget.
    /// </summary>
    [Page("widgets")]
    internal static void Build() =>
        Show("위젯 Widgets",
            Section("Buttons",
                PrimaryButton("강화 Enhance", () => ShortMsg.Show("강화했습니다 Enhanced")), SecondaryButton("장착 Equip", () => ShortMsg.Show(TooLong)),
                PriceButton("480", "jewel"), PrimaryButton(TooLong), PriceButton("₩ 123,456,789,000"), PrimaryButton(""),
                Changed(PrimaryButton("강화 Enhance").Width(120), b => b.Interactable = false)),
            Section("Counters, round buttons, tabs",
                CurrencyPill("jewel", "2,480", more: () => { }), CurrencyPill("soul", ""), CurrencyPill("essence", "123,456,789.5K"),
                RoundButton("gift").With(Badge()), RoundButton("mail", size: 48), Tabs(88, 44, gap: 4, "전체", "검", "Very long name", "")),
            Section("Slots and rows",
                Slot("DK0501", 5, "+84", "장착"), Changed(Slot("RS0402", 4, "+72", ""), s => s.IsChosen = true),
                Slot("GM0100", 1, "x999.9K", "E"), Slot("EX0200", 2, "", ""), ItemSlot(), Changed(ItemSlot(), s => s.ShowLocked()),
                Column(gap: 4).With(
                    ValueRow("공격력 Attack", "12,840", "+960"), ValueRow("공격력 Attack against everything that flies", "123,456,789"))),
            Section("Bars and small things",
                Bar("hp_ally", 0.8f, 110), Bar("hp_enemy", 0.02f, 110), Bar("souls", 0, 110),
                Bar("fever", 0.62f, 132, thin: false), Bar("progress", 1, 160, thin: false), Label("18/30", Theme.Small), Tag("-60%"),
                Countdown(Time.UtcNow.AddHours(11.4), Theme.Button.In(Theme.Lantern)), AmountChip("ticket", "30")),
            Section("Controls",
                Switch(true), Switch(), CheckBox(true), CheckBox(), Slider(240, 0.6f), TextField("이름을 쓰세요 Your name", limit: 12),
                Changed(TextField("").Width(260), f => f.Text = "달빛을 따라 걷는 사람들의 오래된 이야기")),
            Row(gap: 24).With(
                SpeechBubble("어서 와. 영혼도 받아."), Tooltip("체력이 30% 아래인 적에게 피해 +45%"),
                Tooltip(TooLong + " and then some more until nobody reads on")));

    /// <summary>
    /// Corner and mark may be empty strings, as the EX0200 sample shows.
    /// </summary>
    static ItemSlot Slot(string weapon, int grade, string corner, string mark)
    {
        var slot = ItemSlot();
        // If the atlas isn't found, Show gets null for the picture and the slot still appears with
        // its grade.
        slot.Show(World.Current.Content.Sprites.Atlas("UIWeapon")?.Find(weapon), grade);
        (slot.Corner, slot.Mark) = (corner, mark);
        // One shine is an animation with an end, and Loop starts it over for as long as the page
        // stands.
        slot.Art.ShineOnce(4).Loop();
        return slot;
    }

    /// <summary>
    /// Returns the very part it was given, so properties without a chained method can be set in the
    /// middle of a list: Changed(ItemSlot(), s =&gt; s.ShowLocked()) is still an ItemSlot.
    /// </summary>
    static T Changed<T>(T part, Action<T> change)
    {
        change(part);
        return part;
    }
}
