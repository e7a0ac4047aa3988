namespace LanternMarch.Services.Tests;

public sealed class SecretsTests : TestWorld
{
    [Fact]
    public void A_password_is_kept_but_not_in_the_clear()
    {
        var folder = Directory.CreateTempSubdirectory();
        Settings.Open(Path.Combine(folder.FullName, "settings.json"));
        new StandIns(folder.FullName).Faces.Secrets.Set("mail", "비밀 1234");
        Assert.Equal("비밀 1234", new StandIns(folder.FullName).Faces.Secrets.Get("mail"));
        // Looks for the digits alone, because a JSON file may hold the Korean letters in escaped
        // form.
        Assert.DoesNotContain("1234", File.ReadAllText(Path.Combine(folder.FullName, "settings.json")));

        // With the settings alone nobody gets it.
        Assert.Equal("", new StandIns().Faces.Secrets.Get("mail"));
        Assert.Equal("", new StandIns().Faces.Secrets.Get("other"));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_key_that_a_crash_cut_short_is_made_anew()
    {
        var folder = Directory.CreateTempSubdirectory();
        // An empty key file stands for one whose writing was broken off. Storing must still work,
        // and the next instance must be able to read the result.
        File.WriteAllBytes(Path.Combine(folder.FullName, "device.key"), []);
        new StandIns(folder.FullName).Faces.Secrets.Set("mail", "1234");
        Assert.Equal("1234", new StandIns(folder.FullName).Faces.Secrets.Get("mail"));
        folder.Delete(recursive: true);
    }
}
