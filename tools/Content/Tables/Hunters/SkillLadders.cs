using static LanternMarch.STAT;
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>
/// What each hunter can learn, grade by grade. The first two places belong to his active skills. Essence never suffices for
/// all, so every grade offers a way to be more of what he is and one to become useful to the others.
/// </summary>
static class SkillLadders
{
    public static readonly IReadOnlyDictionary<string, STAT[][]> All = new Dictionary<string, STAT[][]>
    {
        // Defence and health, so that he lasts in front; weaker attacks of the enemies.
        [darkKnight] =
        [
            [DARKKNIGHT_ACTIVE_01, DARKKNIGHT_ACTIVE_02, DEF, MAXHP],
            [ATK, MAXHP, TEAM_DEF, RAID_DEF],
            [DEF, DEF_PEN, PVP_DEF, TEAM_HP],
            [ATK, MAXHP, CRIT_DMG, E_ATK_LV_DOWN],
            [DEF, ATK_SPD, RAID_HP, TEAM_DEF],
            [ATK, MAXHP, PVP_HP, TEAM_ATK],
            [ATK, DEF, E_ATK_LV_DOWN, H_MAX_LV_UP],
        ],
        // Critical hits and speed; stages that the march skips.
        [assassin] =
        [
            [ASSASSIN_ACTIVE_01, ASSASSIN_ACTIVE_02, CRIT_RATE, DODGE],
            [ATK, ATK_SPD, MOV_SPD, PVP_ATK],
            [ATK, CRIT_DMG, DODGE, STAGE_SKIP],
            [CRIT_RATE, DEF_PEN, MAXHP, TEAM_MOV_SPD],
            [ATK, ATK_SPD, PVP_ATK, TEAM_CRIT_RATE],
            [CRIT_DMG, DODGE, RAID_ATK, STAGE_SKIP],
            [ATK, CRIT_DMG, TEAM_CRIT_DMG, STAGE_SKIP_DOUBLE],
        ],
        // Health above all; more souls from the lantern.
        [rakshasa] =
        [
            [RAKSHASA_ACTIVE_01, RAKSHASA_ACTIVE_02, MAXHP, ATK],
            [MAXHP, CRIT_RATE, RAID_HP, B_MORE_SOUL],
            [ATK, DEF, ATK_SPD, TEAM_HP],
            [MAXHP, CRIT_DMG, RAID_ATK, B_MORE_SOUL],
            [ATK, MAXHP, PVP_HP, H_LV_COST_DOWN],
            [MAXHP, DEF_PEN, RAID_HP, TEAM_ATK],
            [ATK, MAXHP, B_MORE_SOUL, E_HP_LV_DOWN],
        ],
        // Weak himself, but he makes all others stronger; more essence.
        [exorcist] =
        [
            [EXORCIST_ACTIVE_01, EXORCIST_ACTIVE_02, ATK, ACCURACY],
            [MAXHP, TEAM_ACC, TEAM_ATK, MORE_ESSENCE],
            [ATK, DEF, TEAM_DEF, E_LV_DOWN],
            [ATK, CRIT_RATE, TEAM_HP, MORE_ESSENCE],
            [ATK, RAID_ATK, TEAM_ATK, B_GET_TIME_DOWN],
            [ATK, MAXHP, TEAM_RAID_ATK, E_LV_DOWN],
            [ATK, TEAM_ATK, TEAM_LV_UP, MORE_ESSENCE],
        ],
        // Attack and health, of which his skeletons have a share; a faster march while the player is away.
        [voodooDoctor] =
        [
            [VOODOODOCTOR_ACTIVE_01, VOODOODOCTOR_ACTIVE_02, ATK, MAXHP],
            [ATK, DEF, TEAM_HP, OFFLINE_SPEED],
            [MAXHP, ATK, CRIT_DMG, B_LV_COST_DOWN],
            [ATK, DEF, RAID_HP, OFFLINE_SPEED],
            [MAXHP, ATK, TEAM_HP, B_MORE_SOUL],
            [ATK, DEF, PVP_HP, B_LV_COST_DOWN],
            [ATK, MAXHP, TEAM_HP, OFFLINE_SPEED],
        ],
        // Strong against a single target, above all against the bosses of the temple.
        [demonHunter] =
        [
            [DEMONHUNTER_ACTIVE_01, DEMONHUNTER_ACTIVE_02, ACCURACY, CRIT_DMG],
            [ATK, DEF_PEN, RAID_ATK, TEAM_ACC],
            [ATK, CRIT_RATE, ATK_SPD, RAID_ATK],
            [CRIT_DMG, DEF_PEN, MAXHP, TEAM_DEF_PEN],
            [ATK, CRIT_RATE, RAID_ATK, E_DEF_LV_DOWN],
            [ATK, CRIT_DMG, PVP_ATK, TEAM_RAID_ATK],
            [ATK, CRIT_DMG, RAID_ATK, TEAM_CRIT_RATE],
        ],
        // Critical hits; a stronger and longer Blaze.
        [witch] =
        [
            [WITCH_ACTIVE_01, WITCH_ACTIVE_02, ATK, CRIT_DMG],
            [ATK, MAXHP, FEVER_ATK_UP, TEAM_ATK_SPD],
            [CRIT_RATE, ATK, PVP_ATK, FEVER_GAGE_MORE],
            [ATK, CRIT_DMG, DEF, FEVER_MAX_BONUS],
            [ATK, ATK_SPD, RAID_ATK, FEVER_ATK_UP],
            [CRIT_DMG, ATK, TEAM_CRIT_DMG, FEVER_GAGE_MORE],
            [ATK, CRIT_DMG, TEAM_ATK, FEVER_MAX_BONUS],
        ],
        // Dodges well; more souls and essence.
        [gumiho] =
        [
            [GUMIHO_ACTIVE_01, GUMIHO_ACTIVE_02, DODGE, ATK],
            [ATK, MAXHP, PVP_ATK, B_MORE_SOUL],
            [DODGE, CRIT_RATE, TEAM_DODGE, MORE_ESSENCE],
            [ATK, MOV_SPD, PVP_HP, B_MORE_SOUL],
            [ATK, DODGE, CRIT_DMG, H_LV_COST_DOWN],
            [ATK, MAXHP, PVP_ATK, MORE_ESSENCE],
            [ATK, CRIT_DMG, TEAM_PVP_ATK, B_MORE_SOUL],
        ],
        // Health and attack; more speed for everyone, and a stronger Blaze.
        [barbarian] =
        [
            [BARBARIAN_ACTIVE_01, BARBARIAN_ACTIVE_02, ATK, MAXHP],
            [MAXHP, CRIT_DMG, TEAM_MOV_SPD, FEVER_MOV_SPD_UP],
            [ATK, DEF, ATK_SPD, TEAM_ATK],
            [MAXHP, CRIT_RATE, PVP_HP, FEVER_ATK_UP],
            [ATK, MAXHP, RAID_HP, TEAM_ATK_SPD],
            [ATK, CRIT_DMG, RAID_ATK, TEAM_HP],
            [ATK, MAXHP, TEAM_ATK, FEVER_ATK_UP],
        ],
        // Defence; less armour for the enemies.
        [inquisitor] =
        [
            [INQUISITOR_01, INQUISITOR_02, DEF, DEF_PEN],
            [DEF, MAXHP, E_DEF_LV_DOWN, H_LV_COST_DOWN],
            [ATK, DEF, PVP_DEF, TEAM_DEF_PEN],
            [MAXHP, DEF_PEN, RAID_DEF, E_DEF_LV_DOWN],
            [DEF, ATK, CRIT_RATE, TEAM_DEF],
            [ATK, MAXHP, TEAM_PVP_DEF, H_LV_COST_DOWN],
            [ATK, DEF, TEAM_DEF, E_LV_DOWN],
        ],
        // Strong in duels; more levels for everyone.
        [ronin] =
        [
            [RONIN_ACTIVE_01, RONIN_ACTIVE_02, CRIT_RATE, ATK],
            [ATK, ATK_SPD, PVP_ATK, TEAM_MOV_SPD],
            [CRIT_DMG, MOV_SPD, PVP_DEF, TEAM_LV_UP],
            [ATK, CRIT_RATE, DODGE, TEAM_CRIT_RATE],
            [ATK, ATK_SPD, PVP_ATK, TEAM_PVP_ATK],
            [ATK, CRIT_DMG, MAXHP, TEAM_LV_UP],
            [ATK, CRIT_DMG, PVP_ATK, TEAM_CRIT_DMG],
        ],
        // Half of her skills are for the others.
        [fallenAngel] =
        [
            [FALLENANGEL_ACTIVE_01, FALLENANGEL_ACTIVE_02, MAXHP, ATK],
            [ATK, ACCURACY, TEAM_ATK, TEAM_HP],
            [ATK, DEF, H_MAX_LV_UP, TEAM_CRIT_DMG],
            [ATK, MAXHP, RAID_ATK, TEAM_RAID_HP],
            [CRIT_RATE, ATK, TEAM_ATK, TEAM_PVP_HP],
            [ATK, MAXHP, TEAM_HP, TEAM_RAID_ATK],
            [ATK, TEAM_ATK, TEAM_LV_UP, TEAM_DEF],
        ],
    };
}
