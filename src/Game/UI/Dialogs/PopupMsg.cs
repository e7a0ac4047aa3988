using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// A question or a notice that the player must answer, above everything and in every scene. There is one at a time: the next one takes its
/// place, and a question before it counts as refused. But a notice that leads on to something stays until it is read: what else leads on
/// waits for that, and a mere notice goes unsaid.
/// </summary>
public sealed partial class PopupMsg : Overlay<PopupMsg>
{
    /// <summary>The answer that a question gets when another dialog takes its place.</summary>
    const int NoButton = -1;

    readonly Queue<Param> waiting = [];
    Param? _param;
    QuestionFrame question;
    Row buttonRow;
    int defaultSelectIdx;

    /// <summary>The texts as they show, a button for each caption, and who hears which one was pressed.</summary>
    public sealed record Param(string title, string msg, Action<int>? onClick, params string[] buttons)
    {
        /// <summary>Whether only its buttons close it, not the back key or a click beside it.</summary>
        public bool isModal { get; init; } = true;

        /// <summary>The button that is lit: the one that changes nothing, if they differ in that.</summary>
        public int lit { get; init; }
    }

    /// <summary>Only its buttons answer, neither the back key nor a click beside it.</summary>
    public bool isModal { get; set; }

    protected override void Build()
    {
        Button blind;
        this.With(
            blind = Part<Button>().Also<Button, Image>(i => i.Colour = Theme.Veil).Fill().Still(),
            question = QuestionFrame("", "").With(buttonRow = Row(gap: 16)));
        blind.Clicked += OnClickBlind;
    }

    public PopupMsg Open(Param param)
    {
        // Whoever asked may be holding the game until he gets an answer.
        if (_param is { buttons.Length: > 1 }) OnClickButton(NoButton);
        // A notice that leads on to something stays, also one that this answer has just opened.
        if (_param is { onClick: not null })
        {
            if (param.onClick != null) waiting.Enqueue(param);
            return this;
        }
        _param = param;
        (question.Title, question.Text) = (param.title, param.msg);
        buttonRow.Object.DestroyChildren();
        for (var i = 0; i < param.buttons.Length; i++)
        {
            var idx = i;
            buttonRow.With(SecondaryButton(param.buttons[i], () => OnClickButton(idx)).Size(208, 56));
        }
        SetModal(param.isModal, param.lit);
        Object.SetActive(true);
        question.SwingIn();
        return this;
    }

    public void Close()
    {
        _param = null;
        if (waiting.TryDequeue(out var next)) Open(next);
        else Object.SetActive(false);
    }

    /// <summary>If it isn't modal, the lit button is also the answer of the back key and of a click beside the question.</summary>
    public void SetModal(bool isOn, int defaultButtonIdx)
    {
        (isModal, defaultSelectIdx) = (isOn, defaultButtonIdx);
        var buttons = buttonRow.Object.FindAllDown<TextButton>(inactiveToo: true);
        for (var i = 0; i < buttons.Count; i++) buttons[i].Kind = i == defaultButtonIdx ? ButtonKind.Primary : ButtonKind.Secondary;
    }

    public void OnClickBlind()
    {
        if (!isModal) OnClickButton(defaultSelectIdx);
    }

    public void OnClickButton(int idx)
    {
        var answered = _param;
        _param = null;
        try { answered?.onClick?.Invoke(idx); }
        finally
        {
            // The answer may have opened the next dialog.
            if (_param == null) Close();
        }
    }
}
