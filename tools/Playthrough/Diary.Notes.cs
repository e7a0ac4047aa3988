using LanternMarch.DirizuroCommon;

namespace LanternMarch.Playthrough;

// Notes about events: the first defeat, steps of the guide, rebirths, records.
sealed partial class Diary
{
    readonly bool withNotes;
    int step = 1, floor, rebirths;
    double runSince;
    bool wasBeaten, hasPassedRecord;

    void TakeNotes()
    {
        if (!wasBeaten && losses > 0)
        {
            wasBeaten = true;
            Note($"the first defeat, in stage {Run.stage + 1}");
        }
        for (; step < Record.quests.GetCurGuideQuest(); step++)
        {
            var quest = Tables.Quest.GetGuideQuest(step)!;
            Note($"guide {step}: {quest.conditionKind} {quest.target} {quest.GetRequire(0)}");
        }
        if (floor < Record.dungeon.maxLv) Note($"floor {floor = Record.dungeon.maxLv} of the temple, with {Logic_GameDun.In.leftTime:0} seconds left");
        if (rebirths < Record.playInfo.totalSamCount)
        {
            (rebirths, runSince, hasPassedRecord) = (Record.playInfo.totalSamCount, game.Minutes, false);
            Note($"rebirth {rebirths}: rank {Run.rank}, {Record.bigset.essence} essence");
        }
        // In a hell that the player enters for the first time, there is no record to pass.
        if (hasPassedRecord || Run.GetMaxStage() == 0 || !Run.IsNewRecording()) return;
        hasPassedRecord = true;
        Note($"past the old record of {Run.GetMaxStage()}, {game.Minutes - runSince:0} minutes after the rebirth");
    }

    void Note(string what)
    {
        if (withNotes) output.WriteLine($"{game.Minutes,7:0.0}  {what}");
    }
}
