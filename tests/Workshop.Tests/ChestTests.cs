/*
 * Tries the chest list, the shop and the account popup inside rooms of the workshop. Each test
 * enters a room through its Visit, finds the screen in the current world and reads the result from
 * labels, player data or the log. The test framework makes a new instance for each test, so no
 * visit is shared.
 */
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Workshop.Tests;

public sealed class ChestTests : IDisposable
{
    readonly Visit visit = new();

    public void Dispose() => visit.Dispose();

    [Fact]
    public void A_bag_is_listed_kind_by_kind_with_its_sums()
    {
        visit.Enter("Chests");
        var list = World.Current.Scenes.Find<GenUnboxing>()!;
        // This first list must leave nothing behind: no jewel appears among the lines expected
        // after the second call.
        list.GenerateUnBoxingList(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 30));
        var bag = new RewardBox().AddItem(RewardBox.Kind.weapon, "DK0100", 2).AddItem(RewardBox.Kind.weapon, "DK0301", 3);
        bag.bigsets["soul"] = new BigNum(2.5, 1);
        list.GenerateUnBoxingList(bag);
        // The weapon heading counts 2 entries and the closing line sums their amounts, 2 + 3 = 5.
        // The soul, given as 2.5 and 1, is written out as 2500.
        Assert.Equal(
            [
                "---무기-------------------  2", "DK0100 1 2", "DK0301 3 3", "---무기 총합----------------  5",
                "---빅셋-------------------  1", "soul  2500",
            ],
            list.Object.FindAllDown<UnboxingSlot>().Select(static slot =>
                string.Join(' ', slot.Object.FindAllDown<Label>().Select(static label => label.Text))));
    }

    [Fact]
    public void Any_product_is_bought_by_its_id()
    {
        visit.Enter("Chests");
        var shop = World.Current.Scenes.Find<BulkBuy>()!;
        Buy("unheard");
        Assert.Contains(visit.Written, static text => text.EndsWith("Invalid shop id!"));
        var jewels = UserDataMan.data.asset.jewel;
        Buy("jewels1");
        // The purchase waits for this answer in the popup; the jewels are compared only after a
        // second of play.
        PopupMsg.In.OnClickButton(1);
        visit.Play(1);
        Assert.True(UserDataMan.data.asset.jewel > jewels);
        Assert.Empty(visit.Errors);

        void Buy(string product)
        {
            shop.Object.FindDown<InputField>()!.Text = product;
            shop.OnButtonClick();
            visit.Play(0.3f);
        }
    }

    [Fact]
    public void The_room_of_screens_begins_with_the_account()
    {
        visit.Enter("Screens");
        visit.Play(0.3f);
        Assert.Equal((1, true), (UICanvas.main!.openedCount, UIID.Pop_Account.IsOpened()));
    }
}
