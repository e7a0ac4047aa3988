namespace LanternMarch.Engine.Tests;

public class SettingsTests : TestWorld
{
    readonly string folder = Directory.CreateTempSubdirectory("settings").FullName;

    string File => Path.Combine(folder, "deeper", "settings.json");

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Remembers_what_was_flushed()
    {
        Settings.Open(File);
        Settings.Current.Set("app.lang", 23);
        Settings.Current.Set("volume", 0.1f);
        Settings.Current.Set("name", "등불");
        Settings.Current.Flush();
        Settings.Current.Set("app.lang", 1);
        Settings.Current.Remove("name");

        Settings.Open(File);
        var settings = Settings.Current;
        Assert.Equal((23, 0.1f, "등불"), (settings.GetInt("app.lang"), settings.GetFloat("volume"), settings.GetText("name")));
        Assert.Equal((7, "none"), (settings.GetInt("name", 7), settings.GetText("missing", "none")));
        Assert.Equal(["settings.json"], Directory.GetFiles(Path.GetDirectoryName(File)!).Select(Path.GetFileName));
    }

    [Fact]
    public void Survives_a_crash_while_writing_and_a_file_that_is_broken()
    {
        SafeFile.Write(File, """{"key":"old"}""");
        System.IO.File.WriteAllText(File + ".new", """{"key":"ha""");
        Settings.Open(File);
        Assert.Equal("old", Settings.Current.GetText("key"));

        System.IO.File.WriteAllText(File, "{");
        Settings.Open(File);
        Assert.False(Settings.Current.Has("key"));
        Assert.Contains("can't be read", Assert.Single(TakeErrors()));
        Settings.Current.Set("key", "new");
        Settings.Current.Flush();
        Assert.Equal("{", System.IO.File.ReadAllText(File + ".broken"));
    }

    [Fact]
    public void What_was_set_is_kept_when_the_game_ends()
    {
        using (new World())
        {
            Settings.Open(File);
            Settings.Current.Set("key", "value");
            new SceneObject("Somebody").Add<LastWord>();
        }
        World.Use();
        Settings.Open(File);
        Assert.Equal(("value", 1), (Settings.Current.GetText("key"), Settings.Current.GetInt("last")));
    }

    sealed class LastWord : Component
    {
        protected internal override void OnDestroy() => Settings.Current.Set("last", 1);
    }

    /// <summary>Folders lie in the way of the files: to the game it is the same as a full disk or one that can't be written.</summary>
    [Fact]
    public void Settings_that_cannot_be_written_last_as_long_as_the_game()
    {
        SafeFile.Write(File, "{");
        Directory.CreateDirectory(File + ".new");
        Directory.CreateDirectory(File + ".broken");
        Settings.Open(File);
        Settings.Current.Set("key", "value");
        Settings.Current.Flush();
        Assert.Equal("value", Settings.Current.GetText("key"));
        Assert.Equal(2, TakeErrors().Length);

        Directory.Delete(File + ".new");
        Settings.Current.Flush();
        Settings.Open(File);
        Assert.Equal("value", Settings.Current.GetText("key"));
    }

    [Fact]
    public void Without_a_file_each_world_has_its_own()
    {
        Settings.Current.Set("key", 1);
        Settings.Current.Flush();
        using (new World()) Assert.False(Settings.Current.Has("key"));
        World.Use();
        Assert.Equal(1, Settings.Current.GetInt("key"));
    }
}
