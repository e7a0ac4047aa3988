using LanternMarch.Network.Chat;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>A line in a channel, and when it was said in milliseconds since 1970.</summary>
readonly record struct Said(long Time, ChatData Line, string Key);

/// <summary>What the other processions say in a channel: who, what and when follow from the moment, and nothing of it is stored.</summary>
sealed class Talk(Processions processions, int channel)
{
    /// <summary>
    /// Milliseconds from one moment at which somebody may speak to the next, and by how much chance delays it. Even in a quiet channel each
    /// third such moment is used.
    /// </summary>
    const long Pause = 28_000, Luck = 6_000;
    const int LongestSilence = 3;

    const int FirstText = 1016000, AnyTime = 160, ByDay = 20, FirstAnswer = FirstText + AnyTime + 2 * ByDay, Answers = 40, HonestAnswer = FirstAnswer + Answers;

    /// <summary>The texts come round in groups, each time in another order: none comes again before most others were said.</summary>
    const int GroupSize = 20, Groups = (AnyTime + ByDay) / GroupSize;

    const int Candidates = 2000;

    readonly SeededChance chance = processions.Chance.For(-4).For(channel);

    /// <summary>The lines after a moment and up to another, the oldest first.</summary>
    internal IEnumerable<Said> Between(long after, long until)
    {
        for (var turn = (after - Luck) / Pause; turn * Pause <= until; turn++)
            if (TimeOf(turn) is { } time && time > after && time <= until && Say(turn, time) is { } line) yield return new(time, line, $"c{time}");
    }

    /// <summary>When somebody may speak next.</summary>
    internal long NextAfter(long now)
    {
        for (var turn = (now - Luck) / Pause;; turn++)
            if (TimeOf(turn) is { } time && time > now) return time;
    }

    /// <summary>More often than not, somebody answers within ten seconds. The player's very first words get an honest answer in any case.</summary>
    internal Said? AnswerTo(string key, long saidAt)
    {
        var (luck, number) = (chance.For(saidAt), int.Parse(key[1..]));
        if (luck.Share > 0.6 && number > 1) return null;
        var time = saidAt + (long)luck.For(1).Between(3_000, 9_000);
        return FindSpeaker(luck, time) is { } speaker
            ? new(time, Write(speaker, StringTools.ToLang(number == 1 ? HonestAnswer : FirstAnswer + number * 7 % Answers)), $"{key}a") : null;
    }

    /// <summary>Null if all are silent then.</summary>
    long? TimeOf(long turn)
    {
        var (luck, time) = (chance.For(turn), turn * Pause);
        var isSaid = turn % LongestSilence == 0 || luck.Share < ChatChannels.Liveliness(channel, time);
        return isSaid ? time + (long)(luck.For(1).Share * Luck) : null;
    }

    ChatData? Say(long turn, long time)
    {
        var text = StringTools.ToLang(FirstText + TextOf(turn, time));
        if (FindSpeaker(chance.For(turn).For(2), time) is not { } speaker) return null;
        var hunter = speaker.Hunters[0];
        return Write(speaker, string.Format(
            text, speaker.BestStage, StringTools.ToLang(Themes.Get(speaker.Hell)!.nameLang), StringTools.ToLang(Actor.Get(hunter.Id)!.nameLangID),
            StringTools.ToLang(Weapon.Get(hunter.Weapon)!.nameLangID), speaker.Rebirths));
    }

    int TextOf(long turn, long time)
    {
        var (round, place) = Math.DivRem(turn + channel * 47L, GroupSize * Groups);
        var (group, inGroup) = ((int)place / GroupSize, (int)place % GroupSize);
        // These steps share no factor with 20: each meets all twenty texts before one comes again.
        int[] steps = [1, 3, 7, 9, 11, 13, 17, 19];
        var luck = chance.For(-1 - round * Groups - group);
        var text = group + Groups * ((inGroup * steps[luck.Below(steps.Length)] + luck.For(1).Below(GroupSize)) % GroupSize);
        return text < AnyTime || ConvertJsTime.ToLocalTime(time).Hour is >= 6 and < 22 ? text : text + ByDay;
    }

    /// <summary>Somebody who plays at that moment, and has seen enough to talk about it.</summary>
    Standing? FindSpeaker(SeededChance luck, long time)
    {
        var all = processions.At(time);
        for (var i = 0; i < Candidates; i++)
        {
            var standing = all[luck.For(i).Below(all.Length)].At(time);
            if (standing.IsHere && standing.Rebirths > 1) return standing;
        }
        return null;
    }

    static ChatData Write(Standing speaker, string text) =>
        new() { uid = speaker.Who.Id, title = speaker.Who.Name, emblem = speaker.Emblem, msg = text };
}
