using LanternMarch.Battle;
using LanternMarch.Tables;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Playthrough;

/// <summary>How one went, and after how many rebirths.</summary>
sealed record Duel(int Rebirths, PvpResultType Result, float Seconds);

// What is fought beside the march.
sealed partial class Player
{
    public List<Duel> Duels { get; } = [];

    /// <summary>Sets out for a duel, if he has a ticket and the ring is open.</summary>
    static bool SeekDuel() => IsOpen(Unlock.UnlockID.pvp) && Record.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs) > 0
        && !Logic_GamePvp.IsPvpCalculateTime() && Logic_Network.In.RequestPvpEnter();

    /// <summary>True while he is away from the march. He calls whatever skill lights up, and goes back once it is over.</summary>
    bool Fight()
    {
        if (IField.In!.isMarching) return false;
        var duel = Logic_GamePvp.In;
        if (duel.isReady) CallSkill(duel);
        else
        {
            Duels.Add(new(Record.playInfo.totalSamCount, duel.result, Rules.Db.data.pvpBattleTime - duel.leftTime));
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
