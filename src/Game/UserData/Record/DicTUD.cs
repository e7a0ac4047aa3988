namespace LanternMarch.UserData;

/// <summary>A section that is a container of its entries. A copy shares them.</summary>
public abstract class DicTUD<T> : DicT<T>, IUserData
{
    public virtual void Copy(IUserData data) => Set((DicT<T>)data);
    public virtual void Init() => Clear();
    public virtual void SetStartData() { }
    public virtual void SetEmptyData() => Clear();
}
