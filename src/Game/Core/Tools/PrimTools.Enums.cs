namespace LanternMarch;

public static partial class PrimTools
{
    /// <summary>Fails for a text that names no member.</summary>
    public static TEnum ToEnum<TEnum>(string text, bool ignoreCase) where TEnum : struct, Enum =>
        TryToEnum<TEnum>(text, ignoreCase) ?? throw new ArgumentException($"{typeof(TEnum).Name} has no member \"{text}\".");

    public static TEnum ToEnum<TEnum>(string? text, TEnum defaultVal, bool ignoreCase) where TEnum : struct, Enum =>
        TryToEnum<TEnum>(text, ignoreCase) ?? defaultVal;

    // The library's parser also takes numbers, those of no member too.
    private static TEnum? TryToEnum<TEnum>(string? text, bool ignoreCase) where TEnum : struct, Enum =>
        Enum.TryParse(text, ignoreCase, out TEnum member) && Enum.IsDefined(member) ? member : null;

    /// <summary>In ascending order of value, with members such as None and MAX.</summary>
    public static void ForEachEnum<TEnum>(Action<TEnum> action) where TEnum : struct, Enum
    {
        foreach (var member in Enum.GetValues<TEnum>().Order()) // the library puts negative values last
            action(member);
    }

    public static TEnum RandomEnum<TEnum>() where TEnum : struct, Enum => Rands.PickOne(Enum.GetValues<TEnum>());
}
