namespace LanternMarch.UIData;

/// <summary>A package on its shelf: what it holds, and what its buttons do.</summary>
public sealed record Pack(Product product, Action onDetail, Action onBuy)
{
    public List<PreviewBox.Data> elems { get; } = product.elems;
}
