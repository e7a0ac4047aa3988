/*
 * Draws one place of a duel line-up: Build lays an empty slot beneath a portrait, and RefreshSlot
 * shows or hides that portrait for a hunter ID.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIPvp;

/// <summary>The portrait of a hunter who duels, or an empty place.</summary>
public sealed class UI_PvpMember : Button
{
    Image img_portrait;
    RebirthMark rebirths;

    protected override void Build()
    {
        Object.Add<ButtonSfx>();
        this.Still().Size(108, 133).With(
            Kit.Piece("slot_empty").Fill(),
            img_portrait = Kit.Picture(null, 0).Fill().With(rebirths = Kit.RebirthMark(Theme.Text).At(Align.BottomRight, 10, 5)));
    }

    public void RefreshSlot(string? hunterID)
    {
        // Without a hunter the portrait goes, and the rebirth mark inside it too, which leaves the
        // empty slot visible; both lookups below need an ID.
        if (!img_portrait.Appear(hunterID != null)) return;
        img_portrait.Sprite = DynamicResourceManager.GetHunterPvpPortrait(hunterID!);
        rebirths.Level = UserDataMan.data.hunters.GetSamsaraLv(hunterID!);
    }
}
