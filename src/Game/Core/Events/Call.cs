namespace LanternMarch.DirizuroCommon;

public delegate void Call();
public delegate void Call<T>(T va);

public enum TypeOfMessage
{
    /// <summary>An event that nobody listens to is an error.</summary>
    requireReceiver,
    dontRequireReceiver,
}
