namespace LanternMarch.UserData;

/// <summary>What the screens remember on this device.</summary>
public sealed class GameCache
{
    /// <summary>Emblems that were earned but not looked at.</summary>
    public readonly List<string> notiEmblems = [];

    /// <summary>Whether the hunters may talk on the way.</summary>
    public bool onDialog = true;

    /// <summary>The hunters who have spoken their first words.</summary>
    public readonly List<string> sallyHunters = [];

    string theme = "";

    /// <summary>Whose boss waits in the dungeon: the name of a <see cref="THEME_TYPE"/>. Where none is known, one is drawn.</summary>
    public string dunTheme
    {
        get
        {
            if (theme == "")
                dunTheme = "";
            return theme;
        }
        set => theme = Enum.GetNames<THEME_TYPE>().Contains(value) ? value : PrimTools.RandomEnum<THEME_TYPE>().ToString();
    }

    public bool HasSallyHunter(string hunter) => sallyHunters.Contains(hunter);
}
