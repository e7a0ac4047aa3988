using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>
/// The player's mails. Those of earlier runs lie on this device. New ones are fetched when the mailbox opens; before that, only a red dot
/// tells of them.
/// </summary>
public sealed class MailMan : SingletonMono<MailMan>, ILoggable
{
    public enum SyncState { needSync = 0, synchronizing = 1, synchronized = 2 }

    SentPacket? sync;

    static MailCache mailCache => LocalData.mail.mailCache;

    public string LogPrefix() => Mail.MakePrefix();

    /// <summary>To be called once for each game scene.</summary>
    public void Init()
    {
        ServerMan.In.onRecentMailTs -= OnRecenMailTs;
        ServerMan.In.onRecentMailTs += OnRecenMailTs;
        OnRecenMailTs(ServerMan.In.recentMailTs);
    }

    /// <summary>The backend has a newer mail than at the last sync.</summary>
    public bool CheckNewMail() => mailCache.CheckSvrHasNew(ServerMan.In.recentMailTs);

    public SyncState syncState => CheckNewMail() ? SyncState.needSync : IsSyncing() ? SyncState.synchronizing : SyncState.synchronized;
    public bool NeedSync() => syncState == SyncState.needSync;
    public bool IsSyncing() => sync is { isResponsed: false };

    /// <summary>True if a sync begins.</summary>
    public bool SyncIfNeeded()
    {
        if (!NeedSync() || IsSyncing()) return false;
        SyncMail();
        return true;
    }

    public void SyncMail()
    {
        mailCache.MarkCheckedNew(ServerMan.In.recentMailTs);
        sync = Client.In.ClaimMails(mailCache.syncTs)?.AddWaiter(OnClaimMailsRes, isModal: false);
    }

    /// <summary>All mails that have not expired.</summary>
    public Mails GetMails() => mailCache.mails.CheckMails(removeAll: false, TimeSvr.NowJs);

    public List<string> GetNormalIds() => GetMails().MakeMailIds(mail => !mail.IsTag(Mail.Tag.notice));
    public List<string> GetNoticeIds() => GetMails().MakeMailIds(mail => mail.IsTag(Mail.Tag.notice));
    public bool HasClaimable(params IReadOnlyList<Mail.Tag> tags) => GetMails().HasClaimable(tags);
    public bool HasClaimableLetter() => HasClaimable(Mail.Tag.normal, Mail.Tag.post, Mail.Tag.emergency);

    public void ClaimReward(string id)
    {
        if (GetMails().IsClaimable(id)) Logic_Network.In.RequestClaimMailRewards([id], removeAll: false, OnRequestClaimReward);
        else this.E("없거나 이미 받은 우편 보상 받으려함 {0}", id);
    }

    /// <summary>Claims all mails but notices, which are claimed one by one.</summary>
    public void ReceiveAll()
    {
        if (HasClaimableLetter()) Logic_Network.In.RequestClaimMailRewards(null, removeAll: true, OnRequestClaimReward);
    }

    /// <summary>Has the mailbox rebuild its lists.</summary>
    public void RefreshUI()
    {
        Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
        NotiMan.In.CheckMail();
    }

    void OnRecenMailTs(long recentMailTs)
    {
        if (mailCache.CheckSvrHasNew(recentMailTs)) NotiMan.In.CheckMail();
    }

    void OnClaimMailsRes(long pn, int code, ResData? data)
    {
        mailCache.AddRecentMails(((ClaimMailsRes)data!).mails, TimeSvr.NowJs);
        LocalData.mail.SaveAll();
        RefreshUI();
    }

    void OnRequestClaimReward(long pn, int code, ResData? data)
    {
        UIItemInfo.OpenRewardPopup(UIItemInfo.ConvFromRewardBox(((ClaimMailRewardsRes)data!).rb));
        LocalData.mail.SaveAll();
        RefreshUI();
        CondiMan.BroadCast(ConditionKind.mail, 0, null, add, 1);
    }
}
