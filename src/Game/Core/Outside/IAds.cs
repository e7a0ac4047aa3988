namespace LanternMarch;

/// <summary>A network of ads that reward who watches them.</summary>
public interface IRewardedAds
{
    /// <summary>Answers with the network's sources of ads and their states, or with null if it can't start.</summary>
    void Start(IReadOnlyList<string> testDevices, Action<IReadOnlyList<AdSource>?> onStarted);

    /// <summary>Begins to load one ad, to be shown once.</summary>
    IRewardedAd Load(string unit, IAdEvents events);
}

/// <summary>A source of ads within the network, and its state.</summary>
public sealed record AdSource(string Name, string Status, string Description);

public interface IRewardedAd
{
    bool IsLoaded { get; }
    void Show();
}

/// <summary>Called for what happens to one ad.</summary>
public interface IAdEvents
{
    void FailedToLoad(string msg);
    void FailedToShow(string msg);

    /// <summary>The player has earned his reward.</summary>
    void Earned();
    void Closed();
}

/// <summary>A second network, which has one ad for all occasions.</summary>
public interface ISpareAds
{
    enum Result { Failed = 0, Skipped = 1, Finished = 2 }

    bool IsReady { get; }
    void Start(string gameId, bool isTest);
    void Show(Action<Result> onFinished, Action<string> onError);
}
