using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>What a player can learn from a fight that he hasn't won, in one sentence. What he could do himself comes first.</summary>
static class Lesson
{
    /// <summary>The other side comes in equal number and about as strong: only skills and the line-up decide.</summary>
    internal static string OfDuel() =>
        AskForSkills(Logic_GamePvp.In) ?? TellFirst(Logic_GamePvp.In, Say("Try somebody else there.", "다른 사냥꾼도 세워 보세요."));

    internal static string OfTemple()
    {
        var record = UserDataMan.data;
        if (Reserve.CountEmptyPlaces(record, HPresets.Kind.dun) is > 0 and var empty)
            return Say($"{CountPlaces(empty)} empty, with hunters to spare.", $"빈자리가 {empty}곳 있었습니다. 보낼 사냥꾼은 남아 있습니다.");
        if (Reserve.FindStronger(record, HPresets.Kind.dun) is { } best)
            return Say($"{NameOf(best)} is stronger than some who went, and stayed at home.", $"{NameOf(best)} 쪽이 더 강한데 남아 있었습니다.");
        return AskForSkills(Logic_GameDun.In)
            ?? TellFirst(Logic_GameDun.In, Say("Rebirths, skills and weapons help.", "환생과 기술, 무기가 힘이 됩니다."));

        static string CountPlaces(int count) => count == 1 ? "A place stood" : $"{count} places stood";
    }

    /// <summary>Before the fight: it follows the heading of those who go.</summary>
    internal static string TellEmptyPlaces(int count) =>
        count == 0 ? "" : Say(count == 1 ? ": one place is empty" : $": {count} places are empty", $": 빈자리 {count}곳");

    static string? AskForSkills(IFight fight) => fight.hasCalledSkill || fight.GetUserTeamActiveSkillGage() < Slot_ActiveSkillGage.Points ? null
        : Say("Nobody was asked for a skill. Press whoever glows.", "기술을 한 번도 쓰지 않았습니다. 빛나는 카드를 누르세요.");

    static string TellFirst(IFight fight, string advice) => fight.firstFallen is not { } first
        ? Say("Time ran out before they did.", "시간이 먼저 끝났습니다.")
        : Say($"{NameOf(first.Hunter)} fell first, after {first.Seconds} s. {advice}",
            $"가장 먼저 쓰러진 건 {NameOf(first.Hunter)}, {first.Seconds}초 만입니다. {advice}");

    static string NameOf(string hunter) => Say(Tables.Actor.Get(hunter)!.nameLangID);
}
