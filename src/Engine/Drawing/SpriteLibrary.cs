namespace LanternMarch.Engine;

/// <summary>
/// Every sprite by its name, the atlases (pictures of one family under the names that the tables use)
/// and the effect strips. Read once and never changed, so all worlds share it.
/// </summary>
public sealed class SpriteLibrary
{
    readonly Dictionary<string, Sprite> sprites;
    readonly Dictionary<string, SpriteAtlas> atlases;
    readonly Dictionary<string, EffectStrip> strips;

    public SpriteLibrary(IReadOnlyList<TexturePage> pages, IReadOnlyList<Sprite> sprites,
        IReadOnlyList<SpriteAtlas> atlases, IReadOnlyList<EffectStrip> strips)
    {
        Pages = pages;
        Sprites = sprites;
        this.sprites = new Dictionary<string, Sprite>(sprites.Count);
        foreach (var sprite in sprites)
            this.sprites.Add(sprite.Name, sprite);
        this.atlases = atlases.ToDictionary(a => a.Name);
        this.strips = strips.ToDictionary(s => s.Name);
    }

    public IReadOnlyList<TexturePage> Pages { get; }
    public IReadOnlyList<Sprite> Sprites { get; }
    public IReadOnlyCollection<SpriteAtlas> Atlases => atlases.Values;
    public IReadOnlyCollection<EffectStrip> Strips => strips.Values;

    /// <summary>Reads the pictures' folder of the built content; the pages' pixels stay on disk.</summary>
    public static SpriteLibrary Read(string folder) => SpriteIndex.Read(folder);

    public Sprite? Find(string name) => sprites.GetValueOrDefault(name);

    public SpriteAtlas? Atlas(string name) => atlases.GetValueOrDefault(name);

    public EffectStrip? Strip(string name) => strips.GetValueOrDefault(name);
}

/// <summary>A family of pictures. The same sprite may stand in several, under several names.</summary>
public sealed record SpriteAtlas(string Name, IReadOnlyDictionary<string, Sprite> Sprites)
{
    public Sprite? Find(string name) => Sprites.GetValueOrDefault(name);
}

/// <summary>
/// An effect as a row of pictures. Under: drawn beneath the figures. FigureHeight: drawn on a figure of
/// this height at scale 1, on others in proportion; 0 where the size doesn't follow a figure.
/// </summary>
public sealed record EffectStrip(
    string Name, IReadOnlyList<Sprite> Frames, float FramesPerSecond, bool Loops, bool Under, float FigureHeight);
