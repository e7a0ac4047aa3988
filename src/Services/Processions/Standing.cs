using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Where a procession stands at a moment, in milliseconds since 1970. Each value is worked out when it is asked for.</summary>
readonly record struct Standing(Procession Who, long Now)
{
    const int TeamSize = 6;

    /// <summary>The duel points with which everybody begins a week.</summary>
    internal const int FirstDuelPoints = 1000;

    /// <summary>The best stage in any hell.</summary>
    internal int BestStage => Who.BestStageAt(Now);

    internal int Rebirths => Who.RebirthsAt(Now);

    /// <summary>The lantern rank, which counts what rebirths have left behind.</summary>
    internal int Rank => Rebirths == 0 ? 1 : BestStage / StageInfo.StagesPerRank + 1;

    /// <summary>How its duels went since Sunday.</summary>
    internal (int Won, int Drawn, int Lost) Duels
    {
        get
        {
            var fought = Who.DuelsAt(Now) - Who.DuelsAt(Week.At(Now).Start);
            var won = (int)(fought * Who.Chance.For(102).Between(0.35, 0.65));
            var drawn = (fought - won) / 10;
            return (won, drawn, fought - won - drawn);
        }
    }

    internal int DuelPoints
    {
        get
        {
            var (won, drawn, lost) = Duels;
            return FirstDuelPoints + won * PointsFor(PvpResultType.win) + drawn * PointsFor(PvpResultType.draw)
                + lost * PointsFor(PvpResultType.lose);
        }
    }

    internal long LastSeen => Who.Habits.LastSeenAt(Now);

    /// <summary>Somebody plays it right now.</summary>
    internal bool IsHere => Who.FirstDay <= Now && Who.Habits.IsPlayingAt(Now);

    /// <summary>The hell it marches through, by its table's id: perhaps another one after each rebirth.</summary>
    internal string Hell
    {
        get
        {
            string[] open = [.. Themes.Db.data.Keys.Where(IsOpen)];
            return open[Who.Chance.For(1000 + Rebirths).Below(open.Length)];
        }
    }

    /// <summary>The best stage in one hell; 0 before it opens.</summary>
    internal int BestStageIn(string hell)
    {
        const double elsewhere = 0.8;
        var before = Math.Max(0, StageInfo.GetStageOfRank(Unlock.GetRequire(hell)));
        return !IsOpen(hell) ? 0 : before == 0 ? BestStage : Math.Max(1, (int)((BestStage - before) * elsewhere));
    }

    /// <summary>The id of the one it likes best of those it has earned.</summary>
    internal string Emblem
    {
        get
        {
            var (standing, taste) = (this, Who.Chance.For(100));
            return Tables.Emblem.Db.data.Values.Where(standing.HasEarned).MaxBy(emblem => taste.For(emblem.index).Seed)!.id;
        }
    }

    /// <summary>Those who march, six at most.</summary>
    internal List<ProcessionHunter> Hunters
    {
        get
        {
            var (stage, who) = (BestStage, Who);
            return
            [
                .. ProcessionHunter.WhoJoinedBy(stage).Select(id => ProcessionHunter.Of(id, stage, who.Chance))
                    .OrderByDescending(hunter => who.Chance.For(hunter.Id.Length + hunter.Id[0] * 100).Seed).Take(TeamSize),
            ];
        }
    }

    static int PointsFor(PvpResultType result) => PvpSingleReward.Get(result.ToString())!.point;

    bool IsOpen(string hell) => Rank >= Unlock.GetRequire(hell);

    bool HasEarned(Emblem.Data emblem) => emblem.conKind switch
    {
        ConditionKind.NONE => true,
        ConditionKind.sam => Rebirths >= emblem.require,
        ConditionKind.teamRank => Rank >= emblem.require,
        ConditionKind.stage => BestStageIn(emblem.target) >= emblem.require,
        _ => false,
    };
}
