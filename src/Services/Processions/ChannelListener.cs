using LanternMarch.Network;
using LanternMarch.Network.Chat;

namespace LanternMarch.Services;

/// <summary>Hears a channel for the player: the other processions, himself, and who answers him.</summary>
sealed class ChannelListener(Realtime tree, Processions processions, int channel) : IDisposable
{
    /// <summary>The last lines are no older than this.</summary>
    const long LookBack = 30 * TimeTools.ONE_MIN_MIL;

    readonly Talk talk = new(processions, channel);
    readonly World game = World.Current;
    Action<Said> tell = static _ => { };
    IDisposable? own;
    Routine? others;
    long heard;
    bool isOver;

    /// <summary>The last lines of all, the oldest first.</summary>
    internal IEnumerable<Said> Read(int count)
    {
        var now = ChatChannels.Now;
        return Own().Concat(Others(now - LookBack, now)).OrderBy(static said => said.Time).TakeLast(count);
    }

    /// <summary>Tells the last lines, and then each in the moment when it is said.</summary>
    internal void Begin(int last, Action<Said> added)
    {
        tell = said => { if (!isOver) added(said); };
        heard = ChatChannels.Now;
        Said[] before = [.. Read(last)];
        game.Post(() => Array.ForEach(before, tell));
        own = tree.WatchChildren(ChatChannels.Lines + channel, 0, (key, line) =>
        {
            tell(new(ChatChannels.Now, PacketJson.Read<ChatData>($"{line}"), key));
            Follow();
        });
        Follow();
    }

    public void Dispose()
    {
        isOver = true;
        own?.Dispose();
        others?.Stop();
    }

    /// <summary>Begins to wait for whoever speaks next: after the player, that may be an answer.</summary>
    void Follow()
    {
        others?.Stop();
        if (!isOver) others = AppMan.In.StartRoutine(Steps());
    }

    IEnumerator<Wait> Steps()
    {
        while (true)
        {
            var next = Answers().Select(static answer => answer.Time).Where(time => time > heard).Append(talk.NextAfter(heard)).Min();
            yield return Wait.RealSeconds(Math.Max(0.1f, (next - ChatChannels.Now) / 1000f));
            var now = ChatChannels.Now;
            foreach (var said in Others(Math.Max(heard, now - LookBack), now).OrderBy(static said => said.Time).TakeLast(ChatChannels.Kept)) tell(said);
            heard = now;
        }
    }

    IEnumerable<Said> Others(long after, long until) =>
        talk.Between(after, until).Concat(Answers().Where(answer => answer.Time > after && answer.Time <= until));

    IEnumerable<Said> Answers() => Own().Select(said => talk.AnswerTo(said.Key, said.Time)).OfType<Said>();

    /// <summary>What the player said himself. Result doesn't wait here: the tree has every answer at once.</summary>
    IEnumerable<Said> Own()
    {
        var times = tree.GetLast(ChatChannels.Times + channel, ChatChannels.Kept).Result.ToDictionary(static said => said.Key, static said => said.Value.GetInt64());
        return
            from line in tree.GetLast(ChatChannels.Lines + channel, ChatChannels.Kept).Result
            where times.ContainsKey(line.Key)
            select new Said(times[line.Key], PacketJson.Read<ChatData>($"{line.Value}"), line.Key);
    }
}
