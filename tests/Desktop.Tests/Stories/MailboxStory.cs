using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Tests.Stories;

/// <summary>A popup that is opened by its id with a list of things. Its rows answer clicks, and it hears an event.</summary>
public sealed class MailboxStory : TestWorld
{
    const string RefreshUI = "refresh_ui";

    sealed record Letter(string Title, int Jewels);

    [Fact]
    public void A_player_takes_what_the_letters_bring()
    {
        GameStart.Run();
        UserDataMan.ConnectData(new UserDataCore());
        List<Letter> letters = [new("Welcome", 30), new("For the lantern", 5)];
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Pop_MailBox>(UIID.Pop_MailBox));
        var mailbox = (Pop_MailBox)UIID.Pop_MailBox.Open(letters)!;
        Play(0.3);

        World.Input.Click("+30");
        Assert.Equal(["30", "For the lantern"], mailbox.Texts);

        // One more comes while the popup is open.
        letters.Add(new("Sally was here", 7));
        Broadcaster.SendEvent(RefreshUI);
        Play();
        World.Input.Click("+7");
        Play();
        World.Input.Click("+5");
        Assert.Equal(["42"], mailbox.Texts);

        World.Input.PressBack();
        Broadcaster.SendEvent(RefreshUI);
        Assert.False(UIID.Pop_MailBox.IsOpened());
    }

    sealed class Pop_MailBox : UIObject
    {
        CurrencyPill jewels;
        Column list;
        List<Letter> letters = [];

        internal IEnumerable<string> Texts => [jewels.Amount, .. list.Object.FindAllDown<LetterRow>().Select(row => row.Title)];

        protected override void Build() => this.With(
            PopupFrame("Mail", "mail", Close).With(
                jewels = CurrencyPill("jewel"),
                Scroll(list = Column(gap: 12)).Size(672, 340)));

        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            letters = (List<Letter>)param!;
            Hear(RefreshUI, Refresh);
            Refresh();
        }

        void Refresh()
        {
            jewels.Show(UserDataMan.data.asset.jewel);
            list.Show(letters, (LetterRow row, Letter letter) => row.Show(letter, Take));
        }

        void Take(Letter letter)
        {
            letters.Remove(letter);
            UserDataMan.data.asset.AddVal(AssetKind.jewel, letter.Jewels);
            Broadcaster.SendEvent(RefreshUI);
        }
    }

    sealed class LetterRow : Component
    {
        Label title;
        TextButton take;
        Action taken = () => { };

        public string Title => title.Text;

        protected override void Build() => this.Height(72).With(
            RowFrame().Fill(),
            title = Label("", Theme.Heading).OneLine().At(Align.Left, 20),
            take = PriceButton("", "jewel", () => taken()).At(Align.Right, 8));

        public void Show(Letter letter, Action<Letter> take)
        {
            (title.Text, this.take.Text) = (letter.Title, $"+{letter.Jewels}");
            taken = () => take(letter);
        }
    }
}
