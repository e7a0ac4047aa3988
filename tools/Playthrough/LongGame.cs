using System.Diagnostics.CodeAnalysis;
using LanternMarch.Battle;
using LanternMarch.Network;
using LanternMarch.Services;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

/// <summary>One player's game from the first start on, with its backend and without a window. He may leave and come back.</summary>
sealed class LongGame : IDisposable
{
    /// <summary>The length of a frame, in seconds. Fights end the same with anything from a sixtieth to a fifth.</summary>
    const float Step = 0.2f;

    readonly EmbeddedBackend backend;
    readonly DateTime start;
    int seed;
    World world;
    double earlier;

    /// <summary>Saves the game in the folder, if there is one. Begins on a day in March unless told when.</summary>
    public LongGame(int seed, string? folder = null, DateTime? begins = null)
    {
        (this.seed, backend) = (seed, EmbeddedBackend.Open(folder, seed));
        Start(begins ?? new DateTime(2026, 3, 4, 10, 30, 0, DateTimeKind.Utc));
        start = world.Clock.UtcNow;
        if (folder != null) backend.Faces.SignIn.With(StandIns.WhoeverPlays, link: true);
    }

    /// <summary>Raised on each visit, before the march begins.</summary>
    public event Action? Started;

    public int Errors { get; private set; }
    public long Frames { get; private set; }

    /// <summary>Played, not counting absences.</summary>
    public double Minutes => earlier + world.Clock.Now / 60;

    /// <summary>By the calendar, from 1.</summary>
    public int Day => (world.Clock.UtcNow.Date - start.Date).Days + 1;

    public TimeSpan TimeOfDay => world.Clock.UtcNow.TimeOfDay;

    public void Play(double seconds)
    {
        for (var steps = (int)Math.Round(seconds / Step); steps > 0; steps--) Play();
    }

    void Play()
    {
        world.Step(Step);
        backend.Settle();
        Frames++;
    }

    /// <summary>Begins the march; after an absence, the player first gets the reward for it.</summary>
    public void Begin()
    {
        Started?.Invoke();
        if (!Logic_OfflineMode.In.CheckAndTakeOfflineReward()) IField.In!.Begin(GAME_MODE.Normal);
    }

    public void Leave(double hours)
    {
        (earlier, var gone) = (Minutes, world.Clock.UtcNow);
        world.Dispose();
        Start(gone.AddHours(hours));
        Begin();
    }

    /// <summary>Logs an error if the game's record of the player and the saved one differ, once all requests have been answered.</summary>
    public void CompareRecords()
    {
        List<string> differences = [];
        for (var tries = 0; tries < 10; tries++)
        {
            TAssetMan.In.Flush(sync: false);
            ServerMan.In.Flush();
            differences = Mirror.FindDifferences(UserDataMan.data, backend.ReadRecord(), TimeSvr.NowJs);
            if (differences.Count == 0) return;
            Play();
        }
        Log.to.E("The saved record is another one.\n{0}", string.Join('\n', differences));
    }

    /// <summary>Sends the player a letter with tickets.</summary>
    public void Post(TicketKind kind, int count)
    {
        if (count == 0) return;
        var letter = new Mail { ["uid"] = backend.Faces.SignIn.User!.Id, sent = TimeSvr.NowJs }.SetTag(Mail.Tag.post)
            .SetFreeBody("For the ring", "", "", expSec: 86400)
            .AttachRewardBox(new RewardBox().AddItem(RewardBox.Kind.ticket, kind.ToString(), count));
        backend.Faces.Documents.Merge($"posts/{backend.Faces.Realtime.NewKey()}", letter);
        backend.Faces.Realtime.Set($"user/{backend.Faces.SignIn.User.Id}/status/mail", letter.sent);
    }

    /// <summary>Starts a game at that time, with all that the real start-up does, but without its scenes.</summary>
    [MemberNotNull(nameof(world))]
    void Start(DateTime when)
    {
        world = new World(seed++);
        world.Clock.UtcNow = when;
        world.Journal.WrittenAnywhere += Count;
        GameStart.Run(backend: backend.Faces);
        GM.LocalPlay.SignIn();
        while (!Client.AllReady) Play();
        BattlePools.Open();
        StageMan.In.GameInit();
        AlarmMan.In.Init();
        TAssetMan.In.Init();
        NotiMan.In.Init();
        CondiMan.Init();
        MailMan.In.Init();
        EventMan.In.Init();
        new SceneObject("Lantern").Add<Lantern>();
    }

    void Count(LogRecord record)
    {
        if (record.Kind is not (RecordKind.Error or RecordKind.Exception)) return;
        Errors++;
        Console.Error.WriteLine($"{Minutes:0.0} min: {record.Text}\n{record.Trace}");
    }

    public void Dispose()
    {
        world.Dispose();
        backend.Dispose();
    }
}

/// <summary>Hands over what the bearer catches, as her gauge does on the screen.</summary>
sealed class Lantern : Component
{
    float caught;

    protected override void Update()
    {
        caught += Time.Delta;
        if (caught < Logic_UserTeam.In.GetBringDelay()) return;
        caught = 0;
        Logic_GameNormalPlay.In.BringerBringSoul(Logic_UserTeam.In.GetBringerOutputAmount());
    }
}
