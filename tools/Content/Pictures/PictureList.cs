/*
 * Gathers the pictures of the separate families into one list. The effects are read once and serve
 * twice: their frames join the pictures, and they are also kept beside them in the record.
 */
namespace LanternMarch.Content;

/// <summary>Everything that the sources give to draw, always in the same order.</summary>
sealed record PictureList(IReadOnlyList<Picture> Pictures, IReadOnlyList<EffectPictures> Effects)
{
    public static PictureList Of(string sources)
    {
        var effects = EffectPictures.ReadAll(Path.Combine(sources, "effects"));
        var kit = SvgFile.Read(Path.Combine(sources, "ui", "kit.svg"));
        IEnumerable<Picture>[] families =
        [
            DollPictures.All(sources),
            WeaponPictures.All(Path.Combine(sources, "weapons")),
            effects.SelectMany(e => e.Frames()),
            PlacePictures.All(Path.Combine(sources, "places")),
            KitPictures.All(kit),
            SlotPictures.All(kit),
            JewelPictures.All(kit),
            IconPictures.All(Path.Combine(sources, "icons")),
            PortraitPictures.All(Path.Combine(sources, "hunters")),
            ViewPictures.All(Path.Combine(sources, "places")),
            ScenePictures.All(Path.Combine(sources, "scenes")),
        ];
        // ToList makes each lazy family do its work inside the parallel query, while AsOrdered
        // keeps the families in their order. Rasters are later matched to pictures by position.
        return new PictureList([.. families.AsParallel().AsOrdered().SelectMany(f => f.ToList())], effects);
    }
}
