using LanternMarch.Tables;

namespace LanternMarch.Desktop.Tests;

public sealed class GameStartTests
{
    [Fact]
    public void A_game_speaks_the_machines_language_until_the_player_chooses_one_for_good()
    {
        var folder = Directory.CreateTempSubdirectory();
        Assert.Equal(SystemLanguage.Korean, LanguageOf(SystemLanguage.Korean));
        Assert.Equal(SystemLanguage.English, LanguageOf(SystemLanguage.Finnish));
        using (new World { Language = SystemLanguage.Korean })
        {
            GameStart.Run(folder.FullName);
            Lang.Choose(SystemLanguage.English);
        }
        Assert.Equal(SystemLanguage.English, LanguageOf(SystemLanguage.Korean));
        folder.Delete(recursive: true);

        SystemLanguage LanguageOf(SystemLanguage machine)
        {
            using var world = new World { Language = machine };
            GameStart.Run(folder.FullName);
            return Lang.activatedLanguage;
        }
    }
}
