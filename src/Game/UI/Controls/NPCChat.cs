/*
 * Shows the normal text in the bubble, and on every tenth click swaps in the event text for
 * _eventTime seconds.
 */
namespace LanternMarch;

/// <summary>What a character says, and what he says instead for a while after every ten touches.</summary>
public sealed class NPCChat : Component
{
    const int TouchesForEvent = 10;

    string _normalchat = "", _eventChat = "";
    float _eventTime;
    int _Count;
    Routine? cor;

    public UI.Bubble txtChat { get; set; }

    public void Setting(string normalchat, string eventChat, float eventTime)
    {
        (_normalchat, _eventChat, _eventTime) = (normalchat, eventChat, eventTime);
        txtChat.Text = normalchat;
    }

    public void OnClickNPC()
    {
        if (++_Count < TouchesForEvent) return;
        _Count = 0;
        // Without this, ten more touches during the event text would leave the older routine
        // running, and it would bring the normal text back too early.
        cor?.Stop();
        cor = StartRoutine(SayOther());
    }

    IEnumerator<Wait> SayOther()
    {
        txtChat.Text = _eventChat;
        yield return Wait.Seconds(_eventTime);
        txtChat.Text = _normalchat;
    }
}
