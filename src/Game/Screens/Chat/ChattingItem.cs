/*
 * Shows one chat message as a row, with the author's emblem beside the name and the text under it.
 * Build makes the parts and SetData fills them, replacing everything shown, so a row can take
 * another message later. A press anywhere on the row hands the stored message to the detail window
 * that came with it, so SetData has to run before the first press.
 */
using LanternMarch.Network.Chat;
using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A line of the chat. Touched, it shows its author.</summary>
public sealed class ChattingItem : Button
{
    static readonly Colour Own = Colour.Hex("#C77514");

    ChatData data = new();
    bool isMyChat;
    ChatUserDetail chatUserDetail;
    Image imgEmblem;
    Label txtName, txtContent;

    protected override void Build()
    {
        Object.Add<TouchArea>();
        Object.Add<Row>(row => (row.Gap, row.Align, row.Padding) = (12, Align.TopLeft, new Margins(8, 6, 8, 6)));
        this.Still().Fit().With(
            imgEmblem = Kit.Picture(null, 44),
            Column(gap: 1).With(txtName = Label("", Theme.Small), txtContent = Label("", Theme.Text).Width(620)));
        // Name and message are shown exactly as they arrive, so markup typed into a chat line
        // cannot change how the row looks.
        txtName.TakesTags = txtContent.TakesTags = false;
        Clicked += OnClickEmblem;
    }

    public ChattingItem SetData(ChatData data, bool isMyChat, ChatUserDetail chatUserDetail)
    {
        (this.data, this.isMyChat, this.chatUserDetail) = (data, isMyChat, chatUserDetail);
        (imgEmblem.Sprite, txtName.Text, txtContent.Text) = (Emblem.GetIcon(data.emblem), data.title, data.msg);
        (txtName.Colour, txtContent.Colour) = isMyChat ? (Own, Own) : (Theme.Bone, Colour.White);
        return this;
    }

    public void OnClickEmblem() => chatUserDetail.Open(isMyChat, data.uid, data.emblem, data.title, data.guild);
}
