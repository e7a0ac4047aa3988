/*
 * Two trials of tweens: one animates a plain number and a sprite's fade side by side, the other
 * moves its object and rewinds.
 */
using System.Numerics;

namespace LanternMarch.Workshop;

/// <summary>Rises and fades at once.</summary>
sealed class SingleTweenTest : Component
{
    SpriteGraphic render;
    /// <summary>
    /// The tween writes this number, and Update copies it to the object's height each frame.
    /// </summary>
    float target = -20;

    protected override void Build() =>
        new SceneObject("Coin", Object).Add<SpriteGraphic>(static g => g.Sprite = World.Current.Content.Sprites.Find("ui/icon_soul"));

    /// <summary>
    /// Finds the sprite on the child that Build made, so Build has to come first.
    /// </summary>
    protected override void Awake() => render = Object.FindDown<SpriteGraphic>()!;

    protected override void Start()
    {
        this.Animate(static s => s.target, static (s, v) => s.target = v, 10, 3).From(0);
        render.FadeTo(0, 1);
    }

    protected override void Update() => Object.Position = new Vector3(0, target, 0);
}

/// <summary>Goes up, and stands where it began.</summary>
sealed class TweenRewindTest : Component
{
    protected override void Start() => StartRoutine(MoveAndRewind());

    IEnumerator<Wait> MoveAndRewind()
    {
        var move = Object.MoveTo(new Vector3(0, 2, 0), 1);
        // The routine goes on only when the move has ended; rewinding earlier would cut it short.
        yield return move;
        move.Rewind();
    }
}
