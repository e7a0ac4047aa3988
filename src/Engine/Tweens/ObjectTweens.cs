using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>The usual tweens of objects and of what is seen of them.</summary>
public static class ObjectTweens
{
    public static Tween<Vector3> MoveTo(this SceneObject o, Vector3 point, float seconds) =>
        o.Animate(static o => o.Position, static (o, v) => o.Position = v, point, seconds);

    public static Tween<float> MoveXTo(this SceneObject o, float x, float seconds) =>
        o.Animate(static o => o.Position.X, static (o, v) => o.Position = o.Position with { X = v }, x, seconds);

    public static Tween<float> MoveYTo(this SceneObject o, float y, float seconds) =>
        o.Animate(static o => o.Position.Y, static (o, v) => o.Position = o.Position with { Y = v }, y, seconds);

    public static Tween<float> MoveLocalYTo(this SceneObject o, float y, float seconds) =>
        o.Animate(static o => o.LocalPosition.Y, static (o, v) => o.LocalPosition = o.LocalPosition with { Y = v }, y, seconds);

    public static Tween<Vector3> ScaleTo(this SceneObject o, Vector3 scale, float seconds) =>
        o.Animate(static o => o.LocalScale, static (o, v) => o.LocalScale = v, scale, seconds);

    public static Tween<Vector3> ScaleTo(this SceneObject o, float scale, float seconds) => o.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Turns it about z, in degrees, by the number and not by the shorter way.</summary>
    public static Tween<float> RotateTo(this SceneObject o, float degrees, float seconds) =>
        o.Animate(static o => o.LocalRotation, static (o, v) => o.LocalRotation = v, degrees, seconds);

    /// <summary>Swells and springs back to its size, in so many swings a second.</summary>
    public static Tween PunchScale(this SceneObject o, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        new ValueTween<SceneObject, Vector3>(
            o, o, static o => o.LocalScale, static (o, v) => o.LocalScale = v, by, seconds,
            Swing.Punch(seconds, vibrato, elasticity).Mix);

    /// <summary>Trembles and comes to rest where it was.</summary>
    public static Tween Shake(this SceneObject o, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90) =>
        new ValueTween<SceneObject, Vector3>(
            o, o, static o => o.LocalPosition, static (o, v) => o.LocalPosition = v, strength, seconds,
            Swing.Shake(seconds, vibrato, randomness, Time.Frame).Mix);

    public static Tween<Colour> ColourTo(this Graphic graphic, Colour colour, float seconds) =>
        graphic.Animate(static g => g.Colour, static (g, v) => g.Colour = v, colour, seconds);

    public static Tween<float> FadeTo(this Graphic graphic, float alpha, float seconds) =>
        graphic.Animate(static g => g.Colour.A, static (g, v) => g.Colour = g.Colour.WithAlpha(v), alpha, seconds);

    /// <summary>Fades an object and all below it together.</summary>
    public static Tween<float> FadeTo(this Opacity opacity, float value, float seconds) =>
        opacity.Animate(static o => o.Value, static (o, v) => o.Value = v, value, seconds);
}
