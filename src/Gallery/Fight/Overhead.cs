/*
 * Draws a fighter's health and hands its numbers to the sheet. Begin builds the bar hidden; Take,
 * called after Health has dropped, sets the new share and shows the bar; Follow then keeps it at
 * the feet and lets the lost part run down.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>A fighter's bar, and the start of its numbers. The bar comes with the first blow and goes with the last.</summary>
sealed class Overhead : Component
{
    Overheads sheet = null!;
    Fighter fighter = null!;
    Image frame = null!, lost = null!, left = null!;
    /// <summary>
    /// from and target are shares of full health, between which the lost part shrinks; crown is
    /// measured once, in Begin.
    /// </summary>
    float crown, from = 1, target = 1, sinceBlow;

    internal void Begin(Overheads sheet, Fighter fighter)
    {
        (this.sheet, this.fighter) = (sheet, fighter);
        crown = CrownOf(fighter);
        var size = fighter.IsFoe ? FightLook.FoeBar : FightLook.HunterBar;
        // Two pixels more than the bar, so the frame shows as an edge of one around it.
        this.Size(size.X + 2, size.Y + 2).At(Align.Centre).With(
            frame = Area(Theme.Ink).Fill(), lost = Area(Theme.Bone).Fill(1), left = Area(fighter.IsFoe ? Theme.Blood : Theme.Jade).Fill(1));
        lost.Filling = left.Filling = new(FillFrom.Left, 1);
        Object.SetActive(false);
    }

    static Image Area(Colour colour) => Part<Image>(i => (i.Colour, i.TakesTouches) = (colour, false));

    /// <summary>No table tells a figure's height: its parts do, as it stands idle.</summary>
    static float CrownOf(Fighter fighter)
    {
        // Weapons are left out, so that a raised one doesn't push the numbers up.
        var top = 0f;
        foreach (var part in new SkeletonPose(fighter.Figure.State!).Now())
            if (!part.Sprite.Contains("weapon") && World.Current.Content.Sprites.Find(part.Sprite) is { } sprite)
                top = Math.Max(top, Vector2.Transform(new Vector2(0, sprite.Pivot.Y - sprite.TrimOffset.Y) / Sprite.PixelsPerUnit, part.Place).Y);
        return top * fighter.Scale;
    }

    internal void Take(double damage, bool isCritical)
    {
        // Health may have fallen below zero.
        var share = (float)Math.Max(0, fighter.Health / fighter.FullHealth);
        if (!fighter.IsBoss) Object.SetActive(true);
        (from, target, sinceBlow) = (target, share, 0);
        // The health left drops at once; the lost part behind it follows later.
        left.FillAmount = share;
        var isLoud = isCritical && fighter.IsFoe;
        // Those on our own side go up behind their backs, out of the others' way.
        var place = fighter.Feet + new Vector2(fighter.IsFoe ? 0.1f : -0.3f, crown + 0.1f);
        sheet.Tell(new BigNum(Math.Round(damage)).ToString(), FightLook.NumberOf(fighter.IsFoe, isCritical), isLoud, place);
    }

    internal void Follow(Vector2 camera)
    {
        if (!Object.IsActive) return;
        sinceBlow += Time.Delta;
        // Waits 0.05 seconds, then takes 0.8. From 1 to 0.6 it is still at 0.95 halfway, as it
        // starts slowly.
        lost.FillAmount = from + (target - from) * Ease.InCubic(Math.Clamp((sinceBlow - 0.05f) / 0.8f, 0, 1));
        // After the last blow the frame fades between 0.5 and 0.75 seconds.
        if (target <= 0) frame.Colour = Theme.Ink.WithAlpha(1 - Ease.InCirc(Math.Clamp((sinceBlow - 0.5f) / 0.25f, 0, 1)));
        Object.Rect.Offset = (fighter.Feet + new Vector2(0, FightLook.BarPlace) - camera) * Sprite.PixelsPerUnit;
    }
}
