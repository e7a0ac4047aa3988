/*
 * Raises a rebirth or skill level through Client, which changes the record, then passes the change
 * on to the team, the screens, the red dots and CondiMan. A refused raise ends the method before
 * any of them hears of it.
 */
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    public void RequestHunterSamsaraGradeUp(string hunterID)
    {
        if (!Client.In.HunterSamsaraGradeUp(hunterID)) return;
        Logic_UserTeam.In.ChangedActorData(hunterID);
        Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW, EVENT.SAMSARA_GRADE_UP);
        NotiMan.In.CheckNotiCondition(NotiConKind.skill);
        CondiMan.BroadCast(ConditionKind.samLv, 1, hunterID, cur, Record.hunters.GetSamsaraLv(hunterID));
    }

    public void RequestSkillLevelUp(string skillID)
    {
        if (!Client.In.SkillLevelUp(skillID)) return;
        Logic_UserTeam.In.ChangedSkillData(skillID);
        Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
        NotiMan.In.CheckNotiCondition(NotiConKind.skill);
        CondiMan.BroadCast(ConditionKind.skillLv, 1, skillID, cur, Record.skills.GetSkillLv(skillID));
        // Variant 1 names the skill and gives its new level; this one names the skill's hunter and
        // adds 1.
        CondiMan.BroadCast(ConditionKind.skillLv, 2, UserData.Skills.ExtractHunter(skillID), add, 1);
    }
}
