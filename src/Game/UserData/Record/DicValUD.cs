namespace LanternMarch.UserData;

/// <summary>A section that is a container of amounts.</summary>
public abstract class DicValUD<T> : DicVal<T>, IUserData where T : struct
{
    public void Copy(IUserData data) => Set((DicVal<T>)data);
    public virtual void Init() => Clear();
    public virtual void SetStartData() { }
    public virtual void SetEmptyData() => Clear();
}
