using LanternMarch.Battle;
using LanternMarch.UserData;

namespace LanternMarch.Tests.Battle;

public sealed class FightTests : TestWorld
{
    public FightTests()
    {
        GameStart.Run();
        UserDataMan.ConnectData(new UserDataCore());
        UserDataMan.data.SetStartData();
        GTimer.speed = 1;
    }

    [Fact]
    public void The_first_two_beat_the_first_enemies()
    {
        var arena = Arena.Open("darkKnight", "bringer");
        for (var i = 0; i < 3; i++) Arena.Meet("100", 6 + i);
        StageMan.In.StartCurMode();
        for (var second = 0; second < 60 && arena.Stands(ACTOR_TAG.ENEMY); second++) Play(1);
        Assert.False(arena.Stands(ACTOR_TAG.ENEMY));
        Assert.True(arena.Stands(ACTOR_TAG.ALLY));
    }
}
