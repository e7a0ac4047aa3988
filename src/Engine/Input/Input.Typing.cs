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

    /// <summary>Somebody wants text: the host switches the platform's text input on, and off again.</summary>
    public bool WantsText => typist is Component { IsActive: true };

    public void Type(string text) => TellTypist(t => t.OnText(text));
    public void Compose(string unfinished) => TellTypist(t => t.OnCompose(unfinished));
    public void Press(EditKey key) => TellTypist(t => t.OnKey(key));

    public void Focus(IHearText? next)
    {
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
