using LanternMarch.Battle;
using TabKind = LanternMarch.UIData.Shop.ShopKind;

namespace LanternMarch.UIShop;

/// <summary>The night market: the merchant behind his goods, on six tabs.</summary>
public sealed partial class Shop : UIObject
{
    string? hunterID;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        (var openType, hunterID) = param as UIData.Shop.OpenData ?? new(TabKind.helldom);
        Follow(UIData.Shop.In, Refresh);
        Open(openType);
        Main.CamController?.SetCameraActive(false);
    }

    public override void OnClose()
    {
        Main.CamController?.SetCameraActive(true);
        base.OnClose();
    }

    void Refresh(UIData.Shop.Data data)
    {
        txtJewel.Show(data.jewel);
        txtSkullCoin.Show(data.skullCoin);
        txtHellCoin.Show(data.hellCoin);
        txtTeamCoin.Show(data.teamCoin);
    }

    void Open(TabKind kind)
    {
        var place = Array.FindIndex(shelves, shelf => shelf.Kind == kind);
        tabs.Open = place;
        Comment(shelves[place]);
    }

    void OpenTab(Shelf opened)
    {
        foreach (var shelf in shelves)
        {
            shelf.Tab.Object.SetActive(shelf == opened);
            foreach (var coin in shelf.Coins) coin.Object.SetActive(shelf == opened);
        }
        objNotice.Object.SetActive(opened.TakesMoney);
        if (opened.Tab == hunterPack) hunterPack.Init(hunterID);
    }

    /// <summary>
    /// The merchant says something about the tab, at each press. On that of the hunters he speaks about the chosen one instead.
    /// </summary>
    void Comment(Shelf shelf)
    {
        if (shelf.Tab != hunterPack) npc.Say(UI.Kit.Say(shelf.Line));
    }

    /// <summary>Remembers the hunter, so that the tab opens with him again.</summary>
    void ChooseHunter(string id, bool isHave)
    {
        hunterID = id;
        npc.Say(UI.Kit.Say(isHave ? 1011250 : 1011240));
    }
}
