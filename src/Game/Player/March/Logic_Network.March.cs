/*
 * Starts another theme and reports used boosts through Client. A theme starts in two parts: the
 * checks and the team come before the request, the field only in the waiter.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    /// <summary>Changes to another hell. The march begins there with the reply.</summary>
    public void RequestThemeStart(string themeID)
    {
        // Only a check: the ticket is used in Client.OnThemeStart.
        if (Themes.IsEliteTheme(themeID) && Record.tickets[TicketKind.elite].CalcTotalCount(TimeSvr.NowJs) < 1)
        {
            Cooler.TryAction(2, nameof(RequestThemeStart), () => UIID.Pop_NoticeAlert.Open(StringTools.ToLang(22110)));
            return;
        }
        // A theme without a preset gets its team before the start is sent.
        if (Record.hPresets.GetPreset(themeID) == null) RequestTeamSetting(themeID, Hunters.CollectInitHunters(combatOnly: false));
        Client.In.ThemeStart(themeID)?.AddWaiter((_, _, _) =>
        {
            Tell(EVENT.REFRESH_UI);
            Logic_Samsara.In.isSamsaraProcessing = false;
            IField.In?.Begin(GAME_MODE.Normal);
        }, isModal: true);
    }

    /// <summary>
    /// The report is sent either way; sync only makes the wait modal.
    /// </summary>
    public void RequestConsumeTAsset(DicLong consumes, bool sync) => Client.In.ConsumeTAsset(consumes)?.AddWaiter(null, isModal: sync);
}
