using LanternMarch.DirizuroCommon;

namespace LanternMarch.Playthrough;

// What a player would remember of the day.
sealed partial class Diary
{
    readonly bool withNotes;
    int step = 1, floor, rebirths, recordToPass = int.MaxValue;
    double runSince;
    bool wasBeaten;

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
            (rebirths, runSince, recordToPass) = (Record.playInfo.totalSamCount, game.Minutes, Run.GetMaxStage());
            Note($"rebirth {rebirths}: rank {Run.rank}, {Record.bigset.essence} essence");
        }
        if (Run.maxStage <= recordToPass) return;
        Note($"past the old record of {recordToPass}, {game.Minutes - runSince:0} minutes after the rebirth");
        recordToPass = int.MaxValue;
    }

    void Note(string what)
    {
        if (withNotes) pages.WriteLine($"{game.Minutes,7:0.0}  {what}");
    }
}
