/*
 * Builds the line-up screen and the two parts that repeat in it. TeamSetting's Build makes the
 * picture of the line, the row of notes, the row of faces and the buttons that the subclass
 * supplies. Draw then fills the rows with a LineUpFigure for each chosen hunter and a LineUpFace
 * for each one on offer. Neither part keeps the choice itself: a press on a face runs the toggle
 * handed in by TeamSetting, which draws again.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

partial class TeamSetting
{
    PopupFrame frame;
    Image background;
    Row line, faces, weaker;
    Label txt_partyCount, txtWeaker, next;

    /// <summary>
    /// Writes straight into the frame, so it can be set only after Build.
    /// </summary>
    protected string Title { set => frame.Title.Text = value; }

    /// <summary>
    /// Build reads this before OnOpen has found the team, so the texts must not depend on set. The
    /// actions may, as they run only on a press.
    /// </summary>
    protected abstract TextButton[] Buttons { get; }

    /// <summary>
    /// The background is 410 high in an area of 320, so the mask cuts off what sticks out. The
    /// bottom row holds up to four buttons: 4 × 232 and three gaps of 16 make 976 of 1008.
    /// </summary>
    protected override void Build() => this.With(
        frame = PopupFrame(Say("Who goes?", "누가 갈까요?"), "team", Close).With(
            Area().Size(1008, 320).With(
                Area().Fill(2).Also<Rect, Mask>().With(
                    background = Part<Image>().Size(1008, 410).At(Align.Bottom, 0, -30),
                    line = Row(align: Align.Right).Fill(0, 0, 22, 0)),
                Ornament("picture_frame").Fill()),
            Row(gap: 16).Size(1008, 24).With(
                txt_partyCount = Label("", Theme.Text.In(Theme.Lantern)),
                weaker = Row(gap: 8).With(Weakness(22), txtWeaker = Label("", Theme.Small)),
                next = Label("", Theme.Small)),
            faces = Row(gap: 6).Size(1008, 76),
            Row(gap: 16, Align.Right).Size(1008, 60).With([.. Buttons.Select(button => button.Size(232, 60))])));
}

/// <summary>A hunter in the line, with his weapon.</summary>
public sealed class LineUpFigure : Component
{
    Figure figure;
    Image weak;
    Label name;
    RebirthMark rebirths;

    protected override void Build() => this.Size(164, 320).With(
        Shadow(140).At(Align.Bottom, 0, 50),
        figure = Part<Figure>().At(Align.Bottom, 0, 62),
        Row(gap: 8, Align.Centre).Dock(Align.Bottom, 26, bottom: 14).With(
            weak = Weakness(24), name = Label("", Theme.Small.In(Theme.Paper).Inked()), rebirths = RebirthMark(Theme.Small)));

    internal void Show(string hunter, bool isWeak)
    {
        figure.ShowHunter(hunter, 1.1f);
        weak.Object.SetActive(isWeak);
        name.Text = Say(Actor.Get(hunter)!.nameLangID);
        // The level is read only for a hunter who can fight; for others the mark is hidden.
        if (rebirths.Appear(Hunters.CanCombat(hunter))) rebirths.Level = UserDataMan.data.hunters.GetSamsaraLv(hunter);
    }
}

/// <summary>A hunter who can be chosen, ticked if he is.</summary>
public sealed class LineUpFace : Component
{
    HunterFace face;
    Image tick, weak;

    protected override void Build() => this.Size(72, 72).With(
        face = Part<HunterFace>(f => f.HasNoti = false).Fill(),
        tick = Ornament("checkbox_on").Size(26, 26).At(Align.TopRight, -6, -6),
        weak = Weakness(26).At(Align.TopLeft, 1, -5));

    internal void Show(string hunter, bool isGoing, bool isWeak, Action toggle)
    {
        face.Show(hunter, clicked: toggle);
        tick.Object.SetActive(isGoing);
        // A hunter whom the player does not have shows no weakness mark, even where the hell would
        // weaken him.
        weak.Object.SetActive(isWeak && UserDataMan.data.hunters.HasHunter(hunter));
    }
}
