namespace LanternMarch.Content;

/// <summary>
/// Where each picture came to lie: small ones of a group together, on as few pages as hold them, and a large one alone. So no page takes
/// long to load, and only what shows need be there.
/// </summary>
sealed class PageSet
{
    const int MaxSide = 4096;
    const int WidthStep = 128;
    const int LargePixels = 400_000;

    readonly Dictionary<(string Group, Raster, Edge), (int Page, int X, int Y)> places = [];

    public List<(string File, Page Page)> Pages { get; } = [];

    public (int Page, int X, int Y) PlaceOf(Picture picture, Raster raster) => places[(GroupOf(picture, raster), raster, picture.Edge)];

    public static PageSet Of(IReadOnlyList<Picture> pictures, IReadOnlyList<Raster> rasters)
    {
        var set = new PageSet();
        foreach (var group in pictures.Zip(rasters).GroupBy(p => GroupOf(p.First, p.Second)).OrderBy(g => g.Key, StringComparer.Ordinal))
            set.Lay(group.Key, [.. group.Select(p => (p.Second, p.First.Edge)).Distinct()]);
        return set;
    }

    static string GroupOf(Picture picture, Raster raster) =>
        raster.Width * raster.Height > LargePixels ? picture.Name.Replace('/', '_') : picture.Group;

    /// <summary>Of all page widths the one that needs the fewest pages, then the least room.</summary>
    void Lay(string group, List<(Raster Raster, Edge Edge)> pictures)
    {
        pictures = [.. pictures.OrderByDescending(p => p.Raster.Height).ThenByDescending(p => p.Raster.Width)];
        var widest = pictures.Max(p => Page.WidthOf(p.Raster));
        if (widest > MaxSide)
            throw new InvalidDataException($"{group}: a picture {widest} pixels wide fits no page; lower its density.");
        var widths = Enumerable.Range(0, (MaxSide - widest) / WidthStep + 1).Select(i => widest + i * WidthStep).Append(MaxSide);
        var layout = widths.AsParallel().AsOrdered().Select(w => Layout.Of(pictures, w, MaxSide)).MinBy(l => (l.Pages.Count, l.Area))!;
        for (var i = 0; i < pictures.Count; i++)
            places.Add((group, pictures[i].Raster, pictures[i].Edge), layout.Places[i] with { Page = Pages.Count + layout.Places[i].Page });
        Pages.AddRange(layout.Pages.Select((p, i) => (i == 0 ? $"{group}.page" : $"{group}_{i + 1}.page", p)));
    }

    public void Write(string folder)
    {
        Parallel.ForEach(Pages, p => PageFile.Write(Path.Combine(folder, p.File), p.Page.Width, p.Page.Height, p.Page.Draw()));
    }
}
