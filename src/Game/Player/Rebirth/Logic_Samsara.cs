using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>The rebirth: it ends a run for essence, at once or at a stage that the player has set.</summary>
public sealed partial class Logic_Samsara : MonoSingleton<Logic_Samsara>
{
    /// <summary>True from the start of a rebirth until the player has chosen the hell of the next run.</summary>
    public bool isSamsaraProcessing { get; internal set; }

    /// <summary>The player left the game between a rebirth and the choice of a hell.</summary>
    public bool HasToChoose => Record.playInfo.totalSamCount > 0 && Record.stageInfo.maxStage == 0;

    static UserDataCore Record => UserDataMan.data;

    protected override void OnEnable() => this.Hear(EVENT.REFRESH_UI, CheckReserveCost);

    /// <summary>The essence of a rebirth at that stage of the present hell.</summary>
    public static BigNum GetSamsaraObtainEssence(SAMSARA_KIND kind, int stage) =>
        GetSamsaraObtainEssence(kind, Record.stageInfo.theme, stage, Logic_UserTeam.In.userTeam.teamStat);

    public static bool IsSamPossibleStage(int ofs) => Record.stageInfo.IsSamPossibleStage(ofs);

    /// <summary>Begins a rebirth, if the march is on, the run came far enough and the player can pay.</summary>
    public void DoSamsara(SAMSARA_KIND kind, bool isReserved)
    {
        if (isSamsaraProcessing || IField.In is { isMarching: false } || !IsSamPossibleStage(0)) return;
        if (!Record.asset.CheckEnough(AssetKind.jewel, CalcJewelCost(kind, Record.stageInfo.maxStage))) return;
        isSamsaraProcessing = true;
        CancelReserve();
        PackStageClear.Flush();
        SoundMan.In.StopBgm();
        RankingMan.In.ClearRanking(RankingKind.stage, 0);
        RankingMan.In.ClearRanking(RankingKind.samsara, 0);
        if (IField.In is { } field) field.Samsara(kind, isReserved);
        else Logic_Network.In.RequestSamsara(kind, isReserved, null);
    }

    /// <summary>To be called when the rebirth is in the record: claims the gift for the first one, and counts it for quests.</summary>
    internal static void OnReborn(SAMSARA_KIND kind)
    {
        if (Gift.FirstEvent.IsClaimable(Record.gifts, MsgTemplate.FIRST_SAM))
            Client.In.ClaimGift(Gift.Kind.firstEvent, MsgTemplate.FIRST_SAM);
        CondiMan.BroadCast(ConditionKind.sam, 0, null, add, 1);
        CondiMan.BroadCast(ConditionKind.sam, 0, null, cur, Record.playInfo.totalSamCount);
        CondiMan.BroadCast(ConditionKind.sam, 1, kind.ToString(), add, 1);
        CondiMan.BroadCast(ConditionKind.sam, 2, Record.stageInfo.theme, add, 1);
        CondiMan.BroadCast(ConditionKind.teamRank, 0, null, cur, Record.stageInfo.GetTeamRank());
    }

    /// <summary>For a record that was reset.</summary>
    public void ResetGame() => (ReserveStage, IsDoubleReserved, isSamsaraProcessing) = (0, false, false);
}
