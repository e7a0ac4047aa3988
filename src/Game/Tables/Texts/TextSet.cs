namespace LanternMarch.Tables;

/// <summary>The rows of a table of texts: by id, one text for each supported language in their order.</summary>
public abstract class TextSet : DataBase
{
    public Dictionary<int, string[]> data = [];

    public string Get(int id, int column) => data.TryGetValue(id, out var texts) ? texts[column] : Missing(id);

    protected abstract string Missing(int id);
}
