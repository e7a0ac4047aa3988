namespace LanternMarch.Network;

/// <summary>Which backend this version of the game talks to.</summary>
public abstract class ConnectSettings
{
    public enum Market { None = 0, KOREA = 1000 }

    public enum Stage { None = 0, dev = 1, alpha = 2, live = 3 }

    public Market market { get; protected set; }
    public Stage stage { get; protected set; }

    /// <summary>What the service's configuration says about this version; null if it isn't supported any more.</summary>
    public S3Data? stageData { get; private set; }

    public bool isTargetForDev => stage == Stage.dev;
    public bool isTargetForAlpha => stage == Stage.alpha;
    public bool isTargetForLive => stage == Stage.live;

    public virtual void Init(string clientVersion, S3Route s3Config, Market clientMarket)
    {
        (var stageName, stageData) = s3Config.FindData(clientVersion);
        (market, stage) = (clientMarket, ConvStage(stageName));
        SetInfo(market, stage);
    }

    public abstract void SetInfo(Market market, Stage stage);

    public virtual string GetTargetInfo() => $"Stage: {stage}";

    public bool CheckTargetExist() => stage != Stage.None && stageData != null;
    public bool IsReadyToConnect() => market != Market.None && CheckTargetExist();

    public static List<Market> MakeMarketList(bool includeDev) => [Market.KOREA];
    public static string MakeMarketCode(Market market) => market.ToString()[..2];
    public string GetMarketCode() => MakeMarketCode(market);

    /// <summary>By name, in letters of either case; None for an unknown one.</summary>
    public static Stage ConvStage(string? name) => PrimTools.ToEnum(name, Stage.None, ignoreCase: true);
}
