namespace LanternMarch;

/// <summary>Limits how long the game waits for an answer that may never come.</summary>
public static class TimeLimit
{
    /// <summary>
    /// Returns the callback to hand out. onAnswer runs exactly once: with the first answer or, after so many real seconds without one, with
    /// the value of late.
    /// </summary>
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
