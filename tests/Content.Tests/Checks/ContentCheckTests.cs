/*
 * Tests the check of the game's tables from both sides. One test fills the tables, expects no
 * fault, then writes them to disk and loads them as the game does. The other applies every break
 * in the faults list to a single book and looks for each expected message in the result of one
 * run. Both go through Check, which compares the book with the pictures planned from the sources.
 * To cover a new fault, add a pair of break and message to the list.
 */
using LanternMarch.Content.Checks;
using LanternMarch.Tables;

namespace LanternMarch.Content.Tests.Checks;

public sealed class ContentCheckTests
{
    /// <summary>
    /// Static and lazy, so the plan is made once, at the first check, and serves both tests
    /// although xUnit creates the class anew for each.
    /// </summary>
    static readonly Lazy<DrawnPictures> Pictures = new(() => Plan(Path.Combine(Root(AppContext.BaseDirectory), "content", "pictures")));

    /// <summary>
    /// Climbs from the folder of the test's binaries until it meets the solution file. Above the
    /// topmost folder the path is null and Path.Combine throws, so the tests have to run from
    /// somewhere inside the repository.
    /// </summary>
    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "LanternMarch.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    /// <summary>The pictures that the build would draw. Drawing them would take too long here.</summary>
    static DrawnPictures Plan(string sources)
    {
        var list = PictureList.Of(sources);
        // The atlas list is resolved against the names of the planned pictures; of each atlas only
        // the set of its sprite names is kept, which is all the lookup below needs.
        var atlases = new AtlasList(Path.Combine(sources, "atlases.txt")).Resolve([.. list.Pictures.Select(p => p.Name)])
            .ToDictionary(a => a.Name, a => a.Sprites.Keys.ToHashSet());
        var strips = list.Effects.Select(e => e.Name).ToHashSet();
        // An atlas that the plan doesn't hold throws here instead of answering false.
        return new((atlas, name) => atlases[atlas].Contains(name), strips.Contains);
    }

    /// <summary>
    /// Faults are compared as the text an author reads, so a change to the wording of a message has
    /// to be made in the list below as well.
    /// </summary>
    static List<string> Check(TableBook book) => [.. ContentCheck.Run(new(book), Pictures.Value).Select(fault => fault.ToString())];

    [Fact]
    public void The_games_tables_have_no_fault_and_load()
    {
        var book = TableBuilder.Fill();
        // Comes before writing and loading, so that a bad row is reported by its message and not
        // by whatever it upsets later. When this fails, xUnit prints the faults it found.
        Assert.Empty(Check(book));

        var folder = Directory.CreateTempSubdirectory().FullName;
        // The tables go into the subfolder "Tables", while the loader below is given the folder
        // above it.
        book.Write(Path.Combine(folder, "Tables"));
        TableMan.Load(RefKind.Both, forceReload: true, new ContentFolder(folder));
        // Deleted before the assertion, so a wrong name leaves no folder behind. The assertion
        // then also shows that the loaded tables no longer need their files.
        Directory.Delete(folder, recursive: true);
        // One name proves three tables and their links: the spawn table gives an enemy's id, its
        // Actor row gives nameLangID, and the Lang row gives the texts, of which the first is
        // English.
        Assert.Equal("The Frozen King", Lang.Db.data[Actor.Get(EnemySpecialSpawn.GetEnemyIDsPerN(THEME_TYPE.dosan, 1000, 1000)!)!.nameLangID][0]);
    }

