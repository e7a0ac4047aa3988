using LanternMarch.UIStage;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>A panel about the player's league, whose name and picture are its title.</summary>
public abstract class RingPanel : PanelPage
{
    protected void ShowLeague(string? id) => LeagueBadge.Show(id, icon, title, otherwise: Say(1002450));
}
