/*
 * Runs the mail popup, following the data of one tab at a time. OpenTab picks the data, and each
 * push of it goes to Refresh, which draws the rows, the badges and the button. Syncing runs beside
 * this: OnOpen and word of newer mail start it, and ShowWait turns the ring on or off by what
 * MailMan says. What OnOpen adds to ServerMan, OnClose takes away again.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UIData;

namespace LanternMarch.UI;

/// <summary>The player's letters, and the notices to all players.</summary>
public sealed partial class UIMailBox : UIObject
{
    const int Letters = 0, Notices = 1;
    const float SecondsBetweenRefreshes = 60;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        ServerMan.In.AddListener(PID.ClaimMails, OnClaimMailsRes);
        ServerMan.In.onRecentMailTs += OnRecenMailTs;
        // Comes before the tab is opened, because Refresh looks at the ring to decide whether an
        // empty list may say so.
        Sync();
        // No tab has the number -1, so opening Letters is a change even if it was open last time.
        toggleBox.Open = -1;
        toggleBox.Open = Letters;
        StartRoutine(RefreshRegularly());
        CondiMan.BroadCastForGuideQuestUI("mail", activatedOnly: true);
    }

    public override void OnClose()
    {
        // Without a server instance there is nothing left to take the listeners from.
        if (ServerMan.HasInstance)
        {
            ServerMan.In.RemoveListener(PID.ClaimMails, OnClaimMailsRes);
            ServerMan.In.onRecentMailTs -= OnRecenMailTs;
        }
        base.OnClose();
    }

    void OpenTab(int tab)
    {
        // Both are dropped first, so that only the open tab's data reaches Refresh.
        Unfollow(UIData.MailBox.In);
        Unfollow(MailBoxNotice.In);
        if (tab == Letters) Follow(UIData.MailBox.In, Refresh);
        else if (tab == Notices) Follow(MailBoxNotice.In, Refresh);
        scroll.Position = 1;
    }

    void Refresh(MailData data)
    {
        items.Show(data.slots, (MailBoxItem item, MailSlot slot) => item.SetData(slot));
        receiveAll.Object.SetActive(toggleBox.Open == Letters && MailMan.In.HasClaimableLetter());
        // Both badges are set whichever tab is open, so each tab tells of the other.
        toggleBox.Tabs[Letters].Badge.Appear(MailMan.In.HasClaimableLetter());
        toggleBox.Tabs[Notices].Badge.Appear(MailMan.In.HasClaimable(Mail.Tag.notice));
        empty.Appear(data.slots.Count == 0 && !loadingCover.IsActive);
        nothing.Text = toggleBox.Open == Letters
            ? Kit.Say("No letters. The crier swears it is not his fault.", "편지가 없어요. 까치 전령은 자기 탓이 아니래요.")
            : Kit.Say("No news. That is good news.", "소식이 없어요. 무소식이 희소식이래요.");
    }

    /// <summary>Called when the backend has newer letters than this device.</summary>
    void OnRecenMailTs(long recentMailTs) => Sync();

    void Sync()
    {
        MailMan.In.SyncIfNeeded();
        ShowWait();
    }

    /// <summary>
    /// The answer is not read here; it only is a moment to ask again whether the sync still runs.
    /// </summary>
    void OnClaimMailsRes(long pn, int code, ResData? data) => ShowWait();

    void ShowWait() => loadingCover.Object.SetActive(MailMan.In.IsSyncing());

    /// <summary>The list tells how long each letter still stays, so it is refreshed while it is open.</summary>
    IEnumerator<Wait> RefreshRegularly()
    {
        while (true)
        {
            // Waits first: the first refresh comes 60 seconds after opening, and MailList answers
            // the event by pushing its data anew.
            yield return Wait.Seconds(SecondsBetweenRefreshes);
            Logic_Network.Tell(Constant.EVENT.REFRESH_SCROLLVIEW);
        }
    }
}
