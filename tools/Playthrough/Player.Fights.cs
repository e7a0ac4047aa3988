using LanternMarch.Battle;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Playthrough;

// What is fought beside the march.
sealed partial class Player
{
    /// <summary>True while he is away from the march. He calls whatever skill lights up, and goes back once it is over.</summary>
    bool Fight()
    {
        if (IField.In!.isMarching) return false;
        var isDuel = StageMan.In.curMode == GAME_MODE.Pvp;
        IFight fight = isDuel ? Logic_GamePvp.In : Logic_GameDun.In;
        if (fight.isReady) CallSkill(fight);
        else
        {
            if (isDuel) EndDuel();
            else EndFloor();
            IField.In.Begin(GAME_MODE.Normal);
        }
        return true;
    }

    static void CallSkill(IFight fight)
    {
        foreach (var member in fight.teams[0].inBattles.Values)
            if (((Actor)member).Object.Find<ActiveSkill>()?.IsPossible() == true)
            {
                fight.UseActiveSkill((Actor)member);
                return;
            }
    }
}