    /// <summary>What is broken, and what an author reads about it. All of it is broken at once, and named in one run.</summary>
    static readonly (Action<TableBook> Break, string Told)[] faults =
    [
        // Names that lead nowhere
        (b => Fighter(b, "witch").spineID = "wich", "Actor \"witch\", spineID \"wich\": the table ActorSpine has no such row"),
        (b => Fighter(b, "witch").titleLangID = 7, "Actor \"witch\", titleLangID \"7\": the table Lang has no such row"),
        (b => Fighter(b, "ronin").nameLangID = 0, "Actor \"ronin\", nameLangID is empty"),
        (b => Fighter(b, "ronin").faceSpriteName = "roni", "Actor \"ronin\", faceSpriteName \"roni\": the atlas hunterFace has no such sprite"),
        (b => Fighter(b, "gumiho").stepsInPvp = ["gumiho_attack_01", "gumiho_dance"],
            "Actor \"gumiho\", stepsInPvp[1] \"gumiho_dance\": the table ActorAction has no such row"),
        (b => b.Get<EnemySpawn.DataSet>().data.Remove(7), "EnemySpawn: the row \"7\" is missing"),
        (b => b.Get<Lang.DataSet>().data.Remove(21280), "Lang: the row \"21280\" is missing"),
        (b => b.Get<Altar.DataSet>().data.Clear(), "Altar: has no rows"),
        (b => b.Get<ActorSpine.DataSet>().data["darkKnight"].skills = ["skill_01", "skill_09"],
            "ActorSpine \"darkKnight\", darkKnight has no animation \"skill_09\""),
        (b => b.Get<ActorSpine.DataSet>().data["100"].skeletonDataName = "merchant",
            "ActorSpine \"100\", skeletonDataName \"merchant\": no fighter in AnimationRules is animated by this name"),
        (b => b.Get<Sound.DataSet>().data[20000].mixer = "Sfix", "Sound \"20000\", mixer \"Sfix\": a mixer with one group \"Interface\""),

        // Rows of another kind
        (b => b.Get<EnemySpecialSpawn.DataSet>().data[10].dosan_odd_g4 = "ronin",
            "EnemySpecialSpawn \"10\", dosan_odd_g4 \"ronin\": an enemy is expected"),
        (b => b.Get<Themes.DataSet>().data["gumsu"].penaltyHunters[0] = "100", "Themes \"gumsu\", penaltyHunters[0] \"100\": a hunter is expected"),
        (b => b.Get<ItemBox.DataSet>().data["firstLogin"].Add(new ItemBox.Bigset { id = "jewel", range = [1] }),
            "ItemBox \"firstLogin\", bigset[1].id \"jewel\": one of essence stone stoneCw teamCoin hellCoin"),
        (b => Product(b, "etc_spd2x").buyTargetID = "spd9x", "Shop \"etc_spd2x\", buyTargetID \"spd9x\": one of spd2x spd3x"),
        (b => b.Get<Weapon.DataSet>().data["AS0102"].grade = 2, "Weapon \"AS0102\", grade 2: its id tells another hunter, grade or place"),

        // Numbers
        (b => (b.Get<ActorAction.DataSet>().data["100_attack_01"].stepCondition, b.Get<ActorAction.DataSet>().data["100_attack_01"].conditionValue,
            Fighter(b, "100").atk_rng) = (STEP_CONDITION.IsEnemyIn, 1.2f, 0.5), "Actor \"100\", atk_rng 0.5: shorter than its own step's reach 1.2"),
        (b => Fighter(b, "110").hp = 0, "Actor \"110\", hp 0: above 0"),
        (b => Product(b, "urn").quantity = -1, "Shop \"urn\", quantity -1: 0 or more"),
        (b => Product(b, "lottery_bone").price = 0, "Shop \"lottery_bone\", price 0: above 0"),
        (b => b.Get<SoulLvUpCost.DataSet>().data[9].Cost = 1, "SoulLvUpCost \"9\", Cost [1]: above 0, and none below the row before"),
        (b => b.Get<Rules.DataSet>().data.giftHourlyLoginStart = [7, 25], "Rules: giftHourlyLoginStart[1] 25: 0 to 23"),
        (b => b.Get<Rules.DataSet>().data.giftDailyLoginStep = 0, "Rules: giftDailyLoginStep 0: above 0"),
        (b => b.Get<Emblem.DataSet>().data["004"].require = 36, "Emblem \"004\", require 36: 35 is the highest samLv there is"),
        (b => b.Get<Emblem.DataSet>().data["001"].eventNo = 2, "Emblem \"001\", waits for stage 2, which ConditionRules doesn't list as reported"),
        (b => b.Get<Dun.DataSet>().data[49].bossStat = int.MaxValue,
            "and below 2147483647, where numbers end. Lower Balance.LastTempleGrowth"),
        (b => b.Get<PvpReward.DataSet>().data["league1"][0].itemBox_1 = "", "PvpReward \"league1\", counts boxes without naming one"),

        // Texts
        (b => b.Get<Lang.DataSet>().data[Fighter(b, "witch").nameLangID] = ["Witch {0}", "마녀"],
            "\"Witch {0}\" and \"마녀\" have different places to fill in"),
        (b => Product(b, "urn").nameLangId = b.Say("Urn {0}", "항아리 {0}"), "Shop \"urn\", nameLangId \"Urn {0}\": 0 of its places are filled here"),
    ];

    /// <summary>
    /// Hands out the row itself and not a copy, so what a break assigns to it changes the book.
    /// </summary>
    static Actor.Data Fighter(TableBook book, string id) => book.Get<Actor.DataSet>().data[id];
    static Shop.Data Product(TableBook book, string id) => book.Get<Shop.DataSet>().data[id];

    [Fact]
    public void Faults_are_named_by_table_row_field_and_value_all_at_once()
    {
        // Filled here and not shared with the other test, as the breaks change rows in place.
        var book = TableBuilder.Fill();
        // The breaks run in the order of the list and see what earlier ones did. Two may share a
        // row if they touch different fields, as quantity and nameLangId of "urn" do, but none may
        // undo or hide another.
        foreach (var (breakIt, _) in faults) breakIt(book);

        var told = string.Join('\n', Check(book));
        // Looks for each message as a part of the joined text, so an entry may give only the end
        // of a line, and further faults that follow from a break do no harm. Assert.All goes
        // through the whole list and reports every message that is missing, not just the first.
        Assert.All(faults, fault => Assert.Contains(fault.Told, told));
    }
}
