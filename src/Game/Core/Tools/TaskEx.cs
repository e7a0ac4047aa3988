/*
 * Overloads for two to seven tasks whose result types may differ, so each result keeps its own
 * type in the tuple. Each one awaits the whole set and only then reads the results. Nothing is
 * started here: the tasks run side by side only if the caller has started them all before the
 * call. If one fails or is cancelled, the others are still waited for, then the await throws and
 * no tuple is made.
 */
namespace LanternMarch;

/// <summary>Waits for several tasks at once and gives their results together, in the order of the arguments.</summary>
public static class TaskEx
{
    public static async Task<(T0, T1)> WhenAll<T0, T1>(Task<T0> task0, Task<T1> task1)
    {
        // The method needs no particular thread after the wait, so it doesn't return to the
        // caller's context; the caller's own await decides where the caller goes on.
        await Task.WhenAll(task0, task1).ConfigureAwait(false);
        // Getting here means that both tasks succeeded, so Result neither blocks nor throws.
        return (task0.Result, task1.Result);
    }

    public static async Task<(T0, T1, T2)> WhenAll<T0, T1, T2>(Task<T0> task0, Task<T1> task1, Task<T2> task2)
    {
        await Task.WhenAll(task0, task1, task2).ConfigureAwait(false);
        return (task0.Result, task1.Result, task2.Result);
    }

    public static async Task<(T0, T1, T2, T3)> WhenAll<T0, T1, T2, T3>(Task<T0> task0, Task<T1> task1, Task<T2> task2, Task<T3> task3)
    {
        await Task.WhenAll(task0, task1, task2, task3).ConfigureAwait(false);
        return (task0.Result, task1.Result, task2.Result, task3.Result);
    }

    public static async Task<(T0, T1, T2, T3, T4)> WhenAll<T0, T1, T2, T3, T4>(
        Task<T0> task0, Task<T1> task1, Task<T2> task2, Task<T3> task3, Task<T4> task4)
    {
        await Task.WhenAll(task0, task1, task2, task3, task4).ConfigureAwait(false);
        return (task0.Result, task1.Result, task2.Result, task3.Result, task4.Result);
    }

    public static async Task<(T0, T1, T2, T3, T4, T5)> WhenAll<T0, T1, T2, T3, T4, T5>(
        Task<T0> task0, Task<T1> task1, Task<T2> task2, Task<T3> task3, Task<T4> task4, Task<T5> task5)
    {
        await Task.WhenAll(task0, task1, task2, task3, task4, task5).ConfigureAwait(false);
        return (task0.Result, task1.Result, task2.Result, task3.Result, task4.Result, task5.Result);
    }

    public static async Task<(T0, T1, T2, T3, T4, T5, T6)> WhenAll<T0, T1, T2, T3, T4, T5, T6>(
        Task<T0> task0, Task<T1> task1, Task<T2> task2, Task<T3> task3, Task<T4> task4, Task<T5> task5, Task<T6> task6)
    {
        await Task.WhenAll(task0, task1, task2, task3, task4, task5, task6).ConfigureAwait(false);
        return (task0.Result, task1.Result, task2.Result, task3.Result, task4.Result, task5.Result, task6.Result);
    }
}
