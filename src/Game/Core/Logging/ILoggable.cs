namespace LanternMarch;

public interface ILoggable
{
    /// <summary>What stands before each of this object's log records, as a rule from <see cref="Dbg.Prefix"/>.</summary>
    string LogPrefix();
}
