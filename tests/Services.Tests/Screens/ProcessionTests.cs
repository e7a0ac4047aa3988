/*
 * Tests the procession's page, which the constructor opens before each test: naming the
 * procession, wearing emblems and the layout of its figures. Names are typed through the dialog as
 * a player would, and the outcome is read from the record, from the visible text and once from the
 * saved data. Prices come from the rules tables, so the button to press is found by the fee
 * itself. A direct client call or a broadcast is used where a test needs a past it does not play.
 */
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UITeam;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>The procession's page, and what is chosen and written there.</summary>
public sealed class ProcessionTests : PressTest
{
    static TeamInfo Team => Record.teamInfo;

    public ProcessionTests() => UIID.Pop_TeamInfo.Open();

    [Fact]
    public void The_first_name_is_free_and_the_next_costs_jewels()
    {
        Write("Moonlit");
        Press("Name it");
        // The question alone must not change anything: the name is still unset until OK is
        // pressed.
        Assert.Contains("\"<color=yellow>Moonlit</color>\", then?", Read());
        Assert.False(Team.HasTeamName());
        Press("OK");
        Assert.Equal("Moonlit", Team.title);
        // Compares the lines as shown, joined by blanks, because the sentence may be broken over
        // several lines.
        Assert.Contains("The dead will call you Moonlit.", Seen<Label>().Select(label => string.Join(" ", label.ShownLines)));
        Assert.Contains("Moonlit", Seen<Pop_TeamInfo>()[0].Object.FindAllDown<Label>().Select(label => label.Text));

        // The fee is read from the tables and handed out in jewels, so the second name can be paid
        // for whatever the price is. The record must fall by exactly that sum.
        var fee = Rules.Db.data.teamNameChangeFee;
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", fee));
        Press("OK");
        var jewels = Record.asset.jewel;
        Write("달빛2");
        Press($"{fee}");
        Press("OK");
        Assert.Equal(("달빛2", jewels - fee), (Team.title, Record.asset.jewel));
        // The saved copy has to agree with the one in memory, so name and payment must both have
        // been stored.
        Assert.Equal((Team.title, Record.asset.jewel), (Saved().teamInfo.title, Saved().asset.jewel));
    }

    [Fact]
    public void A_name_may_be_refused()
    {
        // Each pair holds what is typed and what the field keeps. A blank is dropped and the rest
        // stays, while an accented letter or a lone Korean consonant leaves nothing. Whole Korean
        // syllables are fine, as the test above shows.
        foreach (var (wrong, rest) in ((string, string)[])[("Moon lit", "Moonlit"), ("é", ""), ("ㅂ", "")])
        {
            Write(wrong);
            Assert.Equal(rest, Seen<InputField>()[0].Text);
            Assert.Contains("Only letters and digits", ShortMsg.In.Object.FindDown<Label>()!.Text);
            UIID.Pop_TeamNameInput.CloseAll();
        }

        Write(SlangDB.Get()[0].word);
        Press("Name it");
        Assert.Contains("That word scares the ghosts", Read());

        // The refused word leaves the dialog open, so the next name is put straight into the same
        // field. A name taken by others passes the first check and is refused after the question
        // is answered.
        Seen<InputField>()[0].Text = FindTakenName();
        Press("Name it");
        Press("OK");
        Assert.Contains("Another procession is called that", PopupMsg.In.Object.FindAllDown<Label>().Select(l => l.Text).Aggregate(string.Concat));
        Assert.False(Team.HasTeamName());
    }

    [Fact]
    public void Neither_the_present_name_nor_a_short_purse_gets_as_far_as_the_question()
    {
        // Uses up the free first name without the dialog, so the button now bears the fee instead
        // of its usual caption.
        Client.In.TeamNameChange("Moonlit");
        Play(0.1);
        Write("Moonlit");
        Press($"{Rules.Db.data.teamNameChangeFee}");
        Assert.Contains("It is called that already.", Read());
        Record.asset.jewel = 0;
        Seen<InputField>()[0].Text = "Sunlit";
        Press($"{Rules.Db.data.teamNameChangeFee}");
        Assert.Equal((true, false), (UIID.Pop_NotEnoughJewel.IsOpened(), UIID.Pop_TeamNameInput.IsOpened()));
    }

    [Fact]
    public void An_emblem_is_worn_once_it_is_earned_and_so_is_the_first_one_again()
    {
        Press("Emblem");
        Press(Slot("001"));
        Assert.False(IsWearable());

        // Earning the emblem lights its dot but not that of the first one. Looking at it puts the
        // dot out and empties the cached list of new emblems, and from then on it can be worn.
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", CondiInfo.ValueType.cur, 10);
        Assert.Equal((true, false), (HasDot("001"), HasDot("000")));
        Press(Slot("001"));
        Assert.Equal((false, true), (HasDot("001"), IsWearable()));
        Assert.Empty(LocalData.data.gameCache.notiEmblems);
        Press("Wear it");
        Assert.Equal("001", Team.curEmblem);

        Press("Emblem");
        Assert.False(IsWearable());
        Press(Slot("000"));
        Press("Wear it");
        Assert.Equal("000", Team.curEmblem);
    }

    [Fact]
    public void All_its_figures_find_room_below_the_buttons()
    {
        Record.stageInfo.UpdateMaxStage(Record.stageInfo.theme, 100);
        (Record.playInfo.totalSamCount, Record.playInfo.totalEssence) = (1, 205);
        // The constructor has already opened the page, so it is closed and opened again to build
        // it with the figures just set.
        UIID.Pop_TeamInfo.CloseAll();
        Play(0.5);
        UIID.Pop_TeamInfo.Open();
        Play(1);
        var (figures, button) = (Seen<TotalPlayInfo>()[0].Object.Rect, Seen<TextButton>().Find(b => b.Text == "Emblem")!.Object.Rect);
        // Measures the gap between the button's lower edge and the upper edge of the figures: the
        // distance of the centres less half of both heights. With centres 1 apart and heights of
        // 40 and 60 it is 80 - 50 = 30, which lies within 4 to 40.
        Assert.InRange((button.Centre.Y - figures.Centre.Y) * 80 - (button.Height + figures.Height) / 2, 4, 40);
    }

    void Write(string name)
    {
        Press("Name");
        Press(Seen<InputField>()[0]);
        World.Input.Type(name);
        Play(0.1);
    }

    /// <summary>
    /// Takes a title from this week's fifty best that consists of letters and digits alone, since
    /// the name field would strip anything else and the name would no longer be a taken one. If
    /// there is none, First throws.
    /// </summary>
    static string FindTakenName() => FirebaseDb.In.Find($"ranks/{RankingKind.stage}.{Week.At(TimeSvr.NowJs).Number}/players", new() { Highest = "point", Limit = 50 })
        .Result.Select(row => row.Value.GetProperty("title").GetString()!).First(title => title.All(char.IsLetterOrDigit));

    static Emblem_Slot Slot(string id) => Seen<Emblem_Slot>()[Emblem.Get(id)!.index];
    static bool HasDot(string id) => Slot(id).Object.FindDown<NotifierIcon>()!.showing;
    static bool IsWearable() => Seen<TextButton>().Exists(button => button.Text == "Wear it" && button.Interactable);
}
