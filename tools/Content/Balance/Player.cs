using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// A player who looks at the screen all the time and spends every soul at once: on the lantern while that pays back soon,
/// else on the hunter who is cheapest to raise.
/// </summary>
sealed class Player(TableBook book)
{
    /// <summary>What he gives for a level of the lantern, in levels of the cheapest hunter.</summary>
    const double LanternWorth = 2;

    /// <summary>Time without a new best stage after which he is reborn.</summary>
    const double PatienceForBest = 600;

    readonly Dictionary<int, SoulLvUpCost.Data> hunterPrices = book.Get<SoulLvUpCost.DataSet>().data;
    readonly Dictionary<int, BringerLvUpCost.Data> bringerPrices = book.Get<BringerLvUpCost.DataSet>().data;
    readonly Dictionary<int, BringerSoul.Data> catches = book.Get<BringerSoul.DataSet>().data;

    public double Seconds { get; private set; }
    public double Souls { get; private set; }
    public int Stage { get; private set; } = 1;
    public int BestStage { get; private set; }
    public int Lantern { get; private set; } = 1;
    public Dictionary<string, int> Levels { get; } = new() { ["darkKnight"] = 1 };
    public int Rebirths { get; private set; }
    public double FirstPurchase { get; private set; }
    public double LastFight { get; private set; }
    public double RebirthLevel { get; private set; }

    double bestAt;
    bool lost;

    double Catch => catches[Lantern].output;
    double SoulsPerKill => Math.Truncate(Catch * Balance.SoulsPerKill * 0.01);

    public void PlayStage()
    {
        var fight = new Fight([.. Levels.Select(h => Lineup.Hunter(h.Key, h.Value, RebirthLevel))], Lineup.Enemies(Stage)).Play();
        LastFight = fight.Seconds;
        Pass(fight.Seconds + Fight.Pause, fight.Kills * SoulsPerKill);
        lost = !fight.Won;
        Stage = fight.Won ? Stage + 1 : Math.Max(1, Stage - 1);
        if (Stage > BestStage) (BestStage, bestAt) = (Stage, Seconds);
        foreach (var (hunter, stage) in Balance.JoiningStages)
            if (BestStage > stage) Levels.TryAdd(hunter, 1);
    }

    /// <summary>Souls come in evenly, and are spent every second.</summary>
    void Pass(double seconds, double souls)
    {
        for (var s = 0.0; s < seconds; s++)
        {
            var part = Math.Min(1, seconds - s);
            Seconds += part;
            Souls += part * (souls / seconds + Catch / catches[Lantern].delay);
            while (Spend()) FirstPurchase = FirstPurchase == 0 ? Seconds : FirstPurchase;
        }
    }

    bool Spend()
    {
        var hunter = Levels.MinBy(h => h.Value).Key;
        double level = hunterPrices[Levels[hunter]].Cost, lantern = bringerPrices[Lantern].Cost;
        if (!lost && lantern <= LanternWorth * level) return Pay(lantern) && ++Lantern > 0;
        return Pay(level) && ++Levels[hunter] > 0;
    }

    bool Pay(double price)
    {
        if (Souls < price) return false;
        Souls -= price;
        return true;
    }

    public bool IsStuck => Stage > 1 && Seconds - bestAt > PatienceForBest;
}
