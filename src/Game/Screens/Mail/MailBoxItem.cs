/*
 * Shows one letter as a row, with its things, its texts and either a button or a word for what
 * became of the attachment. Build makes the parts once, and SetData fills them, again and again if
 * need be. The row changes nothing about the letter itself: a press on the button calls the slot's
 * onReceive, and the row looks different only when SetData brings a new slot.
 */
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A letter in its list; pressed, it shows its whole text. Once its attachment is taken, it is faded.</summary>
public sealed class MailBoxItem : Button
{
    const int Take = 1005030, Taken = 1005040;

    /// <summary>
    /// The letter that the row shows now. Both click handlers read it when pressed, so they need no
    /// new subscription when SetData puts another letter here.
    /// </summary>
    MailSlot slot;
    Opacity opacity;
    Image icon;
    Label txtTitle, txtContent, txtTime, txtSender, txtSendTime, txtReceived;
    Row things;
    TextButton btnReceive;
    Particles ps;

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        this.Still().With(
            RowFrame().Fill(),
            icon = Picture(null, 52).At(Align.Left, 20),
            Area().Size(468, 32).At(Align.TopLeft, 92, 6).With(
                txtTitle = Label("", Theme.Heading).OneLine(smallest: 16).Width(300).At(Align.Left),
                things = Row(gap: 12).At(Align.Right)),
            txtContent = Label("", Theme.SmallBody).Size(468, 40).At(Align.TopLeft, 92, 38),
            Column(gap: 2, Align.TopRight).At(Align.TopRight, 188, 11).With(
                txtTime = Label("", Theme.Small.In(Theme.Paper)),
                txtSender = Label("", Theme.Small.In(Theme.Mist)),
                txtSendTime = Label("", Theme.Small.In(Theme.Mist))),
            btnReceive = PriceButton(Say(Take), clicked: OnClickBtn).Size(148, 52).At(Align.Right, 20, 1),
            txtReceived = Label(Say(Taken), Theme.Text.In(Theme.Mist)).Width(148).Aligned(Align.Centre).At(Align.Right, 20),
            ps = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 24)).At(Align.Right, 94).Hidden());
        // A long text is cut off in the row; the popup below shows it whole.
        txtContent.Cut = true;
        Clicked += () => PopupMsg.Confirm(slot.title, slot.contents);
    }

    public void SetData(MailSlot slot)
    {
        this.slot = slot;
        // The first thing lends its picture to the whole letter. Without things, the default item
        // has no sprite, and the letter gets the mail icon.
        icon.Sprite = slot.things.FirstOrDefault().sprite ?? Sprite("icon_mail");
        things.Show(slot.things, (LetterThing part, UIItemInfo thing) => part.Show(thing));
        (txtTitle.Text, txtContent.Text, txtSender.Text) = (slot.title, slot.contents, slot.sender);
        (txtTime.Text, txtSendTime.Text) = (SayLeft(slot.leftTime), Say(slot.sendTime));
        btnReceive.Object.SetActive(slot.canClaim);
        // Not simply the opposite of canClaim: a letter that is neither claimable nor received
        // shows neither button nor word.
        txtReceived.Object.SetActive(slot.isReceived);
        opacity.Value = slot.isReceived ? 0.5f : 1;
    }

    void OnClickBtn()
    {
        // Build leaves the sparks hidden, so they are switched on before they play.
        ps.Object.SetActive(true);
        ps.Play();
        slot.onReceive(slot.mailUID);
    }

    /// <summary>From the largest unit that it has down to minutes.</summary>
    static string SayLeft(TimeSpan left)
    {
        // Hours and Minutes are what remains beside the larger units, not totals: 50 hours and 5
        // minutes give 2 days, 2 hours, 5 minutes. Each text contains the smaller one, and less
        // than a minute reads as 0 minutes.
        var minutes = $"{left.Minutes}{Say(21130)} {Say(21270)}";
        var hours = $"{left.Hours}{Say(21141)} {minutes}";
        return left.Days > 0 ? $"{left.Days}{Say(21190)} {hours}" : left.Hours > 0 ? hours : minutes;
    }
}

/// <summary>One of the things that come with a letter.</summary>
sealed class LetterThing : Component
{
    Image icon;
    Label count;

    protected override void Build()
    {
        Object.Add<Row>(r => r.Gap = 4);
        this.Fit().With(icon = Picture(null, 24), count = Label("", Theme.Small.In(Theme.Lantern)));
    }

    internal void Show(UIItemInfo thing) => (icon.Sprite, count.Text) = (thing.sprite, thing.count);
}
