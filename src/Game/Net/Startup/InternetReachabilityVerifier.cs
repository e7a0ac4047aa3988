namespace LanternMarch.Network;

/// <summary>Checks at intervals whether the web can be reached, and isn't fooled by a login page such as hotels have.</summary>
public sealed class InternetReachabilityVerifier : Component
{
    const float SecondsBetween = 15, SecondsToAnswer = 10;

    Reach _status = Reach.PendingVerification;

    public event Action<Reach>? statusChangedDelegate;

    public Reach status
    {
        get => _status;
        private set
        {
            if (_status == value) return;
            _status = value;
            statusChangedDelegate?.Invoke(value);
        }
    }

    /// <summary>Checks at once, beside the regular checks.</summary>
    public void Verify()
    {
        status = Reach.PendingVerification;
        Ask();
    }

    protected override void Start() => StartRoutine(KeepAsking());

    IEnumerator<Wait> KeepAsking()
    {
        while (true)
        {
            Ask();
            yield return Wait.RealSeconds(SecondsBetween);
        }
    }

    void Ask() => Outside.In.Web.Verify(this.InTime(SecondsToAnswer, Reach.Error, found => status = found));
}
