/*
 * Finds the function for a name that the game calls, and gives them all one shape. On wraps a
 * typed Run so that it takes the request as JSON text. Functions looks the name up in All and runs
 * what it finds within a transaction. Login has a field of its own because Functions compares with
 * it: it is the one function that runs for a player without an account.
 */
using System.Collections.Frozen;
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

delegate ResData Function(FunctionCall call, string data);

/// <summary>
/// Every function by the name that the game calls. They never refuse a request of a running game: if one can't be right,
/// they do what the record allows, and log an error.
/// </summary>
static class FunctionTable
{
    /// <summary>
    /// This must stay above All. Static fields are set in the order of the text, so below it the
    /// table would hold null for Login.
    /// </summary>
    internal static readonly Function Login = On<LoginReq>(Services.Login.Run);

    /// <summary>
    /// The key is the PID's name behind a prefix, so PID.Samsara is found as OnCallSamsara.
    /// Renaming a PID changes the name that is answered.
    /// </summary>
    internal static readonly FrozenDictionary<string, Function> All = new Dictionary<PID, Function>
    {
        [PID.Login] = Login,
        [PID.ResetData] = On<ResetDataReq>(ResetData.Run),
        [PID.Samsara] = On<SamsaraReq>(Samsara.Run),
        [PID.OpenItem] = On<OpenItemReq>(OpenItem.Run),
        [PID.DunEnter] = On<DunEnterReq>(DunEnter.Run),
        [PID.DunReward] = On<DunRewardReq>(DunReward.Run),
        [PID.DunResult] = On<DunResultReq>(DunResult.Run),
        [PID.PvpEnter] = On<PvpEnterReq>(PvpEnter.Run),
        [PID.PvpResult] = On<PvpResultReq>(PvpResult.Run),
        [PID.WeaponCombo] = On<WeaponComboReq>(WeaponCombo.Run),
        [PID.HunterCombo] = On<HunterComboReq>(HunterCombo.Run),
        [PID.EssenceRefund] = On<EssenceRefundReq>(EssenceRefund.Run),
        [PID.StageClear] = On<StageClearReq>(StageClear.Run),
        [PID.SetNickname] = On<SetNicknameReq>(SetNickname.Run),
        [PID.SetEmblem] = On<SetEmblemReq>(SetEmblem.Run),
        [PID.ThemeStart] = On<ThemeStartReq>(ThemeStart.Run),
        [PID.BuyTicket] = On<BuyTicketReq>(BuyTicket.Run),
        [PID.ClaimQuests] = On<ClaimQuestsReq>(ClaimQuests.Run),
        [PID.ResetDailyQuest] = On<ResetDailyQuestReq>(ResetDailyQuest.Run),
        [PID.ClaimOff] = On<ClaimOffReq>(ClaimOff.Run),
        [PID.BuyBox] = On<BuyBoxReq>(BuyBox.Run),
        [PID.BuyStuff] = On<BuyStuffReq>(BuyStuff.Run),
        [PID.ClaimGift] = On<ClaimGiftReq>(ClaimGift.Run),
        [PID.ClaimMailRewards] = On<ClaimMailRewardsReq>(ClaimMailRewards.Run),
    }.ToFrozenDictionary(entry => $"OnCall{entry.Key}", entry => entry.Value);

    static Function On<T>(Func<FunctionCall, T, ResData> run) where T : ReqData =>
        (call, data) => run(call, PacketJson.Read<T>(data));
}
