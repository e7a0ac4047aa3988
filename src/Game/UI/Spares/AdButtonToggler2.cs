namespace LanternMarch.UI;

/// <summary>A button that shows an ad. It goes off when there is none, and stays off until it is set on again.</summary>
public sealed class AdButtonToggler2 : ButtonToggler2
{
    const int CHECKING_INTERVAL = 1;

    readonly SafeCoroutine checker;

    public AdButtonToggler2() => checker = new(this);

    public Ads.Kind kind { get; private set; }

    public void SetKind(Ads.Kind kind)
    {
        this.kind = kind;
        RunChecker(true);
    }

    public bool IsAdReady() => AdsMan.In.IsReady(kind);

    public override void SetValue(bool isOn) => base.SetValue(isOn && IsAdReady());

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
            if (!IsAdReady()) SetValue(false);
            yield return Wait.Seconds(CHECKING_INTERVAL);
        }
    }
}
