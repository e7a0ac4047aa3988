using LanternMarch.Tables;

namespace LanternMarch.Playthrough;

// The temple: the player fights floor after floor, until a boss is too strong for this run.
sealed partial class Player
{
    int lostInRun = -1;

    static Logic_GameDun Temple => Logic_GameDun.In;

    bool GoDown()
    {
        if (!IsOpen(Unlock.UnlockID.dun) || lostInRun == Record.playInfo.totalSamCount || !Has(TicketKind.dun)) return false;
        if (Record.dungeon.rewards.Count == 0) return Has(TicketKind.dundrop) && Request(() => Client.In.DunReward());
        Temple.curLv = Record.dungeon.GetNextLv();
        return Request(() => Temple.StartDungeonWithTryState(false));
    }

    void EndFloor()
    {
        if (Temple.GetBossHpRaito() > 0) lostInRun = Record.playInfo.totalSamCount;
    }
}
