using LanternMarch.UIStage;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>Tells something about the player's league, under its name.</summary>
public abstract class RingPanel : PanelPage
{
    protected void ShowLeague(string? id) => LeagueBadge.Show(id, icon, title, otherwise: Say(1002450));
}
