/*
 * Drives the chat window as a player would and checks what ChatMan and the screen make of it. The
 * constructor connects to a server, enters channel 5 and opens the window, which the helpers Say
 * and Lines need. Say types and presses the button, while Hear writes a stranger's line straight
 * into the realtime database, from where it comes back through the channel's listener. Play has to
 * run after each step, since lines arrive only as time passes.
 */
using LanternMarch.Network;
using LanternMarch.Network.Chat;
using LanternMarch.Tables;
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>The player talks with others in a channel of the chat.</summary>
public sealed class ChatTests : PressTest
{
    const string Stranger = "stranger";

    static ChatMan Chat => ChatMan.In;
    static string Channel => Chat.curChannel!.chId;
    /// <summary>
    /// The second label of each item holds the words that were said. Only items now on the screen
    /// are read, so a closed window gives no lines.
    /// </summary>
    static string[] Lines => [.. Seen<ChattingItem>().Select(line => line.Object.FindAllDown<Label>()[1].Text)];

    public ChatTests()
    {
        // A local game hears nobody.
        ServerMan.In.CreateServer(SvrKind.Firebase, Client.In, new("1.0", log_level: 0));
        Play(0.3);
        // Invented lines would mix with those of the tests and upset checks on the last line or on
        // the exact twenty.
        Chat.ChangeChannel("5"); // one without the invented processions
        Record.teamInfo.title = "Moonlit";
        ChatButton.OnClickBtn();
        Play(0.3);
    }

    void Hear(string msg, string uid = Stranger)
    {
        // Goes past ChatMan, so neither its filter nor its block list touches the line before it
        // is stored. What the tests see depends on the receiving side alone.
        FirebaseRtdb.In.Set($"chat/{Channel}/{FirebaseRtdb.IssueNewKey}", new ChatData { uid = uid, title = "달빛", emblem = "003", msg = msg });
        Play(0.2);
    }

    void Say(string msg)
    {
        Seen<InputField>()[0].Text = msg;
        Press("Say it");
    }

    [Fact]
    public void What_he_says_comes_back_to_all_who_listen()
    {
        // Nothing is sent for an empty field. The press puts the cursor there instead.
        Say("");
        Assert.True(Seen<InputField>()[0].IsFocused);

        // The word comes from the table itself, so the test holds whatever the table lists first.
        // The slang must vanish, while the tags stay as plain text.
        var slang = SlangDB.Get()[0].word;
        Say($"{slang} <b>moon</b>");
        Assert.Equal("", Seen<InputField>()[0].Text);
        Assert.EndsWith(" <b>moon</b>", Lines[^1]);
        Assert.DoesNotContain(slang, Lines[^1]);

        // Sent with Enter this time: empty text, blanks and a command. None may appear as a line,
        // so the last one is still the moon.
        foreach (var silent in (string[])["", "  ", "@?logout facebook"])
        {
            Seen<InputField>()[0].OnText(silent);
            Seen<InputField>()[0].OnKey(EditKey.Enter);
            Play(0.2);
        }
        Assert.EndsWith("moon</b>", Lines[^1]);
        Assert.Equal("Moonlit", Chat.GetChatDataRecent()!.title);
    }

    [Fact]
    public void He_is_heard_after_another_login_and_keeps_his_words_until_then()
    {
        Client.In.Logout();
        Client.In.Login();
        PlayUntil(() => Client.AllReady);
        Say("Back again");
        Assert.Equal("Back again", Lines[^1]);

        // Without a channel the words can't be sent, so they stay in the field. After Init the
        // same press sends them without typing them again.
        Chat.Finish();
        Say("Anybody?");
        Assert.Equal("Anybody?", Seen<InputField>()[0].Text);
        Chat.Init(Chat.myUserId);
        Play(0.3);
        Press("Say it");
        Assert.Equal("Anybody?", Chat.GetChatDataRecent()!.msg);
    }

