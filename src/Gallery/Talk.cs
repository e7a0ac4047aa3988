using LanternMarch.Network;
using LanternMarch.Network.Chat;
using LanternMarch.UI;

namespace LanternMarch.Gallery;

/// <summary>A chat channel full of long lines, and others that are more or less busy.</summary>
static class Talk
{
    internal static void Fill()
    {
        for (var i = 0; i < ChatMan.MAX_CHAT_HISTORY; i++)
            ChatMan.In.HandleNewMessage(new ChatData
            {
                uid = i % 6 == 5 ? ChatMan.In.myUserId : $"{i}", title = i % 3 == 0 ? "WWWWWWWWWWWW" : "달빛사냥", emblem = $"{i * 2:000}",
                msg = i % 2 == 0 ? "가나다라마바사아자차카타파하거너더러머버서어저처커터퍼허고노도로모보소오조초코토포호구누두루무부수우주추"
                    : "Stage 120, and the lamp still burns.",
            });
        ChatMan.In.events.Broadcast<IReadOnlyList<string>>(ChatMan.Event.ChannelList, ["1", "2", "3", "4"]);
        for (var channel = 1; channel < 4; channel++) ChatMan.In.events.Broadcast(ChatMan.Event.ChannelBusy, $"{channel}", 90 - channel * 25);
    }

    internal static void Touch()
    {
        Fill();
        UICanvas.main!.Object.FindDown<Chatting>()!.InitChatList();
        UICanvas.main.Object.FindDown<ChattingItem>()!.Click();
    }

    internal static void Block()
    {
        for (var i = 0; i < 12; i++) ChatMan.In.BlockUser($"{i}", "WWWWWWWWWWWW");
        UICanvas.main!.Object.FindDown<TabRow>()!.Open = 1;
    }
}
