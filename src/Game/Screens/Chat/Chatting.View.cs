/*
 * Lays out the chat window: messages and the input row on the left, and on the right two tabs for
 * channels and blocked users. The author card shares the right-hand area and starts hidden. Build
 * also wires the tabs and the input, while the fields here are filled by the other half of the
 * class.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class Chatting
{
    PopupFrame frame;
    ScrollView scroll;
    Column chattingItems;
    Column silence;
    InputField inputField;
    /// <summary>
    /// One card for all lines: InitChatList hands it to each ChattingItem.
    /// </summary>
    ChatUserDetail chatUserDetail;

    protected override void Build()
    {
        ChannelBox channels;
        BlockList blocked;
        TabRow sides;
        this.With(frame = PopupFrame("", "chat", Close).With(Row(gap: 16).With(
            Column(gap: 12).With(
                Panel().Size(740, 464).With(
                    (scroll = Scroll(chattingItems = Column(gap: 2).Padding(8, 12, 0, 12))).Fill(4, 2, 32, 2),
                    ScrollBar(scroll).Dock(Align.Right, 12, top: 14, right: 12, bottom: 14),
                    silence = Emptiness("chat", Label(Say(
                        "Nobody has said a word here yet. Somebody has to begin.", "아직 아무도 말이 없어요. 누군가는 먼저 꺼내야지요."),
                        Theme.Speech.In(Theme.Mist)))),
                Row(gap: 12).With(
                    inputField = TextField(Say("Say something", "한마디 하세요"), ChatMan.MAX_CHAT_MSG_LEN).Size(598, 56),
                    PrimaryButton(Say("Say it", "말하기"), () => OnInputMessage(inputField.Text)).Size(130, 56))),
            Area().Size(276, 532).With(
                sides = Tabs(132, 44, gap: 6, Say("Lanes", "골목"), Say("Blocked", "차단 목록")).At(Align.TopLeft, 3),
                Panel().Fill(0, 42, 0, 0).With(channels = Part<ChannelBox>().Fill(12), blocked = Part<BlockList>().Fill(12).Hidden()),
                chatUserDetail = Part<ChatUserDetail>().Fill().Hidden()))));
        // Tab 0 is the channels and tab 1 the blocked users, in the order of the labels given to
        // Tabs.
        sides.Opened += side =>
        {
            channels.Appear(side == 0);
            blocked.Appear(side == 1);
        };
        // Submitting the field and pressing the button both end in OnInputMessage.
        inputField.Submitted += OnInputMessage;
    }
}
