using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIPvp;

/// <summary>The portrait of a hunter who duels. Without one it is empty, with a plus if somebody is left who could.</summary>
public sealed class UI_PvpMember : Button
{
    Image img_portrait, plus;
    RebirthMark rebirths;

    protected override void Build()
    {
        Object.Add<ButtonSfx>();
        this.Still().Size(108, 133).With(
            Kit.Piece("slot_empty").Fill(),
            plus = Kit.Ornament("btn_plus").At(Align.Centre),
            img_portrait = Kit.Picture(null, 0).Fill().With(rebirths = Kit.RebirthMark(Theme.Text).At(Align.BottomRight, 10, 5)));
    }

    public void RefreshSlot(string? hunterID, bool isSomebodyLeft)
    {
        plus.Object.SetActive(hunterID == null && isSomebodyLeft);
        if (!img_portrait.Appear(hunterID != null)) return;
        img_portrait.Sprite = DynamicResourceManager.GetHunterPvpPortrait(hunterID!);
        rebirths.Level = UserDataMan.data.hunters.GetSamsaraLv(hunterID!);
    }
}
