using System.Text.Json;

namespace LanternMarch;

/// <summary>Asks the web for the time and for the player's country.</summary>
public static class TimeQuery
{
    /// <summary>A later answer is dropped: the game was in the background meanwhile, and the answer tells the time before that.</summary>
    const int SecondsToAnswer = 15;

    static readonly WorldLocal<TimeServices?> services = new();

    /// <summary>Without them every question fails, and the world's own clock counts.</summary>
    public static TimeServices? Services { get => services.Value; set => services.Value = value; }

    /// <summary>Answers in milliseconds since 1970, or with 0.</summary>
    public static void QueryUTCTime(Action<long> onFinished)
    {
        var (sent, asked) = (Time.RealNow, Time.UtcNow);
        Ask<Moment>("QueryUTCTime", "fields=timestamp&by=zone&zone=UTC", why => TimeSvr.In.W(why), moment =>
        {
            // The answer is as old as its way back took, about half of the whole.
            var way = (long)((Time.RealNow - sent) / 2);
            var isFresh = (Time.UtcNow - asked).TotalSeconds <= SecondsToAnswer;
            onFinished(isFresh && moment is { timestamp: > 0 } ? (moment.timestamp + way) * TimeTools.ONE_SEC_MIL : 0);
        });
    }

    /// <summary>Doesn't answer if it fails.</summary>
    public static void QueryIpAddr(Action<string> onRes) =>
        Services?.Get(Services.Echo, onRes, error => TimeSvr.In.W("QueryIpAddr: " + Failed(error)));

    public static void QueryCountry(string ipAddr, Action<Country?> onFinished) => Ask(
        "QueryCountry", $"fields=countryCode,cityName,zoneName,gmtOffset,timestamp&by=ip&ip={Uri.EscapeDataString(ipAddr)}",
        why => TimeSvr.In.E(why), onFinished);

    static void Ask<T>(string question, string query, Action<string> log, Action<T?> onFinished) where T : class
    {
        if (Services is not { } web)
        {
            onFinished(null);
            return;
        }
        web.Get($"{web.Zones}?key={web.Key}&format=json&{query}", Read, error => Fail(Failed(error)));

        void Read(string text)
        {
            T? answer;
            try { answer = JsonSerializer.Deserialize<T>(text); }
            catch (JsonException e)
            {
                Fail("Parsing Exception - " + e.Message);
                return;
            }
            onFinished(answer);
        }

        void Fail(string why)
        {
            log($"{question}: {why}");
            onFinished(null);
        }
    }

    static string Failed(string? error) => "failed! - " + StringTools.GetSafe(error, "Result is empty!");

    sealed record Moment
    {
        /// <summary>Seconds since 1970.</summary>
        public required long timestamp { get; init; }
    }

    public sealed record Country
    {
        public string? countryCode { get; init; }
        public string? countryName { get; init; }
        public string? cityName { get; init; }
        public string? zoneName { get; init; }

        /// <summary>Seconds ahead of UTC.</summary>
        public required long gmtOffset { get; init; }
    }
}
