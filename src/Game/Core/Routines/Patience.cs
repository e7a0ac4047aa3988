namespace LanternMarch;

/// <summary>For answers that may never come.</summary>
public static class Patience
{
    /// <summary>Gives whom to answer. He who waits hears exactly one answer: the first, or after so many real seconds the late one.</summary>
    public static Action<T> InTime<T>(this Component waiting, float seconds, T late, Action<T> onAnswer)
    {
        var isAnswered = false;
        Routine? limit = null;
        limit = waiting.StartRoutine(GiveUp());
        return Answer;

        void Answer(T answer)
        {
            if (isAnswered) return;
            isAnswered = true;
            limit?.Stop();
            onAnswer(answer);
        }

        IEnumerator<Wait> GiveUp()
        {
            yield return Wait.RealSeconds(seconds);
            Answer(late);
        }
    }
}
