/*
 * Registers the steps of the online start and implements all but the last, CheckServiceLive. Each
 * step must end by moving the sequence on, or by a dialog that repeats the step; one that does
 * neither leaves the start standing. The order carries data: FindS3Region picks the region for
 * LoadRouteInfo, whose connectSettings then tell CheckQuon which server to use and
 * CheckServiceLive whether this version is supported.
 */
using LanternMarch.UI;
using LanternMarch.ZorbePlus.Vakt;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

public sealed partial class NetInit
{
    const int DependencyChecks = 10;

    void AddSteps()
    {
        seqProc.Init("NetInit");
        seqProc.AddCort("CheckNetwork", CheckNetwork, 2);
        seqProc.AddCort("FindS3Region", FindS3Region, 1);
        seqProc.AddProc("LoadS3Config", LoadRouteInfo, 10);
        seqProc.AddCort("CheckQuon", CheckQuon, 2);
        seqProc.AddCort("CheckFirebaseDependencies", CheckFirebaseDependencies, 1);
        seqProc.AddProc("SilentLoginGooglePlay", SilentLoginGooglePlay, 1);
        seqProc.AddProc("CheckServiceLive", CheckServiceLive, 1);
    }

    IEnumerator<Wait> CheckNetwork(ISeqProc seq)
    {
        if (!Outside.In.Web.IsReachable) this.L("internetReachability: NotReachable");
        else
        {
            this.L("internetStatus: {0}", internetStatus);
            // A pending status isn't Offline and would pass as connected, so the verdict has to be
            // awaited first. Only Offline leads to the dialog: Reach.Error, as after ten seconds
            // without an answer, goes on.
            yield return Wait.For(() => !isInternetVerifying);
            if (isInternetConnected)
            {
                CheckClock(seq);
                yield break;
            }
            this.L("internetStatus: {0}", internetStatus);
        }
        MsgBoxSys.InternetDisconnected(() =>
        {
            // Verify sets the status back to pending before the step repeats. Without it, the
            // repeated step would read the old Offline and show the dialog again at once.
            internetReachabilityVerifier!.Verify();
            seq.GoAgain();
        });
    }

    void CheckClock(ISeqProc seq) => TimeSvr.In.SyncTime(useLocalTimeOnFailed: true, now =>
    {
        if (!TimeSvr.CheckDiffTime(now))
        {
            PopupMsg.Notice(ToLang(23630), ToLangSys(1130), () => seq.GoAgain());
            return;
        }
        // Runs beside the start, as GoNext below doesn't wait for it. Later steps may therefore
        // find country still null, and an empty address leaves it unset.
        TimeQuery.QueryIpAddr(address =>
        {
            if (address != "") TimeQuery.QueryCountry(address, found => country = found);
        });
        seq.GoNext();
    });

    IEnumerator<Wait> FindS3Region(ISeqProc seq)
    {
        yield return Wait.NextFrame;
        // The fixed zone name and the default both lead to Seoul. The region must be set before
        // the next step, as None has no host or bucket.
        selectedS3Region = S3Route.SelectS3RegionByZone("Asia", S3Route.Region.Seoul);
        seq.GoNext();
    }

    void LoadRouteInfo(ISeqProc seq) => S3Route.DownloadS3Data(selectedS3Region, route =>
    {
        configLoadedTime = Time.LocalNow;
        if (route == null)
        {
            // The loading display is taken away while the notice is open and comes back with the
            // retry.
            WebLoading.Show(false);
            PopupMsg.Notice($"{ToLangSys(501110)}\n{ToLangSys(503110)}", ToLangSys(1130), () =>
            {
                WebLoading.Show(true);
                seq.GoAgain();
            });
            return;
        }
        // The case must match here: "KOREA" is found, while "korea" gives None.
        var market = PrimTools.ToEnum(AppSettings.In.defaultMarket, ConnectSettings.Market.None, ignoreCase: false);
        connectSettings = new FirebaseConnectSettings();
        // A version without an entry still passes this step, with Stage.None and null data;
        // CheckServiceLive turns it away at the end.
        connectSettings.Init(AppSettings.In.version, route, market);
        // Real ads need both the live stage and an explicit true; a missing value means test ads.
        // CheckQuon passes the result on to the shop.
        _isLiveAds = connectSettings.isTargetForLive && connectSettings.stageData?.ad == true;
        seq.GoNext();
    }, this);

    IEnumerator<Wait> CheckQuon(ISeqProc seq)
    {
        // Whatever isn't live, Stage.None included, gets the QA server and the detailed log.
        var isLive = connectSettings?.isTargetForLive == true;
        QuonMan.In.Init(
            isLive ? Constants.TargetServer.QUON_LIVE : Constants.TargetServer.QUON_QA,
            isLive ? Constants.LogLevel.ERROR : Constants.LogLevel.DEBUG);
        yield return Wait.NextFrame;
        if (!QuonMan.In.IsAdvertiseTerm())
        {
            // Null means no answer yet, so the wait below ends on a refusal as well as on consent.
            // A refusal quits the game without advancing the sequence.
            bool? isAgreed = null;
            QuonMan.In.CheckPublisherPolicy(res => isAgreed = res);
            yield return Wait.For(() => isAgreed != null);
            if (isAgreed == false)
            {
                World.Current.Quit();
                yield break;
            }
        }
        QuonIAP.In.Init(isLiveAds);
        QuonIAP.In.RegisterProducts();
        seq.GoNext();
    }

    /// <summary>Tries for some seconds, as what the backend's SDK needs of the device may not be there at once.</summary>
    IEnumerator<Wait> CheckFirebaseDependencies(ISeqProc seq)
    {
        // An answer to an earlier question counts too.
        var isAvailable = false;
        for (var left = DependencyChecks; left > 0; left--)
        {
            Backend.In.CheckDependencies().WaitForResult(
                status =>
                {
                    if (status == Backend.Available) isAvailable = true;
                    else this.E("Could not resolve all Firebase dependencies: {0}", status);
                },
                failed => this.E("failed! - code: {0}, msg: {1}", failed.errCode, failed.errMsg));
            // Gives each question up to a second, but leaves the wait at the next frame once the
            // answer is good. If the first answer takes 2.5 seconds, the third round notices it. A
            // bad answer doesn't shorten the wait, so ten rounds take about ten seconds before the
            // notice appears.
            for (var due = Time.RealNow + 1; !isAvailable && Time.RealNow < due;) yield return Wait.NextFrame;
            if (!isAvailable) continue;
            seq.GoNext();
            yield break;
        }
        PopupMsg.Notice(ToLangSys(502150), ToLangSys(1130), () => seq.GoAgain());
    }

    /// <summary>Doesn't wait for the result: <see cref="GM.Intro"/> does.</summary>
    void SilentLoginGooglePlay(ISeqProc seq)
    {
        // Null counts like Google Play, so the silent login is tried then too; any other recent
        // kind skips it.
        if (NetAuth.LoadRecentAuthKind() is null or AuthKind.GooglePlay) GameServiceMan.In.LoginSilent();
        seq.GoNext();
    }
}
