/*
 * Draws health as two fills over a frame: front drops at once, and back slides after it. Activate
 * hides the bar, TakeDamage shows it, and LateUpdate moves both the slide and the fade at death.
 * The target must be set before the first blow, because Follow reads it.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>An actor's health. It shows from the first blow until his death.</summary>
public sealed class UI_HPBar : Component, IPoolObject
{
    /// <summary>The least share that shows for somebody who still stands.</summary>
    const float Least = 0.06f;

    SceneObject target;
    Image frame, back, front;
    float from, to, sinceBlow;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(frame = Area(Theme.Ink).Fill(), back = Area(Theme.Bone).Fill(1), front = Area(Theme.Jade).Fill(1));

    static Image Area(Colour colour) => Part<Image>(i => (i.Colour, i.TakesTouches, i.Filling) = (colour, false, new(FillFrom.Left, 1)));

    public void Activate(float life_time)
    {
        Object.LocalScale = Vector3.One;
        Object.SetActive(false);
    }

    public void SetPosition(Vector3 pos) { }
    public void SetFollowTarget(SceneObject t) => target = t;

    public void SetHpOwner(bool forAlly)
    {
        var size = forAlly ? FightLook.HunterBar : FightLook.FoeBar;
        // Two more each way leave room for the frame's edge of 1 around the fills: 52 by 6 becomes
        // 54 by 8.
        this.Size(size.X + 2, size.Y + 2);
        front.Colour = Theme.Side(forAlly);
    }

    public void SetValue(float value)
    {
        (from, to, sinceBlow) = (value, value, 1);
        front.FillAmount = back.FillAmount = value;
        frame.Colour = Theme.Ink;
        if (value <= 0) Object.SetActive(false);
    }

    /// <summary>The lost part stays visible for a moment.</summary>
    public void TakeDamage(float value)
    {
        (from, to, sinceBlow) = (to, Math.Max(0, value), 0);
        // A share of 0.03 shows as 0.06, but 0 empties the bar.
        front.FillAmount = to > 0 ? Math.Max(Least, to) : 0;
        Object.SetActive(true);
        Follow();
    }

    protected override void LateUpdate()
    {
        Follow();
        sinceBlow += Time.Delta;
        // Waits 0.05 seconds, then slides for 0.8. From 1 to 0.6, it is half through at 0.45
        // seconds, where the cubic ease gives 0.125 and back is 0.95.
        back.FillAmount = from + (to - from) * Ease.InCubic(Math.Clamp((sinceBlow - 0.05f) / 0.8f, 0, 1));
        if (to <= 0) frame.Colour = Theme.Ink.WithAlpha(1 - Ease.InCirc(Math.Clamp((sinceBlow - 0.5f) / 0.25f, 0, 1)));
    }

    void Follow() => Object.Position = target.Position + new Vector3(0, FightLook.BarPlace, 0);

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
