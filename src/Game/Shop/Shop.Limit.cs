/*
 * Builds a product's limit info from its table row, with baseTime 1.
 */
namespace LanternMarch.Tables;

public sealed partial class Shop
{
    public static UILimitInfo GenUILimitInfo(string id) => UILimitInfo.Generate(Db.data[id].resetType, Db.data[id].buyLimit, 1);
}
