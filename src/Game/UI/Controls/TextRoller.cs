/*
 * Shows queued messages as lines that rise and fade in turn. Init must come first: it makes a
 * fixed pool of hidden lines, which the AddMessage overloads fill in order through _index. Play
 * then starts the lines one by one, each waiting for the Term of the line before. A TextElement
 * runs its own tweens and hides itself at the end, so lines overlap where Term is shorter than the
 * animation time.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Lets a few lines rise one after the other, and fade: what a hunter has just gained.</summary>
public sealed class TextRoller : Component
{
    const float ShortWay = 80;

    readonly List<TextElement> elements = [];
    Colour _color;
    int _fontSize, _index;
    float _term, _animTime, _moveY;
    Routine? playing;

    /// <summary>Makes the lines: no more messages than that can be added between two plays.</summary>
    public void Init(int maxCount, Colour color, int fontSize, float term, float animTime, float moveY)
    {
        (_color, _fontSize, _term, _animTime, _moveY) = (color, fontSize, term, animTime, moveY);
        elements.Clear();
        Object.DestroyChildren();
        for (var i = 0; i < maxCount; i++)
        {
            elements.Add(Part<TextElement>().Hidden());
            this.With(elements[i]);
        }
    }

    /// <summary>
    /// Takes the line at _index and moves on; a message beyond the pool throws, as the list has no
    /// such element.
    /// </summary>
    public TextElement AddMessage(string message, Colour color, int fontSize, float term, float animTime, float moveY) =>
        elements[_index++].Set(message, color, fontSize, term, animTime, moveY, false);

    /// <summary>
    /// Rises by ShortWay; only the overload with hasShiny and without a moveY uses the height given
    /// to Init.
    /// </summary>
    public TextElement AddMessage(string message, Colour color) => AddMessage(message, color, _fontSize, _term, _animTime, ShortWay);

    public TextElement AddMessage(string message, float term, float animTime) =>
        AddMessage(message, _color, _fontSize, term, animTime, ShortWay);

    public TextElement AddMessage(string message, Colour color, int fontSize, bool hasShiny) =>
        elements[_index++].Set(message, color, fontSize, _term, _animTime, _moveY, hasShiny);

    public Label GetText(int index) => elements[index].GetText();

    public void Play()
    {
        Reset();
        playing = StartRoutine(PlayAll());
    }

    public void Clear() => Reset();

    /// <summary>Otherwise lines that were still rising would show again with the screen.</summary>
    protected override void OnDisable() => Reset();

    /// <summary>
    /// Hides the lines but keeps their texts and settings, which is why Play can call it after the
    /// messages were added.
    /// </summary>
    public void Reset()
    {
        _index = 0;
        playing?.Stop();
        foreach (var element in elements) element.Clear();
    }

    IEnumerator<Wait> PlayAll()
    {
        foreach (var element in elements)
        {
            element.Play();
            yield return Wait.Seconds(element.Term);
        }
        _index = 0;
    }
}

/// <summary>One line of a <see cref="TextRoller"/>.</summary>
public sealed class TextElement : Component
{
    Label txt;
    float _animTime, _moveY;
    bool _shiny;

    /// <summary>Seconds until the next line begins to rise.</summary>
    internal float Term { get; private set; }

    protected override void Build() => this.With(txt = Label("", Theme.Name.Inked()));

    public TextElement Set(string message, Colour color, int fontSize, float term, float animTime, float moveY, bool hasShiny)
    {
        (txt.Text, txt.Colour, txt.Size) = (message, color, fontSize);
        (Term, _animTime, _moveY, _shiny) = (term, animTime, moveY, hasShiny);
        return this;
    }

    public Label GetText() => txt;
    public void SetY(float y) => _moveY = y;
    public void SetShiny(bool isOn) => _shiny = isOn;

    public void Play()
    {
        Object.SetActive(true);
        if (_shiny) txt.ShineOnce();
        // With an _animTime of 1 the line stays opaque for 0.7 seconds and fades over the last
        // 0.3, so the fade ends together with the rise.
        txt.FadeTo(0, _animTime * 0.3f).Delay(_animTime * 0.7f).Ease(Ease.InCirc);
        txt.Rect.ShiftTo(new Vector2(0, _moveY), _animTime).Ease(Ease.OutQuad).OnDone(Clear);
    }

    public void Clear()
    {
        // The rise moved the label away from its place; the next one has to start from zero again.
        txt.Rect.Shift = Vector2.Zero;
        Object.SetActive(false);
    }
}
