/*
 * Checks the rules of the record's sections one after another: hunters, weapons and skills,
 * stages, quests and the dungeon, and at the end a collection of mails that stands alone. Each
 * test changes the Record of RecordTest and asks for the result. Many checks put several calls
 * into one tuple; C# evaluates them from left to right, and where a call changes something, that
 * order is part of the test.
 */
using System.Text.Json;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class SectionTests : RecordTest
{
    [Fact]
    public void Hunters_who_rose_are_reported_once_with_their_last_level()
    {
        var hunters = Record.hunters;
        hunters.AddSoulLv("bringer", 2);
        hunters.AddSoulLv("bringer", 3);
        hunters.AddSoulLv("witch", 1); // not owned
        // The levels add up to 1 + 2 + 3 = 6 in a single entry, and the call empties the list that
        // it reports.
        Assert.Equal([new("bringer", 6)], hunters.MakeUpgradedHunters());
        Assert.Empty(hunters.MakeUpgradedHunters());
    }

    [Fact]
    public void A_team_is_built_from_what_is_owned()
    {
        Record.weapons.AddWeapon("DK0101", 9);
        Record.weapons.WeaponUpgrade("DK0101");
        Record.weapons.WeaponUpgrade("DK0101");
        // Copies go from 9 to 8 to 6 with the two upgrades; the transcendence takes none.
        Record.weapons.WeaponTranscend("DK0101");
        Assert.Equal(6, Record.weapons.GetWeaponCount("DK0101", -1)); // level 1 asks for one copy, level 2 for two
        // The witch's weapon isn't owned and is left out without an error.
        Assert.Equal(("DK0101", 3, 1), Record.weapons.ExportWeapons(["WC0100", "DK0101"]).Select(w => (w.id, w.lv, w.cw)).Single());
        Assert.Equal(["DK0100", "DK0101"], Record.weapons.ExportWeaponsOf("darkKnight").Select(w => w.id));
        // The second argument comes back only for a weapon that isn't owned.
        Assert.Equal((-1, 1), (Record.weapons.GetWeaponLv("WC0100", -1), Record.weapons.GetWeaponLv("DK0100", -1)));

        // The second call is refused, and the level stays at 2 instead of growing to 4.
        Assert.Equal((true, false), (Record.hunters.AddSamsaraLv("assassin", 2), Record.hunters.AddSamsaraLv("assassin", 2)));
        Assert.Contains(("assassin", 1, 2), Record.hunters.GetActorsDatas().Select(a => (a.id, a.lv, a.samLv)));
        Record.skills.AddSkillLv("AS0201", 4);
        Assert.Equal([("AS0100", 1), ("AS0201", 4)], Record.skills.GetActorSkillDatas("assassin").Select(s => (s.id, s.lv)));

        Assert.Empty(Record.skills.GetActorSkillDatas("witch"));
        // Asking for the level of a missing skill answers 0 but also adds an entry, so the count
        // grows from 5 to 6. The five are one skill for each of the four starting hunters and
        // AS0201.
        Assert.Equal((5, 0, 6), (Record.skills.Count, Record.skills.GetSkillLv("WC0100"), Record.skills.Count));
    }

    [Fact]
    public void A_rebirth_keeps_the_best_stages_and_the_rank()
    {
        var info = Record.stageInfo;
        // A move below the first stage ends at stage 1 and returns false, and maxStage keeps its
        // 250.
        Assert.Equal((true, false, 250, 1), (info.MoveStage(250), info.MoveStage(-3), info.maxStage, info.stage));
        info.SetStage(200, 250);
        Assert.Equal((200, 250), (info.stage, info.maxStage));
        Assert.True(info.IsNewRecording());
        info.CheckMaxStageOver("dosan", info.maxStage);
        // A lower stage replaces neither the best one nor, two lines on, the rank.
        info.CheckMaxStageOver("dosan", 180);
        info.UpdateTeamRank(250);
        info.UpdateTeamRank(180);
        info.AddSoul(5000);
        // One soul too many is refused and costs nothing, so the exact sum can still be paid.
        Assert.Equal((false, true), (info.TryUseSoul(5001), info.TryUseSoul(5000)));

        info.DoSamsara();
        // Only the maxStage of the current run goes back to 0. Asking for a theme not yet played
        // gives 0 and also adds it to maxStages, as the next check shows.
        Assert.Equal((0, 3, 250, 0), (info.maxStage, info.rank, info.GetMaxStage(), info.GetMaxStage("pungdo")));
        Assert.Equal(["dosan", "pungdo"], info.maxStages.Keys);
    }

    [Fact]
    public void Steps_of_a_quest_are_claimed_as_far_as_the_progress_reaches()
    {
        var rows = new Quest.DataSet();
        rows.Add(new() { id = "kill", require = new() { adds = [10, 20], terms = [2, 2] } }); // 10, 20, 40, 60
        rows.Add(new() { id = "guide", kind = Quest.QuestKind.guide, require = new() { adds = [1, 1], terms = [1, 4] } });
        Fill<Quest>(rows);

        var quests = Record.quests;
        quests.SetProgress("kill", 45);
        // 45 is past 10, 20 and 40 but not 60, so three steps are complete.
        Assert.Equal((3, true), (quests.GetCompleteStep("kill"), quests.IsClaimable("kill")));
        // With three of the four steps claimed, one is left, however far the progress goes beyond
        // 60.
        quests.SetData("kill", 999, 3);
        Assert.Equal(1, quests.GetCompleteStep("kill"));
        quests.SetNextStep("kill");
        Assert.Equal((0, false, true), (quests.GetCompleteStep("kill"), quests.IsClaimable("kill"), quests.IsMaxStep("kill")));

        Assert.Equal(1, quests.GetCurGuideQuest());
        quests.SetNextStep("guide");
        quests.SetNextStep("guide");
        Assert.Equal(5, quests.GetCurGuideQuest());
    }

    [Fact]
    public void The_dungeon_offers_weapons_of_the_players_fighters()
    {
        Record.dungeon.RollingRewards(["witch"]);
        Assert.Equal(3, Record.dungeon.rewards.Count);
        // Only the witch was named, so each id begins with her letters, followed by a grade and a
        // place from the weapon table.
        Assert.All(Record.dungeon.rewards, reward => Assert.Matches("WC0[12]0[01]", reward.weapon));
        Assert.All(Record.dungeon.rewards, reward => Assert.InRange(reward.count, 1, 2));
        Record.dungeon.maxLv = 50;
        // The next level doesn't go past maxLv to 51.
        Assert.Equal(50, Record.dungeon.GetNextLv());
    }

    [Fact]
    public void Mail_goes_when_its_time_is_over_and_the_newest_is_known()
    {
        var mails = new Mails();
        mails.Regist(new() { sent = 10, exp = 5 }, nowJs: 10);
        mails.Regist(new() { sent = 12, exp = 9, tag = "notice" }, nowJs: 10);
        mails.Remove("10");
        // A damaged time is read as 0 instead of throwing.
        Assert.Equal(0, JsonSerializer.Deserialize<Mail>("""{"sent":"damaged"}""")!.sent);
        mails.Regist(new() { sent = 11, exp = 9 }, nowJs: 10);
        Assert.Equal(["11", "12"], mails.Keys.Order());
        Assert.Equal(12, mails.FindRecentTs());
        Assert.Equal(["11"], mails.GetMails(11).Keys);
        // A mail lasts for exp after it was sent: 11 + 9 = 20 and 12 + 9 = 21, so both are still
        // there at 19. With removeAll the notice goes before its time. At 21 the last mail is
        // over, and an empty collection gives 0 as its newest time.
        Assert.Equal(2, mails.CheckMails(removeAll: false, nowJs: 19).Count);
        Assert.Equal(["11"], mails.CheckMails(removeAll: true, nowJs: 19).Keys);
        Assert.Equal(0, mails.CheckMails(removeAll: false, nowJs: 21).FindRecentTs());
    }
}
