using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Mail
{
    /// <summary>Takes the attachment into the bag; weapons in a box come for the player's fighters.</summary>
    public void ClaimAttached(RewardBox rb, long nowJs, Hunters hunters)
    {
        if (GetVal(nameof(AttachKind.ib), "") is not "" and var box) rb.Unpack(box, 1, hunters);
        else if (GetVal<RewardBox?>(nameof(AttachKind.rb), null) is { } bag) rb.Add(bag);
        SetClaimed(nowJs);
    }
}
