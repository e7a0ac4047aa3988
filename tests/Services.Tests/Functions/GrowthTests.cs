/*
 * Covers raising weapons, hunters and skills, refunding essence and naming the team. A test first
 * sets up the player's means with Give, sends its request and then calls Login, so that Record
 * shows what the server has kept. Expected costs are read from the same tables by level, so a
 * change of prices alone does not break most of these sums.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

public class GrowthTests : BackendTest
{
    [Fact]
    public void Weapons_are_raised_step_by_step_up_to_their_highest_level()
    {
        Give(r =>
        {
            // Together with the one already there this makes the 1000 from which the costs are
            // taken below.
            r.weapons.AddWeapon("DK0100", 999);
            (r.bigset.stone, r.bigset.stoneCw, r.asset.jewel) = (1e6, 1e6, 10_000);
        });
        PackWeaponCombo.LvUpData up = new() { weapon = "DK0100" }, transcend = new() { weapon = "DK0100", cw = true };
        Send(up, up, transcend);
        Assert.Equal((3, 1), (Record.weapons.GetWeaponLv("DK0100", 0), Record.weapons.GetWeaponCwLv("DK0100", 0)));
        Assert.Equal(1000 - WeaponUpgrade.GetRequireCount(1, 1) - WeaponUpgrade.GetRequireCount(2, 1), Record.weapons.GetWeaponCount("DK0100", 0));
        Assert.Equal(1e6 - WeaponUpgrade.GetRequireStone(1, 1) - WeaponUpgrade.GetRequireStone(2, 1), Record.bigset.stone);
        Assert.Equal(10_000 - WeaponCwCost.GetJewelCost(1, 0), Record.asset.jewel);

        Send([.. Enumerable.Repeat(up, 20)]);
        Assert.Equal(20, Record.weapons.GetWeaponLv("DK0100", 0));
        // The weapon stands at level 3, so 17 of the 20 steps reach level 20 and the last three
        // are refused with an error each.
        Assert.Equal(3, TakeErrors().Length);
        var jewels = Record.asset.jewel;
        Send(transcend); // free of jewels at the highest level
        Assert.Equal((2, jewels), (Record.weapons.GetWeaponCwLv("DK0100", 0), Record.asset.jewel));
    }

    [Fact]
    public void Essence_buys_levels_and_comes_back_for_a_fee()
    {
        Give(r => (r.bigset.essence, r.asset.jewel) = (5e4, 600));
        PackHunterCombo.Data hunter = new() { id = "darkKnight" }, skill = new() { id = "DK0100" };
        Ask<HunterComboRes>(PID.HunterCombo, new HunterComboReq { sms = [hunter, hunter], sks = [skill] });
        Login();
        // Hunter levels start at 0 and skill levels at 1, so two hunter steps cost rows 0 and 1,
        // and one skill step costs level 1.
        var spent = (BigNum)(EssenceCost.Get(0)!.samLvUp + EssenceCost.Get(1)!.samLvUp) + EssenceCost.GetSkillCost(1, 1);
        Assert.Equal((2, 2), (Record.hunters.GetSamsaraLv("darkKnight"), Record.skills.GetSkillLv("DK0100")));
        Assert.Equal(5e4 - spent, Record.bigset.essence);

        Ask<EssenceRefundRes>(PID.EssenceRefund, new EssenceRefundReq { hunter = "darkKnight", sam = spent });
        Login();
        Assert.Equal((0, 1), (Record.hunters.GetSamsaraLv("darkKnight"), Record.skills.GetSkillLv("DK0100")));
        // All the essence returns, including the skill's share, and the fee is 600 - 100 = 500
        // jewels.
        Assert.Equal(((BigNum)5e4, 100), (Record.bigset.essence, Record.asset.jewel));
    }

    [Fact]
    public void A_short_purse_is_emptied_and_the_log_tells()
    {
        Give(r => r.bigset.essence = 1);
        Ask<HunterComboRes>(PID.HunterCombo, new HunterComboReq { sms = [new() { id = "darkKnight" }, new() { id = "witch" }] });
        Assert.Equal(2, TakeErrors().Length);
        Login();
        // The first raise still goes through with too little essence, which stops at 0 instead of
        // falling below it.
        Assert.Equal((1, 0, 0), (Record.hunters.GetSamsaraLv("darkKnight"), Record.hunters.GetSamsaraLv("witch"), Record.bigset.essence));
    }

    [Theory]
    [InlineData("Ember", 0, "Ember", 300)]
    [InlineData("", 1, null, 600)]
    [InlineData("A name of thirteen", 1, null, 600)]
    public void The_first_name_is_free_if_it_may_be_given(string name, int answer, string? title, int jewelsAfterTheNext)
    {
        Give(r => r.asset.jewel = 600);
        Assert.Equal(answer, Ask<SetNicknameRes>(PID.SetNickname, new SetNicknameReq { title = name }).res);
        Login();
        Assert.Equal((title, 600), (Record.teamInfo.title, Record.asset.jewel));
        Ask<SetNicknameRes>(PID.SetNickname, new SetNicknameReq { title = "Spark" });
        Login();
        Assert.Equal(jewelsAfterTheNext, Record.asset.jewel);
    }

    /// <summary>
    /// Puts the steps into one request, where they are taken in order, and logs in again to refresh
    /// Record.
    /// </summary>
    void Send(params PackWeaponCombo.LvUpData[] steps)
    {
        Ask<WeaponComboRes>(PID.WeaponCombo, new WeaponComboReq { lvUps = [.. steps] });
        Login();
    }
}
