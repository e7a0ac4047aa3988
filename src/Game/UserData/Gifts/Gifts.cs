using System.Text.Json;

namespace LanternMarch.UserData;

/// <summary>The records of gifts, by their kinds and by the events that bring one. They are bare JSON until first read.</summary>
public class Gifts : DicTUD<object>
{
    /// <summary>The record as a T from now on; null if there is none, or one of another type.</summary>
    public T? ConvData<T>(string key) where T : class
    {
        if (Get(key) is JsonElement json)
            Set(key, json.Deserialize<T>(RecordJson.options)!);
        return Get(key) as T;
    }
}
