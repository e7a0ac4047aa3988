using System.Text.Json;
using LanternMarch.ZorbePlus.Vakt;

namespace LanternMarch.Network;

/// <summary>The publisher's account service: it makes every player a member, and stores which terms he accepted.</summary>
public sealed class QuonMan : SingletonMono<QuonMan>, ILoggable
{
    /// <summary>The provider's name for players who signed in to the backend.</summary>
    public const string PROVIDER_FIREBASE = "FIREBASE";

    const float SecondsToAnswer = 20;

    Action<InspectionRes>? onCheckInspection;

    /// <summary>"qa" or "live".</summary>
    public string targetSignature { get; set; } = "";

    /// <summary>Null before a login.</summary>
    public string? accessToken { get; set; }

    /// <summary>0 before a login.</summary>
    public long memberId { get; set; }

    static ZQPlugController Sdk => ZQPlugController.Instance;

    public string LogPrefix() => Dbg.Prefix("Quon");

    protected override void OnAwake() => Sdk.OnInspection += OnCheckInspection;

    public void Init(Constants.TargetServer targetServer, Constants.LogLevel logLevel)
    {
        this.L("ZQ::Init() target: {0}, log: {1}", targetServer, logLevel);
        targetSignature = targetServer == Constants.TargetServer.QUON_QA ? "qa" : "live";
        var settings = ZorbePlusSettings.Instance;
        Sdk.Initialize(new PropertyBuilder(settings.ZorbeAppId, settings.ZorbeAppKey, settings.ZorbeAppSecret)
            .TargetServer(targetServer).LogLevel(logLevel).ShareUdid(false).UseRetryUnfinishedPurchaseOnLogin(false)
            .AndroidMarket(settings.AndroidMarket).AndroidScreenOrientation(settings.AndroidScreenOrientation)
            .AndroidCsboardOrientation(settings.AndroidCSBoardOrientation).ToJSON());
    }

    /// <summary>Logs in with an account at another provider. No answer in time is a failure.</summary>
    public void LoginByProviderSNS(string provider, string user_serial, Action<AuthRes> onResult)
    {
        var answer = this.InTime(SecondsToAnswer, AuthRes.Failed, onResult);
        Sdk.LoginByProviderSNS(provider, user_serial, null, null, new(msg => answer(TakeMember(msg)), msg =>
        {
            this.W("LoginByProviderSNS failed: {0}", ZQUtils.Mask(msg));
            answer(AuthRes.Failed);
        }));
    }

    AuthRes TakeMember(string msg)
    {
        try
        {
            var value = JsonElement.Parse(msg).GetProperty("value");
            accessToken = value.GetProperty("access_token").GetString();
            memberId = value.GetProperty("member").GetProperty("member_id").GetInt64();
            return AuthRes.Success;
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            this.W("The member can't be read: {0}", e.Message);
            return AuthRes.Failed;
        }
    }

    /// <summary>Shows the player the terms, unless he accepted them already.</summary>
    public void CheckPublisherPolicy(Action<bool> onRes)
    {
        Sdk.CheckPublisherPolicy(GetNationCd(), new(msg => Tell("Succeeded", msg, true), msg => Tell("Failed", msg, false)));

        void Tell(string how, string msg, bool isAgreed)
        {
            this.L("CheckPublisherPolicy {0}: {1}", how, ZQUtils.Mask(msg));
            onRes(isAgreed);
        }
    }

    public bool IsAdvertiseTerm() => Sdk.IsAdvertiseTerm();
    public bool IsAdvertiseNightTerm() => Sdk.IsAdvertiseNightTerm();

    /// <summary>Whether the service is closed for repairs.</summary>
    public void CheckInspection(Action<InspectionRes> onRes)
    {
        onCheckInspection = onRes;
        Sdk.CheckInspection();
    }

    public void OpenTermsAndPolicy() => Sdk.OpenTermsAndPolicy();
    public void OpenCustomerCenter() => Sdk.OpenCustomerCenter(GetNationCd());

    public static string GetNationCd() => World.Current.Language == SystemLanguage.Korean ? "KR" : "US";

    /// <summary>The SDK's name for a kind of sign-in.</summary>
    public static string MakeProviderName(AuthKind kind) => kind switch
    {
        AuthKind.Guest => "GUEST",
        AuthKind.GameCenter => "GAMECENTER",
        AuthKind.GooglePlay => "PLAYGAME",
        AuthKind.Facebook => "FB",
        _ => "",
    };

    void OnCheckInspection(string json)
    {
        var tell = onCheckInspection;
        onCheckInspection = null;
        tell?.Invoke(JSON.FromJson<InspectionRes>(json) ?? new());
    }

    /// <summary>A missing value counts as the worse one: closed, and the game must end.</summary>
    public sealed record InspectionRes
    {
        public sealed record Value(string? kill_app, string? inspection, string? result_code);

        public Value? value { get; init; }
        public int response_code { get; init; }

        public bool IsInspection() => value?.inspection != "N";
        public bool NeedKillApp() => value?.kill_app != "N";
    }
}
