/*
 * Plays a single hop of a pooled coin. Activate starts the timeline, SetPosition puts the coin
 * where the hop begins, and the end of the hop returns the object to the pool under PoolKey.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>Hops from the bringer's gauge when she hands over her souls.</summary>
public sealed class UI_Soul_Coin : Component, IPoolObject
{
    const float Height = 70, Distance = 24;

    Timeline anim;

    public string PoolKey { get; set; } = "";

    protected override void Build()
    {
        var frames = World.Current.Content.Sprites.Strip("soul_coin")!.Frames;
        var coin = Part<Image>(i => i.TakesTouches = false).Size(32, 32);
        this.With(coin);
        anim = Object.Add<Timeline>();
        anim.Add("hop", 0.7f, share =>
        {
            // Runs through the strip twice in a hop. The remainder keeps the index in range even
            // at share 1: with 8 frames, 16 becomes 0.
            coin.Sprite = frames[(int)(share * 2 * frames.Count) % frames.Count];
            // A parabola: share 0.5 gives the full 70, share 1 gives 0 again.
            coin.Rect.Shift = new Vector2(Distance * share, Height * 4 * share * (1 - share));
            coin.SetAlpha(Math.Min(1, 4 * (1 - share)));
        }).At(1, Recycle);
    }

    public void Activate(float life_time) => anim.Play("hop");
    public void SetPosition(Vector3 pos) => (Object.LocalScale, Object.Position) = (Vector3.One, pos);
    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
