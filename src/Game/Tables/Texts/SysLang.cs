namespace LanternMarch.Tables;

/// <summary>The system's own texts: network, time and connection notices, buttons, purchases.</summary>
public sealed class SysLang : TableBase<SysLang, SysLang.DataSet>
{
    public sealed class DataSet : TextSet
    {
        protected override string Missing(int id) => $"WrongId:{id}";
    }

    public static string Get(int id) => Db.Get(id, Lang.ActiveColumn);
    public static string Get(int id, SystemLanguage sl) => Db.Get(id, GetIdx(sl));
    public static int GetIdx(SystemLanguage sl) => Lang.GetIdx(sl);
}
