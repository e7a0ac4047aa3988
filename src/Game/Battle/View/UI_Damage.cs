using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>The number of a blow's damage, which rises and fades. Numbers that begin together take seats beside one another.</summary>
public sealed class UI_Damage : Component, IPoolObject
{
    static readonly WorldLocal<List<UI_Damage>> flying = new(() => new(64));
    static readonly Vector2 step = new(0.44f, 0.22f);
    const float rise = FightLook.NumberRise / Sprite.PixelsPerUnit;

    /// <summary>Where a number may begin, seen from its actor: the nearest first, and rather beside than above.</summary>
    static readonly ImmutableArray<Vector2> seats =
        [.. from y in Enumerable.Range(-3, 9) from x in Enumerable.Range(-3, 7) orderby x * x + y * y * 1.5f select new Vector2(x, y) * step];

    static readonly TextStyle
        loud = new TextStyle(28) { Colour = FightLook.Critical }.Inked(3), plain = new TextStyle(22).Inked(3), own = new TextStyle(15).Inked(2);

    Label txt_damage;
    Vector2 start, size;
    float age, risen;
    bool isRecycled = true;

    public string PoolKey { get; set; } = "";

    internal HUD_DamageText Owner { get; private set; }

    /// <summary>Still new enough to grow with the next blow.</summary>
    internal bool Grows => !isRecycled && age < FightLook.TogetherSeconds;

    protected override void Build() => this.With(txt_damage = Label("", plain).At(Align.Centre));

    public void Activate(float life_time) => (isRecycled, age, Object.LocalScale) = (false, 0, Vector3.One);
    public void SetPosition(Vector3 pos) { }
    public void SetTarget(HUD_DamageText t) => Owner = t;
    public void SetText(string value) => SetText(value, Colour.White);

    public void SetText(string value, Colour col) => SetText(value, col, null);

    /// <summary>Takes over place and height from the number before, if there is one, and otherwise a free seat.</summary>
    internal void SetText(string value, Colour col, UI_Damage? before)
    {
        Write(value, col);
        before?.Recycle();
        (start, risen) = before == null ? (FindSeat(Owner.NumberStart), 0) : (before.start, before.Height);
        flying.Value.Add(this);
        Rise();
    }

    /// <summary>Critical blows on foes have the largest numbers, and blows on hunters the smallest.</summary>
    void Write(string value, Colour col)
    {
        var style = !Owner.IsFoe ? own : col == FightLook.Critical ? loud : plain;
        (txt_damage.Style, txt_damage.Text, txt_damage.Colour) = (style, value, col);
        size = new Vector2((value.Length + 1) * 0.6f, 0.9f) * style.Size / Sprite.PixelsPerUnit;
    }

    /// <summary>
    /// One that no menu covers, if the actor is in the picture. All rise alike, so what doesn't lie on another at the start never will.
    /// </summary>
    Vector2 FindSeat(Vector2 place)
    {
        var field = FightLook.FreeField;
        var (min, max) = (field.Min + size / 2, field.Max - size / 2 - new Vector2(0, rise));
        if (Camera.Main?.View.Contains(place) == true) place = Vector2.Clamp(place, min, max);
        foreach (var seat in seats)
            if ((place + seat).Y <= max.Y && IsFree(place + seat)) return place + seat;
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

    /// <summary>As a share of the whole way up.</summary>
    float Height => risen + (1 - risen) * Ease.OutQuint(age / FightLook.NumberSeconds);

    void Rise()
    {
        Object.Position = new Vector3(start + new Vector2(0, rise * Height), 0);
        txt_damage.Colour = txt_damage.Colour.WithAlpha(1 - Ease.InCirc(age / FightLook.NumberSeconds));
    }

    public void Recycle()
    {
        if (isRecycled) return;
        isRecycled = true;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    /// <summary>Not in Recycle: a field that ends doesn't recycle its numbers, and their seats would stay taken.</summary>
    protected override void OnDisable() => flying.Value.Remove(this);
}
