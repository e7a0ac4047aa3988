namespace LanternMarch.UIData;

/// <summary>What a purchase brought: weapons first, and all but boosts.</summary>
public sealed class ShopBoxOpen : UIDataBase<ShopBoxOpen, ShopBoxOpen.Data>
{
    public sealed record OpenData(string productID, RewardBox rewardBox);

    public sealed class Data : IUIData
    {
        public string packageName = "";

        /// <summary>The open box that the things came out of; null if there was none.</summary>
        public Sprite? box;
        public List<UIItemInfo> items = [];
    }

    public override void SetData(object? param)
    {
        var (id, rewards) = (OpenData)param!;
        var row = Tables.Shop.Get(id)!;
        (Db.packageName, Db.box) = (Tables.Shop.GetName(row), LargeBox.Of(row, isOpen: true));
        Db.items = [.. UIItemInfo.ConvFromRewardBox(rewards).OrderBy(item => item.kind != RewardBox.Kind.weapon)];
    }
}
