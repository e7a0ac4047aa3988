/*
 * Tests what PassivePack slots show and allow as the player's record changes. The constructor
 * starts the game, fills a new record, connects it and then sets up the team. Show makes a slot's
 * info object, and one already made is refreshed after the record changes, before it is asked
 * again. The literal prices and texts depend on the game's own rows, so a change to those rows can
 * break these tests.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>The slots of the game's own table, as the player's record changes.</summary>
public class PassivePackTests : TestWorld
{
    readonly UserDataCore record = new();

    public PassivePackTests()
    {
        GameStart.Run();
        record.SetStartData();
        UserDataMan.ConnectData(record);
        Logic_UserTeam.In.Init();
    }

    /// <summary>
    /// The cast throws if the slot makes another kind of info than the test expects.
    /// </summary>
    static T Show<T>(string slot) where T : PassivePack.Info => (T)PassivePack.Get(slot)!.MakeInfo()!;

    [Fact]
    public void A_blessing_follows_the_teams_rank_up_to_its_highest_level()
    {
        const string slot = "blessing_health";
        record.hellBuff.AddLv(slot, 4);
        record.stageInfo.UpdateTeamRank(maxStage: 300);
        var blessing = Show<PassivePack.Passive>(slot);
        Assert.Equal((false, "From rank 5"), (blessing.IsBuyable(), blessing.GetButtonText()));
        Assert.Equal([7, 2, 5, 0], new[] { 0, 1, 2, -1 }.Select(line => blessing.MakeEffectText(3, line).Count));

        record.stageInfo.UpdateTeamRank(maxStage: 400);
        blessing.Refresh();
        Assert.Equal((true, "1100"), (blessing.IsBuyable(), blessing.GetButtonText()));
        // A slot can be buyable while the player cannot pay: the price is checked apart, by
        // EnoughAsset.
        Assert.False(blessing.EnoughAsset());

        // Four levels were added before, so this lands exactly on maxLv.
        record.hellBuff.AddLv(slot, blessing.data.maxLv - 4);
        blessing.Refresh();
        Assert.Equal((false, "Max"), (blessing.IsBuyable(), blessing.GetButtonText()));
    }

    [Fact]
    public void Hidden_levels_sell_out()
    {
        var levels = Show<PassivePack.HideLv>(HellBuff.HideLv);
        Assert.Equal((true, "20"), (levels.IsBuyable(), levels.GetButtonText()));
        Assert.True(levels.nextLvEffect > levels.curLvEffect);
        record.hellBuff.AddLv(HellBuff.HideLv, levels.data.maxLv);
        levels.Refresh();
        Assert.Equal((false, "Sold out"), (levels.IsBuyable(), levels.GetButtonText()));
    }

    [Fact]
    public void Time_can_be_bought_again_when_enough_of_it_has_run_out()
    {
        var boost = Show<PassivePack.Timer>(Shop.TASSET_SPEED3X);
        Assert.Equal(("", "01:00:00", "60"), (boost.GetLeftTimeStr(), boost.GetBuyTimeStr(), boost.GetButtonText()));
        // spd3x counts seconds and the limit counts hours, so this is 90 seconds above the limit,
        // and the button shows just that excess.
        record.tasset.spd3x = Rules.Db.data.maxStackSpdx3 * 3600 + 90;
        boost.Refresh();
        Assert.Equal((false, "In 01:30"), (boost.IsBuyable(), boost.GetButtonText()));

        record.shopInfo.RecordBought(Shop.USERBUFF_AUTOLV, TimeSvr.NowJs);
        var levels = Show<PassivePack.Timer>(Shop.USERBUFF_AUTOLV);
        Assert.Equal((true, false, "In 1d 00:00:00"), (levels.timeRunning, levels.IsBuyable(), levels.GetButtonText()));
    }

    [Fact]
    public void Souls_come_for_jewels_and_for_an_ad()
    {
        var output = Logic_UserTeam.In.GetBringerOutputAmount();
        Assert.Equal(output * 7, Show<PassivePack.BuyCoin>("etc_soul").coin);
        var ad = Show<PassivePack.BuyCoinAd>(Shop.BUY_SOUL_AD);
        Assert.Equal((output * 4, "Watch an ad", Ads.Kind.soulCoin), (ad.coin, ad.GetButtonText(), ad.data.GetAdKind()));
        // The equal counts show that no row of the table is left without an info.
        Assert.Equal(PassivePack.Db.data.Count, PassivePack.Db.MakeInfoList().Count);
    }
}
