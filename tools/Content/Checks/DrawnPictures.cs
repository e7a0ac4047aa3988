namespace LanternMarch.Content.Checks;

/// <summary>Which pictures there are: by atlas and name, and the strips of effects.</summary>
sealed record DrawnPictures(Func<string, string, bool> HasSprite, Func<string, bool> HasStrip)
{
    /// <summary>Reads the pictures from the built content.</summary>
    public static DrawnPictures Read(string folder)
    {
        var library = SpriteLibrary.Read(folder);
        return new((atlas, name) => library.Atlas(atlas)?.Find(name) != null, name => library.Strip(name) != null);
    }
}
