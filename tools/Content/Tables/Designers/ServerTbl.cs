namespace LanternMarch.Content.Designers;

/// <summary>Tables that a server keeps to itself. So far there is none.</summary>
public static class ServerTbl
{
    public enum Kind { Balance = 0, Max = 1 }

    public static ICSVTable? GetTable(Kind kind) => null;
    public static bool IsServerOnly(Kind kind) => false;
    public static string GetTableName(Kind kind) => kind.ToString();

    /// <summary>The text of a table that was exported for the server.</summary>
    public static string LoadJson(string tblName) =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Contents", "TableForServer", tblName + ".txt"));
}
