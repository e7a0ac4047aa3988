using System.Numerics;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The difference that a <see cref="UIAsset"/> lets float up or down while it fades.</summary>
public sealed class UI_AssetText : Component, IPoolObject
{
    const float Way = 20;
    internal const int Lines = 3;

    Label txt;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(txt = Label("", Theme.Text.Inked()));

    // An object from a pool keeps its size in the world, which is not that of the interface.
    public void Activate(float life_time) => (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, Vector3.One);

    public void SetPosition(Vector3 pos) => Object.Position = pos;

    /// <summary>Differences that float at the same time have a line each, so that they don't overlap.</summary>
    public void ShowText(bool isUP, string val, Colour col, int line)
    {
        (txt.Text, txt.Colour) = (val, col);
        txt.Rect.Shift = new Vector2(0, -Way * line);
        txt.Rect.ShiftTo(new Vector2(0, (isUP ? Way : -Way) - Way * line), 0.5f).Ease(Ease.OutQuart);
        txt.FadeTo(0, 1).Ease(Ease.InQuart).OnDone(Recycle);
    }

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
