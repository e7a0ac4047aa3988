/*
 * Turns a pack's id into its Product; each subclass passes itself as T and so is a model of its
 * own.
 */
namespace LanternMarch.UIData;

public sealed class PackDetailData : IUIData
{
    public Product product;
}

/// <summary>A package, piece by piece.</summary>
public abstract class PackDetail<T> : ProductModel<T, PackDetailData> where T : PackDetail<T>, new()
{
    /// <summary>
    /// Nested in a generic class, so each subclass has its own GetDataSet, and the cast in SetData
    /// fails on the other's.
    /// </summary>
    public sealed record GetDataSet(string packID);

    public override void SetData(object? param) => Db.product = new(Tables.Shop.Get(((GetDataSet)param!).packID)!);
}

public sealed class SpecialPackDetail : PackDetail<SpecialPackDetail>;

public sealed class HunterPackDetail : PackDetail<HunterPackDetail>;
