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
    IHearText? typist;

    // What the platform is putting together, and what the game took over from it unfinished: that may still come, too late.
    string composed = "", takenOver = "";

    /// <summary>The game took over a syllable in the making: the host lets the platform forget it.</summary>
    public event Action? TakenOver;

    /// <summary>Somebody wants text: the host switches the platform's text input on, and off again.</summary>
    public bool WantsText => typist is Component { IsActive: true };

    public void Type(string text)
    {
        var isKnown = takenOver != "" && text == takenOver;
        (composed, takenOver) = ("", "");
        if (!isKnown) TellTypist(t => t.OnText(text));
    }

    public void Compose(string unfinished)
    {
        composed = unfinished;
        if (unfinished != "") takenOver = "";
        TellTypist(t => t.OnCompose(unfinished));
    }

    public void Press(EditKey key)
    {
        // The platform takes the strokes of a syllable back by itself.
        if (key == EditKey.Backspace && composed != "") return;
        TakeOver();
        TellTypist(t => t.OnKey(key));
    }

    /// <summary>Whatever the player does next, what he sees is written.</summary>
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
        if (next == typist) return;
        TellTypist(t => t.OnFocus(false));
        typist = next;
        TellTypist(t => t.OnFocus(true));
    }

    void TellTypist(Action<IHearText> tell)
    {
        world.Use();
        if (typist is Component { IsActive: true } component)
            try { tell(typist); } catch (Exception e) { Journal.Failed(e, component.Object); }
    }
}
