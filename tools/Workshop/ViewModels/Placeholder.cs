namespace LanternMarch.UIData;

/// <summary>A view model whose feature isn't there yet: its screens fill records of its kind themselves.</summary>
public abstract class Placeholder<T, U> : UIDataBase<T, U> where T : Placeholder<T, U>, new() where U : class, IUIData, new()
{
    public override void SetData(object? param) { }
}
