using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>One line that the player writes. It shows in a label that hangs in a narrower window; long texts move along in it.</summary>
public sealed partial class InputField : Control, IHearText
{
    string text = "", unfinished = "";
    int caret;
    double typedAt;

    /// <summary>Raised at every change, by the player or not.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised with the text that shows, an unfinished syllable included: for searching while the player types.</summary>
    public event Action<string>? Typing;

    /// <summary>The player pressed Enter.</summary>
    public event Action<string>? Submitted;

    /// <summary>The most letters it takes; 0: any number.</summary>
    public int Limit { get; set; }

    /// <summary>Shows dots for the letters.</summary>
    public bool IsMasked { get; set; }

    public bool IsFocused { get; private set; }

    public string Text
    {
        get => text;
        set
        {
            unfinished = "";
            Set(Fitting(value, 0), int.MaxValue);
        }
    }

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        if (Label == null) return;
        var x = Label.Rect.FromWorld(touch.Place).X - Label.Rect.Area.Min.X;
        for (caret = 0; caret < text.Length && (Label.PenBefore(caret) + Label.PenBefore(caret + 1)) / 2 < x;) caret++;
        Show();
    }

    public void OnFocus(bool isFocused)
    {
        IsFocused = isFocused;
        unfinished = "";
        Show();
    }

    public void OnText(string typed)
    {
        unfinished = "";
        typed = Fitting(typed, text.Length);
        Set(text.Insert(caret, typed), caret + typed.Length);
    }

    public void OnCompose(string syllable)
    {
        unfinished = Fitting(syllable, text.Length);
        Show();
    }

    public void OnKey(EditKey key)
    {
        switch (key)
        {
            case EditKey.Backspace: Remove(Math.Max(0, caret - 1), caret); break;
            case EditKey.Delete: Remove(caret, Math.Min(text.Length, caret + 1)); break;
            case EditKey.Left: MoveTo(Math.Max(0, caret - 1)); break;
            case EditKey.Right: MoveTo(Math.Min(text.Length, caret + 1)); break;
            case EditKey.Home: MoveTo(0); break;
            case EditKey.End: MoveTo(text.Length); break;
            case EditKey.Enter: Submitted?.Invoke(text); break;
        }
    }

    void Remove(int from, int to) => Set(text.Remove(from, to - from), from);

    void MoveTo(int place)
    {
        caret = place;
        Show();
    }

    void Set(string changed, int place)
    {
        var isNew = changed != text;
        text = changed;
        caret = Math.Min(place, text.Length);
        Show();
        if (isNew) Changed?.Invoke(text);
    }

    /// <summary>What of a text may be added: letters that the typeface has, and no more than there is room for.</summary>
    string Fitting(string typed, int taken)
    {
        var fitting = typed.Where(FontFile.Of(Weight.Regular).Has);
        return string.Concat(Limit == 0 ? fitting : fitting.Take(Limit - taken));
    }
}
