using System.Globalization;
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Reads "index.txt", one thing a line, its words parted by blanks:
/// <code>
/// page   file width height
/// sprite name page  x y width height (on the page)  x y (from the picture's corner)  density  width height  pivotX pivotY  [slices: top right bottom left]
/// strip  name firstSprite frames framesPerSecond loops under figureHeight
/// atlas  name
/// as     name sprite (of the atlas above)
/// </code>
/// Density is page pixels for one reference pixel. Pages and sprites are numbered in order from 0.
/// </summary>
sealed class SpriteIndexReader(string folder)
{
    public const string FileName = "index.txt";

    readonly List<TexturePage> pages = [];
    readonly List<Sprite> sprites = new(4096);
    readonly Dictionary<string, SpriteAtlas> atlases = [];
    readonly Dictionary<string, EffectStrip> strips = [];
    SpriteAtlas? atlas;

    public SpriteLibrary Read()
    {
        foreach (var line in File.ReadAllText(Path.Combine(folder, FileName)).AsSpan().EnumerateLines())
            ReadLine(new Words(line));
        var byName = new Dictionary<string, Sprite>(sprites.Count);
        foreach (var sprite in sprites)
            byName.Add(sprite.Name, sprite);
        return new SpriteLibrary(pages, byName, atlases, strips);
    }

    void ReadLine(Words words)
    {
        var kind = words.Next();
        switch (kind)
        {
            case "page": pages.Add(ReadPage(ref words)); break;
            case "sprite": sprites.Add(ReadSprite(ref words)); break;
            case "strip": ReadStrip(ref words); break;
            case "atlas": atlas = new SpriteAtlas(words.Text()); atlases.Add(atlas.Name, atlas); break;
            case "as": atlas!.Add(words.Text(), sprites[words.Int()]); break;
            case "": break;
            default: throw new InvalidDataException($"{FileName}: a line begins with \"{kind}\"; build the content anew.");
        }
    }

    TexturePage ReadPage(ref Words words) => new(pages.Count, Path.Combine(folder, words.Text()), words.Int(), words.Int());

    Sprite ReadSprite(ref Words words)
    {
        var name = words.Text();
        var page = pages[words.Int()];
        var source = new PixelRect(words.Int(), words.Int(), words.Int(), words.Int());
        var corner = words.Vector();
        var density = words.Float();
        return new Sprite
        {
            Name = name,
            Page = page,
            Source = source,
            TrimOffset = corner / density,
            TrimSize = new Vector2(source.Width, source.Height) / density,
            Size = words.Vector(),
            Pivot = words.Vector(),
            Slice = words.AtEnd ? default : new Margins(words.Float(), words.Float(), words.Float(), words.Float()),
        };
    }

    void ReadStrip(ref Words words)
    {
        var name = words.Text();
        var frames = sprites.GetRange(words.Int(), words.Int());
        strips.Add(name, new EffectStrip(name, frames, words.Float(), words.Int() == 1, words.Int() == 1, words.Float()));
    }

    ref struct Words(ReadOnlySpan<char> line)
    {
        ReadOnlySpan<char> rest = line;

        public readonly bool AtEnd => rest.IsEmpty;

        public ReadOnlySpan<char> Next()
        {
            var end = rest.IndexOf(' ');
            var word = end < 0 ? rest : rest[..end];
            rest = end < 0 ? default : rest[(end + 1)..];
            return word;
        }

        public string Text() => Next().ToString();
        public int Int() => int.Parse(Next(), CultureInfo.InvariantCulture);
        public float Float() => float.Parse(Next(), CultureInfo.InvariantCulture);
        public Vector2 Vector() => new(Float(), Float());
    }
}
