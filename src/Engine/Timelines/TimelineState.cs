namespace LanternMarch.Engine;

/// <summary>
/// One animation of a timeline: a pose for every share of its length from 0 to 1, and calls on the way. Set it up where
/// the widget is built.
/// </summary>
public sealed class TimelineState
{
    readonly Action<float> pose;
    readonly List<(double At, Action Call)> calls = [];

    // The first call that is still to come in this loop.
    int nextCall;

    internal TimelineState(string name, float length, bool loops, Action<float> pose)
    {
        (Name, Length, Loops) = (name, length, loops);
        this.pose = pose;
    }

    public string Name { get; }

    /// <summary>Seconds of one play at speed 1.</summary>
    public float Length { get; }
    public bool Loops { get; }

    /// <summary>0 at the start, 1 after one play; grows on with every further loop.</summary>
    public double Time { get; private set; }

    /// <summary>Calls back whenever play passes this share of the length.</summary>
    public TimelineState At(float share, Action call)
    {
        var place = calls.FindIndex(c => c.At > share);
        calls.Insert(place < 0 ? calls.Count : place, (share, call));
        return this;
    }

    /// <summary>Shows a moment at once; calls before it count as past, and at the very end all do.</summary>
    internal void JumpTo(double time)
    {
        Time = time;
        var share = Share(time);
        nextCall = share >= 1 ? calls.Count : calls.FindIndex(c => c.At >= share);
        if (nextCall < 0) nextCall = calls.Count;
        pose((float)share);
    }

    /// <summary>Plays on to a time, call by call, for as long as the timeline still wants this state.</summary>
    internal void PlayTo(double time, Timeline timeline)
    {
        var run = timeline.Run;
        for (var loop = Math.Floor(Time); ; loop++)
        {
            while (nextCall < calls.Count && loop + calls[nextCall].At <= time)
            {
                Guard.Run(calls[nextCall++].Call, timeline.Object);
                if (timeline.Run != run) return;
            }
            if (!Loops || time < loop + 1) break;
            nextCall = 0;
        }
        Time = time;
        pose((float)Share(time));
    }

    double Share(double time) => Loops ? time - Math.Floor(time) : Math.Min(time, 1);
}
