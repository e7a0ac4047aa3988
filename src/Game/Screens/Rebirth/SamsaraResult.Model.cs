using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>What a run came to, told after the rebirth that ended it.</summary>
public sealed class SamsaraResult : UIDataBase<SamsaraResult, SamsaraResult.Data>
{
    public sealed class Data : IUIData
    {
        public int curMaxStage, themeMaxStage;
        public TimeSpan elapsedTime;

        /// <summary>How far and how fast the hunters march while the player is away, and what a rebirth there would bring.</summary>
        public int offlineMaxStage;
        public double offlineStagePerMin;
        public BigNum offlineLimitEssence;

        public bool isRankedUp;
        public int curRank;

        /// <summary>The names of what the new rank opens.</summary>
        public List<string> unlockContents = [];

        public BigNum obtainEssence;

        /// <summary>The run that the rebirth has ended.</summary>
        public SamBackUpData backUpData = new(SAMSARA_KIND.x1, 0, 1, 0, 0);
    }

    public void SetBackupData(SamBackUpData data) => Db.backUpData = data;

    public override void SetData(object? param)
    {
        if (Logic_GameNormalPlay.In.endedRun is { } ended) SetBackupData(ended);
        var (record, run) = (UserDataMan.data, Db.backUpData);
        (Db.curRank, Db.themeMaxStage) = (record.stageInfo.GetTeamRank(), record.stageInfo.GetMaxStage());
        Db.offlineMaxStage = Logic_OfflineMode.GetOfflineLimitStage(Db.themeMaxStage, 0);
        Db.offlineStagePerMin = Logic_OfflineMode.GetOfflineStagePerMin(Logic_UserTeam.In.userTeam.teamStat);
        Db.offlineLimitEssence = Logic_Samsara.GetSamsaraObtainEssence(SAMSARA_KIND.x1, Db.offlineMaxStage);
        Db.obtainEssence = run.essence;
        (Db.isRankedUp, Db.curMaxStage) = (run.teamRankBefore < Db.curRank, run.curMaxStage);
        Db.elapsedTime = TimeSvr.Now - ConvertJsTime.ToDateTime(run.beforeSamTime);
        Db.unlockContents = Unlock.GetUnlockTeamRank(run.teamRankBefore, Db.curRank);
    }
}
