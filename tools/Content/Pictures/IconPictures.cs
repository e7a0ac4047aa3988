namespace LanternMarch.Content;

/// <summary>Skills, states, emblems, boxes and all else that stands in a slot: "icon/box_gift".</summary>
static class IconPictures
{
    const float Density = 1.25f;

    public static IEnumerable<Picture> All(string folder) =>
        SvgFile.ReadAll(folder).Select(icon => new Picture($"icon/{icon.Name}", "interface", icon.All(), icon.Size, Density));
}
