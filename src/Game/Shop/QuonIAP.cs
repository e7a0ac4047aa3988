namespace LanternMarch;

/// <summary>The store for what is paid in cash. None is connected yet, so it has nothing to sell.</summary>
public sealed class QuonIAP : SingletonMono<QuonIAP>
{
    /// <summary>It knows its prices.</summary>
    public bool readyToBuy => true;

    /// <summary>A purchase is under way.</summary>
    public bool isPurchasing => false;

    public bool HasProduct(string productId) => false;
    public void Purchase(string productId) => this.Object.logW("There is no store to buy {0} from.", productId);

    /// <summary>Completes what an earlier run left unfinished.</summary>
    public void RetryUnfinishedPurchase() { }
}
