using LanternMarch.Battle;
using LanternMarch.Network;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIHunters;

/// <summary>
/// The hunters' page: the chosen one on the left, on the right what there is to know of him, and all of them at the foot. Its model says
/// what stands where.
/// </summary>
public sealed partial class Pan_Hunters : UIObject
{
    static UI.Models.Hunters Model => UI.Models.Hunters.In;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        TakeOver(true);
        Hear(Constant.EVENT.HUNTER_PURCHASE, Draw);
        Hear<string>(Constant.EVENT.WEAPON_SELECTED_CHANGED, Model.SelectWeapon);
        FollowRecord(Draw);
    }

    public override void OnClose()
    {
        TakeOver(false);
        base.OnClose();
    }

    public override void RefreshOnModel() => Draw();

    /// <summary>
    /// While the page is open, the camera is off, though the march goes on, and purchases are reported to the backend in batches: a player
    /// buys many levels in a row.
    /// </summary>
    static void TakeOver(bool isOn)
    {
        Main.CamController?.SetCameraActive(!isOn);
        PackHunterCombo.Activate(isOn);
        PackWeaponCombo.Activate(isOn);
    }

    void Draw()
    {
        assetJewel.Show(UserDataMan.data.asset.jewel);
        assetEssence.ShowInFull(UserDataMan.data.bigset.essence);
        next.Text = NextToJoin.Tell();
        leftPopController.Show(Model);
        rightTabController.Show(Model);
        roster.Show(Hunters.CollectAllHunters(combatOnly: false), (HunterFace face, string hunter) =>
            face.Size(84, 84).Show(hunter, isChosen: hunter == Model.selectedHunter, () => Model.SelectHunter(hunter)));
    }
}
