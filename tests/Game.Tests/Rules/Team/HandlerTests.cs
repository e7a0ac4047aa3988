/*
 * Tests the handlers that keep one fighter's weapons and skills and sum their stats, and the
 * container that shares out skills by hunter. A handler is filled first, then equipped or changed,
 * and its stats are read last, since they have to follow every change made before the look.
 */
namespace LanternMarch.Tests;

public class HandlerTests : TeamTest
{
    [Fact]
    public void A_fighters_weapons_count_only_while_one_is_equipped()
    {
        var handler = new WeaponHandler();
        handler.SetWeapons([new("DK0100", 2), new("DK0101")]);
        // Even the bonuses for owning a weapon are held back until one is equipped.
        Assert.Equal(0, handler.stats.Count);

        handler.Equip("DK0100");
        // DK0100 at level 2 is worth 12 and DK0101 at level 1 is worth 10. TEAM_ATK gets the 12
        // twice, for owned and for equipped.
        Assert.Equal((12 + 10, 12 + 12 + 10), (handler.stats[STAT.ATK], handler.stats[STAT.TEAM_ATK]));

        handler.Equip("");
        handler.Equip("DK0600");
        // A refused id leaves the former weapon in place.
        Assert.Equal("DK0100", handler.equipWeapon);
        Assert.Equal(["Error: 아이디가없는 무기를 착용했다고?", "Error: 무기를 가지고 있지 않은데 무기를 착용하려고함 DK0600"], TakeLog());
    }

    [Fact]
    public void Changes_are_copied_and_summed_at_the_next_look()
    {
        var weapons = new WeaponHandler();
        weapons.SetWeapons([new("DK0100")]);
        weapons.Equip("DK0100");
        Assert.Equal(10, weapons.stats[STAT.ATK]);
        var risen = new GD.Weapon("DK0100", 4);
        Assert.NotSame(risen, weapons.ChangeWeapon(risen));
        // Null means that the weapon was not there before. It is added all the same, and gives the
        // 12 in the next sum.
        Assert.Null(weapons.ChangeWeapon(new("DK0101", 2)));
        Assert.Equal(16 + 12, weapons.stats[STAT.ATK]);
        Assert.Null(weapons.AddWeapon("DK0101"));

        var skills = new SkillHandler();
        Assert.Equal((0, 0, null), (skills.stats.Count, skills.GetSkillLv("DK0100"), skills.GetSkill("DK0100")));
        skills.ChangeSkill(new("DK0100", 3));
        Assert.Equal((4, 3), (skills.stats[STAT.ATK], skills.GetSkillLv("DK0100")));
        Assert.Null(skills.AddSkill("DK0100"));
        Assert.Equal(["Error: Already Have DK0100"], TakeLog());
        Assert.Equal(1, skills.AddSkill("DK0200")!.lv);
        Assert.Equal(103, skills.stats[STAT.TEAM_ATK]);
    }

    [Fact]
    public void A_team_hands_each_hunter_his_own_skills()
    {
        Record.skills.AddSkillLv("DK0200", 1);
        var skills = (SkillContainer)TeamData.FromRecord(Record, []).containers[TeamDataType.skill];
        Assert.Equal(["DK0100", "DK0200"], skills.GetSkillDatas("darkKnight").Select(skill => skill.id));
    }
}
