using LanternMarch.Tables;
using static LanternMarch.STAT;
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>
/// A player who looks at the screen all the time and spends every soul at once: on the lantern while it is not much dearer
/// than the cheapest hunter, and on hunters only after a defeat. When a run no longer gets further, he is reborn.
/// </summary>
sealed class Player
{
    /// <summary>What he gives for a level of the lantern, in levels of the cheapest hunter.</summary>
    const double LanternWorth = 2;

    /// <summary>Seconds without a new best stage of the run after which he has enough of it.</summary>
    const double Patience = 600;

    /// <summary>New stages of a run that bring a box, and the weapons in one.</summary>
    const int StagesPerBox = 10, WeaponsPerBox = 2;

    readonly Dictionary<int, SoulLvUpCost.Data> hunterPrices;
    readonly Dictionary<int, BringerLvUpCost.Data> lanternPrices;
    readonly Dictionary<int, BringerSoul.Data> catches;
    readonly Rules.Data rules;
    readonly Themes.Data hell;
    readonly Lineup lineup;
    readonly Random luck = new(1);
    double bestAt, essence;
    bool lost;

    public Player(TableBook book)
    {
        (hunterPrices, lanternPrices) = (book.Get<SoulLvUpCost.DataSet>().data, book.Get<BringerLvUpCost.DataSet>().data);
        (catches, rules) = (book.Get<BringerSoul.DataSet>().data, book.Get<Rules.DataSet>().data);
        hell = book.Get<Themes.DataSet>().data["dosan"];
        lineup = new(book);
        Company = new(book);
        Company.Join(bringer);
        Company.Join(darkKnight);
    }

    public Company Company { get; }
    public double Seconds { get; private set; }
    public double Souls { get; private set; }
    public int Stage { get; private set; } = 1;

    /// <summary>Of this run, and of all.</summary>
    public int BestStage { get; private set; }
    public int Record { get; private set; }
    public int Rebirths { get; private set; }
    public double FirstPurchase { get; private set; }
    public double RebirthPossible { get; private set; }
    public double EssenceGained { get; private set; }
    public double LastFight { get; private set; }
    public double SoulsPerSecond => Catch / Delay;

    /// <summary>The run is over: it could be reborn, and has not got further for a while.</summary>
    public bool IsStuck => BestStage >= hell.samsaraPossibleStage && Seconds - bestAt > Patience;

    int Lantern => Company.SoulLevels[bringer];
    double Catch => catches[Lantern].output * (1 + Company.Shared(B_MORE_SOUL) * 0.01);
    double Delay => Math.Max(1, catches[Lantern].delay
        - Math.Truncate(Company.Shared(B_GET_TIME_DOWN)) - Math.Min(Rebirths, rules.samBringDelayDecMax));

    public void PlayStage()
    {
        var fight = new Fight([.. lineup.Hunters(Company)], [.. lineup.Enemies(Stage)]).Play();
        LastFight = fight.Seconds;
        Pass(fight.Seconds + Fight.Pause, fight.Kills * Math.Truncate(Catch * rules.dropSoulRate * 0.01));
        lost = !fight.Won;
        Stage = fight.Won ? Stage + 1 : Math.Max(1, Stage - 1);
        if (Stage > BestStage) Advance();
    }

    public void BeReborn()
    {
        var worth = hell.essenceRatio + BestStage * 0.005;
        EssenceGained = worth * (1 + Company.Shared(MORE_ESSENCE) * 0.01) * BestStage;
        essence = Company.Learn(essence + EssenceGained);
        foreach (var hunter in Company.SoulLevels.Keys) Company.SoulLevels[hunter] = 1;
        (Stage, BestStage, Souls, bestAt) = (1, 0, 0, Seconds);
        Rebirths++;
    }

    void Advance()
    {
        (BestStage, bestAt) = (Stage, Seconds);
        Record = Math.Max(Record, Stage);
        if (RebirthPossible == 0 && Stage >= hell.samsaraPossibleStage) RebirthPossible = Seconds;
        foreach (var (hunter, stage) in Balance.JoiningStages)
            if (Record > stage) Company.Join(hunter);
        if (Stage % StagesPerBox == 0)
            for (var i = 0; i < WeaponsPerBox; i++) Company.Find(DrawWeapon());
    }

    /// <summary>Of anyone who marches, mostly of the first grade.</summary>
    string DrawWeapon()
    {
        var hunters = Company.RebirthLevels.Keys.ToArray();
        var grade = luck.NextDouble() switch { < 0.8 => 1, < 0.97 => 2, _ => 3 };
        return UserData.Weapons.ComposeWeaponId(hunters[luck.Next(hunters.Length)], grade, luck.Next(Weapon.PerGrade));
    }

    /// <summary>Souls come in evenly, and are spent every second.</summary>
    void Pass(double seconds, double dropped)
    {
        for (var s = 0.0; s < seconds; s++)
        {
            var part = Math.Min(1, seconds - s);
            Seconds += part;
            Souls += part * (dropped / seconds + SoulsPerSecond);
            while (Spend()) FirstPurchase = FirstPurchase == 0 ? Seconds : FirstPurchase;
        }
    }

    bool Spend()
    {
        var hunter = Company.SoulLevels.Where(h => h.Key != bringer).MinBy(h => h.Value).Key;
        var level = Price(hunterPrices[Company.SoulLevels[hunter]].Cost, H_LV_COST_DOWN);
        var lantern = Price(lanternPrices[Lantern].Cost, B_LV_COST_DOWN);
        var (wish, price) = !lost && lantern <= LanternWorth * level ? (bringer, lantern) : (hunter, level);
        if (Souls < price || Company.SoulLevels[wish] >= rules.maxSoulLv) return false;
        Souls -= price;
        Company.SoulLevels[wish]++;
        return true;
    }

    double Price(double price, STAT bargain) => price - price * Company.Shared(bargain) / (Company.Shared(bargain) + 100);
}
