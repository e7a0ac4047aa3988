using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A hunter at the foot of the field: level, how soon the souls will do, and what calling costs. Ready, it glows.</summary>
public sealed class HunterCard : Button
{
    Image glow, portrait;
    Label level, cost;
    Bar souls;
    Rect known, locked;
    Label unlocksAt;

    protected override void Build()
    {
        Image frame;
        this.With(
            glow = Kit.Ornament("selected_glow").Fill(-12).Hidden(),
            frame = Kit.Piece("hunter_card"),
            known = Area().Fill().With(
                // Hats and plumes stand out on all sides but at the foot.
                Area().Fill(-20, -40, -20, 38).Also<Rect, Mask>().With(portrait = Kit.Picture(null, 72).At(Align.Bottom)),
                souls = Kit.Bar("souls", 0, 88).At(Align.TopLeft, 8, 74),
                level = Label("", Theme.Text.Inked()).At(Align.TopLeft, 8, 57),
                Row(gap: 4, Align.Centre).Dock(Align.Bottom, 20, bottom: 6).With(Kit.Icon("soul", 18), cost = Label("", Theme.Text))),
            locked = Area().Fill(4, 4, 4, 4).Hidden().With(
                Kit.Ornament("lock_veil").Fill(),
                Kit.Icon("lock", 32).At(Align.Top, 0, 18),
                unlocksAt = Label("", Theme.Small.In(Theme.Mist)).At(Align.Bottom, 0, 6))).Size(104, 112);
        Face = frame;
        Sink = 0;
        Object.Add<ButtonSfx>(s => s.animationOn = true);
        Colours = Theme.Frame;
    }

    public void Show(Sprite? hunter, int levelNow, string callCost)
    {
        (portrait.Sprite, level.Text, cost.Text) = (hunter, $"{levelNow}", callCost);
        SetLocked(false);
    }

    /// <summary>The share of the souls that calling takes; at 1 the hunter is ready.</summary>
    public void ShowSouls(float share)
    {
        souls.Value = share;
        IsChosen = share >= 1;
    }

    public void ShowLocked(string unlocks)
    {
        unlocksAt.Text = unlocks;
        IsChosen = false;
        SetLocked(true);
    }

    void SetLocked(bool isLocked)
    {
        known.Object.SetActive(!isLocked);
        locked.Object.SetActive(isLocked);
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        glow.Object.SetActive(IsChosen);
        cost.Colour = IsChosen ? Theme.Lantern : Theme.Bone;
    }
}

public static partial class Kit
{
    public static HunterCard HunterCard() => Part<HunterCard>();
}
