using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>The hunters' page, pressed as a player presses it who has come far.</summary>
public sealed class HuntersPageTests : IDisposable
{
    const string Knight = "darkKnight";

    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);
    PlayedGame game;

    public HuntersPageTests()
    {
        using (var first = new PlayedGame(backend)) first.Change(MakeRich);
        game = new(backend);
        game.Begin();
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        UIID.Pan_Hunters.Open();
        Press(Face(Knight));
    }

    static UserDataCore Record => UserDataMan.data;
    static string? Worn => Record.hunters.GetEquipWeapon(Knight);

    [Fact]
    public void Essence_raises_a_hunter_and_his_skills_and_comes_back_for_jewels()
    {
        Press("Rebirth level 1");
        Press("Skills");
        Press("Learn");
        Assert.Equal((1, 2), (Record.hunters.GetSamsaraLv(Knight), Record.skills.GetSkillsOf(Knight).Count));
        Press("Refund");
        Press("Take it back");
        Press("OK");
        Assert.Contains(UICanvas.main!.Object.FindAllDown<Label>(), label => label.Text == "Rebirth level 1");
        Assert.Equal((0, 1), (Record.hunters.GetSamsaraLv(Knight), Record.skills.GetSkillsOf(Knight).Count));
        Assert.Equal(9000, Record.bigset.essence);
        RestartAndCompare();
    }

    [Theory]
    [InlineData(Knight)]
    [InlineData(Hunters.bringer)]
    public void Whoever_is_touched_moves(string hunter)
    {
        Press(Face(hunter));
        var figure = UICanvas.main!.Object.FindDown<PortraitController>()!.Object.FindDown<Figure>()!;
        game.World.Input.Click(figure);
        Assert.NotEqual("idle_01", figure.Render.GetSkeletonAnimation().State!.Animation?.Name);
    }

    [Fact]
    public void Nobody_sells_rebirth_levels_to_the_lantern_bearer_who_never_fights()
    {
        Press(Face(Hunters.bringer));
        Assert.DoesNotContain(UICanvas.main!.Object.FindAllDown<Label>(), label => label.Text.StartsWith("Rebirth level"));
    }

    [Fact]
    public void A_weapon_is_worn_sharpened_and_lifted_to_the_stars()
    {
        Press("Weapons");
        Choose("DK0101");
        Press("Equip");
        Press("Sharpen");
        Press("Several levels");
        Press("LV + 8");
        Press("Max");
        UIID.Pop_WeaponGradeUp.CloseAll();
        Press("Add a star");
        Press("Star 1");
        Assert.Equal(("DK0101", 10, 1), (Worn, Record.weapons.GetWeaponLv("DK0101", 0), Record.weapons.GetWeaponCwLv("DK0101", 0)));
        RestartAndCompare();
    }

    [Fact]
    public void A_dot_marks_who_marches_with_a_worse_weapon_than_he_could_and_the_weapon()
    {
        Press("Weapons");
        Assert.Equal((true, false), (HasDot(Knight), HasDot("assassin")));
        Press("better");
        Press("Equip");
        Assert.Equal("DK0603", Worn);
        Assert.DoesNotContain(UICanvas.main!.Object.FindAllDown<Label>(), label => label.Text == "better");
        Assert.True(HasDot(Knight));
        (Record.bigset.stone, Record.bigset.essence) = (0, 0);
        NotiMan.In.CheckAllNotiConditions();
        Assert.False(HasDot(Knight));

        static bool HasDot(string hunter) => Face(hunter).Object.FindDown<UI.Noti>()!.icon.showing;
    }

    [Fact]
    public void One_button_held_sharpens_all_weapons_of_a_hunter()
    {
        Press("Weapons");
        Choose("DK0300");
        Press("Several levels");
        UICanvas.main!.Object.FindDown<Pop_WeaponGradeUp>()!.Object.FindDown<ButtonRepeater>()!.OnPress(default);
        game.Play(10);
        Assert.All(Weapon.GetWeaponsHunters(Knight), weapon => Assert.Equal(10, Record.weapons.GetWeaponLv(weapon, 0)));
        RestartAndCompare();
    }

    [Fact]
    public void A_set_of_weapons_comes_back_with_one_touch_and_under_its_name()
    {
        Press("Sets");
        UICanvas.main!.Object.FindDown<InputField>()!.Text = "<b>Storm";
        Press(Rows()[0].Object.FindAllDown<TextButton>()[0]);
        UIID.Pop_WeaponPreset.CloseAll();
        Press("Weapons");
        Choose("DK0200");
        Press("Equip");
        Assert.Equal("DK0200", Worn);
        Press("Skills");
        Press("Sets");
        Press(Rows()[0].Object.FindAllDown<TextButton>()[1]);
        Assert.Equal(("DK0100", "<b>Storm"), (Worn, Record.wPresets.GetPreset(WPresets.Kind.custom_01)!.alias));
        RestartAndCompare();

        static List<WeaponPresetRow> Rows() => UICanvas.main!.Object.FindAllDown<WeaponPresetRow>();
    }

    [Fact]
    public void The_page_opens_where_the_player_left_it_and_shows_of_each_hunter_what_he_has()
    {
        Press("Weapons");
        Press(Face("assassin"));
        game.World.Input.PressBack();
        Assert.False(UIID.Pan_Hunters.IsOpened());
        UIID.Pan_Hunters.Open();
        game.Play();
        Assert.Equal(("Assassin", true, false), (Name(), Shows<Tab_Weapon_Info>(), Shows<Pop_Weapon_Info>()));
        Press(Face(Hunters.bringer));
        Assert.Equal(("Lantern Bearer", true, false), (Name(), Shows<Tab_Bringer_Info>(), Shows<Pop_HunterIntro>()));
        Press(Face("ronin"));
        Assert.Equal(("Ronin", false, true), (Name(), Shows<Tab_Hunter_Info>(), Shows<Pop_HunterIntro>()));

        static string Name() => UICanvas.main!.Object.FindDown<PortraitController>()!.Object.FindAllDown<Label>()[^1].Text;
        static bool Shows<T>() where T : Component => UICanvas.main!.Object.FindAllDown<T>().Count > 0;
    }

    [Fact]
    public void The_page_tells_who_joins_next_until_all_are_there()
    {
        Assert.Equal("Next to join: <color=yellow>Rakshasa</color>, for 1,000 jewels", Next());
        foreach (var hunter in Hunters.CollectHunters(Hunters.Attr.buyable)) Record.hunters.AddHunter(hunter);
        Press("Skills");
        Assert.Null(Next());

        static string? Next() => UICanvas.main!.Object.FindAllDown<Label>().Find(label => label.Text.StartsWith("Next to join"))?.Text;
    }

    [Fact]
    public void What_a_weapon_lacks_is_said_when_its_button_is_pressed_but_not_over_and_over()
    {
        var weapon = Record.weapons.GetWeapon("DK0100")!;
        Choose("DK0100");
        Refuses("Sharpen", "Not enough whetstones. The temple has plenty.", () => Record.bigset.stone = 0);
        Refuses("Several levels", "Not enough copies. Chests hold more.", () => weapon.count = 0);
        Refuses("Sharpen", "This weapon is as sharp as it gets.", () => (weapon.count, weapon.lv, Record.bigset.stone) = (99, 10, 9000));
        Refuses("Add a star", "Not enough star whetstones.", () => Record.bigset.stoneCw = 0);
        Refuses("Add a star", "Not enough jewels.", () => (weapon.lv, Record.bigset.stoneCw, Record.asset.jewel) = (1, 9000, 0));
        Refuses("Add a star", "It has all the stars there are.", () => weapon.cw = 2);

        void Refuses(string button, string reason, Action spoil)
        {
            spoil();
            for (var i = 0; i < 3; i++) Press(button);
            var notice = Assert.Single(UICanvas.main!.Object.FindAllDown<Pop_NoticeAlert>());
            Assert.Equal(reason, notice.Object.FindDown<Label>()!.Text);
            game.Play(3);
        }
    }

    static HunterFace Face(string hunter) =>
        UICanvas.main!.Object.FindAllDown<HunterFace>()[Hunters.CollectAllHunters(combatOnly: false).IndexOf(hunter)];

    void Press(string text) => Press(() => game.World.Input.Click(text));
    void Press(Component on) => Press(() => game.World.Input.Click(on));
    void Choose(string weapon)
    {
        var tab = UICanvas.main!.Object.FindDown<Tab_Weapon_Info>()!;
        Press(tab.Object.FindAllDown<WeaponSlot>()[Weapon.Get(weapon)!.typeIndex]);
    }

    void Press(Action click)
    {
        game.Play(0.3);
        click();
        game.Play(0.3);
    }

    /// <summary>All of it is there when the player comes back.</summary>
    void RestartAndCompare()
    {
        var (left, now) = (Record, game.World.Clock.UtcNow);
        game.Dispose();
        game = new(backend, now);
        Assert.Empty(Mirror.FindDifferences(left, Record, TimeSvr.NowJs));
    }

    static void MakeRich(UserDataCore record)
    {
        (record.asset.jewel, record.bigset.essence, record.bigset.stone, record.bigset.stoneCw) = (9000, 9000, 90_000, 9000);
        foreach (var weapon in Weapon.GetWeaponsHunters(Knight)) record.weapons.AddWeapon(weapon, 200);
        record.weapons.AddWeapon("AS0603", 200);
        record.stageInfo.UpdateMaxStage("dosan", 700);
        record.stageInfo.UpdateTeamRank(700);
    }

    public void Dispose()
    {
        game.Dispose();
        backend.Dispose();
    }
}
