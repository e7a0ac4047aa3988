using LanternMarch.UI;
using static LanternMarch.Constant;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Tests.Stories;

/// <summary>
/// A popup that is opened by its id and lists things. Its rows send requests, which change the player's record, and it hears when they did.
/// </summary>
public sealed class MailboxStory : ClientTest
{
    const UIID Mailbox = UIID.Max + 1;

    [Fact]
    public void A_player_takes_what_the_letters_bring()
    {
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        UIDef.In.AddInfo(Mailbox, "Story/Mailbox", UIOpt.Popup);
        ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Pop_MailBox>(Mailbox));
        Post("A drum", 30);
        Post("For the lantern", 5);
        Play(0.1);
        var mailbox = (Pop_MailBox)Mailbox.Open()!;
        Play(0.5);
        Assert.Equal(["0", "A drum", "For the lantern"], mailbox.Texts);

        World.Input.Click("A drum");
        Play(0.5);
        Assert.Equal(["30", "For the lantern"], mailbox.Texts);

        World.Input.PressBack();
        Assert.False(Mailbox.IsOpened());
    }

    void Post(string title, int jewels) => Post(title, new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), jewels));

    sealed class Pop_MailBox : UIObject
    {
        CurrencyPill jewels;
        Column list;

        internal IEnumerable<string> Texts => [jewels.Amount, .. list.Object.FindAllDown<LetterRow>().Select(row => row.Title)];

        protected override void Build() => this.With(
            PopupFrame("Mail", "mail", Close).With(
                jewels = CurrencyPill("jewel"),
                Scroll(list = Column(gap: 12)).Size(672, 340)));

        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            Hear(EVENT.REFRESH_SCROLLVIEW, Refresh);
            Refresh();
            MailMan.In.SyncIfNeeded();
        }

        void Refresh()
        {
            jewels.Show(Record.asset.jewel);
            list.Show([.. MailMan.In.GetMails().Where(mail => mail.Value.CanClaim())], (LetterRow row, KeyValuePair<string, Mail> mail) =>
                row.Show(mail.Key, mail.Value));
        }
    }

    sealed class LetterRow : Component
    {
        TextButton take;
        string id = "";

        public string Title => take.Text;

        protected override void Build() => this.Height(72).With(take = SecondaryButton("", () => MailMan.In.ClaimReward(id)).Fill());

        public void Show(string id, Mail letter) => (this.id, take.Text) = (id, letter.GetBody()!.GetTitle());
    }
}
