/*
 * One row of the channel list, which is also the button that switches to its channel. SetChannel
 * stores the channel, draws its name and frame, and asks ChatMan how busy it is. The answer comes
 * back later through OnChannelBusy, which lights the lanterns.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A chat channel, with one to three lanterns for how busy it is. The player's own has a lit frame.</summary>
public sealed class ChannelBoxItem : Button
{
    string channelStr = "";
    Func<int, int> iconGetter = static _ => 0;
    Image face;
    Label txtChannel;
    Image[] imgState;

    protected override void Build()
    {
        face = Object.Add<Image>();
        Object.Add<ButtonSfx>();
        imgState = [.. Enumerable.Range(0, 3).Select(static _ => Kit.Ornament("title_lantern").Size(20, 28))];
        this.Size(252, 56).With(
            txtChannel = Label("", Theme.Number).At(Align.Left, 18),
            Row(gap: 2).At(Align.Right, 16).With(imgState));
        Clicked += OnClickChannel;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ChatMan.In.events.AddListener<string, int>(ChatMan.Event.ChannelBusy, OnChannelBusy);
    }

    protected override void OnDisable()
    {
        ChatMan.In.events.RemoveListener<string, int>(ChatMan.Event.ChannelBusy, OnChannelBusy);
        base.OnDisable();
    }

    /// <summary>The lanterns stay dark until the reply tells how busy the channel is.</summary>
    public void SetChannel(string channel, Func<int, int> iconGetter)
    {
        // A row given another channel must not keep the old one's lanterns. With the same channel
        // they stay lit until the new answer.
        if (channelStr != channel) Light(0);
        (channelStr, this.iconGetter) = (channel, iconGetter);
        txtChannel.Text = ChatMan.MakeChannelText(channel);
        face.Sprite = Kit.Sprite(ChatMan.In.curChannel?.chId == channel ? "list_row_on" : "list_row");
        ChatMan.In.QueryChannelBusy(channel);
    }

    public void OnChannelBusy(string channel, int busy)
    {
        // Each enabled row hears the answers for other channels too, so it must pick out its own.
        if (channel == channelStr) Light(iconGetter(busy));
    }

    void Light(int lanterns)
    {
        // With 2, the images at 0 and 1 show and the one at 2 is hidden; 0 hides them all.
        for (var i = 0; i < imgState.Length; i++) imgState[i].Object.SetActive(i < lanterns);
    }

    public void OnClickChannel()
    {
        // Does nothing while there is no current channel, or when this row is already the current
        // one.
        if (ChatMan.In.curChannel is { } current && current.chId != channelStr) ChatMan.In.ChangeChannel(channelStr);
    }
}
