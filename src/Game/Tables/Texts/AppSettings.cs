using System.Text.Json;
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>What is fixed for a build: its title, version and languages. Read once for the process.</summary>
public sealed partial class AppSettings
{
    public const string ASSET_NAME = "AppSettings";

    static readonly Lazy<AppSettings> read = new(() => Read(ContentFolder.Nearest));

    public string appTitle = "";

    /// <summary>Dotted, as in 1.2.3.4.</summary>
    public string version = "";

    /// <summary>What stores call the game.</summary>
    public string applicationIdentifier = "";

    /// <summary>The name of the market that players play in.</summary>
    public string defaultMarket = "";

    public SystemLanguage defaultLanguage;

    /// <summary>In the order of the texts in each row of <see cref="Lang"/>.</summary>
    public SystemLanguage[] supportedLanguages = [];
    public string[] supportedLanguageNames = [];

    public static AppSettings In => read.Value;

    public static AppSettings Read(ContentFolder content)
    {
        const string name = ASSET_NAME + ".json";
        try
        {
            return TableReader.Read<AppSettings>(content.Read(name));
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            throw new InvalidDataException($"The settings can't be read from '{content.PathOf(name)}': {e.Message}", e);
        }
    }
}
