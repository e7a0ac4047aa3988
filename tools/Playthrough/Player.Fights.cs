using LanternMarch.Battle;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Playthrough;

// How the player fights duels, and in the temple.
sealed partial class Player
{
    /// <summary>
    /// True during a duel or a fight in the temple: the player calls whatever skill lights up, and goes back once the fight is over.
    /// </summary>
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
