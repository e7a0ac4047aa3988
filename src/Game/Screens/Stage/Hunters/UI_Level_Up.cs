using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>Rises from a hunter's portrait and says how many levels he gained.</summary>
public sealed class UI_Level_Up : Component, IPoolObject
{
    const float Distance = 90;

    Label txt_levelup;

    public string PoolKey { get; set; } = "";

    /// <summary>The portrait that this text belonged to last.</summary>
    internal Portrait_Hunter? Owner { get; set; }

    protected override void Build() => this.With(txt_levelup = Label("", Theme.Button.In(Theme.Gain).Inked(3)).At(Align.Centre, 0, 50));

    public void SetText(string text) => txt_levelup.Text = text;

    /// <summary>A pool keeps an object's size in the world, so the scale on the canvas is set anew.</summary>
    public void Activate(float life_time) => Object.LocalScale = Vector3.One;

    public void SetPosition(Vector3 pos)
    {
        Object.Position = pos;
        txt_levelup.Rect.Shift = Vector2.Zero;
        txt_levelup.Rect.ShiftTo(new Vector2(0, Distance), 1).Ease(Ease.OutQuint).OnDone(Recycle);
        txt_levelup.FadeTo(0, 0.8f).From(1).Ease(Ease.InCirc);
        txt_levelup.ShineOnce();
    }

    /// <summary>Removes the text if it still belongs to that portrait, whose next one would cover it.</summary>
    internal void RecycleFor(Portrait_Hunter owner)
    {
        if (IsActive && Owner == owner) Recycle();
    }

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
