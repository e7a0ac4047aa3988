/*
 * Fills a dictionary with five pairs and logs it sorted by value, then twice as the dictionary
 * itself yields it.
 */
namespace LanternMarch.Workshop;

/// <summary>A dictionary's pairs by their values, and in its own order.</summary>
sealed class SortTestDic : Component
{
    readonly Dictionary<int, int> m_jsonlastlogin = [];

    protected override void Start()
    {
        // Add throws on a key that is already there, so the dictionary is emptied first.
        m_jsonlastlogin.Clear();
        foreach (var (key, value) in (ReadOnlySpan<(int, int)>)[(5, 70), (4, 150), (3, 80), (2, 10), (1, 20)]) m_jsonlastlogin.Add(key, value);
        // Sorts a separate sequence by value, with keys 2, 1, 5, 3, 4, and leaves the dictionary
        // alone.
        Print("== Print List == ", m_jsonlastlogin.OrderBy(static pair => pair.Value));
        Print("== Print m_jsonlastlogin == ", m_jsonlastlogin);
        Print("==  lastlogin.element ==", m_jsonlastlogin);
    }

    static void Print(string title, IEnumerable<KeyValuePair<int, int>> pairs)
    {
        Journal.Info(title);
        foreach (var (key, value) in pairs) Journal.Info($"key : {key}, value {value}");
    }
}
