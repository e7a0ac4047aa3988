/*
 * Shows one weapon and takes the presses that equip it or raise it. UpdateUI must come first,
 * since it stores the id that the handlers use. Sharpening by one level sends a request at once,
 * while several levels and a new star open their own popups with the id. Before any of these,
 * Refuses turns a reason into a notice and stops the action.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Logic_Weapon;

namespace LanternMarch.UIHunters;

/// <summary>
/// A weapon in its hunter's place: what it gives, and the ways to raise it. A button that can't do anything now says why.
/// </summary>
public sealed partial class Pop_Weapon_Info : Component
{
    const float SecondsBetweenRefusals = 1.5f;

    string _curWeaponID = "";

    public void UpdateUI(string weaponID)
    {
        _curWeaponID = weaponID;
        var now = Sharpness.Of(weaponID);
        weaponSlot.Show(weaponID);
        weaponName.Show(weaponID);
        level.Text = StringTools.ToLv(now.lv);
        maxLevel.Text = $"/ {Rules.GetWeaponMaxLv(now.cwLv)}";
        // Names the level that the copies count towards: at level 4 it says "copies for level 5".
        // At the highest level it is empty.
        whatCopiesAreFor.Text = IsMaxLv(weaponID) ? "" : Kit.Say($"copies for level {now.lv + 1}", $"레벨 {now.lv + 1}에 필요한 같은 무기");
        effects.Show(Weapon.Get(weaponID)!, now);
        ShowButtons();
    }

    void ShowButtons()
    {
        btnEquip.Interactable = IsEquipPossible(_curWeaponID);
        upgrade.Amount = IsMaxLv(_curWeaponID) ? Kit.Say(Constant.UI.MAX) : $"{GetUpgradeCost(_curWeaponID)}";
        // LooksOff changes the look, and the press still arrives, so that the handler can say why
        // nothing happens. Equipping has no such notice, so its button is really switched off.
        upgrade.LooksOff = upgradeDetail.LooksOff = IsUpgradePossible(_curWeaponID) != UpgradePossibleState.possible;
        transcend.Amount = IsMaxCwLv(_curWeaponID) ? Kit.Say(Constant.UI.MAX) : $"{GetCwStoneCost(_curWeaponID)}";
        transcend.LooksOff = IsTranscendPossible(_curWeaponID) != TranscendPossibleState.possible;
    }

    public void OnEquip()
    {
        SoundMan.In.PlayOneshot(SoundId.Equip);
        WeaponEquip(_curWeaponID);
    }

    public void OnUpgrade()
    {
        // The button repeats, so this is asked again at each step and stops the run once no
        // further level is possible.
        if (RefusesUpgrade()) return;
        weaponSlot.ShowFx();
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        Logic_Network.In.RequestWeaponUpgrade(_curWeaponID);
    }

    public void OnUpgradeDetail()
    {
        if (!RefusesUpgrade()) UIID.Pop_WeaponGradeUp.Open(_curWeaponID);
    }

    public void OnTranscend()
    {
        if (!Refuses("WeaponTranscendImpossible", GetCwImpossibleReason(IsTranscendPossible(_curWeaponID))))
            UIID.Pop_WeaponTranscend.Open(_curWeaponID);
    }

    bool RefusesUpgrade() => Refuses("WeaponUpgradeImPossible", GetImpossibleReason(IsUpgradePossible(_curWeaponID)));

    /// <summary>
    /// A null reason means that the action may go on. Only the notice goes through Cooler, so a
    /// refusal returns true whether or not the notice opens. Sharpening and adding a star use
    /// different keys, so that one's pause doesn't silence the other.
    /// </summary>
    static bool Refuses(string key, string? reason)
    {
        if (reason != null) Cooler.TryAction(SecondsBetweenRefusals, key, () => UIID.Pop_NoticeAlert.Open(reason));
        return reason != null;
    }
}
