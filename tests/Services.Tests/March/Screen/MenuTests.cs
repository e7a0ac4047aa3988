/*
 * Tests the menus of the stage screen: which buttons a stage shows and opens, the arrows that
 * point at new ones, and how menus, drawer and notices close again. A test sets the best stage,
 * lets UnlockMan.Init work out what is open, and only then begins, so the screen is built with
 * these unlocks. Input goes through World.Input as clicks or as a separate press and release, and
 * Play lets frames pass where the screen reacts only with the next one.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UIStage;
using static LanternMarch.UIStage.BTN_POPS;

namespace LanternMarch.Services.Tests;

public class MenuTests : StageScreenTest
{
    /// <summary>Arrows wait until nobody talks.</summary>
    public MenuTests() => LocalData.data.gameCache.onDialog = false;

    /// <summary>
    /// A shown button may still be locked: this tells whether it is there, CanUse whether it can be
    /// pressed.
    /// </summary>
    static bool Shows(BTN_POPS kind) => MenuButton(kind).IsActive;

    [Fact]
    public void What_the_player_reaches_opens_with_the_next_stage_and_is_pointed_at()
    {
        const string use = "Give your hunters their weapons here.";
        Begin();
        Assert.Equal((false, false), (Shows(HUNTER), Shows(QUEST)));
        Begin(stage: 4);
        Assert.Equal((true, false, true), (Shows(HUNTER), MenuButton(HUNTER).CanUse, Shows(QUEST)));
        Assert.Contains("Stage 10", Read().Select(text => text.Trim()));
        Assert.DoesNotContain(MenuButton(SUB_CONTENTS).Object.FindAllDown<Image>(), image => image.Sprite?.Name == "ui/chevron");
        World.Input.Click(MenuButton(SUB_CONTENTS));
        Assert.Contains("Stage 10 opens it.", Read());
        Fell(ACTOR_TAG.ENEMY);
        NextStage();
        // The win leads from 4 to 5, and the button that was only shown before can now be pressed.
        Assert.True(MenuButton(HUNTER).CanUse);
        PlayUntil(() => Read().Contains(use));
        // Using the button answers the hint, which must not be there again on the way back.
        World.Input.Click(MenuButton(HUNTER));
        World.Input.PressBack();
        Play();
        Assert.DoesNotContain(use, Read());
    }

    [Fact]
    public void An_arrow_waits_behind_another_screen()
    {
        const string use = "Give your hunters their weapons here.";
        Begin(stage: 5);
        UIID.Pop_Option.Open();
        // Longer than an arrow lasts, as it is gone 11 seconds after it is seen. Had its time run
        // behind the options, it would never show up after them.
        Play(12);
        Assert.DoesNotContain(use, Read());
        World.Input.PressBack();
        PlayUntil(() => Read().Contains(use));
        Play(11);
        Assert.DoesNotContain(use, Read());
    }

    [Fact]
    public void What_opens_in_a_closed_menu_is_pointed_at_from_its_button()
    {
        const string use = "Choose who marches here.";
        Run.UpdateMaxStage("dosan", 64);
        UnlockMan.In.Init();
        Begin(stage: 64);
        // The win leads to stage 65, whose new entry sits in a menu that is still closed, so the
        // arrow starts at Prepare.
        Fell(ACTOR_TAG.ENEMY);
        NextStage();
        PlayUntil(() => Read().Contains(use));
        World.Input.Click("Prepare");
        Play(0.1);
        // There the entry's own arrow goes on, and the button's is gone.
        Assert.Single(Read(), use);
        Assert.Contains("Line-up", Read());
    }

    [Fact]
    public void One_menu_gives_way_to_the_other()
    {
        Run.UpdateMaxStage("dosan", 100);
        UnlockMan.In.Init();
        Begin();
        World.Input.Click("Prepare");
        Assert.Equal((true, false), (Shows(INVENTORY), Shows(BTN_POPS.PVP)));
        World.Input.Click("Battles");
        // Opening Battles closes Prepare; a second click on the same button closes its own menu
        // and leaves neither open.
        Assert.Equal((false, true), (Shows(INVENTORY), Shows(BTN_POPS.PVP)));
        World.Input.Click("Battles");
        Assert.Equal((false, false), (Shows(INVENTORY), Shows(BTN_POPS.PVP)));
    }

    [Fact]
    public void A_menu_goes_with_the_next_touch()
    {
        Run.UpdateMaxStage("dosan", 100);
        UnlockMan.In.Init();
        Begin();
        World.Input.Click("Prepare");
        Play();
        Assert.True(Shows(INVENTORY));
        World.Input.Press(new Vector2(300, 300));
        // A frame passes between press and release, as with a slow finger; the tap further down
        // has both within one.
        Play();
        World.Input.Release(new(300, 300));
        Play();
        Assert.False(Shows(INVENTORY));
        World.Input.Click("Prepare");
        Play(0.1);
        Assert.True(Shows(INVENTORY));
        // A touchpad's tap is over within a frame.
        World.Input.Click(new Vector2(300, 300));
        Play(0.1);
        // The button must forget that it was clicked as well, or it would not match its closed
        // menu.
        Assert.Equal((false, false), (Shows(INVENTORY), MenuButton(SUB_CONTENTS).Object.Find<Button_Pop>()!.IsClicked));
    }

    [Fact]
    public void The_drawer_ends_the_hint_at_it_and_goes_with_the_next_touch()
    {
        const string hint = "A letter has come. It's in here.";
        Begin(stage: 4);
        PlayUntil(() => Read().Contains(hint));
        // The hint must not cover the label of what opens next.
        Assert.False(Find(hint).Overlaps(Find("Stage 5")));
        var fold = Part<UIStageEtcFold>();
        World.Input.Click(MenuButton(ETC_FOLD));
        World.Input.Click(MenuButton(ETC_FOLD));
        Play(0.6);
        Assert.True(fold.isOpend);
        Assert.DoesNotContain(hint, Read());
        World.Input.Press(new Vector2(300, 300));
        Play();
        // The drawer closes on release and not on the press, so it is still open while the finger
        // is down.
        Assert.True(fold.isOpend);
        World.Input.Release(new(300, 300));
        Play();
        Assert.False(fold.isOpend);
    }

    [Fact]
    public void A_gate_that_is_not_there_yet_is_refused_now_and_then()
    {
        Run.UpdateMaxStage("dosan", 100);
        UnlockMan.In.Init();
        Begin();
        World.Input.Click("Rebirth");
        World.Input.Click("Rebirth");
        // The second click comes while the first notice is still fresh and adds none; after 3.1
        // seconds a click is answered again.
        Assert.Single(UICanvas.main!.GetOpenedList(UIID.Pop_NoticeAlert));
        Play(3.1);
        World.Input.Click("Rebirth");
        Assert.True(UIID.Pop_NoticeAlert.IsOpened());
    }

    [Fact]
    public void Closing_the_screen_returns_the_texts_that_flew_over_it_and_ends_its_listeners()
    {
        Begin();
        // Souls in plenty make sure that Raise succeeds and sends a text flying.
        Run.SetSoul(new(1, "zz"));
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Play();
        World.Input.Click("Raise");
        Play();
        var text = Part<UI_Level_Up>();
        Screen.Close();
        Play();
        // The text has to outlive the screen: it is switched off for later use and not destroyed
        // along with it.
        Assert.True(text.Object.Alive() && !text.IsActive);
        Assert.Null(Field.uiFxHolder);
        Begin(stage: 2);
        // Beginning anew must open exactly one stage screen, with nothing of the closed one
        // answering too.
        Assert.Single(UICanvas.main!.GetOpenedList(UIID.Pan_Stage));
    }
}
