/*
 * Holds a channel's messages and the callbacks for sent and received ones, all of which are null
 * until assigned.
 */
using LanternMarch.Network.Chat;

namespace LanternMarch.UIData;

/// <summary>The messages of a chat channel.</summary>
public sealed class Chatting : Placeholder<Chatting, Chatting.Data>
{
    public sealed class Data : IUIData
    {
        public List<ChatData>? chats;
        public Action<ChatData>? onSend, onRecive;
    }

    public void Send(ChatData chatData) { }
    public void ReqOpenChat() { }
    public void ReqSendChat() { }
    public void ReqRecieveChat() { }
}
