/*
 * Shows the page model's chosen hunter through one of five panels. If the record lacks him or the
 * page is in story mode, the introduction takes the whole height; otherwise the panel of the
 * selected tab stands below the tab row. Build makes the panels and passes tab presses to the
 * model's SelectTab, and Show later reads hunter and tab back from the model, so the model alone
 * holds the selection.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>The right side of the page: what the chosen hunter can do and carries, or who he is, if he hasn't joined.</summary>
public sealed class HunterTabController : Component
{
    const float TabsHeight = 48;

    /// <summary>
    /// The hunter whom the two badges were last pointed at. UpdateNoti alone sets it, so drawing
    /// the same hunter again skips the badge checks.
    /// </summary>
    string _hunterID = "";

    TabRow toggleGroup;
    Noti notiSkill, notiWeapon;
    Image panel;
    Tab_Hunter_Info tabHunterInfo;
    Tab_Bringer_Info tabBringerInfo;
    Tab_Skill_Info tabSkillInfo;
    Tab_Weapon_Info tabWeaponInfo;
    Pop_HunterIntro pop_hunterIntro;

    protected override void Build()
    {
        this.With(
            toggleGroup = Tabs(126, TabsHeight, gap: 8, Say("About", "정보"), Say("Skills", "기술"), Say("Weapons", "무기"))
                .At(Align.TopLeft, 20, 2),
            panel = Piece("window_panel").With(
                tabHunterInfo = Part<Tab_Hunter_Info>().Fill(24, 22, 24, 16),
                tabBringerInfo = Part<Tab_Bringer_Info>().Fill(24, 26, 24, 16),
                tabSkillInfo = Part<Tab_Skill_Info>().Fill(),
                tabWeaponInfo = Part<Tab_Weapon_Info>().Fill(24, 20, 24, 12),
                pop_hunterIntro = Part<Pop_HunterIntro>().Fill(40, 40, 40, 24)));
        // A TAB_KIND value is used as an index here, in Opened and in ShowTabs, so the order of
        // the labels given to Tabs must follow the enum.
        toggleGroup.Tabs[(int)TAB_KIND.SKILL].With(notiSkill = Noti("skills"));
        toggleGroup.Tabs[(int)TAB_KIND.ITEM].With(notiWeapon = Noti("weapons"));
        toggleGroup.Opened += tab => UI.Models.Hunters.In.SelectTab((TAB_KIND)tab);
    }

    internal void Show(UI.Models.Hunters page)
    {
        var (hunter, tab) = (page.selectedHunter, page.selectedTab);
        var hasTabs = UserDataMan.data.hunters.HasHunter(hunter) && !page.isStory;
        if (toggleGroup.Appear(hasTabs)) ShowTabs(hunter, tab);
        // Leaves 48 free at the top for the tab row, or 0 when there are no tabs.
        panel.Fill(0, hasTabs ? TabsHeight : 0, 0, 0);
        if (pop_hunterIntro.Appear(!hasTabs)) pop_hunterIntro.RefreshUI(hunter);
        var isAbout = hasTabs && tab == TAB_KIND.HUNTER;
        // The two About panels exclude each other through CanCombat, and each is refreshed only if
        // Appear returns true.
        if (tabHunterInfo.Appear(isAbout && Hunters.CanCombat(hunter))) tabHunterInfo.RefreshUI(hunter);
        if (tabBringerInfo.Appear(isAbout && !Hunters.CanCombat(hunter))) tabBringerInfo.RefreshUI();
        if (tabSkillInfo.Appear(hasTabs && tab == TAB_KIND.SKILL)) tabSkillInfo.UpdateScrollView(hunter);
        if (tabWeaponInfo.Appear(hasTabs && tab == TAB_KIND.ITEM)) tabWeaponInfo.UpdateScrollView(hunter, page.selectedWeapon);
    }

    void ShowTabs(string hunter, TAB_KIND tab)
    {
        toggleGroup.Open = (int)tab;
        var canFight = Hunters.CanCombat(hunter);
        // A hunter who can't fight keeps only the About tab.
        toggleGroup.Tabs[(int)TAB_KIND.SKILL].Object.SetActive(canFight);
        toggleGroup.Tabs[(int)TAB_KIND.ITEM].Object.SetActive(canFight);
        if (hunter != _hunterID) UpdateNoti(hunter);
    }

    void UpdateNoti(string hunter)
    {
        _hunterID = hunter;
        // Both badges get the new hunter before the conditions are checked, so that the checks
        // find the right target.
        notiSkill.SetTarget(hunter);
        notiWeapon.SetTarget(hunter);
        NotiMan.In.CheckNotiCondition(NotiConKind.skill);
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }
}
