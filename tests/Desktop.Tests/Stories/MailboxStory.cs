using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Tests.Stories;

/// <summary>A popup with a list, whose rows answer clicks and which follows an event.</summary>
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
        var mailbox = Part<Pop_Mailbox>(p => p.Letters = letters);
        new SceneObject("Popups").Add<Canvas>().With(mailbox);
        Play(0.3);

        World.Input.Click("+30");
        Assert.Equal(["30 jewels", "For the lantern"], mailbox.Texts);

        // One more comes while the popup is open.
        letters.Add(new("Sally was here", 7));
        Broadcaster.SendEvent(RefreshUI);
        Play();
        World.Input.Click("+7");
        Play();
        World.Input.Click("+5");
        Assert.Equal(["42 jewels"], mailbox.Texts);

        World.Input.Click("Close");
        Broadcaster.SendEvent(RefreshUI);
        Assert.Null(World.Scenes.Find<Pop_Mailbox>());
    }

    sealed class Pop_Mailbox : Component
    {
        Label jewels;
        Column list;

        public List<Letter> Letters { get; set; } = [];

        internal IEnumerable<string> Texts => [jewels.Text, .. list.Object.FindAllDown<LetterRow>().Select(row => row.Title)];

        protected override void Build() => this.Fill().With(
            Veil(),
            PopupFrame("Mail", "mail").With(
                jewels = Label("", Theme.Number),
                Scroll(list = Column(gap: 12)).Size(672, 340),
                SecondaryButton("Close", Object.Destroy)));

        protected override void OnEnable()
        {
            this.Hear(RefreshUI, Refresh);
            Refresh();
        }

        void Refresh()
        {
            jewels.Text = $"{UserDataMan.data.asset.jewel} jewels";
            list.Show(Letters, (LetterRow row, Letter letter) => row.Show(letter, Take));
        }

        void Take(Letter letter)
        {
            Letters.Remove(letter);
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
