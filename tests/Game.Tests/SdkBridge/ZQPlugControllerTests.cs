/*
 * Tests the bridge between the game and the publisher's SDK, with the test class itself as the
 * publisher. Calls of ZQPlugController arrive in Call and are noted in calls; answers are sent
 * back by hand through the two callbacks that Initialize received. A whole message reads
 * id|event|text, and one sent in parts reads id|event|part|count|text. What the listeners get is
 * gathered in heard.
 */
using LanternMarch.ZorbePlus.Vakt;

namespace LanternMarch.Game.Tests.SdkBridge;

public sealed class ZQPlugControllerTests : TestWorld, IPublisher
{
    readonly List<string> calls = [], heard = [];
    /// <summary>
    /// Null until the controller has called Initialize. The first takes whole messages, the second
    /// takes parts.
    /// </summary>
    Action<string> onEvent = null!, onEvent2 = null!;

    public ZQPlugControllerTests() => Outside.Connect(new(this, null!, null!, null!, null!, null!, null!, null!));

    static ZQPlugController Sdk => ZQPlugController.Instance;
    ZQEventHandler Pair => new(msg => heard.Add("yes " + msg), msg => heard.Add("no " + msg));

    void IPublisher.Initialize(Action<string> onEvent, Action<string> onEvent2) => (this.onEvent, this.onEvent2) = (onEvent, onEvent2);

    object? IPublisher.Call(string method, params ReadOnlySpan<object?> args)
    {
        calls.Add(string.Join(' ', [method, .. args.ToArray()]));
        // Every call succeeds except one whose last argument ends in CAMERA, which makes that
        // permission the missing one.
        return !calls[^1].EndsWith("CAMERA");
    }

    [Fact]
    public void An_answer_reaches_the_one_who_asked_and_only_once()
    {
        Sdk.CheckPublisherPolicy("KR", Pair);
        // The controller passes an id of its own as the first argument, and the answer has to
        // carry it back.
        var id = calls.Single().Split(' ')[1];
        // The ending Fail selects the second handler. The text may itself contain separators and
        // arrives whole.
        onEvent($"{id}|onCheckPublisherPolicyFail|a|b");
        onEvent($"{id}|onCheckPublisherPolicy|late");
        // An answer to no certain call goes to the latest listener of its kind.
        onEvent("main|onCheckPublisherPolicy|c");
        Assert.Equal(["no a|b", "yes c"], heard);
    }

    [Fact]
    public void A_purchase_that_nobody_made_now_was_retried()
    {
        Sdk.OnRetryPurchase += msg => heard.Add("retried " + msg);
        // No purchase is waiting yet, so the answer goes to OnRetryPurchase. Once Purchase was
        // called, the same message goes to its caller.
        onEvent("main|onPurchase|p");
        Sdk.Purchase("jewels", Pair);
        onEvent("main|onPurchase|q");
        Assert.Equal(["retried p", "yes q"], heard);
    }

    [Fact]
    public void A_long_message_is_put_together_from_its_parts()
    {
        Sdk.OnViewClose += heard.Add;
        onEvent2("main|onViewClose|2|2|B");
        // A part that comes twice is an error and does not count towards the total, or the message
        // would be complete without its first part.
        onEvent2("main|onViewClose|2|2|B");
        Assert.Single(TakeErrors());
        Assert.Empty(heard);
        onEvent2("main|onViewClose|1|2|A");
        // The parts are joined by their numbers, not in the order they came.
        Assert.Equal(["AB"], heard);

        onEvent("nothing");
        onEvent2("main|onViewClose|x|2|A");
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void The_log_shows_no_secrets()
    {
        Sdk.Initialize(new PropertyBuilder(7, "the key", "the \"secret\"").ShareUdid(false).ExternalNickname("").ToJSON());
        // The value has no closing quote because the message is cut into parts, and it must be
        // hidden even so. The next line does the same with a number without quotes.
        onEvent2("""x|onLogin|1|2|{"access_token":"half of the sec""");
        onEvent("""nothing {"access_token": 12345 }""");
        TakeErrors();
        foreach (var secret in (string[])["the key", "secret\\\"", "half", "12345"]) Assert.DoesNotContain(secret, Log);
        // The publisher still gets the true values; only the log hides them. An empty nickname is
        // left out of the JSON, while false and 0 are written. TrimStart applies to the second
        // literal alone and removes its leading space.
        Assert.Equal(
            """setProperties {"app_id":7,"app_key":"the key","app_secret":"the \"secret\"","share_udid":false,"target_server":0,"log_level":0,"""
            + """ "external_platform_code":0,"android_target_market":0,"android_screen_orientation":0,"android_csboard_orientation":0}""".TrimStart(),
            calls[0]);
    }

    [Fact]
    public void A_picture_is_scaled_within_the_limit()
    {
        var source = new LivePage(-1, 2, 1);
        source.Pixels[4] = 200; // the right one's red
        var scaled = Assert.IsType<LivePage>(ZQPlugController.ScaleTexture(source, 4, 1000));
        Assert.Equal((4, ZQPlugController.TEXTURE_LIMIT), (scaled.Width, scaled.Height));
        // The last 16 bytes are the bottom row. Column i is read at i * 2 / 4 of the source, so
        // column 1 falls halfway between 0 and 200, and column 3 stays at the right edge.
        Assert.Equal<byte>([0, 100, 200, 200], scaled.Pixels[^16..].Chunk(4).Select(pixel => pixel[0]));
    }

    [Fact]
    public void It_tells_which_permissions_are_missing() => Assert.Equal(
        [Constants.Android.Permission.CAMERA],
        Sdk.HasPermissions([Constants.Android.Permission.GET_ACCOUNTS, Constants.Android.Permission.CAMERA]));
}
