namespace LanternMarch.Content;

/// <summary>
/// The balance sheet. Every number that decides how the game feels stands here under a name; the tables are made from
/// them. `balance` plays the first hours with them and prints every price.
/// </summary>
static partial class Balance
{
    // The ladder: a stage makes enemies stronger by its hell's growth, a soul level makes a hunter stronger by this.
    // About two and a half levels pay for one stage of the first hell.
    public const double HunterGrowthPerSoulLevel = 0.02;

    /// <summary>A rebirth level is worth about six stages at once.</summary>
    public const double HunterGrowthPerRebirthLevel = 0.3;

    /// <summary>The highest soul level at first, and with everything that raises it. Nobody gets there before many rebirths.</summary>
    public const int FirstSoulCap = 1500, SoulLevels = 3000;
    public const int RebirthLevels = 35;

    // Souls. The lantern brings its catch every BringerDelay seconds; each kill drops a part of one catch.
    public const int BringerDelay = 10;
    public const double SoulsPerKill = 30; // percent of a catch

    /// <summary>What the lantern catches.</summary>
    public static readonly Curve BringerCatch = new(100, (1, 0.06));

    /// <summary>
    /// Dearer than the catch grows, a little: every level takes slightly longer to save for than the last, and that slows a
    /// run down until a rebirth is the better deal.
    /// </summary>
    public static readonly Curve BringerPrice = new(150, (1, 0.0645));

    /// <summary>Grows four times as fast as the hunter does, so souls alone never carry a run far.</summary>
    public static readonly Curve HunterPrice = new(120, (1, 0.08));
}
