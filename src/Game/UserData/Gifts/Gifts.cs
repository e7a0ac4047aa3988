using System.Text.Json;

namespace LanternMarch.UserData;

/// <summary>The records of gifts, by their kinds and by the events that bring one. They are bare JSON until first read.</summary>
public class Gifts : DicTUD<object>, ILoggable
{
    public string LogPrefix() => Dbg.Prefix("Gift");

    /// <summary>The record as a T from now on; null if there is none, or one that can't be read as such.</summary>
    public T? ConvData<T>(string key) where T : class
    {
        if (GetData<T>(key) is not { } gift)
            return null;
        Set(key, gift);
        return gift;
    }

    /// <summary>The same, but leaves the stored record as it is.</summary>
    public T? GetData<T>(string key) where T : class
    {
        if (Get(key) is not JsonElement json)
            return Get(key) as T;
        try
        {
            return RecordJson.Read<T>(json);
        }
        catch (JsonException e)
        {
            this.E("The gift \"{0}\" is damaged: {1}", key, e.Message);
            return null;
        }
    }
}
