using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// A character who stands on a page and talks about what it shows. He also answers a touch and, once he has been touched too often,
/// complains for a while.
/// </summary>
public sealed class Talker : Component
{
    const float SecondsOfLine = 5, SecondsOfTouchLine = 2, SecondsAnnoyed = 10;
    const float BubbleEdge = 16, BubblePadding = 40;

    UI_NPCCustom npc;
    Bubble bubble;
    Routine? speaking, telling;
    string line = "";
    int touches;

    /// <summary>What he answers to touches, one after the other.</summary>
    public string[] TouchLines { get; set; } = [];

    /// <summary>What he says once he has been touched too often.</summary>
    public string AnnoyedLine { get; set; } = "";

    public void Say(string line) => Speak(this.line = line, SecondsOfLine);

    /// <summary>Says one after the other, over and over. An answer is not interrupted.</summary>
    public void SayInTurn(params string[] lines)
    {
        telling?.Stop();
        telling = StartRoutine(Tell(lines));
    }

    /// <summary>Plays his reaction to a button that the player pressed.</summary>
    public void React() => npc.OnBtn();

    internal void Look(string skeleton, NPCKind? kind, float scale)
    {
        Figure figure;
        this.With(
            Kit.Ornament("halo").Size(620, 620).At(Align.Bottom, 0, -40),
            figure = Kit.Figure(skeleton, scale).WithLargeTouchArea(scale).At(Align.Bottom),
            bubble = Kit.SpeechBubble("").At(Align.TopLeft, BubbleEdge, BubbleEdge));
        npc = figure.Object.Add<UI_NPCCustom>(n => (n.npcKind, n.isIdle2) = (kind, true));
        npc.Touched += ClickNPCEvent;
    }

    void ClickNPCEvent()
    {
        if (!npc.isFullTouched) Speak(TouchLines[touches++ % TouchLines.Length], SecondsOfTouchLine);
        else if (bubble.Text != AnnoyedLine) Speak(AnnoyedLine, SecondsAnnoyed);
    }

    IEnumerator<Wait> Tell(string[] lines)
    {
        for (var turn = 0; ; turn = (turn + 1) % lines.Length)
        {
            Say(lines[turn]);
            yield return Wait.Seconds(SecondsOfLine);
            yield return Wait.For(() => bubble.Text == line);
        }
    }

    void Speak(string text, float seconds)
    {
        speaking?.Stop();
        speaking = StartRoutine(Show(text, seconds));
    }

    IEnumerator<Wait> Show(string text, float seconds)
    {
        bubble.Object.SetActive(true);
        // His words stay beside him, clear of what stands on his right.
        bubble.Widest = Object.Rect.Width - 2 * BubbleEdge - BubblePadding;
        bubble.Text = text;
        yield return Wait.Seconds(seconds);
        if (text != line)
        {
            bubble.Text = line;
            yield return Wait.Seconds(SecondsOfLine);
        }
        bubble.Object.SetActive(false);
    }
}

public static partial class Kit
{
    /// <summary>Touches of one without a kind count for no quest.</summary>
    public static Talker Talker(string skeleton, NPCKind? kind, float scale) => Part<Talker>(t => t.Look(skeleton, kind, scale));
}
