/*
 * Plays the inventory and the shop through the visible buttons and checks what is opened, bought,
 * shown and saved. Receive gives the player goods, Press clicks a text and plays on until the page
 * has followed, and CloseRecept sees a purchase through to its end. Results are read from the
 * record or from Seen, the texts of all labels found under the canvas. As a button is found by its
 * text, the order of the presses matters: an open popup decides what a price such as "60" hits.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Engine;
using LanternMarch.Playthrough;
using LanternMarch.UI;
using LanternMarch.UIBoxes;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>A player's evening in the night market, pressed as he would press.</summary>
public sealed class EveningTests : ClientTest
{
    /// <summary>
    /// Popups and look-ups go through UICanvas.main, so the canvas is made before a test opens
    /// anything.
    /// </summary>
    public EveningTests()
    {
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }

    /// <summary>
    /// Slots without a box are left out. The list is made anew at each call, so an index holds only
    /// until a kind is used up and the others move up.
    /// </summary>
    static Item_Slot[] Chests => [.. UICanvas.main!.Object.FindAllDown<Item_Slot>().Where(slot => slot.itemBoxID != null)];

    void Press(string text, double seconds = 0.5)
    {
        World.Input.Click(text);
        Play(seconds);
    }

    [Fact]
    public void Chests_are_opened_one_by_one_kind_by_kind_and_all_together()
    {
        Receive(new RewardBox()
            .AddItem(RewardBox.Kind.box, "000101", 4).AddItem(RewardBox.Kind.box, "000103", 2).AddItem(RewardBox.Kind.box, "offerings", 1));
        UIID.Pop_Inventory.Open();
        Play(0.5);
        // The order shown is not the order in which the boxes were received.
        Assert.Equal(["000103", "000101", "offerings"], Chests.Select(slot => slot.itemBoxID));

        World.Input.Click(Chests[1]);
        // A refresh between the choice and the button must not lose the chosen slot.
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI_INVENTORY);
        Press("Open one", 0.1);
        // The opening takes time: after 0.1 seconds there is no result yet, after one more second
        // there is. Of four boxes three remain, which the next button names.
        Assert.False(UIID.Pop_GetItems.IsOpened());
        Play(1);
        Assert.True(UIID.Pop_GetItems.IsOpened());
        Assert.Equal("X 3", Chests[1].Corner);
        World.Input.PressBack();

        World.Input.Click(Chests[1]);
        Press("All 3", 1);
        World.Input.PressBack();
        Assert.Equal(["000103", "offerings"], Chests.Select(slot => slot.itemBoxID));

        Press("Open everything", 2);
        World.Input.PressBack();
        // The quest counts boxes, not presses: 4 + 2 + 1 = 7.
        Assert.Equal((0, 0, 7), (Chests.Length, Record.boxes.Count, Record.quests.GetProgress("achieve_chests")));
    }

    [Theory]
    [InlineData("duel_win")]
    [InlineData("dunBonus01")]
    [InlineData("case_DK")]
    [InlineData("offerings")]
    public void What_is_no_chest_opens_as_well(string box)
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.box, box, 1));
        UIID.Pop_Inventory.Open();
        Play(0.5);
        Press("Open everything", 2);
        // Closes by the frame's own button instead of back. The inventory below must stay open
        // although its last box is gone.
        World.Input.Click(UIID.Pop_GetItems.GetLastOpened()!.Object.FindDown<PopupFrame>()!.Close);
        Play(0.5);
        Assert.Equal((false, true), (UIID.Pop_GetItems.IsOpened(), UIID.Pop_Inventory.IsOpened()));
    }

    [Fact]
    public void The_merchant_takes_every_coin_and_presents_what_it_bought()
    {
        Record.stageInfo.MoveStage(700);
        Logic_Samsara.In.DoSamsara(SAMSARA_KIND.x1, isReserved: false);
        // Enough for all purchases below: the hunter and the boon take 1,060 of the 1,500 jewels,
        // ten boxes take 90 of the 100 skull coins, and the other two coins are spent to the last.
        Receive(new RewardBox()
            .AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 1500)
            .AddItem(RewardBox.Kind.asset, nameof(AssetKind.skullCoin), 100)
            .AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.hellCoin), 60)
            .AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.teamCoin), 150));
        World.Input.PressBack(); // closes what he has received
        UIID.Pop_Shop.Open();
        Play(1.2);

        Press("90"); // ten boxes for bones
        CloseRecept("Box of bones");
        // 100 - 90 leaves at least 10; the upper bound leaves room for coins won from the boxes.
        Assert.InRange(Record.asset.skullCoin, 10, 200);

        Press("Coins", 1.2);
        // The first press opens the popup, the second buys in it. Both buttons show the same
        // price.
        Press("60");
        Press("60"); // in the popup
        CloseRecept("Urn of offerings");
        // Summed over all altars, so it does not matter which of them received the five offerings.
        Assert.Equal((0, 5), (Record.bigset.hellCoin, Record.altars.Values.Sum(altar => altar.sacrifices)));
        Press("Dark Knight\nweapon case");
        Press("150");
        CloseRecept("Dark Knight weapon case");
        Assert.Equal(0, Record.bigset.teamCoin);

        Press("Hunters", 1.2);
        // Chosen by its place in the row. If the hunters are put in another order, this index has
        // to follow.
        World.Input.Click(UICanvas.main!.Object.FindAllDown<HunterFace>()[2]);
        Play(0.1);
        Press("1,000");
        Press("1,000");
        CloseRecept("Rakshasa joins the march");
        Assert.True(Record.hunters.HasHunter("rakshasa"));
        Assert.Contains("gets a present", Seen);

        Press("Boons", 1.2);
        Press("60");
        Press("60"); // triple speed
        Assert.Equal(3600, Record.tasset.spd3x);
        World.Input.PressBack();
        World.Input.PressBack();
        Assert.False(UIID.Pop_Shop.IsOpened());
        // Sends the changes that still wait. Without it the saved record would lag behind the one
        // in memory, and the comparison would find differences.
        Client.In.Flush();
        Play(0.2);
        Assert.Empty(Mirror.FindDifferences(Record, Saved(), TimeSvr.NowJs));
    }

    [Fact]
    public void A_blessing_shows_what_the_player_has_of_it()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 300));
        World.Input.PressBack();
        UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.passive));
        Play(1.2);
        Assert.Contains("Everyone's attack + 0%", Seen);
        UIID.Pop_PassivePackConfirm.Open("blessing_attack");
        Play(0.5);
        Press("300");
        // Takes the number from the table, so a change of the blessing's strength does not break
        // the test.
        Assert.Contains($"Everyone's attack + {Tables.PassivePack.Get("blessing_attack")!.effects[0].addVal}%", Seen);
        Assert.Contains(" 1 lv.", Seen);
    }

    [Fact]
    public void What_sold_out_returns_with_the_new_week_while_he_watches()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 1000));
        World.Input.PressBack();
        UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.hunter, "darkKnight"));
        Play(1.2);
        // Three presents cost 750 of the 1,000 jewels and use up the week's stock. The remaining
        // 250 pay for the one after the turn of the week.
        for (var i = 0; i < 3; i++)
        {
            Press("250");
            Press("250"); // in the popup
            CloseRecept("Dark Knight gets a present");
        }
        Assert.Contains("4d\n02:59:", Seen); // from Wednesday noon until the week ends in Korea
        // Three seconds before midnight in Korea, nine hours ahead of UTC. One second later the
        // countdown still runs, and three more carry it over the turn.
        World.Clock.UtcNow = new DateTime(2026, 3, 8, 14, 59, 57, DateTimeKind.Utc);
        Play(1);
        Assert.Contains("00:00:0", Seen);
        Play(3);
        Assert.Contains("3 left this week", Seen);
        Press("250");
        Press("250");
        CloseRecept("Dark Knight gets a present");
    }

    [Fact]
    public void Whatever_cant_be_bought_says_why()
    {
        UIID.Pop_Shop.Open();
        Play(1.2);
        Assert.Contains("From rank 2", Seen);
        Press("Boons", 1.2);
        Assert.Contains("No ad right now", Seen);
        Press("Coins", 1.2);
        Assert.Contains("From rank 8", Seen);
        Assert.Contains("Rakshasa\nmust join first", Seen);
    }

    [Fact]
    public void Whoever_is_short_of_jewels_can_look_at_a_boon_but_not_buy_it()
    {
        UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.passive));
        Play(1.2);
        // The first press only shows the boon, which needs no jewels. The second must change
        // neither the jewels nor the boon.
        Press("60");
        Assert.True(UIID.Pop_PassivePackConfirm.IsOpened());
        Press("60"); // in the popup
        Assert.Equal((0, 0), (Record.asset.jewel, Record.tasset.spd3x));
    }

    [Fact]
    public void A_bundle_tells_more_wherever_it_is_pressed()
    {
        UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.special));
        Play(1.2);
        // Clicks an item inside the bundle, not the bundle's button, and must reach the same
        // details.
        World.Input.Click(UICanvas.main!.Object.FindDown<UIShop.SpecialPackElement>()!.Object.FindDown<ItemSlot>()!);
        Assert.True(UIID.Pop_SpecialPackDetail.IsOpened());
    }

    [Fact]
    public void The_merchant_minds_being_poked()
    {
        UIID.Pop_Shop.Open();
        Play(0.1);
        // A fixed point on the screen where the merchant stands. It has to move with him if the
        // page is laid out anew.
        var hat = new Vector2(170, 360);
        Poke();
        Assert.Contains("sample", Seen);
        // After about two seconds the answer to a poke gives way to the usual words.
        Play(2.1);
        Assert.Contains("One box, ten boxes", Seen);
        // With the first poke this makes ten. After ten quiet seconds they are forgotten, so a
        // single poke no longer brings the complaint.
        for (var i = 0; i < 9; i++) Poke();
        Assert.Contains("Poking is extra", Seen);
        Play(10.1);
        Poke();
        Assert.DoesNotContain("Poking is extra", Seen);

        void Poke()
        {
            World.Input.Click(hat);
            Play();
        }
    }

    /// <summary>
    /// Checks the title before it skips the show, then closes the page by back. The last check
    /// makes sure that the next press reaches the shop and not a page left open.
    /// </summary>
    void CloseRecept(string title)
    {
        Play(0.5);
        Assert.Contains(title, Seen);
        Press("Skip", 2);
        World.Input.PressBack();
        Play(0.1);
        Assert.False(UIID.Pop_ShopItemRecept.IsOpened());
    }

    /// <summary>
    /// Joined by line breaks, so a test can look for a part of a text or for a label of two lines.
    /// </summary>
    static string Seen => string.Join("\n", UICanvas.main!.Object.FindAllDown<Label>().Select(label => label.Text));
}
