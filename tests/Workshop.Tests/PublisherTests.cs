/*
 * Checks what is sent to the publisher, the menu's sizes, and how the example rooms deal with
 * purchases and the secret. Requests are compared as one line of text, so a change of names,
 * values or order fails. The tests on rooms make their own Visit, send events through the plug
 * controller and read the screen and the log.
 */
using LanternMarch.ZorbePlus.Vakt;
using LanternMarch.ZorbePlus.Vakt.Example;
using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.Workshop.Tests;

public sealed class PublisherTests
{
    [Fact]
    public void A_request_says_only_what_was_set_in_its_own_words_and_order()
    {
        // An empty text counts as not set, and itemTitle is left out even when it has a value.
        Assert.Empty(new ZQParams { email = "", itemTitle = "never sent" }.ToDictionary());
        var sent = new ZQParams
        {
            option2 = "b", option1 = "a", score = -5, chosenMemberId = 0, checkFirst = false, allow = false, appFriendOnly = false, useYn = true,
            provider = ServiceProvider.zorbeplus, deviceCd = DeviceCd.ANDROID,
        };
        // Zero and false are sent, since only unset values are left out. False is written in three
        // ways, as N, False or 0, depending on the field.
        Assert.Equal(
            "device_cd:ANDROID check_first_yn:N allow:False app_friend_only:0 score:-5 provider:zorbeplus chosen_member_id:0 option1:a option2:b use_yn:True",
            Write(sent.ToDictionary()));
    }

    [Fact]
    public void A_built_request_always_names_device_and_language()
    {
        Assert.Equal("device_cd:IPHONE locale:KR", Write(new ParamBuilder("").Build()));
        // The empty third argument leaves no entry, and the second Code replaces the first.
        var builder = new ParamBuilder("007", "key", "").Code("first").Code("second").DeviceCd(DeviceCd.WEB);
        Assert.Equal("app_id:007 app_key:key device_cd:WEB locale:KR code:second", Write(builder.Build()));
    }

    static string Write(Dictionary<string, string> sent) => string.Join(' ', sent.Select(static pair => $"{pair.Key}:{pair.Value}"));

    /// <summary>
    /// The limits 600, 900 and 1200 still belong to the smaller size; one more pixel gives the
    /// next.
    /// </summary>
    [Theory]
    [InlineData(1201, 32, 550, 80)]
    [InlineData(1200, 24, 550, 60)]
    [InlineData(901, 24, 400, 60)]
    [InlineData(900, 20, 400, 50)]
    [InlineData(601, 20, 250, 50)]
    [InlineData(600, 16, 250, 40)]
    public void Menus_grow_with_the_screen(int screen, int font, int width, int height) =>
        Assert.Equal((font, width, height), ZQMenu.CalculateUIProperty(screen));

    /// <summary>
    /// The two rooms read the purchase from different names, order_id and transaction_id. A pay_id
    /// that is a number is left blank, while a message without the expected object finishes
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(nameof(ZQExampleBase), """{"value":{"order_id":"O1","pay_id":"P1"}}""", "purchaseId:O1, payId:P1")]
    [InlineData(nameof(ZQExampleBase), "odd", null)]
    [InlineData(ZQAnotherMenuScript.Scene, """{"value":{"transaction_id":"T1","pay_id":7}}""", "purchaseId:T1, payId:")]
    [InlineData(ZQAnotherMenuScript.Scene, """{"value":7}""", null)]
    [InlineData(nameof(ZQIOSExample), """{"value":{"order_id":"O1","pay_id":"P1"}}""", null)]
    public void A_purchase_of_an_earlier_run_is_finished(string room, string msg, string? finished)
    {
        using var visit = new Visit();
        visit.Enter(room);
        // An event is one text of three parts divided by bars, with the event's name in the middle
        // and its message last.
        ZQPlugController.Instance.OnEvent($"main|onRetryPurchase|{msg}");
        Assert.Equal(finished == null ? [] : [$"ZQ::FinishPurchase - {finished}"], visit.Written.Where(static line => line.Contains("FinishPurchase")));
    }

    [Fact]
    public void Nobody_reads_the_secret()
    {
        using var visit = new Visit();
        // Set before the room is entered, as entering starts the init that the next check waits to
        // see. Only after that does the absence of the secret mean something.
        ZorbePlusSettings.Instance.ZorbeAppSecret = "hush";
        visit.Enter(nameof(ZQExampleBase));
        Assert.Contains(visit.Shown(), static text => text.StartsWith("init Success!!"));
        Assert.DoesNotContain(visit.Shown().Concat(visit.Written), static text => text.Contains("hush"));
    }
}
