/*
 * Compares a weapon with itself at its next star and sends the request to add it. OnOpen stores
 * the id before FollowRecord, because Draw reads it, and a new star shows when the record brings
 * Draw about again.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Logic_Weapon;

namespace LanternMarch.UIHunters;

/// <summary>Lifts a weapon to its next star, which makes it stronger and lets it become sharper than before. Opened with its id.</summary>
public sealed partial class Pop_WeaponTranscend : UIObject
{
    string _weaponID = "";

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _weaponID = $"{param}";
        FollowRecord(Draw);
    }

    void Draw()
    {
        var (now, isMax) = (Sharpness.Of(_weaponID), IsMaxCwLv(_weaponID));
        // Worked out even at the highest star; isMax then keeps it from being shown.
        var next = now with { cwLv = WeaponCwCost.GetNextCwLv(now.cwLv) };
        txt_cwStone.Show(UserDataMan.data.bigset.stoneCw);
        txt_jewel.Show(UserDataMan.data.asset.jewel);
        // A star leaves the level as it is and changes its limit, so the popup compares limits
        // here, while the sharpening popup compares levels.
        var (highest, nextHighest) = (Rules.GetWeaponMaxLv(now.cwLv), Rules.GetWeaponMaxLv(next.cwLv));
        change.Show(_weaponID, Kit.Say("Highest level", "최대 레벨"), highest, isMax ? null : nextHighest);
        effects.Show(Weapon.Get(_weaponID)!, now, isMax ? null : next);
        var isPossible = IsTranscendPossible(_weaponID) == TranscendPossibleState.possible;
        if (isMax) btn_transcend.Offer(Kit.Say(Constant.UI.MAX), 0, 0, isOn: false);
        else btn_transcend.Offer(Kit.Say(64010, next.cwLv), GetCwStoneCost(_weaponID), GetCwJewelCost(_weaponID), isPossible);
    }

    public void OnTranscend()
    {
        change.Slot.ShowFx();
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        Logic_Network.In.RequestWeaponTranscend(_weaponID);
    }
}
