/*
 * Stacks the panels of the left side on one another and decides which are seen. Show takes the
 * choice from the page model: a selected weapon hides everything else, otherwise the portrait
 * appears, and ownership and the story flag decide what lies over it.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIHunters;

/// <summary>The left side of the page: the chosen hunter with what he offers, or a weapon in his place.</summary>
public sealed class HunterPopController : Component
{
    PortraitController portrait;
    Pop_Hunters popHunters;
    Pop_HunterBuy popHunterBuy;
    Pop_HunterStory popHunterStory;
    Pop_Weapon_Info popWeaponInfo;

    protected override void Build()
    {
        // Made before the rest because popHunters is given a reference to it while being set up.
        portrait = Part<PortraitController>().Fill();
        this.With(
            portrait,
            popHunters = Part<Pop_Hunters>(p => p.portController = portrait).Fill(),
            popHunterBuy = Part<Pop_HunterBuy>().Fill(),
            popHunterStory = Part<Pop_HunterStory>().Fill(),
            popWeaponInfo = Part<Pop_Weapon_Info>().Fill());
    }

    internal void Show(UI.Models.Hunters page)
    {
        var (hunter, weapon) = (page.selectedHunter, page.selectedWeapon);
        var isOwned = UserDataMan.data.hunters.HasHunter(hunter);
        // Appear returns whether the part is shown, so hidden panels are not refreshed, and
        // weapon! below is reached only when a weapon is selected.
        if (portrait.Appear(weapon == null)) portrait.SetPortraitAnimationData(hunter);
        if (popWeaponInfo.Appear(weapon != null)) popWeaponInfo.UpdateUI(weapon!);
        if (popHunterBuy.Appear(weapon == null && !isOwned)) popHunterBuy.RefreshUI(hunter);
        if (popHunterStory.Appear(weapon == null && page.isStory)) popHunterStory.SetData(hunter);
        if (popHunters.Appear(weapon == null && isOwned && !page.isStory)) popHunters.UpdateUI(hunter);
    }
}
