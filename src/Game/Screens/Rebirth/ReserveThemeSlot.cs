/*
 * Shows one hell as a button whose icon, name and marks are worked out from themeID and the
 * player's record. Build lays the parts out once and Show fills them, so themeID must be set
 * before Show is called, and Show must run again when the choice or the opened hells change.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

/// <summary>A hell in which the march may go on by itself, with a tick if it is the chosen one.</summary>
public sealed class ReserveThemeSlot : Button
{
    Image face, icon, imgCheck, objLock;
    Label name, txt_openCondition;

    public string themeID { get; set; } = "";

    protected override void Build()
    {
        Object.Add<ButtonSfx>();
        face = Object.Add<Image>();
        this.Size(164, 172).With(
            icon = Picture(null, 64).At(Align.Top, 0, 16),
            objLock = Icon("lock", 40).At(Align.Top, 0, 30),
            name = Label("", Theme.Text).OneLine(smallest: 14).Width(140).Aligned(Align.Centre).At(Align.Top, 0, 90),
            imgCheck = Ornament("checkbox_on").Size(28, 28).At(Align.Bottom, 0, 18),
            txt_openCondition = Label("", Theme.SmallBody).Width(140).Aligned(Align.Top).At(Align.Top, 0, 118));
        (Face, Colours) = (face, Theme.Frame);
    }

    internal void Show(bool isChosen)
    {
        // The city takes no reservations: the player must choose it himself after the rebirth.
        var (isCity, isOpen) = (themeID == nameof(THEME_TYPE.pungdo), UserDataMan.data.stageInfo.IsOpen(themeID));
        // Set first, because the grey icon, the dim name, the condition text and the lock below
        // are all read from it.
        Interactable = isOpen && !isCity;
        face.Sprite = Sprite(isChosen ? "list_row_on" : "list_row");
        (icon.Sprite, icon.IsGrey) = (DynamicResourceManager.GetThemeIcon(themeID), !Interactable);
        (name.Text, name.Colour) = (Say(Themes.Get(themeID)!.nameLang), Interactable ? Theme.Paper : Theme.Mist);
        // The city is asked about first, so even while it is not open it shows text 1000220 and
        // not the unlock requirement of other closed hells.
        txt_openCondition.Text = Interactable ? "" : isCity ? Say(1000220) : Say(1000190, Unlock.GetRequire(themeID));
        objLock.Object.SetActive(!Interactable);
        imgCheck.Object.SetActive(isChosen);
    }
}
