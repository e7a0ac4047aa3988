/*
 * Runs the armoury popup: Show takes the weapons, clicks change the chosen or worn weapon or its
 * level, and each change ends in Refresh, which redraws everything from the fields. chosen and
 * worn are indexes into weapons, while shown is the open tab's selection in the same order, so a
 * slot's place must be turned back into an index. Weapons are immutable records, replaced in the
 * list at the same index, which keeps both indexes valid.
 */
using System.Globalization;
using LanternMarch.UI;

namespace LanternMarch.Gallery;

/// <summary>The player's weapons, and all about the chosen one: how a popup of this house is written.</summary>
sealed partial class Pop_Armory : Component
{
    /// <summary>
    /// With 21 weapons under the first tab, places 0 to 20 show weapons, 21 to 23 stand empty and
    /// 24 to 47 are locked.
    /// </summary>
    const int Slots = 24, LockedSlots = 24, StonesForALevel = 320, SoulsForALevel = 4800;

    // What each tab lets through.
    static readonly string[] families = ["", "DK RN AS", "BB IQ RS", "DM FA", "GM EX VD WC"];

    /// <summary>
    /// One view for each place, made once in Build; the index here is the place handed to Choose.
    /// </summary>
    readonly List<ItemSlot> slots = [];
    List<Weapon> weapons = [], shown = [];
    int chosen, worn, stones = 1250, souls = 36200;

    /// <summary>
    /// Keeps the caller's own list, so later changes show there too. The second weapon is chosen at
    /// first, the only one if there is just one, and -1 means none.
    /// </summary>
    public void Show(List<Weapon> all)
    {
        (weapons, chosen, worn) = (all, Math.Min(1, all.Count - 1), 0);
        Refresh();
    }

    protected override void Awake()
    {
        // Handlers run in the order they were added: the slots are refilled first, then the list
        // is moved.
        tabs.Opened += _ => Refresh();
        tabs.Opened += _ => list.Position = 1;
        equip.Clicked += Equip;
        enhance.Clicked += Enhance;
    }

    void Equip()
    {
        worn = chosen;
        Refresh();
    }

    /// <summary>
    /// The button guards the price: stones go 1250, 930, 610, 290, and at 290 Refresh switches it
    /// off.
    /// </summary>
    void Enhance()
    {
        // Show chooses a weapon without clearing its mark, so this has to clear it as well.
        weapons[chosen] = weapons[chosen] with { Level = weapons[chosen].Level + 1, IsNew = false };
        (stones, souls) = (stones - StonesForALevel, souls - SoulsForALevel);
        level.Object.PunchScale(new(0.2f, 0.2f, 0), 0.25f, 5);
        art.Art.ShineOnce();
        Refresh();
    }

    void Choose(int slot)
    {
        // Records compare by value, so this finds the first equal weapon. It works because Refresh
        // rebuilds shown after each replacement.
        chosen = weapons.IndexOf(shown[slot]);
        weapons[chosen] = weapons[chosen] with { IsNew = false };
        Refresh();
    }

    void Refresh()
    {
        // Tab 0 passes every weapon before families is read. The spaces there keep neighbouring
        // codes from forming a third, as "KR" in "DKRN".
        shown = weapons.FindAll(w => tabs.Open == 0 || families[tabs.Open].Contains(w.Family));
        count.Text = $"{weapons.Count} / {Slots}";
        for (var i = 0; i < slots.Count; i++) Refresh(slots[i], i);
        // The choice outlives a change of tab, so the pane may show a weapon that the grid leaves
        // out.
        details.Object.SetActive(chosen >= 0);
        nothing.Object.SetActive(chosen < 0);
        if (chosen >= 0) Refresh(weapons[chosen]);
    }

    void Refresh(ItemSlot slot, int place)
    {
        slot.Interactable = place < shown.Count;
        if (place >= Slots) slot.ShowLocked();
        else if (place >= shown.Count) slot.ShowEmpty();
        else
        {
            var weapon = shown[place];
            slot.Show(Art(weapon), weapon.Grade);
            (slot.Corner, slot.Mark) = ($"+{weapon.Level}", weapon == weapons[worn] ? "장착" : "");
            slot.IsChosen = weapon == weapons[chosen];
            slot.Badge.Object.SetActive(weapon.IsNew);
        }
    }

    /// <summary>
    /// At level 84 attack is 84 * 153 - 12 = 12,840 and critical 84 * 0.22 = 18.5%.
    /// </summary>
    void Refresh(Weapon weapon)
    {
        art.Show(Art(weapon), weapon.Grade);
        (name.Text, secondName.Text) = (weapon.Name, weapon.SecondName);
        (grade.Text, grade.Colour) = (grades[weapon.Grade - 1], Theme.Grade(weapon.Grade));
        level.Text = $"<size=24><color=#FFD27A>+{weapon.Level}</color></size> / 100";
        attack.Show("공격력 Attack", Number(weapon.Level * 153 - 12), "+960");
        critical.Show("치명타 Critical", $"{weapon.Level * 0.22f:0.0}%", "+0.4%");
        speed.Show("공격 속도 Speed", "0.85");
        stoneCost.Text = $"<color=#EFE6D2>{Number(stones)}</color> / {StonesForALevel}";
        soulCost.Text = $"<color=#EFE6D2>{souls / 1000f:0.0}K</color> / {SoulsForALevel / 1000f:0.0}K";
        equip.Interactable = chosen != worn;
        enhance.Interactable = stones >= StonesForALevel && souls >= SoulsForALevel;
    }

    /// <summary>
    /// Indexed by grade less one, so a weapon's grade must lie between 1 and 6.
    /// </summary>
    static readonly string[] grades = ["일반 Common", "고급 Fine", "희귀 Rare", "전설 Epic", "영웅 Heroic", "신화 Mythic"];

    static Sprite? Art(Weapon weapon) => World.Current.Content.Sprites.Atlas("UIWeapon")?.Find(weapon.Id);

    static string Number(int value) => value.ToString("N0", CultureInfo.InvariantCulture);
}
