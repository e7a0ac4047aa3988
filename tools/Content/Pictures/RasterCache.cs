namespace LanternMarch.Content;

/// <summary>Keeps drawn pictures from build to build, so that only those are drawn whose source or recipe changed.</summary>
sealed class RasterCache(string folder)
{
    /// <summary>One raster for each picture, in order; pictures that look the same share one.</summary>
    public Raster[] DrawAll(IReadOnlyList<Picture> pictures)
    {
        Directory.CreateDirectory(folder);
        var keys = pictures.AsParallel().AsOrdered().Select(Rasteriser.KeyOf).ToArray();
        var rasters = keys.Zip(pictures).DistinctBy(p => p.First).AsParallel()
            .Select(p => (Key: p.First, Raster: LoadOrDraw(p.Second, Path.Combine(folder, p.First))))
            .ToDictionary(p => p.Key, p => p.Raster);
        foreach (var old in Directory.GetFiles(folder).Where(f => !rasters.ContainsKey(Path.GetFileName(f))))
            File.Delete(old);
        return [.. keys.Select(k => rasters[k])];
    }

    static Raster LoadOrDraw(Picture picture, string file)
    {
        if (File.Exists(file))
            return Raster.Load(file);
        var raster = Rasteriser.Draw(picture);
        raster.Save(file);
        return raster;
    }
}
