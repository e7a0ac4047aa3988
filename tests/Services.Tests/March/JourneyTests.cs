using LanternMarch.Playthrough;

namespace LanternMarch.Services.Tests;

public class JourneyTests
{
    /// <summary>Whoever presses what lights up comes as far in his first minutes as the balance sheet promises.</summary>
    [Fact]
    public void A_new_player_has_thirty_stages_behind_him_after_ten_minutes()
    {
        using var game = new LongGame(seed: 1);
        var journey = Journey.Play(game, hours: 0.2, away: 0, new PlayStyle(), TextWriter.Null, withNotes: false);
        Assert.InRange(journey.minutes_to_stage_30 ?? 99, 7, 12);
        Assert.Equal(0, journey.errors);
    }
}
