using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A figure on an object: its origin, the ground between the feet, lies on the object's place. It faces right.</summary>
public sealed class SkeletonAnimation : Graphic
{
    static readonly WorldLocal<PhaseCalls<SkeletonAnimation>> inUse = new(() => new(Phase.Skeletons, static f => f.State?.Advance(f.Object.Delta)));

    SkeletonPose? pose;
    Sprite?[] sprites = [];
    string[] spriteNames = [];

    // The length of a world unit in the object's own units.
    float unit = 1;

    /// <summary>Raised when the bones have moved, before the events that the animation reached on the way.</summary>
    internal event Action? Moved;

    /// <summary>Null until a skeleton is set.</summary>
    public SkeletonState? State { get; private set; }

    /// <summary>Setting a skeleton begins anew, even with the same one.</summary>
    public SkeletonData? Skeleton
    {
        get => State?.Data;
        set
        {
            State?.DropStep();
            State = value == null ? null : new SkeletonState(value) { Moved = Move };
            pose = State == null ? null : new SkeletonPose(State);
            sprites = new Sprite?[value?.Slots.Count ?? 0];
            spriteNames = new string[sprites.Length];
            Move();
        }
    }

    /// <summary>Forgets its animation when it goes out of use, so that a pooled figure comes back clean.</summary>
    public bool ClearsWhenDisabled { get; set; }

    public Look Look { get; set; }

    public override string Shown => State == null ? "" : $"{State.Data.Name} {State.Animation?.Name}";

    /// <summary>Where a bone's joint lies, seen from the object.</summary>
    public Vector2 PointOf(int bone) => State!.BonePoint(bone) * unit;

    protected internal override void OnEnable()
    {
        inUse.Value.Add(this);
        unit = Object.PixelSize * Sprite.PixelsPerUnit;
        Move();
    }

    protected internal override void OnDisable()
    {
        inUse.Value.Remove(this);
        if (ClearsWhenDisabled) State?.Clear();
        else State?.DropStep();
    }

    protected internal override void Paint(Painter painter)
    {
        if (pose == null || Colour.A <= 0) return;
        if (Colour.A * painter.State.Alpha < 1 || Look.Blend == Blend.Additive)
        {
            var start = painter.BeginFigure();
            PaintParts(painter, pose, Colour.White, default);
            if (painter.EndFigure(start, Colour, Look)) return;
        }
        PaintParts(painter, pose, Colour, Look);
    }

    void PaintParts(Painter painter, SkeletonPose pose, in Colour colour, in Look look)
    {
        var world = Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit);
        var here = Matrix3x2.CreateScale(unit) * Object.WorldMatrix;
        var posed = pose.Now();
        for (var i = 0; i < posed.Length; i++)
            if (Find(i, posed[i].Sprite) is { } sprite)
                painter.Add(sprite, world * posed[i].Place * here, colour.WithAlpha(colour.A * posed[i].Alpha), look);
    }

    void Move() => Moved?.Invoke();

    /// <summary>Looks a sprite up by name only if another one stood at this place of the row in the last picture.</summary>
    Sprite? Find(int index, string name)
    {
        if (ReferenceEquals(spriteNames[index], name)) return sprites[index];
        sprites[index] = Object.World.Content.Sprites.Find(name);
        if (sprites[index] == null) Journal.Warn($"Skeleton {State!.Data.Name}: no picture \"{name}\"", Object);
        spriteNames[index] = name;
        return sprites[index];
    }
}
