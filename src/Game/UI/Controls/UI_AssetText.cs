using System.Numerics;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A difference on its way up, or down, and out of sight.</summary>
public sealed class UI_AssetText : Component, IPoolObject
{
    const float Way = 20;

    Label txt;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(txt = Label("", Theme.Text.Inked()));

    public void Activate(float life_time)
    {
        // Pools keep sizes of the world.
        (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, Vector3.One);
        txt.Rect.Shift = Vector2.Zero;
    }

    public void SetPosition(Vector3 pos) => Object.Position = pos;

    public void ShowText(bool isUP, string val, Colour col)
    {
        (txt.Text, txt.Colour) = (val, col);
        txt.Rect.ShiftTo(new Vector2(0, isUP ? Way : -Way), 0.5f).Ease(Ease.OutQuart);
        txt.FadeTo(0, 1).Ease(Ease.InQuart).OnDone(Recycle);
    }

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
