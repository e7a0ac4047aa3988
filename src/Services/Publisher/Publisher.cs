/*
 * Answers the game's SDK calls on this machine. Call picks a case by the method's name and the
 * shape of its arguments, and returns only an immediate result. The outcome of a login, a price
 * request or a purchase comes later through Answer, as one text posted to the world and handed to
 * the listener that Initialize took. Purchases go to the PublisherStore, which answers by the same
 * way and notes Member as the buyer, so a login belongs before a purchase.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using LanternMarch.UI;
using LanternMarch.ZorbePlus.Vakt;

namespace LanternMarch.Services;

/// <summary>The publisher's SDK, as far as the game relies on it. What it doesn't know, it answers as failed.</summary>
sealed class Publisher : IPublisher
{
    /// <summary>What others made, with its licences. It reads the same in every language.</summary>
    const string Credits = """
        Nanum Gothic © 2010 NHN Corporation: OFL 1.1
        MonoGame: Microsoft Public License
        SDL: zlib License · OpenAL Soft: LGPL 2
        .NET, NVorbis: MIT License
        SQLite, StbTrueTypeSharp: public domain
        """;

    readonly StandIns owner;
    readonly PublisherStore store;
    /// <summary>
    /// Does nothing until Initialize puts the listener in, so an answer that runs before that is
    /// dropped.
    /// </summary>
    Action<string> tell = static _ => { };

    /// <summary>Who plays; 0 before a login.</summary>
    internal long Member { get; private set; }

    internal Publisher(StandIns owner)
    {
        this.owner = owner;
        store = new(this, owner);
    }

    public void Initialize(Action<string> onEvent, Action<string> onEvent2) => tell = onEvent;

    public object? Call(string method, params ReadOnlySpan<object?> args)
    {
        // A span can't stand in a tuple, so the patterns below need an array.
        var given = args.ToArray();
        switch (method, given)
        {
            case ("setProperties", _): return null;
            case ("isAdvertiseTerm", _): return !owner.Has(Trouble.Terms);
            case ("checkPublisherPolicy", [string id, ..]): Answer(id, "onCheckPublisherPolicy", null, hasFailed: owner.Has(Trouble.Terms)); return null;
            case ("LoginByProviderSNS", [string id, _, string serial, ..]): Login(id, serial); return null;
            case ("getPriceLocalization", [string[] products, ..]): store.TellPrices(products); return null;
            // True says only that the request was taken: onPurchase or onPurchaseFail tells how it
            // ended.
            case ("purchase", [string product, ..]): store.Sell(product); return true;
            case ("retryUnfinishedPurchase", [string id]): store.TellUnfinished(id); return null;
            case ("finishPurchase", [string purchase, ..]): store.Finish(purchase); return null;
            case ("checkInspection", _):
                Answer("main", "onInspection", new { kill_app = "N", inspection = "N", result_code = "0" });
                return null;
            case ("openTermsAndPolicy", _): Say($"There are no terms. Be kind to the dead.\n\n{Credits}", $"약관은 없습니다. 망자에게 친절히 대해 주세요.\n\n{Credits}"); return null;
            case ("openCustomerCenter", _): SayWhereHelpLies(); return true;
        }
        // A known method with arguments of another shape lands here too. Each text that reads as a
        // GUID is taken for the id of a request and gets a failed answer, so that its caller
        // doesn't wait for ever.
        foreach (var arg in given)
            if (arg is string text && Guid.TryParse(text, out _)) Answer(text, method, null, hasFailed: true);
        return false;
    }

    /// <summary>Answers in the next frame, never inside the call.</summary>
    internal void Answer(string id, string method, object? value, bool hasFailed = false)
    {
        var param = hasFailed ? Constants.RESPONSE_LOGIC_FAIL : JsonSerializer.Serialize(new { response_code = 0, value });
        // The parts are id, method and JSON, split by bars: "main|onInspection|{...}". A failure
        // adds "Fail" to the method and sends a fixed code in place of the value.
        World.Current.Post(() => tell($"{id}|{method}{(hasFailed ? "Fail" : "")}|{param}"));
    }

    /// <summary>The same player is always the same member.</summary>
    void Login(string id, string serial)
    {
        // Takes the first eight bytes of the hash and clears the sign bit, so the number is never
        // negative.
        Member = BitConverter.ToInt64(SHA256.HashData(Encoding.UTF8.GetBytes(serial))) & long.MaxValue;
        Answer(id, "onLogin", new { access_token = $"{Guid.NewGuid():N}", member = new { member_id = Member } }, owner.Has(Trouble.Member));
    }

    static void SayWhereHelpLies() => Say(
        $"Nobody sits at this desk yet. Your saved game, and a report should the game ever fall, lie here:\n{Settings.Current.Folder}",
        $"아직 자리에 아무도 없습니다. 저장된 게임과, 혹시 게임이 멈춘 적이 있다면 그 기록은 여기 있습니다.\n{Settings.Current.Folder}");

    static void Say(string english, string korean) => World.Current.Post(() => PopupMsg.Notice(Kit.Say(english, korean)));
}
