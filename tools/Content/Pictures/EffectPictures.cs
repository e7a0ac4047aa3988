using System.Numerics;

namespace LanternMarch.Content;

/// <summary>An effect's source: a row of equal frames, drawn one beside the other.</summary>
sealed record EffectPictures(SvgFile File)
{
    /// <summary>An effect of more pixels has a page of its own, which is there only while it shows.</summary>
    const int SharedPixels = 250_000;

    public static List<EffectPictures> ReadAll(string folder) => [.. SvgFile.ReadAll(folder).Select(f => new EffectPictures(f))];

    public string Name => File.Name;
    public IEnumerable<string> FrameNames => Enumerable.Range(0, (int)(File.Size.X / FrameWidth)).Select(i => $"fx/{Name}/{i}");
    public float FramesPerSecond => Number("fps");
    public bool Loops => Number("loop") == 1;
    public bool Under => File.Data("layer") == "under";
    public float FigureHeight => File.Data("figure") == null ? 0 : Number("figure");

    float FrameWidth => Number("frame");

    /// <summary>What flashes by needs fewer pixels than a state that stays on a figure, or a shot or a particle.</summary>
    float Density => FigureHeight > 0 || FrameWidth <= 128 ? 1.5f : 1;

    string Group => File.Size.X * File.Size.Y * Density * Density > SharedPixels ? $"effect_{Name}"
        : Name.EndsWith("_burst") ? "bursts" : Name.EndsWith("_muzzle") ? "muzzles" : "effects";

    float Number(string name) => File.Numbers(name)[0];

    public IEnumerable<Picture> Frames() => FrameNames.Select((name, i) =>
    {
        var art = Markup.At(-i * FrameWidth, 0, 1, File.Cut(File[$"f{i}"]));
        return new Picture(name, Group, art, new Vector2(FrameWidth, File.Size.Y), Density) { Pivot = File.Point("pivot") };
    });
}
