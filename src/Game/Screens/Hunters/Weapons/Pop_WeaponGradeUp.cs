/*
 * Sharpens the weapon whose id is in _curWeaponID, and lets the player step to others without
 * closing the popup. The upgrade buttons only send requests; the result shows when FollowRecord
 * calls Draw. On closing, the id is broadcast, so that the page selects the weapon at which the
 * player ended.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Logic_Weapon;

namespace LanternMarch.UIHunters;

/// <summary>
/// Sharpens a weapon by one level, or by all that copies and whetstones pay for, and leads on to the hunter's others. Opened with its id.
/// </summary>
public sealed partial class Pop_WeaponGradeUp : UIObject
{
    const float WidestReason = 360;

    string _curWeaponID = "";

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _curWeaponID = $"{param}";
        FollowRecord(Draw);
    }

    public override void OnClose()
    {
        Broadcaster<string>.SendEvent(Constant.EVENT.WEAPON_SELECTED_CHANGED, _curWeaponID);
        base.OnClose();
    }

    void Draw()
    {
        var (now, isMax) = (Sharpness.Of(_curWeaponID), IsMaxLv(_curWeaponID));
        // One level up, such as 8 for a weapon at 7, or null at the highest level, which leaves
        // nothing to compare.
        Sharpness? next = isMax ? null : now with { lv = now.lv + 1 };
        txt_stone.Show(UserDataMan.data.bigset.stone);
        change.Show(_curWeaponID, "", now.lv, next?.lv);
        effects.Show(Weapon.Get(_curWeaponID)!, now, next);
        back.Object.SetActive(FindBefore() != null);
        onward.Object.SetActive(FindNext() != null);
        // At the highest level the reason is chosen here without asking IsUpgradePossible. No
        // reason gives an empty line.
        more.Text = GetImpossibleReason(isMax ? UpgradePossibleState.alreayMaxLv : IsUpgradePossible(_curWeaponID)) ?? "";
        more.Within(WidestReason);
        Offer(lvUp, Kit.Say("One level", "한 레벨"), GetUpgradeCost(_curWeaponID));
        // The plan covers several levels at once: with an upCnt of 3 the button reads "LV + 3",
        // and its price is the sum for all three.
        var plan = GetInfoToPossibleLvUp(_curWeaponID);
        Offer(lvUpMax, $"LV + {plan.upCnt}", plan.totStone);

        void Offer(DealButton button, string does, BigNum stones)
        {
            if (isMax) button.Refuse(Kit.Say(Constant.UI.MAX));
            else button.Offer(does, $"{stones}", IsPossible);
        }
    }

    /// <summary>
    /// Serves both buttons, since several levels are possible only if the first one is.
    /// </summary>
    bool IsPossible => IsUpgradePossible(_curWeaponID) == UpgradePossibleState.possible;

    public void OnUpgrade() => Raise(Logic_Network.In.RequestWeaponUpgrade);

    public void OnBtnUpgradeToMax() => Raise(Logic_Network.In.RequestWeaponUpgrades);

    /// <summary>
    /// Both upgrade buttons pass through here and differ only in the request. A press that can't
    /// succeed stops before the effects.
    /// </summary>
    void Raise(Action<string> request)
    {
        if (!IsPossible) return;
        change.Slot.ShowFx();
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        request(_curWeaponID);
    }

    public void OnBtnLeft() => Step(FindBefore());
    public void OnBtnRight() => Step(FindNext());

    void Step(string? weapon)
    {
        if (weapon == null) return;
        _curWeaponID = weapon;
        // Stepping changes the id but not the record, so the popup has to be drawn from here.
        Draw();
    }

    string? FindBefore() => Find(Weapon.GetPreTypeIndexWeapon);
    string? FindNext() => Find(Weapon.GetPostTypeIndexWeapon);

    /// <summary>The nearest one that can be sharpened now, if there is any.</summary>
    string? Find(Func<string, string?> next)
    {
        // Passes over weapons that can't be sharpened: if the next one can't but the one after it
        // can, the latter is returned. The walk ends at null, and Draw then hides that step
        // button.
        var weapon = next(_curWeaponID);
        while (weapon != null && IsUpgradePossible(weapon) != UpgradePossibleState.possible) weapon = next(weapon);
        return weapon;
    }
}
