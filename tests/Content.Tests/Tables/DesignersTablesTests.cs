/*
 * Builds table files from designers' sheets and checks the result, the gathered faults and the
 * moving of downloaded sheets. xUnit makes a new instance for each test, so each has a temporary
 * folder of its own, which Dispose deletes with all it holds.
 */
using LanternMarch.Content.Designers;
using LanternMarch.Tables;

namespace LanternMarch.Content.Tests.Tables;

public sealed class DesignersTablesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "LanternMarch.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    [Fact]
    public void The_games_own_buffs_are_made_from_their_sheet()
    {
        DesignersTables.Build(Path.Combine(Root(AppContext.BaseDirectory), "content", "tables"), folder);

        var table = new Buff();
        // The written file is also loaded by the game's own table class, not just compared as
        // text.
        table.Init(TableMan.In.GetInfo(TableKind.Buff), File.ReadAllBytes(Path.Combine(folder, "Buff.json")));
        var json = File.ReadAllText(Path.Combine(folder, "Buff.json"));
        Assert.StartsWith("""{"data":[{"id":"Atk_Up","buffKind":0,"spriteName":"buff_attackUp"}""", json);
        // The comma after the number keeps kind 1 from being found in kind 10.
        Assert.All(Enum.GetValues<BUFF>().Where(buff => buff != BUFF.None), buff => Assert.Contains($"\"buffKind\":{(int)buff},", json));
    }

    [Fact]
    public void All_faults_of_a_folder_are_named_at_once_and_nothing_is_written()
    {
        // An unknown kind and a short row in one sheet, a missing version in the next, and a sheet
        // that belongs to no table: the message must name all four.
        File.WriteAllText(Path.Combine(folder, "Buff.tsv"), "id\tkind\tsprite\nver\t1\t\na\tAtkUp\tx\nb\tStun\n");
        File.WriteAllText(Path.Combine(folder, "Sound.tsv"), "id\tresource\n7\tbell\n");
        File.WriteAllText(Path.Combine(folder, "Heaven.tsv"), "id\n");
        var results = Path.Combine(folder, "out");

        var message = Assert.Throws<InvalidDataException>(() => DesignersTables.Build(folder, results)).Message;
        foreach (var part in new[] { "'AtkUp'", "Row[4] has 2 columns but title has 3", "Not found version in table", "Heaven.tsv" })
            Assert.Contains(part, message);
        // The results folder must not even be created when there is a fault.
        Assert.False(Directory.Exists(results));
    }

    [Fact]
    public void Sheets_lose_their_books_name_and_move()
    {
        var target = Directory.CreateDirectory(Path.Combine(folder, "in")).FullName;
        // Both sheets end up with the same name. The one with the book's name in front must
        // replace the other, and the text file must stay where it is.
        File.WriteAllText(Path.Combine(folder, "Tables - Buff.tsv"), "new");
        File.WriteAllText(Path.Combine(folder, "Buff.tsv"), "old");
        File.WriteAllText(Path.Combine(folder, "notes.txt"), "");

        TSVImporter.RenameFiles(folder);
        TSVImporter.MoveFiles(folder, target);
        Assert.Equal("new", File.ReadAllText(Path.Combine(target, "Buff.tsv")));
        Assert.Equal(["notes.txt"], Directory.GetFiles(folder).Select(Path.GetFileName));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
