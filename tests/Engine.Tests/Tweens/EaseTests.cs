/*
 * Checks each easing curve at its start, middle and end, and the flashes for their count and
 * damping. Curves feeds Runs_from_start_to_end with a name for the messages, the function and its
 * value at 0.5.
 */
namespace LanternMarch.Engine.Tests;

public class EaseTests
{
    public static TheoryData<string, Func<float, float>, float> Curves => new()
    {
        { "Linear", Ease.Linear, 0.5f },
        { "InSine", Ease.InSine, 0.2929f },
        { "InOutQuad", Ease.InOutQuad, 0.5f },
        { "OutQuad", Ease.OutQuad, 0.75f },
        { "InCubic", Ease.InCubic, 0.125f },
        { "InOutCubic", Ease.InOutCubic, 0.5f },
        { "OutQuart", Ease.OutQuart, 0.9375f },
        { "InQuint", Ease.InQuint, 0.03125f },
        { "OutQuint", Ease.OutQuint, 0.96875f },
        { "InExpo", Ease.InExpo, 0.03125f },
        { "InCirc", Ease.InCirc, 0.13397f },
        { "OutCirc", Ease.OutCirc, 0.86603f },
        { "InBack", Ease.InBack, -0.0877f },
        { "OutBack", Ease.OutBack, 1.0877f },
        { "OutBackBy 4.4", Ease.OutBackBy(4.4f), 1.425f },
        { "OutElastic", Ease.OutElastic, 1.0156f },
        { "OutBounce", Ease.OutBounce, 0.765625f },
        { "Flash", Ease.Flash(5), 0.5f },
    };

    [Theory, MemberData(nameof(Curves))]
    public void Runs_from_start_to_end(string name, Func<float, float> ease, float halfway)
    {
        // The start may be off by float noise, but the end must be exactly 1. InExpo needs care
        // here: plain 2^(10(t-1)) gives about 0.001 at 0.
        Assert.True(Math.Abs(ease(0)) < 1e-6f, $"{name} starts at {ease(0)}");
        Assert.True(Math.Abs(ease(0.5f) - halfway) < 1e-3f, $"{name} is at {ease(0.5f)} halfway, not at {halfway}");
        Assert.True(ease(1) == 1, $"{name} ends at {ease(1):R}");
    }

    [Fact]
    public void Flashes_end_where_their_count_says_and_die_away()
    {
        // An even count ends back at 0, an odd one at 1, as Flash(5) does above.
        Assert.Equal(0, Ease.Flash(4)(1), 4);
        var dying = Ease.Flash(4, period: 1);
        // Four runs of a quarter each peak at 0.25 and 0.75; damping makes the second peak lower.
        Assert.True(dying(0.25f) > dying(0.75f) && dying(0.75f) > 0);
    }
}
