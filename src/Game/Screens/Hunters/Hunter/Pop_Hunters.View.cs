/*
 * Lays out the controls that UpdateUI fills, shows or hides for each hunter, and defines the tile
 * used for each figure of strength. Presses go to handlers in the same partial class. The level
 * effects are placed by the constants of PortraitController, so they stay over the figure if those
 * change.
 */
using LanternMarch.NStat;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Unlock;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

public sealed partial class Pop_Hunters
{
    Label soulLv;
    RebirthMark samLv;
    Component btnStory;
    UnlockButton btn_weaponPreset, btn_essenceRefund;
    Row stats;
    /// <summary>
    /// Stays hidden until ShowGain turns it on; HideGain turns it off again.
    /// </summary>
    StripEffect fxUp;
    TextRoller textRoller;
    DealButton btn_samsaraLvUp;
    /// <summary>
    /// Holds the figures and the level button together, so that both vanish at once for a hunter
    /// who can't fight. The soulCatch part then takes their place.
    /// </summary>
    Component strength;
    SoulCatch soulCatch;

    protected override void Build()
    {
        this.With(
            Row(gap: 14).At(Align.TopLeft, 8, 46).With(soulLv = Label("", Theme.Number.Inked()), samLv = RebirthMark(Theme.Number)),
            Column(gap: 10, Align.Top).At(Align.TopRight, 0, 8).With(
                btnStory = NamedButton("quest", Say("Story", "사연"), () => UI.Models.Hunters.In.ToggleStory(true)),
                btn_weaponPreset = Later(UnlockID.weaponPreset, "power", Say("Sets", "세트"), OnBtnWeaponPreset),
                btn_essenceRefund = Later(UnlockID.essenceRefund, "essence", Say("Refund", "환급"), OnBtnEssenceRefund)),
            strength = Area().Fill().With(
                Piece("hud_panel").Dock(Align.Bottom, 60, bottom: 76).With(stats = Row(gap: 6).Fill(16, 0, 0, 0)),
                // Held down, it buys more slowly than other buttons: essence is dear, so the player should see each level.
                btn_samsaraLvUp = WideDealButton("", "essence", clicked: OnUpgrade).Repeating(interval: 0.5f).Dock(Align.Bottom, 64)),
            soulCatch = Part<SoulCatch>().Fill(),
            fxUp = Part<StripEffect>(e => (e.Strip, e.Seconds) = (World.Current.Content.Sprites.Strip("level_up_column"), 1.2f))
                .At(Align.Bottom, PortraitController.Middle, PortraitController.Ground).Hidden(),
            textRoller = Part<TextRoller>().At(Align.Centre, PortraitController.Middle, 0));
        // The strip gets the same scale as the hunter's figure, over which it plays.
        fxUp.Object.LocalScale = new(PortraitController.Scale);
        // Room for four lines, which is what ShowGain adds: one for the level and three for the
        // stats.
        textRoller.Init(maxCount: 4, Colour.White, fontSize: 20, term: 0.6f, animTime: 1.5f, moveY: 130);

        // Makes a button that knows its own lock. UnlockButton checks the unlock at each press, so
        // the handlers given here don't have to.
        static UnlockButton Later(UnlockID unlock, string icon, string name, Action clicked) =>
            Part<UnlockButton>(b => b.Set(unlock, icon, name, clicked)).Size(64, 75);
    }
}

/// <summary>One of the three figures that make up a hunter's strength, with an icon.</summary>
public sealed class PortraitStat : Component
{
    Image icon;
    Label name, value;

    protected override void Build() => this.Size(146, 60).With(Row(gap: 10).Fill().With(
        icon = Picture(null, 36),
        Column().With(name = Label("", Theme.Small), value = Label("", Theme.Number))));

    public void Show(UIFigure figure)
    {
        icon.Sprite = DynamicResourceManager.GetSkillIconSpriteWithSpriteName(IconOf(figure.stat));
        (name.Text, value.Text) = (figure.name, figure.value);
    }

    /// <summary>
    /// Whatever is neither attack nor defence gets the health icon, so another kind of stat would
    /// need a case of its own.
    /// </summary>
    static string IconOf(STAT stat) => stat switch { STAT.ATK => "skill_attack", STAT.DEF => "skill_defence", _ => "skill_health" };
}
