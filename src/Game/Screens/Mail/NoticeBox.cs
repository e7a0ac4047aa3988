/*
 * Lists the slots of MailBoxNotice as short rows of title and contents. ReceptionElement builds on
 * such a row and adds a button that claims the attachment through the slot's own action.
 */
using LanternMarch.UIData;
using LanternMarch.UIShop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Lists the notices to all players. No screen shows it yet.</summary>
public sealed class NoticeBox() : PackageTab<MailBoxNotice.Data>(UIDataKind.MailBoxNotice)
{
    Column rows;

    protected override void Build() => this.With(rows = Column(gap: 8));

    protected override void Show(MailBoxNotice.Data data) =>
        rows.Show(data.slots, (NoticeElement element, MailSlot slot) => element.SetData(slot));
}

/// <summary>A notice in short.</summary>
public class NoticeElement : Component
{
    Label title, contents;

    protected override void Build() => this.Size(520, 76).With(
        RowFrame().Fill(),
        title = Label("", Theme.Number).OneLine(smallest: 14).Width(340).At(Align.TopLeft, 20, 12),
        contents = Label("", Theme.SmallBody).OneLine(smallest: 14).Width(340).At(Align.TopLeft, 20, 40));

    /// <summary>
    /// Virtual, so that a row with more parts can fill them in the same call.
    /// </summary>
    public virtual void SetData(MailSlot slot) => (title.Text, contents.Text) = (slot.title, slot.contents);
}

/// <summary>A letter in short, with a button that takes its attachment.</summary>
public sealed class ReceptionElement : NoticeElement
{
    MailSlot slot;
    TextButton receive;

    protected override void Build()
    {
        base.Build();
        // The slot is read at the press, not here, where there is none yet.
        this.With(receive = PriceButton(Say(1005030), clicked: () => slot.onReceive(slot.mailUID)).Size(130, 48).At(Align.Right, 16, 1));
    }

    public override void SetData(MailSlot slot)
    {
        // Keeps the slot for the button and hands the same one on to the base, which writes the
        // texts.
        base.SetData(this.slot = slot);
        // The button is there only as long as the letter can be claimed.
        receive.Object.SetActive(slot.canClaim);
    }
}
