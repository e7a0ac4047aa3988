using LanternMarch.Content.Checks;
using LanternMarch.Tables;

namespace LanternMarch.Content.Tests.Checks;

public sealed class ContentCheckTests
{
    static readonly Lazy<DrawnPictures> Pictures = new(() => Plan(Path.Combine(Root(AppContext.BaseDirectory), "content", "pictures")));

    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "LanternMarch.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    /// <summary>What will be drawn, without the time to draw it.</summary>
    static DrawnPictures Plan(string sources)
    {
        var list = PictureList.Of(sources);
        var atlases = new AtlasList(Path.Combine(sources, "atlases.txt")).Resolve([.. list.Pictures.Select(p => p.Name)])
            .ToDictionary(a => a.Name, a => a.Sprites.Keys.ToHashSet());
        var strips = list.Effects.Select(e => e.Name).ToHashSet();
        return new((atlas, name) => atlases[atlas].Contains(name), strips.Contains);
    }

    static List<string> Check(TableBook book) => [.. ContentCheck.Run(new(book), Pictures.Value).Select(fault => fault.ToString())];

    [Fact]
    public void The_games_tables_have_no_fault_and_load()
    {
        var book = TableBuilder.Fill();
        Assert.Empty(Check(book));
        Assert.Empty(ContentCheck.TellUnfinished(new(book)));

        var folder = Directory.CreateTempSubdirectory().FullName;
        book.Write(Path.Combine(folder, "Tables"));
        TableMan.Load(RefKind.Both, forceReload: true, new ContentFolder(folder));
        Directory.Delete(folder, recursive: true);
        Assert.Equal("The Frozen King", Lang.Db.data[Actor.Get(EnemySpecialSpawn.GetEnemyIDsPerN(THEME_TYPE.dosan, 1000, 1000)!)!.nameLangID][0]);
    }

    [Fact]
    public void Faults_are_named_by_table_row_field_and_value_all_at_once()
    {
        var book = TableBuilder.Fill();
        var actors = book.Get<Actor.DataSet>().data;
        actors["witch"].spineID = "wich";
        actors["witch"].titleLangID = 7;
        actors["ronin"].nameLangID = 0;
        actors["ronin"].faceSpriteName = "roni";
        actors["gumiho"].stepsInPvp = ["gumiho_attack_01", "gumiho_dance"];
        actors["100"].atk_rng = 0.5;
        book.Get<ActorAction.DataSet>().data["100_attack_01"].stepCondition = STEP_CONDITION.IsEnemyIn;
        book.Get<ActorAction.DataSet>().data["100_attack_01"].conditionValue = 1.2f;
        book.Get<ActorSpine.DataSet>().data["darkKnight"].skills = ["skill_01", "skill_09"];
        book.Get<EnemySpawn.DataSet>().data.Remove(7);
        book.Get<Lang.DataSet>().data[actors["witch"].nameLangID] = ["Witch {0}", "마녀"];

        var faults = Check(book);

        Assert.Contains("Actor \"witch\", spineID \"wich\": the table ActorSpine has no such row", faults);
        Assert.Contains("Actor \"witch\", titleLangID \"7\": the table Lang has no such row", faults);
        Assert.Contains("Actor \"ronin\", nameLangID is empty", faults);
        Assert.Contains("Actor \"ronin\", faceSpriteName \"roni\": the atlas hunterFace has no such sprite", faults);
        Assert.Contains("Actor \"gumiho\", stepsInPvp[1] \"gumiho_dance\": the table ActorAction has no such row", faults);
        Assert.Contains("Actor \"100\", atk_rng 0.5: shorter than its own step's reach 1.2", faults);
        Assert.Contains("ActorSpine \"darkKnight\", darkKnight has no animation \"skill_09\"", faults);
        Assert.Contains("EnemySpawn: the row \"7\" is missing", faults);
        Assert.Contains(faults, fault => fault.Contains("\"Witch {0}\" and \"마녀\" have different places to fill in"));
    }

    [Fact]
    public void A_table_that_nobody_has_written_yet_is_told_once_and_asked_nothing()
    {
        var tables = new WrittenTables(new TableBook("1"));
        Assert.Empty(ContentCheck.Run(tables, Pictures.Value));
        var told = ContentCheck.Tell(tables, []).Split('\n');
        Assert.Equal((49, "48 tables, 0 rows, no fault"), (told.Length, told[^1]));
    }
}
