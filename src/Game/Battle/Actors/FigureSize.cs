using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>No table tells a figure's height: its parts do, as it stands idle. In units above the ground.</summary>
readonly record struct FigureSize(float Crown)
{
    static readonly WorldLocal<Dictionary<SkeletonData, FigureSize>> known = new(() => []);

    internal float Chest => Crown / 2;

    internal static FigureSize Of(SkeletonData figure)
    {
        if (known.Value.TryGetValue(figure, out var size)) return size;
        var state = new SkeletonState(figure);
        state.Set("idle_01", loops: true);
        var top = 0f;
        foreach (var part in new SkeletonPose(state).Now())
            if (!part.Sprite.Contains("weapon") && World.Current.Content.Sprites.Find(part.Sprite) is { } sprite)
                top = Math.Max(top, Vector2.Transform(new Vector2(0, sprite.Pivot.Y - sprite.TrimOffset.Y) / Sprite.PixelsPerUnit, part.Place).Y);
        return known.Value[figure] = new(top);
    }
}
