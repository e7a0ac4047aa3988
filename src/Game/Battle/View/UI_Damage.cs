using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>What a blow took, on its way up. Numbers that begin together take seats beside one another.</summary>
public sealed class UI_Damage : Component, IPoolObject
{
    static readonly WorldLocal<List<UI_Damage>> flying = new(() => new(64));
    static readonly Vector2 step = new(0.44f, 0.22f);

    /// <summary>Where a number may go, the nearest first, and rather beside than above.</summary>
    static readonly ImmutableArray<Vector2> seats =
        [.. from y in Enumerable.Range(0, 6) from x in Enumerable.Range(-3, 7) orderby x * x + y * y * 1.5f select new Vector2(x, y) * step];

    static readonly TextStyle
        loud = new TextStyle(24) { Colour = FightLook.Critical }.Inked(3), plain = new TextStyle(17).Inked(2), own = new TextStyle(13).Inked(2);

    Label txt_damage;
    HUD_DamageText owner;
    Vector2 start, size;
    float age, strength;
    bool isRecycled = true;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(txt_damage = Label("", plain).At(Align.Centre));

    public void Activate(float life_time) => (isRecycled, Object.LocalScale) = (false, Vector3.One);
    public void SetPosition(Vector3 pos) { }
    public void SetTarget(HUD_DamageText t) => owner = t;
    public void SetText(string value) => SetText(value, Colour.White);

    /// <summary>Only critical blows on foes are loud; the more numbers fly, the quieter the others begin.</summary>
    public void SetText(string value, Colour col)
    {
        var isLoud = owner.IsFoe && col == FightLook.Critical;
        var quiet = isLoud ? 0 : Math.Clamp((flying.Value.Count - FightLook.Busy) / (float)(FightLook.Busiest - FightLook.Busy), 0, 1);
        var style = isLoud ? loud : owner.IsFoe ? plain : own;
        if (quiet > 0) style = style with { Size = style.Size - MathF.Round(quiet * FightLook.QuietSize) };
        (txt_damage.Style, txt_damage.Text, txt_damage.Colour) = (style, value, col);
        (age, strength, size) = (0, 1 - quiet * (1 - FightLook.QuietStrength), new Vector2(value.Length * 0.6f, 0.9f) * style.Size / Sprite.PixelsPerUnit);
        start = FindSeat(owner.Spring);
        flying.Value.Add(this);
        Rise();
    }

    /// <summary>All rise alike, so what doesn't lie on another at the start never will.</summary>
    Vector2 FindSeat(Vector2 place)
    {
        foreach (var seat in seats)
            if (IsFree(place + seat)) return place + seat;
        return place;
    }

    bool IsFree(Vector2 place)
    {
        foreach (var other in flying.Value)
            if (other.age < 0.9f * FightLook.NumberSeconds && Box.Around(other.start, other.size).Overlaps(Box.Around(place, size))) return false;
        return true;
    }

    protected override void LateUpdate()
    {
        age += Time.Delta;
        if (age >= FightLook.NumberSeconds) Recycle();
        else Rise();
    }

    void Rise()
    {
        var share = age / FightLook.NumberSeconds;
        Object.Position = new Vector3(start + new Vector2(0, FightLook.NumberRise / Sprite.PixelsPerUnit * Ease.OutQuint(share)), 0);
        txt_damage.Colour = txt_damage.Colour.WithAlpha(strength * (1 - Ease.InCirc(share)));
    }

    public void Recycle()
    {
        if (isRecycled) return;
        isRecycled = true;
        flying.Value.Remove(this);
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}
