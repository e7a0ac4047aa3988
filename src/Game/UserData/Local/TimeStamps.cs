namespace LanternMarch.UserData;

/// <summary>The times that the backend keeps for a player, in milliseconds since 1970.</summary>
public class TimeStamps : DicLong, IUserData
{
    public enum Kind { dailyQuest = 0, recent = 1 }

    /// <summary>0 if the backend has none.</summary>
    public long Get(Kind kind) => Get(ConvKind(kind));

    /// <summary>The name under which it is kept.</summary>
    public static string ConvKind(Kind kind) => kind.ToString();
    public static Kind ConvKind(string name) => PrimTools.ToEnum<Kind>(name, ignoreCase: false);

    public void Copy(IUserData data) => Set((DicLong)data);
    public void Init() => Clear();
    public void SetStartData() { }
    public void SetEmptyData() => Clear();
}
