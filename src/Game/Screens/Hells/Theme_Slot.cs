/*
 * Draws the gate of one hell and decides whether a press gets through. The owner sets themeID
 * first, then calls Appear to fill the gate and start its fade, and Open once it may be pressed.
 * Whether the hell is open decides between the record under a plain picture and the lock cover
 * over a greyed one.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITheme;

/// <summary>The gate of a hell: its name, the best stage there or the rank that opens it, and how much essence its rebirths bring.</summary>
public sealed class Theme_Slot : Button
{
    static readonly Colour City = Colour.Hex("#CC1B6E");

    Image img_background;
    /// <summary>
    /// Covers the whole gate while the hell is locked. It is a button of its own, so it can explain
    /// the lock although the gate beneath is not interactable.
    /// </summary>
    Button obj_lockCover;
    Label txt_hellName, txt_record, txt_openCondition;
    Column record;
    HellToll toll;

    public string themeID { get; set; } = "";

    static StageInfo Info => UserDataMan.data.stageInfo;

    protected override void Build()
    {
        Object.Add<ButtonSfx>();
        this.Size(240, 560).With(
            img_background = Part<Image>().Size(240, 560).At(Align.Top),
            txt_hellName = Label("", Theme.Heading.Inked(3)).OneLine(18).Width(212).Aligned(Align.Centre).At(Align.Top, 0, 404),
            record = Column(align: Align.Top).At(Align.Top, 0, 438).With(
                Label(Say("Best stage", "최고 기록"), Theme.Small.Inked()), txt_record = Label("", Theme.ScreenTitle.Inked(3))),
            toll = Part<HellToll>().At(Align.Top, 0, 502),
            obj_lockCover = Part<Button>(b => b.Clicked += TellHowToOpen).Also<Button, TouchArea>().Fill().With(
                Icon("lock", 72).At(Align.Top, 0, 226),
                txt_openCondition = Label("", Theme.Text.In(Theme.Lantern).Inked()).At(Align.Top, 0, 450)));
        Face = img_background;
        // Appear switches the gate off while it fades in, so the disabled state is white in order
        // to add no tint of its own.
        Colours = new ControlColours { Disabled = Colour.White };
    }

    internal void Appear()
    {
        var isOpen = Info.IsOpen(themeID);
        img_background.Sprite = World.Current.Content.Sprites.Find($"gate/{themeID}");
        img_background.Look = isOpen ? default : new Look(Grey: 0.6f, Fill: Theme.Ink.WithAlpha(0.6f));
        txt_hellName.Text = Say(Themes.Get(themeID)!.nameLang);
        // The lock is tested first, so the City colour shows only on an open pungdo gate; while
        // locked, that gate is in Mist like the others.
        txt_hellName.Colour = !isOpen ? Theme.Mist : themeID == nameof(THEME_TYPE.pungdo) ? City : Theme.Paper;
        // Not GetMaxStage, which would add a hell that the player has never entered to his record.
        txt_record.Text = $"{Info.maxStages.Get(themeID)}";
        toll.Show(themeID);
        txt_openCondition.Text = Say(1001080, Unlock.GetRequire(themeID));
        obj_lockCover.Object.SetActive(!isOpen);
        record.Object.SetActive(isOpen);
        Interactable = false;
        // The fade runs from the present opacity up to 1, so the caller has to set 0 beforehand
        // for it to be seen.
        Object.GetAdd<Opacity>().FadeTo(1, 0.3f);
    }

    void TellHowToOpen()
    {
        // The requirement is kept as a rank, so it is turned into the stage that the message can
        // name.
        var stage = StageInfo.GetStageOfRank(Unlock.GetRequire(themeID));
        ShortMsg.Show(txt_hellName.Text, Say($"Be reborn at stage {stage}, and it opens.", $"{stage}스테이지까지 가서 환생하면 열려요."));
    }

    /// <summary>
    /// Asks again whether the hell is open, so that a locked gate stays off when the owner opens
    /// them all.
    /// </summary>
    internal void Open() => Interactable = Info.IsOpen(themeID);
}
