/*
 * Turns the text of an animation file into an AnimationScript. ReadFile goes through it line by
 * line: a line that starts at the margin goes to ReadHead, an indented one to ReadDetail, which
 * adds to the animation last opened. A "like" line runs ReadFile again on a family's file with the
 * same reader, so everything lands in one script, and a pose or animation read later replaces an
 * earlier one of the same name.
 */
using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Reads animation files; a fault names the file and the line.</summary>
sealed class ScriptReader(string folder)
{
    static readonly string[] Arrivals = ["soft", "fast", "snap", "line", "over", "jump", "flow"];

    readonly AnimationScript script = new();
    /// <summary>
    /// What indented lines add to. Each head line clears it first, so a stray detail after a pose,
    /// say, is refused instead of landing in the animation above.
    /// </summary>
    Animation? current;

    public static AnimationScript Read(string file, string families)
    {
        var reader = new ScriptReader(families);
        reader.ReadFile(file);
        return reader.script;
    }

    void ReadFile(string file)
    {
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var text = line.Split('#')[0];
            var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            try
            {
                if (char.IsWhiteSpace(text[0])) ReadDetail(words);
                else ReadHead(words);
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or InvalidOperationException)
            {
                // InvalidDataException isn't among the caught kinds, so a fault in a family's file
                // keeps that file's name and line and isn't wrapped again at the "like" line.
                throw new InvalidDataException($"{file}({number}): \"{line.Trim()}\": {e.Message}");
            }
        }
    }

    void ReadHead(string[] words)
    {
        current = null;
        switch (words)
        {
            case ["like", .. var families]:
                foreach (var family in families) ReadFile(Path.Combine(folder, family + ".anim"));
                // The family's file may have ended inside an animation, and an indented line that
                // follows here must not add to it.
                current = null;
                break;
            case ["pose", var name, .. var rest]:
                var (basis, controls) = Split(rest);
                script.Poses[name] = new Pose(basis ?? "", controls);
                break;
            case ["animation", var name, .. var loop]:
                // "animation run loop 24" gives 24; anything but "loop" and one word after the
                // name gives 0.
                current = new Animation(name, loop is ["loop", var frames] ? (int)Number(frames) : 0);
                script.Animations[name] = current;
                break;
            case ["follow", var part, var swings, var damping, var hang, var wind, var most]:
                script.Followers[part] = new Follower(Number(swings), Number(damping), Number(hang), Number(wind), Number(most));
                break;
            case ["scale", var scale]:
                script.Scale = Number(scale);
                break;
            case ["pace", var pace]:
                script.Pace = Number(pace);
                break;
            case ["grip", var part, var at, var turn, .. var mirrored]:
                script.Grips[part] = new Grip(Point(at), Number(turn), mirrored is ["mirrored"]);
                break;
            case ["wear", var slot, .. var parts]:
                script.Outfits[slot] = parts;
                break;
            case ["point", var name, var part, var at]:
                script.Points[name] = (part, Point(at));
                break;
            default:
                throw new FormatException("a line begins with like, scale, pace, pose, animation, follow, grip, wear or point; "
                    + "what belongs to an animation is indented");
        }
    }

    void ReadDetail(string[] words)
    {
        var animation = current ?? throw new InvalidOperationException("an indented line belongs to an animation, and there is none above");
        switch (words)
        {
            case ["wave", var control, var amounts, .. var rest]:
                var (times, phase) = (rest.Length > 0 ? Number(rest[0]) : 1, rest.Length > 1 ? Number(rest[1]) : 0);
                animation.Waves.Add(new Wave(Control(control), Numbers(amounts), times, phase));
                break;
            case ["walk", var stride, var lift, var ground, var bounce]:
                animation.Walk = new Walk(Number(stride), Number(lift), Number(ground), Number(bounce));
                break;
            case ["glide", var stride]:
                // With Ground at 0 the Poser adds no steps to the feet.
                animation.Walk = new Walk(Number(stride), 0, 0, 0);
                break;
            case ["then", var name, var from]:
                animation.Parts.Add((name, (int)Number(from)));
                break;
            case ["show", var part, var picture, .. var fromTo]:
                // "3 8 12 15" adds two spans, 3 to 8 and 12 to 15. A number without its partner
                // fails at span[1], which ReadFile reports with the line.
                foreach (var span in fromTo.Chunk(2)) animation.Pictures.Add((part, picture, (int)Number(span[0]), (int)Number(span[1])));
                break;
            case [var frame, "!", .. var events]:
                animation.Events.AddRange(events.Select(e => ((int)Number(frame), e)));
                break;
            // Must stay last, as it takes whatever fits no case above. A "walk" with too few
            // numbers ends up here and fails because "walk" is no frame number.
            case [var frame, .. var rest]:
                animation.Keys.Add(ReadKey((int)Number(frame), rest));
                break;
        }
    }

    /// <summary>
    /// In "12 aim head 10,2 fast", "fast" comes off first. Three words are left, an odd count, so
    /// Split takes "aim" for the pose and gives head 10 and 2. With the arrival still there, the
    /// count would mislead it. A last word found in Arrivals is never read as a pose.
    /// </summary>
    static Key ReadKey(int frame, string[] words)
    {
        var arrival = words.Length > 0 && Arrivals.Contains(words[^1]) ? words[^1] : "soft";
        if (words.Length > 0 && Arrivals.Contains(words[^1])) words = words[..^1];
        // The null keeps a "+" key apart from one that merely names no pose, which gets "".
        if (words is ["+", .. var some]) return new Key(frame, null, Split(some).Controls, arrival);
        var (pose, controls) = Split(words);
        return new Key(frame, pose ?? "", controls, arrival);
    }

    /// <summary>"[pose] control value control value ..."</summary>
    static (string? Pose, Dictionary<string, float[]> Controls) Split(string[] words)
    {
        var pose = words.Length % 2 == 1 ? words[0] : null;
        var controls = new Dictionary<string, float[]>();
        for (var i = pose == null ? 0 : 1; i < words.Length; i += 2) controls[Control(words[i])] = Numbers(words[i + 1]);
        return (pose, controls);
    }

    /// <summary>Poses are shared, so what the near hand holds is "weapon" even beside a second one.</summary>
    static string Control(string word) => word == "weapon_front" ? "weapon" : word;

    /// <summary>
    /// The decimal sign is a point, whatever the machine's language.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    static float[] Numbers(string text) => [.. text.Split(',').Select(Number)];

    static Vector2 Point(string text) => Numbers(text) is [var x, var y] ? new(x, y) : throw new FormatException("a point is x,y");
}
