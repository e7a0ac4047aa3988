/*
 * Serves the game's web requests. Get and Post both go through Send, which sorts by address: a
 * text that is no absolute address fails, a host ending in ".invalid" is answered locally by
 * Answer, and any other is really requested by Ask. Each way ends in a callback posted to the
 * world, so none runs inside the call itself. The troubles chosen in the owner are looked up at
 * each use and so take effect while the game runs.
 */
using System.Text.Json;

namespace LanternMarch.Services;

/// <summary>
/// The web. Hosts that nobody has set up are answered here: the time, the player's country and the service's configuration. Only what
/// stands in the settings is really asked.
/// </summary>
sealed partial class Web(StandIns owner, string? folder) : IWeb
{
    static string ThisVersion => $$"""{ "live": [{ "ver": "{{AppSettings.In.version}}", "ad": true }] }""";

    /// <summary>
    /// Shared with the downloads. For Ask the ten seconds cover the whole answer, body included;
    /// for a download, which asks for the headers first, only the time until these arrive.
    /// </summary>
    readonly HttpClient http = new() { Timeout = TimeSpan.FromSeconds(10) };

    public bool IsReachable => !owner.Has(Trouble.Network);

    /// <summary>
    /// Reachability is read when the posted action runs, not when Verify is called.
    /// </summary>
    public void Verify(Action<Reach> onRes) => World.Current.Post(() => onRes(IsReachable ? Reach.NetVerified : Reach.Offline));

    public void Get(string url, Action<string> onResult, Action<string?> onError) => Send(url, null, onResult, onError);

    public void Post(string url, IReadOnlyDictionary<string, string> form, Action<string> onResult, Action<string?> onError) =>
        Send(url, form, onResult, onError);

    void Send(string url, IReadOnlyDictionary<string, string>? form, Action<string> onResult, Action<string?> onError)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address)) World.Current.Post(() => onError("This is no address."));
        else if (address.Host.EndsWith(".invalid", StringComparison.Ordinal)) Answer(address, onResult, onError);
        else Ask(() => form == null ? http.GetAsync(address) : http.PostAsync(address, new FormUrlEncodedContent(form)), onResult, onError);
    }

    void Answer(Uri address, Action<string> onResult, Action<string?> onError)
    {
        // The answer is worked out now and only its delivery waits. Null stands for not found: an
        // unknown host, or the configuration while Trouble.Config is set.
        var answer = address.Host switch
        {
            "time.invalid" => JsonSerializer.Serialize(new { timestamp = Now.ToUnixTimeSeconds(), countryCode = "", gmtOffset = Offset }),
            "echo.invalid" => "127.0.0.1",
            "files.invalid" when !owner.Has(Trouble.Config) => ReadConfig(),
            _ => null,
        };
        World.Current.Post(() =>
        {
            if (answer != null) onResult(answer);
            else onError("404 Not Found");
        });
    }

    DateTimeOffset Now => new(Time.UtcNow.AddDays(owner.Has(Trouble.Clock) ? 2 : 0), TimeSpan.Zero);
    /// <summary>
    /// In seconds: a zone nine hours ahead of UTC gives 32400.
    /// </summary>
    static int Offset => (int)World.Current.Clock.Zone.GetUtcOffset(Time.UtcNow).TotalSeconds;

    /// <summary>Whoever wants to close the service, or to say something before play, writes a file of his own beside the saved game.</summary>
    string ReadConfig()
    {
        // Without a folder there is nowhere to look for a file. With one, the file is read at each
        // request, so a change to it shows at the next.
        if (folder == null) return ThisVersion;
        var own = Path.Combine(folder, "service.json");
        return File.Exists(own) ? File.ReadAllText(own) : ThisVersion;
    }

    void Ask(Func<Task<HttpResponseMessage>> send, Action<string> onResult, Action<string?> onError)
    {
        // Taken before the first await, as what follows may go on in another thread.
        var world = World.Current;
        _ = Run();

        async Task Run()
        {
            try
            {
                // The request is started in here, not by the caller, so that what goes wrong at
                // its start also reaches onError.
                using var answer = await send().ConfigureAwait(false);
                answer.EnsureSuccessStatusCode();
                var text = await answer.Content.ReadAsStringAsync().ConfigureAwait(false);
                world.Post(() => onResult(text));
            }
            catch (Exception e) when (e is HttpRequestException or TaskCanceledException or NotSupportedException)
            {
                world.Post(() => onError(e.Message));
            }
        }
    }
}
