using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>A line over a hunter's head, in English and in Korean.</summary>
readonly record struct Line(string Who, string English, string Korean)
{
    public static implicit operator Line((string, string, string) line) => new(line.Item1, line.Item2, line.Item3);
}

/// <summary>What the procession says on the march. A talk is heard only if everyone in it is there.</summary>
sealed class TalkTable(TableBook book)
{
    /// <summary>Seconds: to notice a bubble, to read a letter of English, between two bubbles.</summary>
    const float Notice = 1.6f, Letter = 0.045f, Pause = 0.3f;

    readonly Dialog.DataSet table = book.Get<Dialog.DataSet>();

    public static void Fill(TableBook book)
    {
        var talks = new TalkTable(book);
        StageTalks.Tell(talks);
        FirstMarches.Tell(talks);
        CompanyTalks.Tell(talks);
    }

    /// <summary>Heard at the start of a stage, before the first rebirth.</summary>
    public void AtStage(int stage, params Line[] lines) => Add(DialogKind.Choban, $"stage{stage:000}", stage, lines);

    /// <summary>Heard when a hunter marches along for the first time.</summary>
    public void First(string hunter, params Line[] lines) => Add(DialogKind.Sally, $"first_{hunter}", 0, lines);

    /// <summary>Heard now and then on the march, at random.</summary>
    public void Company(params Line[] lines)
    {
        var number = table.sets.TryGetValue(DialogKind.Party, out var told) ? told.sets.Count + 1 : 1;
        Add(DialogKind.Party, $"company{number:000}", 0, lines);
    }

    void Add(DialogKind kind, string set, int stage, Line[] lines)
    {
        table.AddSet(kind);
        var talks = table.sets[kind];
        talks.CreateSetInfoOnce(set, kind, stage);
        var delay = 1f;
        foreach (var (i, line) in lines.Index())
        {
            var row = new Dialog.Data
            {
                id = $"{set}_{i + 1}",
                kind = kind,
                setID = set,
                talkLangID = book.Say(line.English, line.Korean),
                hunterID = line.Who,
                delay = delay,
                duration = Round(Notice + Letter * line.English.Length),
                typingDelay = Round(Letter / 2 * line.English.Length),
                stage = stage,
            };
            table.data.Add(row.id, row);
            talks.InsertMent(set, row.id);
            talks.InsertCommentor(set, line.Who);
            delay = Round(row.duration + Pause);
        }
    }

    static float Round(float seconds) => MathF.Round(seconds, 1);
}
