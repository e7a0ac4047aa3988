using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>A fight and nothing around it: neither levels nor rewards nor a next stage. To try fighters out, and to measure them.</summary>
public sealed class Arena : StageBase
{
    /// <summary>Lets the player's hunters fight on an empty field. Begin with <see cref="StageMan.StartCurMode"/>.</summary>
    public static Arena Open(params ReadOnlySpan<string> hunters)
    {
        BattlePools.Open();
        Logic_UserTeam.In.Init();
        var field = StageMan.In;
        if (!field.stageModes.ContainsKey(GAME_MODE.Normal)) field.stageModes.Add(GAME_MODE.Normal, field.Object.Add<Arena>());
        var arena = (Arena)field.ChangeMode(GAME_MODE.Normal);
        arena.Init(GAME_MODE.Normal);
        foreach (var hunter in hunters) Placing.PlaceHunter(hunter, Logic_UserTeam.In.userTeam);
        return arena;
    }

    public static Actor Meet(string enemy, float x, float y = Constant.MAP.LAND_CENTER_Y, ACTOR_SIZE size = ACTOR_SIZE.s) =>
        Placing.PlaceEnemy(enemy, size, isBoss: false, new Vector3(x, y, 0));

    public override void OnDeathActor(Actor actor)
    {
        base.OnDeathActor(actor);
        actor.stage.RemoveStage();
    }
}
