/*
 * Tests which language a text id is shown in and what an unknown id gives. The constructor fills
 * Lang and SysLang with English first and Korean second in each row, and each World sets the
 * device's language. Until Lang.Choose stores a choice in the settings, the device decides, and a
 * language without texts gives English.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class LangTests : TableTest
{
    public LangTests()
    {
        Fill<Lang>(new Lang.DataSet { data = { [10] = ["Lantern", "등불"], [11] = ["{0} of {1}", "{1} 중 {0}"] } });
        Fill<SysLang>(new SysLang.DataSet { data = { [10] = ["Retry", "다시"] } });
    }

    [Fact]
    public void Texts_follow_the_device_until_the_player_chooses()
    {
        foreach (var (device, text) in new[]
                 {
                     (SystemLanguage.English, "Lantern"), (SystemLanguage.Korean, "등불"), (SystemLanguage.Finnish, "Lantern"),
                 })
        {
            using var world = new World { Language = device };
            Assert.Equal(text, StringTools.ToLang(10));
        }

        using var korean = new World { Language = SystemLanguage.Korean };
        Lang.Choose(SystemLanguage.English);
        Assert.Equal((SystemLanguage.English, "Retry"), (Lang.activatedLanguage, StringTools.ToLangSys(10)));
        Lang.Choose(SystemLanguage.Korean);
        // The Korean text swaps the places itself, so callers need not reorder their arguments.
        Assert.Equal("9 중 3", StringTools.ToLangForm(11, 3, 9));

        Assert.Equal((int)SystemLanguage.Korean, Settings.Current.GetInt("app.lang"));
    }

    [Fact]
    public void A_stored_language_that_is_no_longer_supported_gives_the_default()
    {
        using var world = new World { Language = SystemLanguage.Korean };
        // The stored Japanese leads to English, not to the device's Korean.
        Settings.Current.Set("app.lang", (int)SystemLanguage.Japanese);
        Assert.Equal("Lantern", StringTools.ToLang(10));
    }

    [Fact]
    public void An_unknown_id_is_shown_in_the_texts_place()
    {
        Assert.Equal("Wrong Id[1234]", StringTools.ToLang(1234));
        Assert.Equal("Wrong Id[1234]", StringTools.ToLangForm(1234, "x"));
        Assert.Equal("WrongId:1234", StringTools.ToLangSys(1234));
        Assert.Empty(TakeLog());
    }
}
