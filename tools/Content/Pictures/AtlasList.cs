using System.Text.RegularExpressions;

namespace LanternMarch.Content;

/// <summary>
/// Which pictures stand in which atlas, and under what names. In the file each atlas has a line of its own,
/// under it, set in, "name = picture"; a star in both stands for any text.
/// </summary>
sealed class AtlasList(string file)
{
    public sealed record Atlas(string Name, Dictionary<string, string> Sprites);

    public List<Atlas> Resolve(IReadOnlyCollection<string> pictures)
    {
        var atlases = new List<Atlas>();
        foreach (var (number, line) in File.ReadLines(file).Index())
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            if (line[0] != ' ')
                atlases.Add(new Atlas(line.Trim(), []));
            else if (atlases.Count == 0 || !Add(atlases[^1].Sprites, line.Split('=', StringSplitOptions.TrimEntries), pictures))
                throw new InvalidDataException(
                    $"{Path.GetFileName(file)}, line {number + 1}: \"{line.Trim()}\" finds no picture, or its name is taken.");
        }
        return atlases;
    }

    static bool Add(Dictionary<string, string> sprites, string[] assignment, IReadOnlyCollection<string> pictures)
    {
        if (assignment is not [var name, var picture])
            return false;
        var pattern = new Regex($"^{Regex.Escape(picture).Replace(@"\*", "([^/]+)")}$");
        var found = pictures.Select(p => pattern.Match(p)).Where(m => m.Success).ToList();
        return found.Count > 0 && found.All(m => sprites.TryAdd(name.Replace("*", m.Groups[1].Value), m.Value));
    }
}
