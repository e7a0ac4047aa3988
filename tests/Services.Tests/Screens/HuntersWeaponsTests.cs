/*
 * Follows a weapon through the hunters' page: wearing, sharpening, adding stars, saving sets, and
 * the dots and notices that go with them. The tests use the riches of the base class and often
 * change the record directly to bring about a shortage. Such changes do not pass through the page,
 * so the dots are recomputed by hand where a test needs them. Weapons are picked by their place in
 * the weapons tab, and faces by their place in the hunters' list.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class HuntersWeaponsTests : HuntersPageTest
{
    static string? Worn => Record.hunters.GetEquipWeapon(Knight);

    [Fact]
    public void A_weapon_is_worn_sharpened_and_lifted_to_the_stars()
    {
        Press("Weapons");
        Choose("DK0101");
        Press("Equip");
        Press("Sharpen");
        Press("Several levels");
        // Several levels are bought in one go and Max takes the rest, which ends at level 10, the
        // highest without a star. The star is then counted apart from the level, hence 10 and 1.
        Press("LV + 8");
        Press("Max");
        UIID.Pop_WeaponGradeUp.CloseAll();
        Press("Add a star");
        Press("Star 1");
        Assert.Equal(("DK0101", 10, 1), (Worn, Record.weapons.GetWeaponLv("DK0101", 0), Record.weapons.GetWeaponCwLv("DK0101", 0)));
        RestartAndCompare();
    }

    [Fact]
    public void However_fast_a_weapon_is_sharpened_its_picture_ends_as_large_as_before()
    {
        Press("Weapons");
        Choose("DK0101");
        // Clicks directly instead of through Press, whose pauses would put 0.6 seconds between
        // clicks. At 0.1 seconds a new click can arrive while the picture still moves from the
        // last one, and the scale must nevertheless return to exactly one.
        for (var i = 0; i < 5; i++)
        {
            game.World.Input.Click("Sharpen");
            game.Play(0.1);
        }
        game.Play(1);
        var shown = UICanvas.main!.Object.FindDown<Pop_Weapon_Info>()!.Object.FindDown<Weapon_Slot>()!;
        Assert.Equal(System.Numerics.Vector3.One, shown.Slot.Object.LocalScale);
    }

    [Fact]
    public void A_dot_marks_whoever_has_a_weapon_or_a_skill_to_raise()
    {
        Record.hunters.AddHunter("ronin");
        Press("Weapons");
        Record.bigset.essence = 0;
        // Essence and whetstones are taken away in turn to tell the two causes of a dot apart.
        // With whetstones alone the Knight and the assassin are marked, with neither nobody is,
        // and with essence alone all three are.
        Check(Knight, "assassin");
        Record.bigset.stone = 0;
        Check();
        Record.bigset.essence = 9000;
        Check(Knight, "assassin", "ronin");

        static void Check(params string[] marked)
        {
            // The record was changed directly, so the conditions must be checked again before the
            // dots are read. The filter keeps the order of the array, so the expected names must
            // be given in that order too.
            NotiMan.In.CheckAllNotiConditions();
            Assert.Equal(marked, new[] { Knight, "assassin", "ronin" }.Where(HasDot));
        }
    }

    [Fact]
    public void A_star_lights_the_dot_again_for_the_weapon_can_become_sharper()
    {
        // Each of the Knight's weapons is put at the highest level allowed with no star, and
        // essence is zero, so nothing is left to raise although whetstones abound.
        foreach (var id in Weapon.GetWeaponsHunters(Knight)) Record.weapons.GetWeapon(id)!.lv = Rules.GetWeaponMaxLv(0);
        Record.bigset.essence = 0;
        Press("Weapons");
        Choose("DK0100");
        NotiMan.In.CheckAllNotiConditions();
        Assert.False(HasDot(Knight));
        Press("Add a star");
        Press("Star 1");
        // No check of conditions is called here, unlike above: buying the star has to light the
        // dot by itself.
        Assert.True(HasDot(Knight));
    }

    [Fact]
    public void A_set_of_weapons_comes_back_with_one_touch_and_under_its_name()
    {
        Press("Sets");
        // The name holds an unclosed tag on purpose. The notice is compared by its shown lines, so
        // the tag must appear as plain letters and not turn the text bold.
        UICanvas.main!.Object.FindDown<InputField>()!.Text = "<b>Storm";
        // The first button of a row saves what is worn now, the second puts the saved set on
        // again. In between another weapon is equipped, so the row must lose its light and regain
        // it.
        Press(Rows()[0].Object.FindAllDown<TextButton>()[0]);
        Assert.Equal(["<b>Storm is saved."], UICanvas.main!.Object.FindDown<Pop_NoticeAlert>()!.Object.FindDown<Label>()!.ShownLines);
        UIID.Pop_WeaponPreset.CloseAll();
        Press("Weapons");
        Choose("DK0200");
        Press("Equip");
        Assert.Equal("DK0200", Worn);
        Press("Skills");
        Press("Sets");
        Assert.False(IsLit(Rows()[0]));
        Press(Rows()[0].Object.FindAllDown<TextButton>()[1]);
        Assert.True(IsLit(Rows()[0]));
        Assert.Equal(("DK0100", "<b>Storm"), (Worn, Record.wPresets.GetPreset(WPresets.Kind.custom_01)!.alias));
        RestartAndCompare();

        static List<WeaponPresetRow> Rows() => UICanvas.main!.Object.FindAllDown<WeaponPresetRow>();
        static bool IsLit(WeaponPresetRow row) => row.Object.FindDown<Image>()!.Sprite == Kit.Sprite("list_row_on");
    }

    [Fact]
    public void What_a_weapon_lacks_is_said_when_its_button_is_pressed_but_not_over_and_over()
    {
        var weapon = Record.weapons.GetWeapon("DK0100")!;
        Press("Weapons");
        // The steps build on each other, so their order matters. Whetstones are still at zero when
        // the copies run out, which shows that missing copies are named first. Later the stars are
        // complete while jewels are still at zero, and again the reason about stars wins.
        Refuses("Sharpen", "Not enough whetstones. Chests and the temple hold more.", () => Record.bigset.stone = 0);
        Refuses("Several levels", "Not enough copies. Chests hold more.", () => weapon.count = 0);
        // Copies and whetstones are filled up again together with the top level, so that the level
        // is the one thing left to refuse for.
        Refuses("Sharpen", "This weapon is as sharp as it gets.", () => (weapon.count, weapon.lv, Record.bigset.stone) = (99, 10, 9000));
        Refuses("Add a star", "Not enough star whetstones.", () => Record.bigset.stoneCw = 0);
        Refuses("Add a star", "Not enough jewels.", () => (weapon.lv, Record.bigset.stoneCw, Record.asset.jewel) = (1, 9000, 0));
        Refuses("Add a star", "It has all the stars there are.", () => weapon.cw = 2);

        void Refuses(string button, string reason, Action spoil)
        {
            spoil();
            // Three presses must leave a single notice on the screen. The three seconds played at
            // the end let it go away, otherwise the next call would count it as well.
            for (var i = 0; i < 3; i++) Press(button);
            var notice = Assert.Single(UICanvas.main!.Object.FindAllDown<Pop_NoticeAlert>());
            Assert.Equal(reason, notice.Object.FindDown<Label>()!.Text);
            game.Play(3);
        }
    }

    static bool HasDot(string hunter) => Face(hunter).Object.FindDown<UI.Noti>()!.icon.showing;

    void Choose(string weapon)
    {
        // The slots are taken to stand in the order of typeIndex, so the weapon's own table entry
        // tells which one to press.
        var tab = UICanvas.main!.Object.FindDown<Tab_Weapon_Info>()!;
        Press(tab.Object.FindAllDown<Weapon_Slot>()[Weapon.Get(weapon)!.typeIndex]);
    }
}
