namespace LanternMarch.UI;

/// <summary>Scrolls to a part of the content, as far as the content goes. Long lists scroll to an item by its place instead.</summary>
public static class ScrollCenterOnItem
{
    public static void ScrollToTop(this ScrollView view, float duration, Action? onEnd = null) => view.GoTo(1, duration, onEnd);
    public static void ScrollToBottom(this ScrollView view, float duration, Action? onEnd = null) => view.GoTo(0, duration, onEnd);

    public static void CenterOnItem(this ScrollView view, Component target, float duration, Action? onEnd = null) =>
        view.Bring(target, middle: true, duration, onEnd);

    /// <summary>For an item that was just added: the layout places it with the next frame.</summary>
    public static void CenterOnItemDelayed(this ScrollView view, Component target, float duration, Action? onEnd = null)
    {
        view.StartRoutine(CenterThen());

        IEnumerator<Wait> CenterThen()
        {
            yield return Wait.NextFrame;
            view.CenterOnItem(target, duration, onEnd);
        }
    }

    /// <summary>Scrolls until the item stands first in the view.</summary>
    public static void TopOnItem(this ScrollView view, Component target, float duration, Action? onEnd = null) =>
        view.Bring(target, middle: false, duration, onEnd);

    static void Bring(this ScrollView view, Component target, bool middle, float duration, Action? onEnd) =>
        view.GoTo(view.CalcItemNormalizedPos(target, middle), duration, onEnd);

    /// <summary>The scroll position, from 0 to 1, at which the item stands in the middle of the view or, otherwise, first.</summary>
    public static float CalcItemNormalizedPos(this ScrollView view, Component target, bool middle = true)
    {
        var (rect, place) = (target.Object.Rect, view.Content!.FromWorld(target.Object.Rect.Centre));
        var (way, length, window) = view.IsAcross
            ? (place.X, rect.Width, view.Object.Rect.Width)
            : (-place.Y, rect.Height, view.Object.Rect.Height);
        var share = view.Range == 0 ? 0 : Math.Clamp((way - (middle ? window : length) / 2) / view.Range, 0, 1);
        return view.IsAcross ? share : 1 - share;
    }

    static void GoTo(this ScrollView view, float position, float duration, Action? onEnd)
    {
        if (duration > 0)
        {
            var scrolling = view.ScrollTo(position, duration);
            if (onEnd != null) scrolling.OnDone(onEnd);
            return;
        }
        view.Halt();
        view.Position = position;
        onEnd?.Invoke();
    }
}
