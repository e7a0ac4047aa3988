using LanternMarch.Battle;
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
        Assert.Equal(1, Blaze.GetCurFeverAmount());
        AppMan.In.PauseGamePlay(false);
        Play(10.1);
        Assert.Equal((Charging, attack), (Blaze.state, knight.stat[STAT.ATK]));
    }

    [Fact]
    public void Before_it_is_open_it_stays_empty()
    {
        Begin();
        Blaze.AddFever();
        Play(1);
        Assert.Equal(0, Blaze.CurFever);
    }
}
