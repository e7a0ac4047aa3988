namespace LanternMarch.Content;

/// <summary>The game's settings need no making. They are only read once, so that a mistake shows here.</summary>
static class SettingsBuilder
{
    const string Name = AppSettings.ASSET_NAME + ".json";

    public static void Build(string sources, string @out)
    {
        var settings = AppSettings.Read(new ContentFolder(sources));
        if (settings.supportedLanguages.Length != settings.supportedLanguageNames.Length)
            throw new InvalidDataException($"{Name}: each supported language needs a name.");
        File.Copy(Path.Combine(sources, Name), Path.Combine(@out, Name), overwrite: true);
    }
}
