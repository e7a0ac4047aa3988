using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternMarch;

/// <summary>What is fixed for a build: its title, version and languages. Read once for the process.</summary>
public sealed partial class AppSettings
{
    public const string ASSET_NAME = "AppSettings";

    static readonly Lazy<AppSettings> read = new(() => Read(ContentFolder.Nearest));

    public string appTitle = "Lantern March";

    /// <summary>Dotted, as in 1.2.3.4.</summary>
    public string version = "0.0.0.0";

    public SystemLanguage defaultLanguage = SystemLanguage.English;

    /// <summary>In the order of the texts in each row of <see cref="Tables.Lang"/>.</summary>
    public SystemLanguage[] supportedLanguages = [SystemLanguage.English, SystemLanguage.Korean];
    public string[] supportedLanguageNames = ["English", "한국어"];

    public static AppSettings In => read.Value;

    /// <summary>Where the content has no settings, the values above hold.</summary>
    public static AppSettings Read(ContentFolder content)
    {
        const string name = ASSET_NAME + ".json";
        if (!content.Has(name)) return new AppSettings();
        try
        {
            return JsonSerializer.Deserialize(content.Read(name), Json.Default.AppSettings) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"The settings can't be read from '{content.PathOf(name)}': {e.Message}", e);
        }
    }

    [JsonSourceGenerationOptions(
        IncludeFields = true,
        UseStringEnumConverter = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
    [JsonSerializable(typeof(AppSettings))]
    sealed partial class Json : JsonSerializerContext;
}
