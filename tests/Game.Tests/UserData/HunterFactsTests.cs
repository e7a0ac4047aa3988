/*
 * Pins down which hunters the built-in lists hold and how a weapon id is made: two capital letters
 * for the hunter, then two digits each for grade and place.
 */
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class HunterFactsTests
{
    [Fact]
    public void Hunters_are_collected_by_all_their_traits()
    {
        Assert.Equal(["bringer", "darkKnight"], Hunters.CollectIntroHunters());
        Assert.Equal(["darkKnight", "assassin", "exorcist", "voodooDoctor"], Hunters.CollectInitHunters(combatOnly: true));
        Assert.Equal((12, 13), (Hunters.CollectAllHunters(true).Count, Hunters.CollectAllHunters(false).Count));
    }

    [Fact]
    public void A_weapon_id_names_its_hunter_grade_and_place()
    {
        Assert.Equal("RN0312", Weapons.ComposeWeaponId("ronin", 3, 12));
        Assert.Equal(("ronin", 3, 12), Weapons.DecomposeWeaponId("RN0312"));
        // An unknown prefix, here one in small letters, gives an empty string, while an id that is
        // too short or has a letter among its digits throws.
        Assert.Equal("", Weapons.ExtractHunter("rn0312"));
        Assert.Equal(("DK0100", ""), (Weapons.GetInitWeapon("darkKnight"), Weapons.GetInitWeapon("bringer")));
        Assert.Throws<FormatException>(() => Weapons.DecomposeWeaponId("RN03"));
        Assert.Throws<FormatException>(() => Weapons.DecomposeWeaponId("RN0x12"));
    }
}
