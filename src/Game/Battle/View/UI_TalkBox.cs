using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>What a hunter says on the march, with his face beside it.</summary>
public sealed class UI_TalkBox : Component, IPoolObject
{
    const float SecondsPerLetter = 0.08f, WidestWords = 260;

    /// <summary>How far its tail is from its left edge.</summary>
    const float Tail = 40;

    /// <summary>Higher than all heads: whoever speaks before the others would hide their faces.</summary>
    const float AboveHeads = 0.8f;

    /// <summary>The edges of the picture, where the buttons, the stage's name and the portraits are.</summary>
    static readonly Margins taken = new(116, 112, 116, 180);

    Row bubble;

    /// <summary>Over whom it hangs; null once it has ended.</summary>
    internal SceneObject? Target { get; private set; }

    public string PoolKey { get; set; } = "";

    // Only a point: the bubble is aligned to it so that its tail ends there.
    protected override void Build() => this.Size(0, 0);

    /// <summary>At scale 0 it isn't seen before LateUpdate has put it over its speaker.</summary>
    public void Activate(float life_time) => Object.LocalScale = Vector3.Zero;
    public void SetPosition(Vector3 pos) { }
    public void SetFollowTarget(SceneObject t) => Target = t;

    /// <summary>Typed letter by letter; -1 shows it at once, 0 takes a time that suits its length.</summary>
    public void SetData(string hunterID, string comment, float duration, float typingDelay)
    {
        Object.DestroyChildren();
        var words = Kit.Within(Label(comment, Theme.Text.In(Theme.OnPaper)), WidestWords);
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
        if (!Target.IsActive)
        {
            Recycle();
            return;
        }
        if (Camera.Main is { } camera) Place(Target.Position, camera.View, camera.PixelSize);
        else Object.Position = Target.Position;
    }

    /// <summary>Puts it over the speaker, but wholly into the picture, and as large at any zoom.</summary>
    void Place(Vector3 speaker, Box view, float pixel)
    {
        // Hidden while somebody lights the Blaze, and has his own say.
        Object.LocalScale = new Vector3(Turn.IsTakenBy(Importance.Blaze) ? 0 : pixel * Sprite.PixelsPerUnit);
        var size = bubble.Object.Rect.Size;
        Object.Position = speaker with
        {
            X = Within(speaker.X, view.Min.X + (taken.Left + Tail) * pixel, view.Max.X - (taken.Right + size.X - Tail) * pixel),
            Y = Within(Math.Max(speaker.Y, AboveHeads), view.Min.Y + taken.Bottom * pixel, view.Max.Y - (taken.Top + size.Y) * pixel),
        };
    }

    static float Within(float value, float least, float most) => Math.Max(least, Math.Min(most, value));

    public void Recycle()
    {
        if (!Object.IsActive) return;
        Target = null;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}
