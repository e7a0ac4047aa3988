namespace LanternMarch.Content;

/// <summary>
/// The layers of the places: "place/dosan_ground", and the pieces that move in them. Layers wider than the screen tile left to
/// right: lay copies edge to edge, at any fraction of a pixel, and no seam shows.
/// </summary>
static class PlacePictures
{
    const float ScreenWidth = 1280;

    /// <summary>The ground hides all that lies lower in the layers behind it, so that isn't stored.</summary>
    const int Horizon = 424;

    public static IEnumerable<Picture> All(string folder) => SvgFile.ReadAll(folder).Select(Layer);

    static Picture Layer(SvgFile file)
    {
        if (file.Name.Split('_') is not [var place, var layer, ..])
            throw new InvalidDataException($"{file.Name}.svg: name it place_layer or place_layer_variant.");
        return new Picture($"place/{file.Name}", $"place_{place}", file.All(), file.Size, DensityOf(layer))
        {
            Edge = file.Size.X > ScreenWidth ? Edge.TiledAcross : layer == "sky" ? Edge.Stretched : Edge.Clear,
            Bottom = layer is "sky" or "far" ? Horizon : null,
        };
    }

    /// <summary>What is hazy, soft or flashes by needs fewer pixels.</summary>
    static float DensityOf(string layer) => layer switch
    {
        "sky" or "far" or "dragon" => 0.75f,
        "fog" or "bolt1" or "bolt2" => 0.5f,
        _ => 1,
    };
}
