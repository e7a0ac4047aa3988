using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>A letter as lists show it. The time is that of the player's own clock.</summary>
public sealed record MailSlot(
    string mailUID, IReadOnlyList<UIItemInfo> things, string title, string contents, string sender, DateTime sendTime, TimeSpan leftTime, bool canClaim,
    bool isReceived, Action<string> onReceive);

public abstract class MailData : IUIData
{
    public List<MailSlot> slots { get; } = [];
}

/// <summary>Some of the player's letters: first what can be taken, then the newest.</summary>
public abstract class MailList<T, U>(Predicate<Mail> isListed) : UIDataBase<T, U> where T : MailList<T, U>, new() where U : MailData, new()
{
    protected override void OnOpenUI() => Hear(EVENT.REFRESH_SCROLLVIEW, PushSoon);

    public override void SetData(object? param)
    {
        Db.slots.Clear();
        Db.slots.AddRange(MailMan.In.GetMails().MakeMails(isListed).Select(mail => MakeSlot(mail.Key, mail.Value))
            .OrderByDescending(slot => slot.canClaim).ThenByDescending(slot => slot.sendTime));
    }

    static MailSlot MakeSlot(string id, Mail mail)
    {
        var body = mail.GetBody();
        return new(
            id, FindThings(mail), body?.GetTitle() ?? "", body?.GetContents() ?? "", body?.GetSender() ?? "",
            ConvertJsTime.ToLocalTime(mail.sent), mail.GetLeftTime(TimeSvr.NowJs), mail.CanClaim(), mail.IsClaimed(),
            MailMan.In.ClaimReward);
    }

    /// <summary>The things attached to a letter.</summary>
    static List<UIItemInfo> FindThings(Mail mail) => mail.GetVal(nameof(Mail.AttachKind.ib), "") is not "" and var box
        ? UIItemInfo.ConvFromPreviewBox(new PreviewBox().CollectContentInfos(box, 1))
        : UIItemInfo.ConvFromRewardBox(mail.GetVal(nameof(Mail.AttachKind.rb), new RewardBox()));
}

/// <summary>Letters to this player alone.</summary>
public sealed class MailBox() : MailList<MailBox, MailBox.Data>(static mail => !mail.IsTag(Mail.Tag.notice))
{
    public sealed class Data : MailData
    {
        public Action receiveAll { get; } = MailMan.In.ReceiveAll;
    }
}

/// <summary>Notices to all players.</summary>
public sealed class MailBoxNotice() : MailList<MailBoxNotice, MailBoxNotice.Data>(static mail => mail.IsTag(Mail.Tag.notice))
{
    public sealed class Data : MailData;
}
