namespace LanternMarch.UserData;

/// <summary>A section that is a container of whole numbers.</summary>
public class DicIntUD : DicInt, IUserData
{
    public virtual void Copy(IUserData data) => Set((DicInt)data);
    public virtual void Init() => Clear();
    public virtual void SetStartData() { }
    public virtual void SetEmptyData() => Clear();
}
