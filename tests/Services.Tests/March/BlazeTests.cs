/*
 * Tests the fever that hunters build up in battle: charging, full, in use and charging again. A
 * test unlocks it, starts the march with Begin, and fills it with AddFever or by letting time pass
 * in Play. State changes such as becoming full are checked after a Play, since filling alone is
 * not enough to use it.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Logic_Fever.FeverState;

namespace LanternMarch.Services.Tests;

public class BlazeTests : MarchTest
{
    static Logic_Fever Blaze => Logic_Fever.In;

    [Fact]
    public void It_fills_makes_the_hunters_stronger_and_burns_down()
    {
        Blaze.isFeverUnlock = true;
        Begin();
        Play(1);
        Assert.InRange(Blaze.CurFever, 0.7f, 0.9f);
        // Using it before it is full does nothing, so it must still be charging.
        Blaze.UseFever();
        Assert.Equal(Charging, Blaze.state);

        for (var hits = 0; hits < 100; hits++) Blaze.AddFever();
        Play();
        Assert.Equal((Full, 1), (Blaze.state, Blaze.GetCurFeverAmount()));

        var knight = Field.actors.First(actor => actor.actorID == "darkKnight").battle.stat;
        var attack = knight.stat[STAT.ATK];
        Blaze.UseFever();
        Assert.Equal((Using, 2 * attack), (Blaze.state, knight.stat[STAT.ATK]));
        AppMan.In.PauseGamePlay(true);
        Play(20);
        // Twenty seconds would burn it out if the pause did not hold it.
        Assert.Equal(1, Blaze.GetCurFeverAmount());
        AppMan.In.PauseGamePlay(false);
        Play(10.1);
        Assert.Equal((Charging, attack), (Blaze.state, knight.stat[STAT.ATK]));
    }

    [Fact]
    public void It_never_holds_more_than_its_most()
    {
        var skill = Tables.Skill.Db.data.Values.First(row => row.statID == STAT.FEVER_MAX_BONUS);
        Blaze.isFeverUnlock = true;
        Begin();
        Record.skills.AddSkillLv(skill.skillID, 10);
        // The team must be told of the changed skill, or the higher maximum would not count.
        Logic_UserTeam.In.ChangedSkillData(skill.skillID);
        for (var hits = 0; hits < 200; hits++) Blaze.AddFever();
        var filled = Blaze.CurFever;

        Record.skills.SetInit(skill.hunterID);
        Logic_UserTeam.In.ChangedSkills(skill.hunterID);
        // Shows that the fever really stood above the new maximum, so the next check proves that
        // it was cut down.
        Assert.True(filled > Blaze.MaxFever);
        Assert.Equal(Blaze.MaxFever, Blaze.CurFever);
    }

    [Fact]
    public void It_stands_until_the_last_of_two_pauses_ends()
    {
        Blaze.isFeverUnlock = true;
        Begin();
        // Two different pauses are set and one is lifted; time may fill the fever again after both
        // are gone.
        Broadcaster<bool>.SendEvent(Constant.EVENT.PAUSE_STAGE, true);
        AppMan.In.PauseGamePlay(true);
        AppMan.In.PauseGamePlay(false);
        Play(1);
        Assert.Equal(0, Blaze.CurFever);
        Broadcaster<bool>.SendEvent(Constant.EVENT.PAUSE_STAGE, false);
        Play(1);
        Assert.True(Blaze.CurFever > 0);
    }

    [Fact]
    public void Its_flames_are_gone_after_a_fight_elsewhere()
    {
        Blaze.isFeverUnlock = true;
        Begin();
        for (var hits = 0; hits < 100; hits++) Blaze.AddFever();
        // Without this step it would not be full yet, and UseFever would light no flames.
        Play();
        Blaze.UseFever();
        Assert.True(Burns());
        Field.ClearMode();
        Begin();
        Assert.False(Burns());

        // Looks below each actor for the effect by its object name, so renaming that object would
        // make this find nothing.
        static bool Burns() => Field.actors.Any(actor => actor.Object.FindAllDown<StripEffect>().Exists(fx => fx.Object.Name == "fever_flames"));
    }

    [Fact]
    public void Before_it_is_open_it_stays_empty()
    {
        Begin();
        // The unlock flag was left unset, so neither hits nor passing time may fill it.
        Blaze.AddFever();
        Play(1);
        Assert.Equal(0, Blaze.CurFever);
    }
}
