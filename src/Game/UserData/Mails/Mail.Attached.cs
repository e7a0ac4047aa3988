using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// A mail's attachment. It stands under its kind's name; should there be several, the first kind counts.
public sealed partial class Mail
{
    /// <summary>An item box by its id (ib), or a <see cref="RewardBox"/> (rb).</summary>
    public enum AttachKind { NONE = 0, ib = 1, rb = 2 }

    public bool HasAttach() => FindKind<AttachKind>() != AttachKind.NONE;

    /// <summary>Doesn't look at the expiry: callers leave expired mails out themselves.</summary>
    public bool CanClaim() => HasAttach() && !IsClaimed();

    /// <summary>Takes the attachment into the bag; weapons in a box come for these hunters.</summary>
    public void ClaimAttached(RewardBox rb, long nowJs, IReadOnlyList<string> hunters)
    {
        switch (FindKind<AttachKind>())
        {
            case AttachKind.ib: rb.Unpack(GetVal(nameof(AttachKind.ib), ""), 1, hunters); break;
            case AttachKind.rb: rb.Add(GetVal(nameof(AttachKind.rb), new RewardBox())); break;
        }
        SetClaimed(nowJs);
    }

    /// <summary>Names the sections of the record that the attachment can change.</summary>
    public void MakeHints(ISet<string> hints)
    {
        if (FindKind<AttachKind>() == AttachKind.rb) GetVal(nameof(AttachKind.rb), new RewardBox()).MakeHints(hints);
        else if (GetVal(nameof(AttachKind.ib), "") is var box && ItemBox.Db.data.ContainsKey(box)) ItemBox.GetRefUserDatas(hints, box, fromBoxes: false);
    }

    public Mail AttachBox(string itemBoxId) => SetAttach(AttachKind.ib, itemBoxId);
    public Mail AttachRewardBox(RewardBox rb) => SetAttach(AttachKind.rb, rb);
    public Mail AttachManual(RewardBox.Kind kind, string id, int count) => AttachRewardBox(new RewardBox().AddItem(kind, id, count));

    /// <summary>Attaches the reward for a place in a league.</summary>
    public Mail AttachForPvp(string league, int rank)
    {
        var rb = new RewardBox();
        PvpReward.MakeUnpackedBox(rb, league, rank);
        return AttachRewardBox(rb);
    }

    Mail SetAttach(AttachKind kind, object attachment)
    {
        Set(kind.ToString(), attachment);
        return this;
    }
}
