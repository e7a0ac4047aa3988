using System.Numerics;

namespace LanternMarch;

public static partial class VaktTools
{
    public static Vector3 MaskX(this Vector3 vector, float x) => vector with { X = x };
    public static Vector3 MaskY(this Vector3 vector, float y) => vector with { Y = y };
    public static Vector3 MaskZ(this Vector3 vector, float z) => vector with { Z = z };
    public static Vector3 MaskXZ(this Vector3 vector, float x, float z) => vector with { X = x, Z = z };
    public static Vector3 MaskYZ(this Vector3 vector, float y, float z) => vector with { Y = y, Z = z };

    public static Colour MaskAlpha(this Colour colour, float alpha) => colour.WithAlpha(alpha);
    public static void SetAlpha(Image image, float alpha) => image.SetAlpha(alpha);

    /// <summary>Hides or shows all that is drawn on the object and on what is active below it.</summary>
    public static void SetRenderOff(SceneObject obj, bool hidden)
    {
        foreach (var graphic in obj.FindAllDown<Graphic>()) graphic.Enabled = !hidden;
    }

    /// <summary>The object and everything below it.</summary>
    public static void MoveToLayer(SceneObject node, int layer)
    {
        node.Layer = layer;
        foreach (var child in node.Children) MoveToLayer(child, layer);
    }
}
