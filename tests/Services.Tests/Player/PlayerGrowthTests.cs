/*
 * Tests how weapons, stars and skills grow, and which reason is given when they can't. Each test
 * hands out one missing thing at a time and watches the reason move on to the next. Requests are
 * followed by asserts at once, without a frame between them, so the client's own record has to
 * change right away.
 */
using LanternMarch.Tables;
using static LanternMarch.Logic_Weapon;

namespace LanternMarch.Services.Tests;

public class PlayerGrowthTests : ClientTest
{
    /// <summary>
    /// The same id also names a skill, which the last test uses.
    /// </summary>
    const string Sword = "DK0100";

    [Fact]
    public void A_weapon_rises_as_far_as_stones_and_copies_pay()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.weapon, Sword, 7));
        Assert.Equal(UpgradePossibleState.donHave, IsUpgradePossible("DK0603"));
        Assert.Equal(UpgradePossibleState.notEnoughStone, IsUpgradePossible(Sword));
        Assert.Equal("Not enough whetstones. Chests and the temple hold more.", GetImpossibleReason(IsUpgradePossible(Sword)));

        Receive(new RewardBox().AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.stone), 1_000_000));
        var plan = GetInfoToPossibleLvUp(Sword);
        Assert.Equal(UpgradeSteps(plan.upCnt), (plan.totReqWc, plan.totStone));
        // He has 8 copies, the 7 received and the one he had. What the plan leaves over must be
        // too little for the next level, which shows that the copies ended the rise and not the
        // stones.
        Assert.True(8 - plan.totReqWc < WeaponUpgrade.GetRequireCount(1 + plan.upCnt, 1));
        Logic_Network.In.RequestWeaponUpgrades(Sword);
        Assert.Equal((1 + plan.upCnt, 8 - plan.totReqWc), (Record.weapons.GetWeaponLv(Sword, 0), Record.weapons.GetWeaponCount(Sword, 0)));
        Assert.Equal(plan.upCnt, Record.quests.GetProgress("achieve_sharpen"));

        Assert.Equal(UpgradePossibleState.notEnoughWeapon, IsUpgradePossible(Sword));
        // A request that can't be paid must not move the quest forward either.
        Logic_Network.In.RequestWeaponUpgrade(Sword); // counts for nothing
        Assert.Equal(plan.upCnt, Record.quests.GetProgress("achieve_sharpen"));

        // Adds up the cost from the table, apart from the plan it is compared with. The row of a
        // level holds the price of leaving it: 3 steps add the rows 1, 2 and 3 and lead to level
        // 4.
        static (int, BigNum) UpgradeSteps(int count) => (
            Enumerable.Range(1, count).Sum(lv => WeaponUpgrade.GetRequireCount(lv, 1)),
            Enumerable.Range(1, count).Aggregate(BigNum.zero, (sum, lv) => sum + WeaponUpgrade.GetRequireStone(lv, 1)));
    }

    [Fact]
    public void A_star_costs_jewels_until_the_weapon_has_its_highest_level()
    {
        // The reasons have an order: first the lock, which team rank 4 opens, then the stones,
        // then the jewels.
        Assert.Equal(TranscendPossibleState.unlockYet, IsTranscendPossible(Sword));
        CondiMan.BroadCast(ConditionKind.teamRank, 0, null, CondiInfo.ValueType.cur, 4);
        Assert.Equal(TranscendPossibleState.notEnoughCwStone, IsTranscendPossible(Sword));
        Receive(new RewardBox().AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.stoneCw), 1_000_000));
        Assert.Equal(TranscendPossibleState.notEnoughJewel, IsTranscendPossible(Sword));
        Assert.Equal("Not enough jewels.", GetCwImpossibleReason(TranscendPossibleState.notEnoughJewel));

        Receive(new RewardBox()
            .AddItem(RewardBox.Kind.weapon, Sword, 10_000)
            .AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.stone), 100_000_000));
        // Runs once more than there are stars to gain, because the weapon still has to be raised
        // after its last star. At its highest level a star costs no jewels, and so the loop works
        // though none were handed out.
        for (var star = 0; star <= Rules.Db.data.maxItemCwLv; star++)
        {
            Logic_Network.In.RequestWeaponUpgrades(Sword);
            Assert.Equal((UpgradePossibleState.alreayMaxLv, 0), (IsUpgradePossible(Sword), GetCwJewelCost(Sword)));
            Logic_Network.In.RequestWeaponTranscend(Sword);
        }
        Assert.Equal(TranscendPossibleState.alreadyMax, IsTranscendPossible(Sword));
        Assert.Equal(Rules.GetWeaponMaxLv(Rules.Db.data.maxItemCwLv), Record.weapons.GetWeaponLv(Sword, 0));
    }

    [Fact]
    public void A_skill_rises_no_further_than_its_hunter()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.bigset, nameof(BigsetKind.essence), 10_000_000));
        Assert.Equal((false, true), (Logic_Skill.IsSkillOpen("DK0300", 9), Logic_Skill.IsSkillOpen("DK0300", 10)));
        Assert.False(Logic_Skill.IsSkillUpgradePossible(Sword));
        // Forty requests end at level 35, so the later ones have no effect. The skill then rises
        // until it is refused, and must stop at the same 35.
        for (var lv = 0; lv < 40; lv++) Logic_Network.In.RequestHunterSamsaraGradeUp("darkKnight");
        while (Logic_Skill.IsSkillUpgradePossible("DK0100")) Logic_Network.In.RequestSkillLevelUp("DK0100");
        Assert.Equal((35, 35), (Record.hunters.GetSamsaraLv("darkKnight"), Record.skills.GetSkillLv("DK0100")));
        Assert.Equal(35, Record.quests.GetProgress("achieve_level_darkKnight"));
    }
}
