using LanternMarch.Tables;

namespace LanternMarch.Playthrough;

/// <summary>How a duel went, and after how many rebirths it was.</summary>
sealed record Duel(int Rebirths, PvpResultType Result, float Seconds);

// Duels against other processions.
sealed partial class Player
{
    public List<Duel> Duels { get; } = [];

    /// <summary>Starts a duel, if the player has a ticket and the ring is open.</summary>
    static bool SeekDuel() => IsOpen(Unlock.UnlockID.pvp) && Has(TicketKind.pvp)
        && !Logic_GamePvp.IsPvpCalculateTime() && Logic_Network.In.RequestPvpEnter();

    void EndDuel() => Duels.Add(
        new(Record.playInfo.totalSamCount, Logic_GamePvp.In.result, Rules.Db.data.pvpBattleTime - Logic_GamePvp.In.leftTime));

    static bool Has(TicketKind kind) => Record.tickets[kind].CalcTotalCount(TimeSvr.NowJs) > 0;
}
