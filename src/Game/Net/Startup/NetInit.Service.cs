/*
 * Decides from the loaded stage data whether the player may go on to sign in. CheckServiceLive
 * either lets the sequence advance or, once a dialog is closed, hands over to LookAgain, which
 * loads the configuration anew or just repeats the check. The remaining steps prepare the asset
 * bundles and ask the publisher about an inspection.
 */
using LanternMarch.UI;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

// Checks whether the service is open, and supports this version of the game.
public sealed partial class NetInit
{
    const int SecondsPerConfig = 60;

    /// <summary>
    /// LoadRouteInfo sets it at each answer, even a failed one. While it is null, CanRefreshConfig
    /// says no.
    /// </summary>
    DateTime? configLoadedTime;

    void CheckServiceLive(ISeqProc seq)
    {
        // Catches missing settings, an unknown stage name and a version without an entry. The code
        // below relies on this when it reads stageData without a null check.
        if (connectSettings?.CheckTargetExist() != true)
        {
            this.L("Find Target Service failed!");
            MsgBoxSys.GameIsUpdated(() =>
            {
                Native.In.OpenStoreLink();
                LookAgain(seq);
            });
            return;
        }
        // Only an explicit false closes the service; a missing value counts as open. A notice is
        // shown either way and takes the place of the stock text, and GoOn then advances or looks
        // again.
        var (isLive, notice) = (connectSettings.stageData!.live != false, connectSettings.stageData.notice);
        if (IsOk(notice)) ShowNotice(notice, GoOn);
        else if (isLive) seq.GoNext();
        else ShowNotice(ToLangSys(12120), GoOn);

        void GoOn()
        {
            if (isLive) seq.GoNext();
            else LookAgain(seq);
        }
    }

    /// <summary>Checks again, with a new configuration if the present one is older than a minute.</summary>
    void LookAgain(ISeqProc seq)
    {
        // The name must match the one given in AddSteps. After 61 seconds the file is loaded
        // again; after 60 or fewer the same data is checked once more.
        if (CanRefreshConfig()) seq.Go("LoadS3Config");
        else seq.GoAgain();
    }

    bool CanRefreshConfig() => configLoadedTime is { } loaded && (Time.LocalNow - loaded).TotalSeconds > SecondsPerConfig;

    static void ShowNotice(string notice, Action onClosed) => Native.In.AlertConfirm(ToLangSys(12110), notice, onClosed);

    // Steps that the start doesn't run at present.

    public void InitAssetBundle(ISeqProc seq)
    {
        var (old, now) = (LoadAssetBundleVer(), connectSettings?.stageData?.asset ?? "");
        // Before the first save the old version is null, which differs even from an empty one, so
        // that is stored too.
        if (old != now)
        {
            this.L("AssetBundle version changed - {0} to {1}", old, now);
            SaveAssetBundleVer(now);
        }
        ResourceLoader.InitAssetBundle(S3Route.MakeAssetBundleUrl(selectedS3Region, now));
        seq.GoNext();
    }

    public void InitManagers(ISeqProc seq) => seq.GoNext();

    public void CheckQuonInspection(ISeqProc seq) => QuonMan.In.CheckInspection(res =>
    {
        if (!res.IsInspection())
        {
            seq.GoNext();
            return;
        }
        this.L("Under Inspection...");
        Native.In.Alert(ToLangSys(2000), ToLangSys(12120), ToLangSys(1140), () =>
        {
            // Unless the answer demands an end, closing the alert lets the player go on despite
            // the inspection.
            if (res.NeedKillApp()) World.Current.Quit();
            else seq.GoNext();
        });
    });
}
