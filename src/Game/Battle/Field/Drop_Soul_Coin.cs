using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>
/// Bursts from the fallen, bounces and lies there until the field is cleared. It is only to look at: its souls were counted at the kill.
/// Dozens lie about, so each moves by itself, and only while it flies.
/// </summary>
public sealed class Drop_Soul_Coin : Component, IPoolObject, IStageObject
{
    const float _moveDuration = 1.8f, Height = 1.3f;

    SceneObject coin;
    SpriteGraphic shadowRenderer;
    Sorting _sortingGroup;
    Vector3 start, landing_pos;
    float flown;

    public string PoolKey { get; set; } = "";

    protected override void Build()
    {
        _sortingGroup = Object.Add<Sorting>(s => s.Layer = FightLook.Layer);
        shadowRenderer = new SceneObject("Shadow", Object).Add<SpriteGraphic>(g =>
            (g.Sprite, g.Size) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), new Vector2(30, 8)));
        coin = new SceneObject("Coin", Object) { LocalScale = new Vector3(0.4f) };
        coin.Add<StripEffect>(e => e.Strip = World.Current.Content.Sprites.Strip("soul_coin"));
    }

    public void Activate(float life_time) { }

    /// <summary>Flies off from there.</summary>
    public void SetPosition(Vector3 pos) => Burst(pos, 0);

    /// <summary>The same, some seconds later.</summary>
    public void Burst(Vector3 pos, float delay)
    {
        (start, landing_pos, flown) = (pos, CalculateLandingPosition(pos), -delay);
        Enabled = true;
        Fly();
    }

    public static Vector3 CalculateLandingPosition(Vector3 pos) =>
        new(Visuals.Chance.Range(pos.X - 3, pos.X + 3), Visuals.Chance.Range(Constant.MAP.LAND_MIN_Y, Constant.MAP.LAND_MAX_Y) - 0.5f, 0);

    protected override void Update()
    {
        flown += GTimer.deltaTime;
        Fly();
        Enabled = flown < _moveDuration;
    }

    void Fly()
    {
        var share = Math.Clamp(flown / _moveDuration, 0, 1);
        Object.Position = Vector3.Lerp(start, landing_pos, Ease.OutQuad(share));
        coin.LocalPosition = new Vector3(0, 0.15f + Height * (1 - Ease.OutBounce(share)), 0);
        shadowRenderer.Colour = new Colour(0, 0, 0, 0.5f * share);
        _sortingGroup.Order = FightLook.Front - (int)(Object.Position.Y * 100);
    }

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
    public void ClearStage() => Recycle();
}
