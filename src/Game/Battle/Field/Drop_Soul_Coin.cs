using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>
/// Bursts from the fallen, bounces and lies there until the fight is won: then the lantern draws it in. It is only to look at: its souls
/// were counted at the kill. Dozens lie about, so each moves by itself, and only while it flies.
/// </summary>
public sealed class Drop_Soul_Coin : Component, IPoolObject, IStageObject
{
    const float _moveDuration = 1.8f, Height = 1.3f;

    /// <summary>On their way to the lantern; they set out one after the other.</summary>
    const float GatherSeconds = 0.5f, SetsOutWithin = 0.3f;

    SceneObject coin;
    SpriteGraphic shadowRenderer;
    Sorting _sortingGroup;
    Vector3 start, landing_pos;
    float flown;
    SceneObject? lantern;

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
        (start, landing_pos, flown, lantern) = (pos, CalculateLandingPosition(pos), -delay, null);
        (Enabled, Object.LocalScale) = (true, Vector3.One);
        Fly();
    }

    /// <summary>The fight is won: it flies there, wherever that goes meanwhile.</summary>
    internal void FlyTo(SceneObject lantern)
    {
        (this.lantern, start, flown) = (lantern, Object.Position, -Looks.Chance.Range(0, SetsOutWithin));
        shadowRenderer.Colour = default;
        _sortingGroup.Order = FightLook.Front * 2;
        Enabled = true;
    }

    public static Vector3 CalculateLandingPosition(Vector3 pos) =>
        new(Looks.Chance.Range(pos.X - 3, pos.X + 3), Looks.Chance.Range(Constant.MAP.LAND_MIN_Y, Constant.MAP.LAND_MAX_Y) - 0.5f, 0);

    protected override void Update()
    {
        if (lantern == null)
        {
            flown += GTimer.deltaTime;
            Fly();
            Enabled = flown < _moveDuration;
        }
        else
        {
            flown += Time.Delta;
            Gather(lantern.Position);
            Enabled = flown < GatherSeconds;
        }
    }

    /// <summary>In a low arc, faster and faster, and into the light.</summary>
    void Gather(Vector3 goal)
    {
        var share = Math.Clamp(flown / GatherSeconds, 0, 1);
        Object.Position = Vector3.Lerp(start, goal, Ease.InQuad(share)) + new Vector3(0, MathF.Sin(share * MathF.PI) * 0.8f, 0);
        Object.LocalScale = new Vector3(1 - Ease.InQuint(share));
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
