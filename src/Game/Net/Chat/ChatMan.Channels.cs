/*
 * Answers by broadcasting events: at once when not online, with an empty list or 0, else when the
 * query in Channels ends. While a query runs, the same question starts no second one, as its
 * answer reaches the listeners anyway.
 */
namespace LanternMarch.Network;

// What screens ask about the channels. The answers come as events.
public sealed partial class ChatMan
{
    readonly HashSet<string> waitingQueryChannelBusy = [];
    bool waitingQueryChannels;

    public void QueryChannels()
    {
        if (!isForOnline)
        {
            TellChannels([]);
            return;
        }
        if (waitingQueryChannels) return;
        waitingQueryChannels = true;
        // Both callbacks reset the flag, or later calls would return early for good. The second
        // one broadcasts nothing.
        channels.QueryChannelsAsync().WaitForResult(
            list => { waitingQueryChannels = false; TellChannels(list); },
            _ => waitingQueryChannels = false);

        void TellChannels(IReadOnlyList<string> list) => events.Broadcast(Event.ChannelList, list);
    }

    public void QueryChannelBusy(string channel)
    {
        if (!isForOnline)
        {
            events.Broadcast(Event.ChannelBusy, channel, 0);
            return;
        }
        if (!waitingQueryChannelBusy.Add(channel)) return;
        channels.QueryChannelBusyAsync(channel).WaitForResult(
            score => { waitingQueryChannelBusy.Remove(channel); events.Broadcast(Event.ChannelBusy, channel, score); },
            _ => waitingQueryChannelBusy.Remove(channel));
    }
}
