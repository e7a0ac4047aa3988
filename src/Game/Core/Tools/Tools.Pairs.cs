/*
 * Both builders check the count with ArePairs, then walk the arguments two at a time: Hash("a", 1,
 * "b", 2) maps a to 1 and b to 2. No arguments give an empty table, not null.
 */
using System.Collections;

namespace LanternMarch;

/// <summary>Tables from alternating keys and values. An odd number of them is logged and gives null.</summary>
public static partial class Tools
{
    public static Hashtable? Hash(params object[] args)
    {
        if (!ArePairs(args, nameof(Hash)))
            return null;
        var table = new Hashtable();
        for (var i = 0; i < args.Length; i += 2)
            table.Add(args[i], args[i + 1]);
        return table;
    }

    public static Dictionary<T, U>? Dic<T, U>(params object[] args) where T : notnull
    {
        if (!ArePairs(args, nameof(Dic)))
            return null;
        var table = new Dictionary<T, U>();
        // The casts unbox without converting, so an int given where U is long throws. Add throws
        // on a repeated key.
        for (var i = 0; i < args.Length; i += 2)
            table.Add((T)args[i], (U)args[i + 1]);
        return table;
    }

    /// <summary>
    /// Hands the array on as it is, so an odd count is logged under the name Dic.
    /// </summary>
    public static Dictionary<string, string>? DicStr(params object[] args) => Dic<string, string>(args);

    private static bool ArePairs(object[] args, string caller)
    {
        if (args.Length % 2 == 0)
            return true;
        Journal.Error($"Error: {caller} requires an even number of arguments!");
        return false;
    }
}
