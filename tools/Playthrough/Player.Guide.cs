/*
 * Lets the simulated player work through the guide, one action at a time. FollowGuide claims the
 * current quest if it is finished, and otherwise Do picks an action by the kind of its condition.
 * The quest is read from the record on each call, so a claim shows at the next one.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Tables.Unlock.UnlockID;

namespace LanternMarch.Playthrough;

sealed partial class Player
{
    static Quest.Data? Guide => Record.quests.GetCurGuideQuestData();

    /// <summary>Takes the reward, or does what is asked for.</summary>
    bool FollowGuide()
    {
        // False when the guide has no current quest.
        if (Guide is not { } quest) return false;
        if (!Record.quests.IsClaimable(quest.id)) return Do(quest);
        QuestMan.In.ClaimSingleReward(quest.id);
        return true;
    }

    /// <summary>
    /// A kind without an action gives false, as does weaponPreset until it is unlocked. Where two
    /// calls are joined, the second runs only if the first gave true. With 100 stages to a rank, a
    /// best stage of 250 allows a rebirth up to rank 2.
    /// </summary>
    bool Do(Quest.Data quest) => quest.conditionKind switch
    {
        ConditionKind.mail => ReadMail(),
        ConditionKind.weaponEquip => Equip(),
        ConditionKind.weaponLv => Sharpen(),
        ConditionKind.weaponCw => Transcend(),
        ConditionKind.inventory => OpenChests(),
        ConditionKind.present => TakePresent(),
        ConditionKind.attendance => Attend(),
        ConditionKind.quest => ClaimQuests(Quest.QuestKind.daily),
        ConditionKind.helldom => Buy("lottery_bone"),
        ConditionKind.hellPsv => Buy(quest.target),
        ConditionKind.ad => Buy(Shop.TASSET_SPEED2X) && Tell(quest),
        ConditionKind.samLv or ConditionKind.skillLv => Learn(quest.target),
        ConditionKind.sam => BeReborn(),
        // A rebirth raises the rank for each further hundred stages.
        ConditionKind.teamRank => Run.maxStage / StageInfo.StagesPerRank >= Run.rank && BeReborn(),
        ConditionKind.emblem => Request(() => Logic_Network.In.RequestEmblemChange("001")),
        ConditionKind.teamName => Request(() => Logic_Network.In.RequestTeamNameChange("Lanterns", null)),
        ConditionKind.weaponPreset when IsOpen(weaponPreset) => Tell(quest),
        ConditionKind.ui => Tell(quest),
        ConditionKind.pvp => SeekDuel(),
        ConditionKind.dun => GoDown(),
        _ => false,
    };

    /// <summary>Reports what only a screen would report, and here there are none.</summary>
    static bool Tell(Quest.Data quest) => Request(() => CondiMan.BroadCast(quest.conditionKind, quest.eventNo, quest.target, add, 1));

    /// <summary>
    /// True means that the request was made, not that it was granted.
    /// </summary>
    static bool Request(Action request)
    {
        request();
        return true;
    }
}
