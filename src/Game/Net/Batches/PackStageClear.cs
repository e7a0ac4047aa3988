using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Network;

/// <summary>
/// Reports the run: its stage, souls and hunters' levels, as they are when the request leaves. It does so without a new best stage too:
/// a player who can't get further would otherwise lose all since his last one.
/// </summary>
public sealed class PackStageClear : IPacker
{
    public const float FLUSH_INTERVAL = 180;

    UserDataCore? record;
    (int stage, int maxStage, BigNum soul) reported;

    /// <summary>A report is in the queue. No other is needed, as it is filled when it leaves.</summary>
    bool isQueued;

    public PID packetId => PID.StageClear;

    public bool HasNews => record != null && !isQueued && reported != Snapshot(record);

    /// <summary>Reports the run of this record from now on; null for none, after a logout.</summary>
    public static void Follow(UserDataCore? record) => PackMan.In.Find<PackStageClear>().Begin(record);

    public static void Push(StageClearReq req) => PackMan.In.Push<PackStageClear>(req);
    public static SentPacket? Flush() => PackMan.In.Flush<PackStageClear>(fasttrack: false);

    public bool OnPush(List<object> dataL, object data)
    {
        if (dataL is not [StageClearReq first]) return true;
        first.Merge((StageClearReq)data);
        return false;
    }

    public ReqData Pack(List<object> dataL)
    {
        PackMan.In.SetInterval<PackStageClear>(AppMan.In.CalcAggresiveLevel() switch
        {
            AppMan.AggresiveLevel.Normal => FLUSH_INTERVAL,
            AppMan.AggresiveLevel.Discrete => 360,
            _ => 1800,
        });
        isQueued = true;
        return dataL is [StageClearReq pushed] ? pushed : new StageClearReq();
    }

    public void BeforeSend(ReqData data)
    {
        var req = (StageClearReq)data;
        isQueued = false;
        if (record != null)
        {
            reported = Snapshot(record);
            (req.stage, req.soul) = (reported.stage, reported.soul);
            req.maxStage = reported.maxStage > 0 ? reported.maxStage : null;
            (req.hunters ??= []).Copy(record.hunters.MakeUpgradedHunters());
        }
        if (req.hunters is { Count: 0 }) req.hunters = null;
    }

    public void Apply(ResData res)
    {
        if (((StageClearRes)res).items is { } boxes) record?.boxes.AddVals(boxes);
    }

    void Begin(UserDataCore? record)
    {
        (this.record, isQueued) = (record, false);
        if (record != null) reported = Snapshot(record);
    }

    static (int, int, BigNum) Snapshot(UserDataCore record) => (record.stageInfo.stage, record.stageInfo.maxStage, record.stageInfo.soul);
}
