namespace LanternMarch.UIData;

/// <summary>A view model of products. It is refreshed after each purchase, with the parameter that it was last asked with.</summary>
public abstract class ProductModel<T, U> : UIDataBase<T, U> where T : ProductModel<T, U>, new() where U : class, IUIData, new()
{
    object? asked;

    protected override void OnOpenUI() => Hear(Constant.EVENT.REFRESH_SCROLLVIEW, PushSoon);

    public override IUIData? GetData(object? param) => base.GetData(asked = param ?? asked);
}
