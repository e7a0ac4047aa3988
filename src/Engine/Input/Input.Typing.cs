namespace LanternMarch.Engine;

public enum EditKey { Enter, Backspace, Delete, Left, Right, Home, End }

/// <summary>Gets what is typed while it has the focus, which a touch gives and takes.</summary>
public interface IHearText
{
    void OnFocus(bool isFocused);
    void OnText(string text);

    /// <summary>A syllable that is still being put together; it replaces the last such one.</summary>
    void OnCompose(string unfinished);
    void OnKey(EditKey key);
}

public sealed partial class Input
{
    IHearText? focused;

    // The syllable that the platform is still composing, and the last one that the game took over unfinished. The platform may yet report
    // that as typed: it must not be written twice.
    string composed = "", takenOver = "";

    /// <summary>The game took over an unfinished syllable: the host makes the platform drop it.</summary>
    public event Action? TakenOver;

    /// <summary>Somebody wants text: the host switches the platform's text input on, and off again.</summary>
    public bool WantsText => focused is Component { IsActive: true };

    public void Type(string text)
    {
        var isKnown = takenOver != "" && text == takenOver;
        (composed, takenOver) = ("", "");
        if (!isKnown) TellFocused(t => t.OnText(text));
    }

    public void Compose(string unfinished)
    {
        composed = unfinished;
        if (unfinished != "") takenOver = "";
        TellFocused(t => t.OnCompose(unfinished));
    }

    public void Press(EditKey key)
    {
        // The platform takes the strokes of a syllable back by itself.
        if (key == EditKey.Backspace && composed != "") return;
        TakeOver();
        TellFocused(t => t.OnKey(key));
    }

    /// <summary>Writes the unfinished syllable, so that whatever the player does next doesn't lose what he sees.</summary>
    void TakeOver()
    {
        if (composed == "") return;
        var syllable = composed;
        Type(syllable);
        takenOver = syllable;
        TakenOver?.Invoke();
    }

    public void Focus(IHearText? next)
    {
        TakeOver();
        if (next == focused) return;
        TellFocused(t => t.OnFocus(false));
        focused = next;
        TellFocused(t => t.OnFocus(true));
    }

    void TellFocused(Action<IHearText> tell)
    {
        world.Use();
        if (focused is Component { IsActive: true } component)
            try { tell(focused); } catch (Exception e) { Journal.Failed(e, component.Object); }
    }
}
