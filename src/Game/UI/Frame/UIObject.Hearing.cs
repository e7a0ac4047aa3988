using LanternMarch.DirizuroCommon;
using LanternMarch.UIData;

namespace LanternMarch;

// What a screen hears from OnOpen until it closes, also while another one hides it.
public abstract partial class UIObject
{
    readonly Subscriptions hearing = new();

    protected void Hear(string eventName, Call handler) => hearing.Hear(eventName, handler);
    protected void Hear<T>(string eventName, Call<T> handler) => hearing.Hear(eventName, handler);

    /// <summary>Draws what a view model shows: now, and whenever that changes.</summary>
    protected void Follow<T, U>(UIDataBase<T, U> model, Action<U> draw, object? param = null)
        where T : UIDataBase<T, U>, new() where U : class, IUIData, new()
    {
        if (hearing.Add(model, draw, () => model.Closed(Refresh))) model.Opened(Refresh);
        Refresh(model.GetData(param));

        void Refresh(IUIData? data)
        {
            if (data is U shown) draw(shown);
        }
    }

    /// <summary>Draws what the record says: now, and once before the next picture after whatever changes it.</summary>
    protected void FollowRecord(Action draw)
    {
        Action drawAgain = () => { if (IsOpened()) draw(); };
        Hear(Constant.EVENT.REFRESH_UI, () => UIDataMan.In.PushSoon(drawAgain));
        draw();
    }

    /// <summary>Ends a Follow before the screen closes: for tabs that show a view model each.</summary>
    protected void Unfollow(IUIHandler model) => hearing.Stop(model);
}
