/*
 * Shows the chat channels as a column of ChannelBoxItem rows. Enabling it asks ChatMan for the
 * channels, the answer arrives as a ChannelList event, and OnChannelList fills the rows. Each row
 * then asks for its own load and turns it into lanterns through GetBusyIcon.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>All channels of the chat, each with how busy it is.</summary>
public sealed class ChannelBox : Component
{
    /// <summary>
    /// Lower bounds of two and three lanterns: 24 gives one, 25 and 49 give two, 50 gives three.
    /// </summary>
    const int Lively = 25, Crowded = 50;

    Column items;
    Label unknown;

    protected override void Build() => this.With(
        items = Column(gap: 12).Fill(),
        unknown = Label(Kit.Say("Looking for the lanes.", "골목을 찾고 있어요."), Theme.Text.In(Theme.Mist)).At(Align.Centre));

    protected override void OnEnable()
    {
        ChatMan.In.events.AddListener<IReadOnlyList<string>>(ChatMan.Event.ChannelList, OnChannelList);
        ChatMan.In.events.AddListener<string>(ChatMan.Event.ChangeChannel, OnChangeChannel);
        if (ChatMan.In.initialized) ChatMan.In.QueryChannels();
    }

    protected override void OnDisable()
    {
        ChatMan.In.events.RemoveListener<IReadOnlyList<string>>(ChatMan.Event.ChannelList, OnChannelList);
        ChatMan.In.events.RemoveListener<string>(ChatMan.Event.ChangeChannel, OnChangeChannel);
    }

    public void OnChannelList(IReadOnlyList<string> channels)
    {
        items.Show(channels, static (ChannelBoxItem item, string channel) => item.SetChannel(channel, GetBusyIcon));
        unknown.Object.SetActive(channels.Count == 0);
    }

    /// <summary>
    /// Asking again makes OnChannelList set every row anew, which moves the lit frame to the new
    /// channel.
    /// </summary>
    static void OnChangeChannel(string channel) => ChatMan.In.QueryChannels();

    /// <summary>How many lanterns tell that a channel is so busy: one to three.</summary>
    public static int GetBusyIcon(int busy) => busy switch { < Lively => 1, < Crowded => 2, _ => 3 };
}
