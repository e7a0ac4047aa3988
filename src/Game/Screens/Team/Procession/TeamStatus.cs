/*
 * Keeps two sheets in one panel, of which the tab row picks one: Build ties the row's Opened event
 * to RefreshUI, which compares each sheet's place with the open tab.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

/// <summary>What the whole collection does, on the road and in fights: a tab for each.</summary>
public sealed class TeamStatus : Component
{
    TabRow btn_group;
    TeamSheet[] tabs;

    protected override void Build()
    {
        // Same order as the labels below: sheet 0 belongs to "On the road", sheet 1 to "In the
        // fight".
        tabs = [Part<Tab_Team_Operate_Info>().At(Align.Top, 0, 12), Part<Tab_Team_Status_Info>().At(Align.Top, 0, 12)];
        this.Size(568, 532).With(
            btn_group = Tabs(220, 44, 4, Say("On the road", "행군"), Say("In the fight", "전투")).At(Align.TopLeft, 8, 0),
            Panel().Dock(Align.Bottom, 492).With([.. tabs]));
        btn_group.Opened += _ => RefreshUI();
    }

    public void RefreshUI()
    {
        foreach (var (place, tab) in tabs.Index())
            if (tab.Appear(place == btn_group.Open))
                tab.RefreshUI();
    }
}
