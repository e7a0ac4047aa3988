/*
 * Lays out the armoury popup: tabs and a scrolled grid of slots on one side, and on the other
 * either a pane about the chosen weapon or a line saying there is none. Build makes the whole tree
 * once and keeps in fields what changes later, for the Refresh methods to fill. It has to run
 * before Awake, which subscribes to the tabs and buttons made here.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

partial class Pop_Armory
{
    PopupFrame frame;
    TabRow tabs;
    ScrollView list;
    Grid grid;
    ItemSlot art;
    Rect details;
    Label count, nothing, name, secondName, grade, level, stoneCost, soulCost;
    ValueRow attack, critical, speed;
    TextButton equip, enhance;

    protected override void Build()
    {
        // Arguments are evaluated from left to right, so list is already set when ScrollBar(list)
        // reads it; the bar has to stay behind the scroll view.
        this.Fill().With(
            Veil(),
            frame = PopupFrame("무기고 Armory", "inventory", Object.Destroy).Size(1056, 640).With(Area().Fill().Free().With(
                tabs = Tabs(88, 44, gap: 4, "전체", "검", "둔기", "활", "부적").At(Align.TopLeft, 108, 84),
                count = Label("", Theme.Text.In(Theme.Mist)).At(Align.TopRight, 424, 99),
                Panel().Size(616, 488).At(Align.TopLeft, 24, 124).With(
                    list = Scroll(grid = Grid(columns: 6, cell: 80, gap: 12).Padding(16, 12, 0, 16)).Fill(4, 4, 36, 12),
                    ScrollBar(list).Dock(Align.Right, 12, top: 16, right: 20, bottom: 24)),
                Panel().Size(376, 524).At(Align.TopRight, 24, 88).With(
                    nothing = Label("무기가 없습니다\nNo weapons yet", Theme.Text.In(Theme.Mist)).Aligned(Align.Centre),
                    details = Details()))));

        for (var i = 0; i < Slots + LockedSlots; i++)
        {
            // A for loop has one i for all its rounds. Without this copy each click would call
            // Choose(48).
            var place = i;
            slots.Add(ItemSlot());
            grid.With(slots[i]);
            slots[i].Clicked += () => Choose(place);
        }
    }

    /// <summary>
    /// Sets the pane's fields while making it. Both buttons sit inside, so switching details off
    /// also takes Equip and Enhance away while no weapon is chosen.
    /// </summary>
    Rect Details() => Area().Fill().With(
        Ornament("halo").Size(192, 192).At(Align.TopLeft, -8, -8),
        art = ItemSlot(128).At(Align.TopLeft, 24, 24),
        Column(gap: 3).At(Align.TopLeft, 172, 28).With(
            name = Label("", Theme.Name).OneLine(smallest: 14).Width(188),
            secondName = Label("", Theme.Text.In(Theme.Mist)).OneLine().Width(188),
            Area().Size(0, 6),
            grade = Label("", Theme.Text),
            level = Label("", Theme.Text.In(Theme.Mist))),
        Column(gap: 4).At(Align.TopLeft, 16, 168).With(
            attack = ValueRow("", ""),
            critical = ValueRow("", ""),
            speed = ValueRow("", "")),
        Column(gap: 5).At(Align.TopLeft, 32, 311).With(
            Label("참수 Execute", Theme.Number.In(Theme.Lantern)),
            Label("체력이 30% 아래인 적에게 피해 +45%", Theme.Body),
            Label("+45% damage to foes below 30% health", Theme.SmallBody)),
        Row(gap: 6).At(Align.TopLeft, 32, 396).With(Icon("stone", 32), stoneCost = Label("", Theme.Text.In(Theme.Mist))),
        Row(gap: 6).At(Align.TopLeft, 200, 396).With(Icon("soul", 32), soulCost = Label("", Theme.Text.In(Theme.Mist))),
        equip = SecondaryButton("장착 Equip").At(Align.BottomLeft, 16, 20),
        enhance = PrimaryButton("강화 Enhance").At(Align.BottomRight, 16, 20));
}
