namespace LanternMarch.UserData;

/// <summary>What screens and talks store on this device.</summary>
public sealed class GameCache
{
    /// <summary>Emblems that were earned but not looked at.</summary>
    public readonly List<string> notiEmblems = [];

    /// <summary>The player's switch for talks on the march.</summary>
    public bool onDialog = true;

    /// <summary>The hunters who have spoken their first words.</summary>
    public readonly List<string> sallyHunters = [];

    string theme = "";

    /// <summary>Whose boss is next in the dungeon: the name of a <see cref="THEME_TYPE"/>. Setting any other text draws one.</summary>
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
