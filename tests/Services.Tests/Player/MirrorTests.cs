/*
 * Plays weeks of random visits and checks that the game's record and the backend's never drift
 * apart. One backend lives through all visits of a run, while each visit gets a new game that has
 * to load everything from it. PlayFor does the random actions and compares now and then, and
 * Mirror names the differences. The dice and the backend take the same seed, so that a failing run
 * can be repeated.
 */
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class MirrorTests
{
    /// <summary>He comes by for a while almost every day, always on another device.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_a_player_does_for_weeks_both_records_stay_equal(int seed) => PlayForWeeks(seed, isFar: false);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void They_stay_equal_too_where_answers_come_late_and_in_any_order(int seed) => PlayForWeeks(seed, isFar: true);

    static void PlayForWeeks(int seed, bool isFar)
    {
        var dice = new Random(seed);
        using var backend = EmbeddedBackend.Open(folder: null, seed);
        UserDataCore? left = null;
        var now = new DateTime(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);
        for (var visits = 0; visits < 20; visits++)
        {
            using var game = new PlayedGame(backend, now, isFar ? new FarBackend(backend.Faces, dice).Faces : null);
            // Compared before Begin, while nothing has been played yet: what the last visit had at
            // its end must be what this login loaded.
            if (left != null) AssertSame(left, PlayedGame.Record, "he quit");
            game.Begin();
            Logic_OfflineMode.In.CheckAndTakeOfflineReward();
            game.Post("For the road", MakeRich(dice));
            PlayFor(game, dice, isFar);
            // The next visit comes 0 to 29 hours later, counted from the game's clock, which may
            // have been moved during the visit.
            now = game.World.Clock.UtcNow + TimeSpan.FromHours(dice.Next(30));
            left = PlayedGame.Record;
        }
    }

    /// <summary>
    /// The names in done are those since the last comparison, so a failure lists only the actions
    /// that can have caused it.
    /// </summary>
    static void PlayFor(PlayedGame game, Random dice, bool isFar)
    {
        var (actions, done) = (new RandomActions(dice), new List<string>());
        for (var left = dice.Next(200); left > 0; left--)
        {
            game.PlayUntil(() => !UI.WebLoading.activated); // he can't touch anything
            done.Add(actions.DoAny());
            // 0 to 3 sixtieths of a second, so that actions also come close upon each other.
            game.Play(dice.Next(4) / 60f);
            if (dice.Next(40) == 0)
            {
                // All requests are answered first: a free ticket that comes between a request for tickets and its answer would find room in
                // the game's record, and none in the backend's.
                if (isFar) ServerMan.In.Flush();
                game.World.Clock.UtcNow += TimeSpan.FromMinutes(dice.Next(-300, 300));
            }
            game.Play();
            if (dice.Next(40) == 0) game.LookAway(TimeSpan.FromMinutes(dice.Next(300)));
            // About one action in five is followed by a comparison. Comparing each time would
            // flush each time, and requests would hardly ever overlap.
            if (dice.Next(5) > 0) continue;
            ServerMan.In.Flush();
            AssertSame(PlayedGame.Record, game.Saved(), string.Join(", ", done), game.TakeErrors());
            done.Clear();
        }
    }

    static void AssertSame(UserDataCore own, UserDataCore saved, string after, params string[] errors)
    {
        var wrong = Mirror.FindDifferences(own, saved, TimeSvr.NowJs).Concat(errors).ToList();
        Assert.True(wrong.Count == 0, $"After {after}:\n{string.Join("\n", wrong)}");
    }

    /// <summary>
    /// Amounts may be 0 and the same weapon may be drawn several times, so gifts of nothing and
    /// repeated entries are tried as well.
    /// </summary>
    static RewardBox MakeRich(Random dice)
    {
        var rewards = new RewardBox();
        foreach (var kind in new[] { AssetKind.jewel, AssetKind.skullCoin, AssetKind.samReserve })
            rewards.AddItem(RewardBox.Kind.asset, kind.ToString(), dice.Next(3000));
        foreach (var kind in new[] { BigsetKind.essence, BigsetKind.stone, BigsetKind.stoneCw, BigsetKind.hellCoin, BigsetKind.teamCoin })
            rewards.AddItem(RewardBox.Kind.bigset, kind.ToString(), dice.Next(1_000_000));
        for (var i = 0; i < 30; i++)
            rewards.AddItem(RewardBox.Kind.weapon, Weapon.Db.data.Keys.ElementAt(dice.Next(Weapon.Db.data.Count)), dice.Next(40));
        return rewards;
    }
}
