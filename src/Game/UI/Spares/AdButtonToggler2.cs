namespace LanternMarch.UI;

/// <summary>A button that shows an ad: it is on only while there is one.</summary>
public sealed class AdButtonToggler2 : ButtonToggler2
{
    const int CHECKING_INTERVAL = 1;

    readonly SafeCoroutine checker;
    bool isWanted = true;

    public AdButtonToggler2() => checker = new(this);

    public Ads.Kind kind { get; private set; }

    public void SetKind(Ads.Kind kind)
    {
        this.kind = kind;
        RunChecker(true);
    }

    public bool IsAdReady() => AdsMan.In.IsReady(kind);

    /// <summary>A button that shall be on waits for the next ad, and then comes on by itself.</summary>
    public override void SetValue(bool isOn)
    {
        isWanted = isOn;
        base.SetValue(isOn && IsAdReady());
    }

    public void RunChecker(bool isOn)
    {
        if (isOn) checker.Start(Check());
        else checker.Stop();
    }

    protected override void OnEnable() => RunChecker(true);
    protected override void OnDisable() => RunChecker(false);

    IEnumerator<Wait> Check()
    {
        while (true)
        {
            SetValue(isWanted);
            yield return Wait.Seconds(CHECKING_INTERVAL);
        }
    }
}
