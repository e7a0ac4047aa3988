using LanternMarch.Tables;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.UI.Models;

/// <summary>
/// What the hunters' page shows. Hunter and tab stay as the player left them; a weapon or a story takes their places for this visit only.
/// </summary>
public sealed class Hunters : UIModel
{
    public string selectedHunter { get; set; } = "";
    public TAB_KIND selectedTab { get; set; } = TAB_KIND.ITEM;

    /// <summary>Stands in the hunter's place.</summary>
    public string? selectedWeapon { get; private set; }

    /// <summary>Tells who he is, in place of what he can do.</summary>
    public bool isStory { get; private set; }

    public static Hunters In => UIModelKind.Hunters.Get<Hunters>()!;

    public int GetSelectedHunterIndex() => Actor.Get(selectedHunter)!.index;

    public override void OnOpen()
    {
        (selectedWeapon, isStory) = (null, false);
        if (selectedHunter == "") SelectHunter(FindFirst());
    }

    /// <summary>Of those who march, the first for whom there is something to do.</summary>
    static string FindFirst()
    {
        var marching = UserData.Hunters.CollectAllHunters(combatOnly: true).FindAll(NotiMan.Marches);
        return marching.Find(NotiMan.HasNews) ?? marching[0];
    }

    /// <summary>Another hunter comes himself, and not with a weapon, whichever tab is open.</summary>
    public void SelectHunter(string hunter)
    {
        if (hunter == selectedHunter) return;
        (selectedHunter, selectedWeapon) = (hunter, null);
        // She has neither skills nor weapons, and no story.
        if (hunter == UserData.Hunters.bringer) (selectedTab, isStory) = (TAB_KIND.HUNTER, false);
        if (!UserDataMan.data.hunters.HasHunter(hunter)) isStory = false;
        RefreshUI();
    }

    public void SelectTab(TAB_KIND tab)
    {
        if (tab == selectedTab) return;
        selectedTab = tab;
        if (tab == TAB_KIND.ITEM) selectedWeapon = Weapon.GetWeaponsHunters(selectedHunter)[0];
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
