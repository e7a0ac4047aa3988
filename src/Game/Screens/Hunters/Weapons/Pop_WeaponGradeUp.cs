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
        Sharpness? next = isMax ? null : now with { lv = now.lv + 1 };
        txt_stone.Show(UserDataMan.data.bigset.stone);
        change.Show(_curWeaponID, "", now.lv, next?.lv);
        effects.Show(Weapon.Get(_curWeaponID)!, now, next);
        back.Object.SetActive(FindBefore() != null);
        onward.Object.SetActive(FindNext() != null);
        if (isMax) lvUp.Refuse(Kit.Say(Constant.UI.MAX));
        else lvUp.Offer(Kit.Say("One level", "한 레벨"), $"{GetUpgradeCost(_curWeaponID)}", IsPossible);
        OfferAll(isMax);
    }

    /// <summary>With nothing left to do here, the same button leads on: pressed again and again, or held, it sharpens them all.</summary>
    void OfferAll(bool isMax)
    {
        var (plan, isLast) = (GetInfoToPossibleLvUp(_curWeaponID), FindOther() == null);
        more.Text = GetImpossibleReason(isMax ? UpgradePossibleState.alreayMaxLv : IsUpgradePossible(_curWeaponID))
            ?? (isLast ? "" : Kit.Say("Hold the orange button to sharpen other weapons, too.", "주황색 버튼을 꾹 누르면 다른 무기도 차례로 벼려요."));
        lvUpMax.Object.SetActive(IsPossible || !isLast);
        lvUp.Object.SetActive(!IsPossible || plan.upCnt > 1);
        if (IsPossible) lvUpMax.Offer($"LV + {plan.upCnt}", $"{plan.totStone}", isOn: true);
        else lvUpMax.Offer(Kit.Say("Next weapon", "다음 무기"), "", isOn: true);
    }

    bool IsPossible => IsUpgradePossible(_curWeaponID) == UpgradePossibleState.possible;

    public void OnUpgrade() => Raise(Logic_Network.In.RequestWeaponUpgrade);

    public void OnBtnUpgradeToMax()
    {
        if (IsPossible) Raise(Logic_Network.In.RequestWeaponUpgrades);
        else Step(FindOther());
    }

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
        Draw();
    }

    string? FindBefore() => Find(Weapon.GetPreTypeIndexWeapon);
    string? FindNext() => Find(Weapon.GetPostTypeIndexWeapon);
    string? FindOther() => FindNext() ?? FindBefore();

    /// <summary>The nearest one that can be sharpened now, if there is any.</summary>
    string? Find(Func<string, string?> next)
    {
        var weapon = next(_curWeaponID);
        while (weapon != null && IsUpgradePossible(weapon) != UpgradePossibleState.possible) weapon = next(weapon);
        return weapon;
    }
}
