/*
 * Stores a sprite library in one binary file and builds it again from there. Write and Read go
 * through the same four lists in the same order: pages, sprites, atlases, strips. Each list begins
 * with its count and no field is marked, so both sides must agree on order and type. Links are
 * stored as numbers, which is why pages come before the sprites that lie on them, and sprites
 * before the atlases and strips that use them.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>The library's file beside the pages. It is binary since the game reads it before its first picture.</summary>
public static class SpriteIndex
{
    const string FileName = "index.bin";
    /// <summary>
    /// Raise it with any change to the order or type of the fields: Read compares nothing else
    /// before it takes the bytes at their word.
    /// </summary>
    public const int Version = 4;

    public static void Write(SpriteLibrary library, string folder)
    {
        using var to = new BinaryWriter(File.Create(Path.Combine(folder, FileName)));
        to.Write(Version);
        WriteAll(to, library.Pages, WritePage);
        WriteAll(to, library.Sprites, WriteSprite);
        // Atlases and strips refer to a sprite by its place in library.Sprites, looked up by name;
        // a sprite that isn't in that list makes the lookup throw.
        var numbers = library.Sprites.Index().ToDictionary(s => s.Item.Name, s => s.Index);
        WriteAll(to, library.Atlases, (to, atlas) =>
        {
            to.Write(atlas.Name);
            WriteAll(to, atlas.Sprites, (to, s) => { to.Write(s.Key); to.Write(numbers[s.Value.Name]); });
        });
        WriteAll(to, library.Strips, (to, strip) =>
        {
            to.Write(strip.Name);
            WriteAll(to, strip.Frames, (to, s) => to.Write(numbers[s.Name]));
            to.Write(strip.FramesPerSecond);
            to.Write(strip.Loops);
            to.Write(strip.Under);
            to.Write(strip.FigureHeight);
        });
    }

    public static SpriteLibrary Read(string folder)
    {
        using var from = new BinaryReader(new MemoryStream(File.ReadAllBytes(Path.Combine(folder, FileName))));
        if (from.ReadInt32() != Version)
            throw new InvalidDataException($"{FileName} was written for another version of the game; build the content anew.");
        var pages = new TexturePage[from.ReadInt32()];
        for (var i = 0; i < pages.Length; i++)
            pages[i] = new TexturePage(i, Path.Combine(folder, from.ReadString()), from.ReadInt32(), from.ReadInt32());
        var sprites = new Sprite[from.ReadInt32()];
        for (var i = 0; i < sprites.Length; i++)
            sprites[i] = ReadSprite(from, pages);
        var atlases = new SpriteAtlas[from.ReadInt32()];
        for (var i = 0; i < atlases.Length; i++)
            atlases[i] = ReadAtlas(from, sprites);
        var strips = new EffectStrip[from.ReadInt32()];
        for (var i = 0; i < strips.Length; i++)
            strips[i] = ReadStrip(from, sprites);
        return new SpriteLibrary(pages, sprites, atlases, strips);
    }

    static void WriteAll<T>(BinaryWriter to, IReadOnlyCollection<T> items, Action<BinaryWriter, T> write)
    {
        to.Write(items.Count);
        foreach (var item in items)
            write(to, item);
    }

    static void WritePage(BinaryWriter to, TexturePage page)
    {
        // Only the bare file name is kept, as Read puts its own folder before it; so the built
        // content can be moved.
        to.Write(Path.GetFileName(page.File));
        to.Write(page.Width);
        to.Write(page.Height);
    }

    static void WriteSprite(BinaryWriter to, Sprite s)
    {
        to.Write(s.Name);
        // The page's Index is stored, but Read takes it as a place in the list of pages, so the
        // two must be equal.
        ReadOnlySpan<int> whole = [s.Page.Index, s.Source.X, s.Source.Y, s.Source.Width, s.Source.Height];
        foreach (var number in whole)
            to.Write(number);
        ReadOnlySpan<float> fine = [s.Size.X, s.Size.Y, s.TrimOffset.X, s.TrimOffset.Y, s.TrimSize.X, s.TrimSize.Y,
            s.Pivot.X, s.Pivot.Y, s.Slice.Left, s.Slice.Top, s.Slice.Right, s.Slice.Bottom];
        foreach (var number in fine)
            to.Write(number);
        WriteAll(to, s.Skyline, (to, top) => to.Write(top));
    }

    /// <summary>
    /// The initialiser runs from top to bottom and arguments from left to right, so the order here
    /// is the order in the file and must follow WriteSprite. The skyline's count is read first,
    /// then the spread takes its values at once.
    /// </summary>
    static Sprite ReadSprite(BinaryReader from, TexturePage[] pages) => new()
    {
        Name = from.ReadString(),
        Page = pages[from.ReadInt32()],
        Source = new PixelRect(from.ReadInt32(), from.ReadInt32(), from.ReadInt32(), from.ReadInt32()),
        Size = ReadVector(from),
        TrimOffset = ReadVector(from),
        TrimSize = ReadVector(from),
        Pivot = ReadVector(from),
        Slice = new Margins(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()),
        Skyline = [.. Enumerable.Range(0, from.ReadInt32()).Select(_ => from.ReadSingle())],
    };

    static Vector2 ReadVector(BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());

    static SpriteAtlas ReadAtlas(BinaryReader from, Sprite[] sprites)
    {
        var name = from.ReadString();
        var count = from.ReadInt32();
        var members = new Dictionary<string, Sprite>(count);
        for (var i = 0; i < count; i++)
            members.Add(from.ReadString(), sprites[from.ReadInt32()]);
        return new SpriteAtlas(name, members);
    }

    static EffectStrip ReadStrip(BinaryReader from, Sprite[] sprites)
    {
        var name = from.ReadString();
        var frames = new Sprite[from.ReadInt32()];
        for (var i = 0; i < frames.Length; i++)
            frames[i] = sprites[from.ReadInt32()];
        // Loops comes before Under. Both are a single byte, so the reader wouldn't notice if they
        // were swapped on one side.
        return new EffectStrip(name, frames, from.ReadSingle(), from.ReadBoolean(), from.ReadBoolean(), from.ReadSingle());
    }
}
