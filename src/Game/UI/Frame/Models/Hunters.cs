using LanternMarch.Tables;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.UI.Models;

/// <summary>
/// What the hunters' page shows. Hunter and tab stay as the player left them; a weapon or a story takes their places for this visit only.
/// </summary>
public sealed class Hunters : UIModel
{
    TAB_KIND tab = TAB_KIND.ITEM;

    public string selectedHunter { get; set; } = "";

    /// <summary>The lantern bearer has neither skills nor weapons: after her, the next one has the tab from before.</summary>
    public TAB_KIND selectedTab
    {
        get => selectedHunter == UserData.Hunters.bringer ? TAB_KIND.HUNTER : tab;
        set => tab = value;
    }

    /// <summary>Stands in the hunter's place.</summary>
    public string? selectedWeapon { get; private set; }

    /// <summary>Tells who he is, in place of what he can do.</summary>
    public bool isStory { get; private set; }

    public static Hunters In => UIModelKind.Hunters.Get<Hunters>()!;

    public int GetSelectedHunterIndex() => Actor.Get(selectedHunter)!.index;

    public override void OnOpen()
    {
        (selectedWeapon, isStory) = (null, false);
        if (selectedHunter == "") selectedHunter = FindFirst();
    }

    /// <summary>Of those who march, the first for whom there is something to do.</summary>
    static string FindFirst()
    {
        var marching = UserData.Hunters.CollectAllHunters(combatOnly: true).FindAll(hunter => Joining.Marches(UserDataMan.data, hunter));
        return marching.Find(NotiMan.HasNews) ?? marching[0];
    }

    /// <summary>Whoever looks after weapons meets the one that the hunter should hold.</summary>
    string? FindBetter() =>
        selectedTab == TAB_KIND.ITEM && UserDataMan.data.hunters.HasHunter(selectedHunter) ? Logic_Weapon.FindStronger(selectedHunter) : null;

    /// <summary>The tab stays. Another hunter comes himself, unless a better weapon waits for him there.</summary>
    public void SelectHunter(string hunter)
    {
        if (hunter == selectedHunter) return;
        selectedHunter = hunter;
        if (hunter == UserData.Hunters.bringer || !UserDataMan.data.hunters.HasHunter(hunter)) isStory = false;
        selectedWeapon = isStory ? null : FindBetter();
        RefreshUI();
    }

    public void SelectTab(TAB_KIND tab)
    {
        if (tab == selectedTab) return;
        selectedTab = tab;
        if (tab == TAB_KIND.ITEM) selectedWeapon = FindBetter() ?? Weapon.GetWeaponsHunters(selectedHunter)[0];
        else if (tab == TAB_KIND.SKILL) selectedWeapon = null;
        RefreshUI();
    }

    /// <summary>Null brings the hunter back.</summary>
    public void SelectWeapon(string? weapon)
    {
        selectedWeapon = weapon;
        RefreshUI();
    }

    public void ToggleStory(bool isOn)
    {
        isStory = isOn;
        RefreshUI();
    }
}
