/*
 * Checks the invented talk in the chat channels, first as computed by Talk and then as a listener
 * hears it from the embedded backend. The first test asks for a whole day of lines at once and
 * compares each with the state of its speaker at that moment. The second watches a channel in the
 * realtime tree while Play moves the time on, then writes lines of its own to draw answers.
 */
using LanternMarch.Network;
using LanternMarch.Network.Chat;
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

public sealed class ChatChannelTests : TestWorld
{
    static readonly long start = ConvertJsTime.ToJsTime(new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc));

    [Theory]
    [InlineData(SystemLanguage.English), InlineData(SystemLanguage.Korean)]
    public void Channels_are_never_silent_for_long_and_nobody_repeats_another(SystemLanguage language)
    {
        GameStart.Run();
        Lang.Choose(language);
        var processions = new Processions(5, start);
        for (var channel = 1; channel <= 4; channel++)
        {
            Said[] day = [.. new Talk(processions, channel).Between(start, start + TimeTools.ONE_DAY_MIL)];
            // Pairs each line with the next, so every gap within the day is measured: at least 20
            // and at most 90 seconds.
            Assert.All(day.Zip(day.Skip(1)), pair => Assert.InRange(pair.Second.Time - pair.First.Time, 20_000, 90_000));
            Assert.InRange(day.Length, 1000, 3000);
            // Begins at 50 so that each line checked has a full fifty before it. A text may come
            // back later than that.
            for (var i = 50; i < day.Length; i++)
                Assert.DoesNotContain(day[i].Line.msg, day[(i - 50)..i].Select(said => said.Line.msg));
            foreach (var (time, line, _) in day)
            {
                Assert.InRange(line.msg.Length, 1, ChatMan.MAX_CHAT_MSG_LEN);
                var standing = processions.Find(line.uid)!.At(time);
                // The speaker must be present at the time of the line, and name and emblem must be
                // those of that time, as both are taken from the standing then.
                Assert.Equal((true, standing.Emblem, standing.Who.Name), (standing.IsHere, line.emblem, line.title));
            }
        }
    }

    [Fact]
    public void A_listener_hears_the_last_lines_then_each_new_one_and_sometimes_an_answer()
    {
        using var backend = EmbeddedBackend.Open(null, seed: 1);
        GameStart.Run(backend: backend.Faces);
        var (tree, heard) = (backend.Faces.Realtime, new List<string>());
        using var channel = tree.WatchChildren("chat/1", 20, (key, _) => heard.Add(key));
        Play(0.1);
        Assert.Equal(20, heard.Count);
        Assert.Equal(heard, heard.Order());
        // With gaps of 20 to 90 seconds, 190 seconds bring at least 2 and at most 10 new lines,
        // hence 22 to 30 together with the first 20.
        Play(190);
        Assert.InRange(heard.Count, 22, 30);

        for (var i = 0; i < 25; i++)
        {
            var key = tree.NewKey();
            // A line takes two writes under the same key: the message itself and its time in
            // chatkeys.
            tree.Set($"chat/1/{key}", new ChatData { uid = "me", msg = "Hello" });
            tree.SetTime($"chatkeys/1/{key}");
            Play(10);
        }
        // Answers are recognised by keys ending in "a". Of 25 greetings some must be answered, but
        // not all.
        Assert.InRange(heard.Count(key => key.EndsWith('a')), 3, 20);
        Assert.Equal(heard.Count, heard.Distinct().Count());
    }
}
