/*
 * Checks three tables that stages draw on: the bosses at milestones, the themes that weaken
 * certain hunters, and the talks. The first two tests only fill rows and look them up. The talks
 * are built through the methods of their set, as those keep lines and speakers free of duplicates,
 * and are then written to JSON and read back by Fill.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class StageTableTests : TableTest
{
    /// <summary>
    /// The stage divided by the step says whose turn it is: 60 / 10 = 6 is even and gives 102, 70 /
    /// 10 = 7 is odd and gives 101. Stage 55 is no milestone, and 40 gives null although 10 divides
    /// it.
    /// </summary>
    [Theory]
    [InlineData(THEME_TYPE.dosan, 40, 10, null)]
    [InlineData(THEME_TYPE.dosan, 55, 10, null)]
    [InlineData(THEME_TYPE.dosan, 60, 10, "102")]
    [InlineData(THEME_TYPE.dosan, 70, 10, "101")]
    [InlineData(THEME_TYPE.hanbing, 100, 100, "201")]
    [InlineData(THEME_TYPE.pungdo, 200, 100, "502")]
    public void Bosses_take_turns_at_the_milestones(THEME_TYPE theme, int stage, int step, string? enemy)
    {
        Fill<EnemySpecialSpawn>(new EnemySpecialSpawn.DataSet
        {
            data =
            {
                [10] = new() { dosan_odd_g4 = "101", dosan_even_g4 = "102" },
                [100] = new() { ice_odd_g4 = "201", ice_even_g4 = "202", pungdo_odd_g4 = "501", pungdo_even_g4 = "502" },
            },
        });

        Assert.Equal(enemy, EnemySpecialSpawn.GetEnemyIDsPerN(theme, stage, step));
    }

    [Fact]
    public void A_hell_weakens_the_hunters_that_it_names()
    {
        Fill<Themes>(new Themes.DataSet
        {
            data =
            {
                ["dosan"] = new(),
                ["hanbing"] = new() { penaltyHunters = ["witch"], penaltyRatio = 70 },
            },
        });

        Assert.Equal((false, true), (Themes.IsPenaltyStage("dosan"), Themes.IsPenaltyStage("hanbing")));
        // The ratio is a percentage in the table and a factor here, 70 becoming 0.7. A hunter who
        // isn't named, or a theme without a penalty, gets 1.
        Assert.Equal([1, 1, 0.7f], new[]
        {
            Themes.GetPenaltyRatio("dosan", "witch"),
            Themes.GetPenaltyRatio("hanbing", "ronin"),
            Themes.GetPenaltyRatio("hanbing", "witch"),
        });
        Assert.Contains(Themes.GetRandomTheme(), new[] { "dosan", "hanbing" });
    }

    [Fact]
    public void Talks_are_built_line_by_line_and_found_by_their_speakers()
    {
        var rows = new Dialog.DataSet();
        rows.AddSet(DialogKind.Sally);
        var talks = rows.sets[DialogKind.Sally];
        foreach (var (set, line, speaker) in new[]
                 {
                     ("1", "11", "bringer"),
                     ("2", "21", "bringer"), ("2", "22", "witch"), ("2", "23", "bringer"), ("2", "23", "witch"),
                     ("3", "31", "witch"),
                 })
        {
            // Called for each line, but only the first call for a set creates it; otherwise set 2
            // would lose its earlier lines.
            talks.CreateSetInfoOnce(set, DialogKind.Sally, stage: 4);
            talks.InsertMent(set, line);
            talks.InsertCommentor(set, speaker);
        }
        // Adding a kind that exists must leave its talks alone, or the lookups below would find
        // nothing.
        rows.AddSet(DialogKind.Sally);
        Fill<Dialog>(rows);

        // The witch speaks in sets 2 and 3, and set 2 is the one found.
        var found = Dialog.Db.sets[DialogKind.Sally].GetHeroineSallyDialogSet("witch")!;
        Assert.Equal(["21", "22", "23"], found.mentIDs);
        Assert.Equal(["bringer", "witch"], found.commenters);
        Assert.Equal((4, "witch"), (found.stage, found.GetHeroine()));
        // The bringer doesn't count as a heroine, so a set with him alone has none.
        Assert.Null(talks.GetSetInfo("1")!.GetHeroine());
        Assert.Null(talks.GetHeroineSallyDialogSet("ronin"));
        Assert.Null(talks.GetSetInfo("9"));
        Assert.Equal(["Error: Coment ID Duplicate Error 23", "Error: Set Id Error 9"], TakeLog());
    }
}
