/*
 * Checks a player's progress against a list of aims and prints when each was reached. The
 * constructor fills the list, Look has PassMilestones check it every second, and TellMilestones
 * prints it at the end. The conditions read the player's live record and the diary's own fields,
 * which Look and TakeNotes must bring up to date first.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ConditionKind;

namespace LanternMarch.Playthrough;

// What every player should reach, and when: in minutes of play on the first day, then in days.
sealed partial class Diary
{
    /// <summary>With the aims for somebody who plays all day and for two hours a day.</summary>
    sealed record Milestone(string What, string AllDay, string TwoHours, Func<bool> IsReached)
    {
        /// <summary>
        /// Empty until the milestone is reached; then PassMilestones sets it once, and it stays
        /// even if the condition turns false again.
        /// </summary>
        public string Reached { get; set; } = "";
    }

    readonly Milestone[] milestones;

    /// <summary>
    /// The conditions are functions, run at each check, so they see the present bestStage,
    /// wasBeaten and rebirths although the list is made in the constructor.
    /// </summary>
    Milestone[] ListMilestones() =>
    [
        InFirstHour("first letter", "2", () => HasDone(mail)),
        InFirstHour("first Blaze", "2", () => HasDone(fever)),
        InFirstHour("stage 10", "3", () => bestStage >= 10),
        InFirstHour("assassin", "4", () => IsOpen(Hunters.assassin)),
        InFirstHour("night market", "6", () => IsOpen("shop")),
        InFirstHour("first defeat", "7-12", () => wasBeaten),
        InFirstHour("first boss", "15-25", () => bestStage > 50),
        InFirstHour("mask shaman", "15-25", () => IsOpen(Hunters.voodooDoctor)),
        InFirstHour("first duel", "25-35", () => HasDone(pvp)),
        InFirstHour("first rebirth", "40-55", () => rebirths > 0),
        InFirstHour("Rakshasa", "45-60", () => Marches("rakshasa")),
        new("Hell of Cold Ice", "day 1", "day 2", () => IsOpen("hanbing")),
        new("Demon Hunter", "day 2", "day 3-4", () => Marches("demonHunter")),
        new("Forest of Swords", "day 2", "day 3-4", () => IsOpen("gumsu")),
        new("first star on a weapon", "day 2", "day 3-4", HasStar),
        new("Witch", "day 3", "day 6-8", () => Marches("witch")),
        new("Boiling Cauldrons", "day 3", "day 6-8", () => IsOpen("hwatang")),
        new("Fox", "day 4", "day 9-12", () => Marches("gumiho")),
        new("City of Dark Wind", "day 4", "day 9-12", () => IsOpen("pungdo")),
        new("Barbarian", "day 5-14", "day 13-28", () => Marches("barbarian")),
        new("Inquisitor", "day 5-14", "day 13-28", () => Marches("inquisitor")),
        new("Ronin", "day 22-42", "day 29-60", () => Marches("ronin")),
        new("Fallen Angel", "day 22-42", "day 29-60", () => Marches("fallenAngel")),
        new("stage 900", "", "", () => bestStage >= 900),
        new("stage 1000", "day 29-35", "day 61-90", () => bestStage >= 1000),
    ];

    /// <summary>
    /// Both kinds of player get the same aim here, as the first hour is the same for them.
    /// </summary>
    static Milestone InFirstHour(string what, string minutes, Func<bool> isReached) => new(what, $"{minutes} min", $"{minutes} min", isReached);

    static bool IsOpen(string unlock) => UnlockMan.In.IsUnlocked(unlock);
    static bool Marches(string hunter) => Record.hunters.HasHunter(hunter);

    static bool HasStar() => Record.weapons.Keys.Any(id => Record.weapons.GetWeaponCwLv(id, 0) > 0);

    /// <summary>Whether the player has done a step of the guide that asks for this.</summary>
    static bool HasDone(ConditionKind kind)
    {
        // The current step is not done yet, so the search stops before it: with step 4 current,
        // steps 1 to 3 are looked at, and with step 1 current the answer is false.
        for (var step = 1; step < Record.quests.GetCurGuideQuest(); step++)
            if (Quest.GetGuideQuest(step)!.conditionKind == kind) return true;
        return false;
    }

    void PassMilestones()
    {
        // On the first calendar day the time is minutes of play, so 12.4 becomes "12 min"; later
        // it is the day, which also moves on during absences.
        foreach (var milestone in milestones)
            if (milestone.Reached == "" && milestone.IsReached())
                milestone.Reached = game.Day == 1 ? $"{game.Minutes:0} min" : $"day {game.Day}";
    }

    public void TellMilestones()
    {
        output.WriteLine($"\n{"",-24}{"reached",-10}{"aim: all day",-14}two hours a day");
        // A milestone not reached leaves its column blank.
        foreach (var milestone in milestones)
            output.WriteLine($"{milestone.What,-24}{milestone.Reached,-10}{milestone.AllDay,-14}{milestone.TwoHours}");
    }
}
