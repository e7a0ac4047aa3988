/*
 * Shows messages, waiting signs and an ad over the same field. Each page hands OverField an action
 * that opens its overlay.
 */
using LanternMarch.Services;
using LanternMarch.UI;

namespace LanternMarch.Gallery;

/// <summary>What lies above all screens.</summary>
static class OverlayPages
{
    [Page("overlay_question")]
    internal static void Question() => OverField(() => PopupMsg.DialogYesNo(Kit.Say(1006200), Kit.Say(1006210), null));

    [Page("overlay_notice")]
    internal static void Notice() => OverField(() => MsgBoxSys.InternetDisconnected(null));

    /// <summary>
    /// The text is set on what Show returns, so the overlay opens first.
    /// </summary>
    [Page("overlay_wait")]
    internal static void Wait() => OverField(() => WebLoading.Show().StatusText(Kit.Say("Asking at the gate", "문지기에게 묻는 중")));

    [Page("overlay_disconnected")]
    internal static void Offline() => OverField(() => Disconnected.Show().SetMsg(StringTools.ToLangSys(502110)));

    [Page("overlay_toast")]
    internal static void Toast() => OverField(() => ShortMsg.In.Open().Set(StringTools.ToLangSys(501210), Kit.Say(25000), 60, false).PlayAni());

    /// <summary>
    /// Both callbacks do nothing, so the page doesn't react to how the ad ends.
    /// </summary>
    [Page("overlay_ad")]
    internal static void Ad() => OverField(() => new StandIns().Faces.SpareAds.Show(static _ => { }, static _ => { }));

    /// <summary>
    /// Builds the place first and only then runs the action; this is why the overlays come as
    /// lambdas and not as finished objects.
    /// </summary>
    static void OverField(Action show)
    {
        PlacePage.Build(Place.Get("dosan"), Place.Get("dosan").Variants[0]);
        show();
    }
}
