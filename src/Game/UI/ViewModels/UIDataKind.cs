/*
 * Names the view models, and the names themselves are the link: UIDataMan turns a class name into
 * a kind, case-sensitively, and keys its entries by that text. The push event is built from it
 * too, so Shop needs a class Shop and is pushed on UIEventShop. Rename a kind and its class
 * together.
 */
namespace LanternMarch;

/// <summary>What a screen can show. Each kind is served by the view model of its name.</summary>
public enum UIDataKind
{
    WeaponPreset, EssenceRefund, PowerSaving, EliteDungeonTicketBuy, SamsaraResult, OfflineMode, Event, AttendanceReward,
    AlivePackage, PaybackReward, PaybackRewardPop, DailyQuest, AchievementQuest, ChallengeQuest, MailBox, MailBoxNotice,
    HunterInfo, Shop, HelldomPack, SpecialPack, HunterPack, JewelPack, CoinPack, HelldomPackDetail, SpecialPackDetail,
    HunterPackDetail, HunterPackConfirmSingle, CoinPackConfirm, ItemBoxDetail, ShopBoxOpen, DungeonExpedition, DunSuccess, DunFail,
    DunContinue, DunTicketBuy, DunDropTicketBuy, HunterAppear, HunterBuyConfirm, PvpTicketBuy, PvpReady, FeverFx, Present,
    SoulExpedition, SoulExpeditionReady, SoulExpeditionProgress, SoulExpeditionRefreshResult, SoulExpeditionResult,
    SoulExpeditionProduction, HellAltar, HellAltarConfirm, Chatting, ChatIgnores, ChatUserInfo, ChatChannel,
    Max,
}
