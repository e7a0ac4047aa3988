using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.ConditionKind;

namespace LanternMarch;

/// <summary>The player's progress, as quests, unlocks and emblems count it.</summary>
public static partial class CondiMan
{
    /// <summary>The progress that a record holds; 0 for a kind that it doesn't keep. eventNo tells variants of a kind apart.</summary>
    public static int GetCurValueFromUserData(UserDataCore record, ConditionKind kind, int eventNo, string target) => (kind, eventNo) switch
    {
        (sam, 0) => record.playInfo.totalSamCount,
        (soulLv, 1) => record.hunters.GetSoulLv(target),
        (samLv, 1) => record.hunters.GetSamsaraLv(target),
        (weaponCw, 1) => record.weapons.GetWeaponCwLv(target, 0),
        (weaponLv, 1) => record.weapons.GetWeaponLv(target, 0),
        (stage, 1) => GetBestStage(record.stageInfo, target),
        (stage, 2) => Math.Max(record.stageInfo.maxStage, record.stageInfo.GetMaxStageAllTheme()),
        (teamRank, 0) => record.stageInfo.GetTeamRank(),
        (teamName, 0) => record.teamInfo.HasTeamName() ? 1 : 0,
        (attendance, 0) => DailyLogin.GetCurrent(record.gifts).count,
        (hellPsv, 1) => record.hellBuff.GetLv(target),
        (hunter, 0) => record.hunters.HasHunter(target) ? 1 : 0,
        _ => 0,
    };

    static int GetBestStage(StageInfo info, string theme) =>
        Math.Max(info.maxStages.Get(theme), theme == info.theme ? info.maxStage : 0);
}
