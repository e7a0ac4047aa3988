using System.Numerics;

namespace LanternMarch.Content;

/// <summary>An effect's source: a row of equal frames, drawn one beside the other.</summary>
sealed record EffectSource(SvgFile File)
{
    public string Name => File.Name;
    public IEnumerable<string> FrameNames => Enumerable.Range(0, (int)MathF.Round(File.Size.X / FrameWidth)).Select(i => $"fx/{Name}/{i}");
    public float FramesPerSecond => Number("fps");
    public bool Loops => Number("loop") == 1;
    public bool Under => File.Data("layer") == "under";
    public float FigureHeight => File.Data("figure") == null ? 0 : Number("figure");

    float FrameWidth => Number("frame");

    /// <summary>What flashes by needs fewer pixels than a state that stays on a figure, or a shot or a particle.</summary>
    float Density => FigureHeight > 0 || FrameWidth <= 128 ? 1.5f : 1;

    float Number(string name) => File.Numbers(name)[0];

    public IEnumerable<Picture> Pictures()
    {
        var pivot = File.Numbers("pivot");
        foreach (var (i, name) in FrameNames.Index())
        {
            var art = Markup.At(-i * FrameWidth, 0, 1, File.Cut(File[$"f{i}"]));
            yield return new Picture(name, "effects", art, new Vector2(FrameWidth, File.Size.Y), Density) { Pivot = new Vector2(pivot[0], pivot[1]) };
        }
    }
}

static class EffectPictures
{
    public static List<EffectSource> ReadAll(string folder) =>
        [.. Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(f => new EffectSource(SvgFile.Read(f)))];
}
