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
    public TAB_KIND selectedTab { get; set; }

    /// <summary>The weapon that shows in the hunter's place; null while he shows himself.</summary>
    public string? selectedWeapon { get; private set; }

    /// <summary>Whether his story shows in place of his skills.</summary>
    public bool isStory { get; private set; }

    public static Hunters In => UIModelKind.Hunters.Get<Hunters>()!;

    public int GetSelectedHunterIndex() => Actor.Get(selectedHunter)!.index;

    public override void OnOpen()
    {
        (selectedWeapon, isStory) = (null, false);
        if (selectedHunter == "") selectedHunter = UserData.Hunters.bringer;
    }

    /// <summary>The tab stays. The lantern bearer has neither skills nor weapons.</summary>
    public void SelectHunter(string hunter)
    {
        if (hunter == selectedHunter) return;
        (selectedHunter, selectedWeapon) = (hunter, null);
        if (hunter == UserData.Hunters.bringer) selectedTab = TAB_KIND.HUNTER;
        if (hunter == UserData.Hunters.bringer || !UserDataMan.data.hunters.HasHunter(hunter)) isStory = false;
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

    /// <summary>With null, the hunter shows again.</summary>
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
