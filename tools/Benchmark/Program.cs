/*
 * Runs the benchmarks one after another, collects their figures in a report and prints it at the
 * end. Main also serves the program's own child processes: figures that need a fresh start launch
 * this program again with --start or --popups, and the child prints bare numbers which its parent
 * parses. Figures that need a screen have a method of their own, skipped without a display. The
 * order matters in places, since some figures depend on what has already been loaded.
 */
using LanternMarch.Desktop;

namespace LanternMarch.Benchmark;

static class Program
{
    static int Main(string[] args)
    {
        switch (args)
        {
            // Both patterns lead to the same run, and the length tells them apart: no argument
            // gives the table, one gives JSON.
            case [] or ["--json"]: Measure(asJson: args.Length > 0); return 0;
            case ["--start"]: StartFigures.Play(); return 0;
            case ["--popups"]: ScreenFigures.ShowPopups(); return 0;
            default: Console.Error.WriteLine("Use: Benchmark [--json]"); return 2;
        }
    }

    static void Measure(bool asJson)
    {
        var report = new Report();

        // Comes first because later figures load the tables too; after one of them this would no
        // longer time a first load.
        report.Add("tables_ms", TablesFigure.Measure(), "reading all tables for the first time; aim: under 150");

        var frame = FrameFigure.Measure();
        report.Add("frame_us", frame.Microseconds, "a busy frame's logic: 1,000 objects, 200 tweens, 100 routines");
        report.Add("frame_alloc_bytes", frame.AllocatedBytes, "what such a frame allocates; aim: 0");

        var numbers = BigNumFigures.Measure();
        report.Add("bignum_add_ns", numbers.Nanoseconds, "adding two big numbers");
        report.Add("bignum_vs_biginteger", numbers.AgainstBigInteger, "times as fast as the library's whole numbers");

        var team = TeamFigure.Measure();
        report.Add("team_sums_us", team.Microseconds, "summing up the stats that a full collection gives");
        report.Add("team_alloc_bytes", team.AllocatedBytes, "what that allocates");

        // The popups open in a child process, so what this process has loaded by now doesn't
        // shorten the first opening.
        var popups = ScreenFigures.MeasurePopups();
        report.Add("popup_first_ms", popups.First, "until the dearest popup shows, opened for the first time; aim: under 16");
        report.Add("popup_again_ms", popups.Again, "until it shows from then on; aim: under 4");
        report.Add("list_300_us", ScreenFigures.MeasureList(), "a frame in which a list of 300 rows scrolls");

        report.Add("request_us", RequestFigure.Measure(), "a request with its reply, without the disk; aim: under 1,000");

        report.Add("board_us", BoardFigure.Measure(), "a weekly ranking of all processions; aim: under 1,000");

        var battle = BattleFigure.Measure();
        report.Add("battle_us", battle.Microseconds, "a frame of the fullest fight at triple speed, without a picture; aim: under 300");
        report.Add("battle_alloc_bytes", battle.AllocatedBytes, "what such a frame allocates: the numbers' texts");

        report.Add("skeletons_us", SkeletonFigure.Measure(), "thirty moving fighters, up to their quads; aim: under 100");

        // Without a screen the other figures are still printed, and the exit code stays 0.
        if (Display.IsThere) MeasurePictures(report);
        else Console.Error.WriteLine("There is no screen, so what needs one is left out.");

        report.Print(asJson);
    }

    static void MeasurePictures(Report report)
    {
        var start = StartFigures.Measure();
        report.Add("start_to_logo_ms", start.ToLogo, "from the process's start to its first picture; aim: under 1,000");
        report.Add("press_to_stage_ms", start.ToStage, "from the press on start to the running stage; aim: under 1,500");
        report.Add("longest_loading_frame_ms", start.LongestFrame, "the longest frame on the way; aim: under 50");
        // One studio serves both figures below and is still open when the texture size is read.
        using var studio = new Studio();
        report.Add("sprites_vs_plain", SpriteFigure.Measure(studio), "sprites a second against the library's plain sprite batch; aim: 0.9 or more");
        var fight = FightFigures.Measure(studio);
        report.Add("full_fight_ms", fight.Milliseconds, "a full fight's frame with its picture; aim: under 16 with software drawing");
        report.Add("draw_calls_full_fight", fight.DrawCalls, "in the middle frame; aim: under 40");
        report.Add("draw_calls_most", fight.MostDrawCalls, "in the dearest frame");
        report.Add("full_fight_alloc_bytes", fight.AllocatedBytes, "what such a frame allocates");
        // Read after the fight has been drawn, since drawing is what brings its textures in.
        report.Add("texture_mb", studio.Renderer.Pages.Size / 1e6, "textures that the full fight needs; aim: under 200");
    }
}