    [Fact]
    public void Only_the_last_twenty_lines_are_kept()
    {
        for (var i = 0; i < 25; i++) Hear($"{i}");
        Assert.Equal(Enumerable.Range(5, 20).Select(i => $"{i}"), Lines);
    }

    [Fact]
    public void Who_is_blocked_is_not_heard_any_more()
    {
        // The strip shows the latest line outside the window. Blocking has to clear it there too,
        // not only in the list.
        var strip = Parts.Part<ChatButton>();
        UICanvas.main!.With(strip);
        Hear("Well met");
        Assert.Contains("Well met", Read(strip));
        Seen<ChattingItem>()[^1].Click();
        Press("Block");
        Assert.DoesNotContain("Well met", Read(strip));
        Assert.DoesNotContain("Well met", Lines);
        // May be null, as no line may be left once those of the blocked are gone.
        Assert.NotEqual("Well met", Chat.GetChatDataRecent()?.msg);
        Hear("Still here");
        Assert.DoesNotContain("Still here", Lines);

        // Also after the next start.
        Chat.Init(Chat.myUserId);
        Play(0.3);
        // The block list is kept by user id with the name as its value, so it can still show whom
        // he blocked after a new start.
        Assert.Equal("달빛", Chat.GetBlockedUsers()[Stranger]);
        // Init chooses a channel by itself, so the test goes back to the one without invented
        // lines.
        Chat.ChangeChannel("5");

        UIID.Pop_Chatting.CloseAll();
        ChatButton.OnClickBtn();
        Press("Blocked");
        Press("Unblock");
        Hear("Once more");
        Assert.Contains("Once more", Lines);

        static IEnumerable<string> Read(ChatButton strip) => strip.Object.FindAllDown<Label>().Select(label => label.Text);
    }

    [Fact]
    public void What_was_said_last_stays_in_its_channel()
    {
        var strip = Parts.Part<ChatButton>();
        UICanvas.main!.With(strip);
        Hear("Well met");
        // The strip must forget the line on the change, although nothing new has been said in
        // channel 6 to replace it.
        Chat.ChangeChannel("6");
        Assert.DoesNotContain(strip.Object.FindAllDown<Label>(), label => label.Text == "Well met");
    }

    [Fact]
    public void The_background_is_silent()
    {
        Hear("Before");
        // Hiding the game closes the window and leaves the channel. On return a channel is entered
        // again and its history is read anew, so the earlier line is back.
        World.TellBackground(isHidden: true);
        Assert.False(UIID.Pop_Chatting.IsOpened());
        Assert.Null(Chat.curChannel);
        World.TellBackground(isHidden: false);
        Play(0.3);
        Assert.Contains("Before", Chat.GetChatHistory().Select(line => line.msg));
    }

    [Fact]
    public void A_quiet_channel_is_chosen_and_the_fullest_says_so()
    {
        // Channels 1, 2, 4 and 5 get 2000 users each and channel 3 gets 700, which makes it the
        // least full.
        for (var channel = 1; channel <= 5; channel++) Crowd($"{channel}", channel == 3 ? 700 : 2000);
        ComeAgain();
        Assert.Equal("3", Channel); // the least full of five

        // With 0 users channel 4 now undercuts the 700, but only a new count can show it.
        Crowd("4", 0);
        ComeAgain();
        Assert.Equal("4", Channel);

        void ComeAgain()
        {
            // The channels are counted once a minute.
            World.Clock.UtcNow += TimeSpan.FromSeconds(61);
            // Init makes the choice anew. Without the 61 seconds before it, the old counts would
            // still hold and channel 3 would be chosen again.
            Chat.Init(Chat.myUserId);
            Play(0.3);
        }

        static void Crowd(string channel, int users)
        {
            FirebaseRtdb.In.Set($"chatusers/{channel}", users);
            // The keys 0 to 9 are the same at each call, so crowding a channel again renews its
            // ten times and adds none.
            for (var i = 0; i < 10; i++) FirebaseRtdb.In.SetTime($"chatkeys/{channel}/{i}");
        }
    }
}
