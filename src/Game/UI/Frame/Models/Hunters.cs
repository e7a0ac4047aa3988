using LanternMarch.Tables;
using LanternMarch.UIHunters;

namespace LanternMarch.UI.Models;

/// <summary>Which hunter the player last looked at, and on which tab.</summary>
public sealed class Hunters : UIModel
{
    public string selectedHunter { get; set; } = "";
    public TAB_KIND selectedTab { get; set; } = TAB_KIND.ITEM;

    public int GetSelectedHunterIndex() => Actor.Get(selectedHunter)!.index;
}
