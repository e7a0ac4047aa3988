/*
 * Lays out the emblem popup, with the grid of emblems on the left and the details of the selected
 * one on the right. Build creates the controls without content and keeps them in fields, which
 * Draw and ShowProgress fill later. Emblem_Slot is the cell of the grid: Draw calls its Show for
 * each emblem, with the selection state and the action that a press runs.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

partial class Popup_TeamEmblem
{
    Grid grid;
    Image img_emblem;
    Label txt_name, txt_own_effect, txt_how_to_get, txt_progress, txt_earned;
    /// <summary>
    /// Holds txt_progress as its child, so hiding the bar hides the numbers with it.
    /// </summary>
    Bar progress;
    TextButton btn_decide;

    protected override void Build() => this.With(
        PopupFrame(Say("Emblems", "문장"), "team", Close).With(
            Row(gap: 16, Align.Top).With(
                Panel().Size(640, 532).With(grid = Grid(8, 68, 8).At(Align.Centre)),
                Panel().Size(352, 532).With(
                    Ornament("halo").Size(260, 260).At(Align.Top, 0, -10),
                    img_emblem = Picture(null, 160).At(Align.Top, 0, 36),
                    txt_name = Label("", Theme.Name).OneLine(smallest: 14).Width(320).Aligned(Align.Centre).At(Align.Top, 0, 212),
                    Column(gap: 12, Align.Top).At(Align.Top, 0, 256).With(
                        txt_own_effect = Label("", Theme.Number.In(Theme.Jade)).Width(320).Aligned(Align.Top),
                        txt_how_to_get = Label("", Theme.Body).Width(300).Aligned(Align.Top),
                        progress = Bar("progress", 0, width: 240, thin: false).With(
                            txt_progress = Label("", Theme.Small.In(Theme.Paper).Inked()).At(Align.Centre, 0, 1))),
                    txt_earned = Label("", Theme.Small).Width(300).Aligned(Align.Centre).At(Align.Bottom, 0, 88),
                    btn_decide = PrimaryButton("", OnButtonDecide).Size(240, 56).At(Align.Bottom, 0, 20)))));
}

/// <summary>An emblem in the list: grey until it is earned, with a dot until it has been looked at.</summary>
public sealed class Emblem_Slot : ItemSlot
{
    UI.Noti noti;

    protected override void Build()
    {
        base.Build();
        // Starts hidden because the dot has no emblem to ask about until Show names one.
        this.With(noti = Kit.Noti("emblems").Hidden());
    }

    internal void Show(Emblem.Data emblem, bool isChosen, Action clicked)
    {
        (IsChosen, Touched) = (isChosen, clicked);
        Show(Emblem.GetIcon(emblem.id), 1);
        // An emblem that is not earned keeps its icon and its press action, so the player can
        // still select it and read how to get it.
        Art.IsGrey = !EmblemMan.In.HasEmblem(emblem.id);
        // The dot reads its state when it becomes active, so it must know its emblem before.
        noti.SetTarget(emblem.id);
        noti.Object.SetActive(true);
    }
}
