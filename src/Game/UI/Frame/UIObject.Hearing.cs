using LanternMarch.DirizuroCommon;
using LanternMarch.UIData;

namespace LanternMarch;

// What a screen hears from OnOpen until it closes, also while another one hides it.
public abstract partial class UIObject
{
    readonly Hearing hearing = new();

    protected void Hear(string eventName, Call handler) => hearing.Hear(eventName, handler);
    protected void Hear<T>(string eventName, Call<T> handler) => hearing.Hear(eventName, handler);

    /// <summary>Draws what a view model shows: now, and whenever that changes.</summary>
    public void Follow<T>(UIDataKind kind, Action<T> draw, object? param = null) where T : class, IUIData
    {
        kind.EnableListen(Refresh);
        hearing.Add(kind, () => kind.DisableListen(Refresh));
        Refresh(kind.GetData(param));

        void Refresh(IUIData? data)
        {
            if (data is T shown) draw(shown);
        }
    }

    /// <summary>Before the screen closes: for tabs that show a view model each.</summary>
    public void Unfollow(UIDataKind kind) => hearing.Stop(kind);
}
