using System.Numerics;

namespace LanternMarch;

// A screen point is a place on the canvas in its own pixels, from the lower left corner. World and interface share their places.
public sealed partial class UICanvas
{
    public Vector2 WorldToScreenPos(Vector3 worldPos) => rt.FromWorld(new Vector2(worldPos.X, worldPos.Y)) - rt.Area.Min;

    /// <summary>From (0, 0) to (1, 1).</summary>
    public Vector2 ScreenToViewport(Vector2 spos) => spos / rt.Size;

    public Vector3 ScreenToWorldPos(Vector2 spos, float z) => new(Vector2.Transform(spos + rt.Area.Min, Object.WorldMatrix), z);

    /// <summary>The corners of a part, from the lower left one clockwise.</summary>
    public void CalcPosOnScreen(Rect part, Vector2[] res)
    {
        var (min, max) = (part.Area.Min, part.Area.Max);
        Vector2[] corners = [min, new(min.X, max.Y), max, new(max.X, min.Y)];
        for (var i = 0; i < corners.Length; i++)
            res[i] = WorldToScreenPos(new Vector3(Vector2.Transform(corners[i], part.Object.WorldMatrix), 0));
    }
}
