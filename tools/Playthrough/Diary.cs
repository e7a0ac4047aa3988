/*
 * Follows a simulated game and turns it into rows, notes, milestones and closing figures. Wins and
 * losses come in through broadcast events, the rest is read from the player's record at each Look.
 * Create it before the game begins, call Look after each second of play, and call TellMilestones
 * and Sum at the end. Times are minutes of play, without absences.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

/// <summary>Writes down how the march goes: a line for each ten minutes, and figures of the whole.</summary>
sealed partial class Diary
{
    /// <summary>No stage should take longer, in minutes.</summary>
    const double LongestStage = 10;

    readonly LongGame game;
    readonly TextWriter output;
    double stageSince, told;
    int wins, losses, bestStage;
    double? stage30, firstRebirth;

    public Diary(LongGame game, TextWriter output, bool withNotes)
    {
        (this.game, this.output, this.withNotes, milestones) = (game, output, withNotes, ListMilestones());
        // Started is raised on each visit, so the listeners are put in place again after an
        // absence.
        game.Started += () =>
        {
            Broadcaster.EnableListener(Constant.EVENT.STAGE_START, () => stageSince = game.Minutes);
            Broadcaster.EnableListener(Constant.EVENT.STAGE_WIN, () => wins++);
            Broadcaster.EnableListener(Constant.EVENT.STAGE_LOSE, () => losses++);
        };
        output.WriteLine("minutes    hell  stage  best  s/stage  lost    souls  jewels  lantern  hunters");
    }

    static UserDataCore Record => UserDataMan.data;
    static StageInfo Run => Record.stageInfo;

    /// <summary>Called every second.</summary>
    public void Look()
    {
        bestStage = Math.Max(bestStage, Run.maxStage);
        // The first time is kept; later looks do not change it.
        if (Run.maxStage >= 30) stage30 ??= game.Minutes;
        if (Record.playInfo.totalSamCount > 0) firstRebirth ??= game.Minutes;
        if (game.Minutes - stageSince > LongestStage)
        {
            Log.to.E("Stage {0} of {1} does not end.", Run.stage, Run.theme);
            // Counting starts anew, so a stage that hangs is logged about every ten minutes and
            // not every second.
            stageSince = game.Minutes;
        }
        // This must come before PassMilestones, which needs its wasBeaten and rebirths, and before
        // Tell, which sets losses back to 0 and could hide the first defeat.
        TakeNotes();
        PassMilestones();
        if (game.Minutes - told >= 10) Tell();
    }

    void Tell()
    {
        var hunters = Record.hunters;
        var levels = Record.hPresets.GetPreset(Run.theme)!.Where(Hunters.CanCombat).Select(hunters.GetSoulLv);
        // Twelve fights in ten minutes give 50 seconds each; with none, the divisor is 1.
        var pace = (game.Minutes - told) * 60 / Math.Max(1, wins + losses);
        output.WriteLine($"{game.Minutes,7:0} {Run.theme,7} {Run.stage,6} {bestStage,5} {pace,8:0.0} {losses,5} {Run.soul,8} "
            + $"{Record.asset.jewel,7} {hunters.GetSoulLv(Hunters.bringer),8}  {string.Join(' ', levels)}");
        (told, wins, losses) = (game.Minutes, 0, 0);
    }

    public Figures Sum(double realSeconds, long bytes) => new(
        Run.stage, bestStage, Record.playInfo.totalSamCount, Round(stage30), Round(firstRebirth),
        Math.Round(game.Minutes * 60 / realSeconds), bytes / game.Frames, game.Errors);

    static double? Round(double? minutes) => minutes == null ? null : Math.Round(minutes.Value, 1);
}
