namespace LanternMarch.Content;

/// <summary>One way to lay a group's pictures on pages of a given width.</summary>
sealed record Layout(List<Page> Pages, (int Page, int X, int Y)[] Places)
{
    public long Area => Pages.Sum(p => (long)p.Width * p.Height);

    public static Layout Of(IReadOnlyList<(Raster Raster, Edge Edge)> pictures, int width, int maxHeight)
    {
        var layout = new Layout([], new (int, int, int)[pictures.Count]);
        for (var i = 0; i < pictures.Count; i++)
            layout.Places[i] = layout.Place(pictures[i].Raster, pictures[i].Edge, width, maxHeight);
        return layout;
    }

    (int Page, int X, int Y) Place(Raster raster, Edge edge, int width, int maxHeight)
    {
        for (var page = 0; ; page++)
        {
            if (page == Pages.Count)
                Pages.Add(new Page(width, maxHeight));
            if (Pages[page].Place(raster, edge) is var (x, y))
                return (page, x, y);
        }
    }
}
