using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>What a hunter says on the march, with his face beside it.</summary>
public sealed class UI_TalkBox : Component, IPoolObject
{
    const float SecondsPerLetter = 0.08f, WidestWords = 260;

    /// <summary>So far its tail stands in from its left edge, and so far it keeps from the picture's sides, where the buttons are.</summary>
    const float Tail = 40, Margin = 116;

    Row bubble;

    /// <summary>Over whom it hangs; null once it has ended.</summary>
    internal SceneObject? Target { get; private set; }

    public string PoolKey { get; set; } = "";

    public void Activate(float life_time) => Object.LocalScale = Vector3.One;
    public void SetPosition(Vector3 pos) { }
    public void SetFollowTarget(SceneObject t) => Target = t;

    /// <summary>Typed letter by letter; -1 shows it at once, 0 takes a time that suits its length.</summary>
    public void SetData(string hunterID, string comment, float duration, float typingDelay)
    {
        Object.DestroyChildren();
        var words = Label(comment, Theme.Text.In(Theme.OnPaper));
        if (words.Rect.Width > WidestWords) words.Width(WidestWords);
        this.With(bubble = Row(gap: 10, Align.Left).Padding(14, 12, 20, 34).Also<Row, Image>(i => i.Sprite = Kit.Sprite("speech_bubble")).With(
            Kit.Picture(DynamicResourceManager.GetHunterPortraitSpriteWithKey(hunterID), 40), words).At(Align.BottomLeft, -Tail, 0));
        Type(words, duration, typingDelay == 0 ? SecondsPerLetter * comment.Length : typingDelay);
        StartRoutine(End(duration));
    }

    /// <summary>The bubble has room for all of it from the start.</summary>
    void Type(Label words, float duration, float seconds)
    {
        if (seconds < 0) return;
        words.Size(words.Rect.Width, words.Rect.Height);
        words.TypeText(words.Text, Math.Min(duration, seconds));
    }

    IEnumerator<Wait> End(float duration)
    {
        yield return Wait.Seconds(duration);
        Recycle();
    }

    protected override void LateUpdate()
    {
        if (!Target.Alive()) return;
        var place = Target.Position;
        Object.Position = Camera.Main is { } camera ? place with { X = KeepIn(camera.View, place.X) } : place;
    }

    float KeepIn(Box view, float x)
    {
        const float unit = Sprite.PixelsPerUnit;
        var (least, most) = (view.Min.X + (Margin + Tail) / unit, view.Max.X - (Margin + bubble.Object.Rect.Width - Tail) / unit);
        return Math.Max(least, Math.Min(most, x));
    }

    public void Recycle()
    {
        if (!Object.IsActive) return;
        Target = null;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}
