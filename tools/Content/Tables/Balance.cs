namespace LanternMarch.Content;

/// <summary>
/// The balance sheet. Every number that decides how the game feels stands here under a name; the tables are made from
/// them. `tools/Playthrough` plays the game with them.
/// </summary>
static partial class Balance
{
    // The ladder: a stage makes enemies stronger by its hell's growth, a soul level makes a hunter stronger by this.
    // About two and a half levels pay for one stage of the first hell.
    public const double HunterGrowthPerSoulLevel = 0.02;

    /// <summary>A rebirth level is worth about seven stages at once.</summary>
    public const double HunterGrowthPerRebirthLevel = 0.4;

    /// <summary>
    /// The highest soul level at first, and with everything that raises it. It holds the march up before stage 1000, until the fallen
    /// angel joins.
    /// </summary>
    public const int FirstSoulCap = 1420, SoulLevels = 3000;
    public const int RebirthLevels = 35;

    // Souls. The lantern brings its catch every BringerDelay seconds; each kill drops a part of one catch.
    public const int BringerDelay = 10;
    public const double SoulsPerKill = 30; // percent of a catch

    /// <summary>The souls of one catch, by the lantern's level.</summary>
    public static readonly Curve BringerCatch = new(100, (1, 0.06));

    /// <summary>
    /// What the lantern's levels cost. The price grows slightly faster than the catch, so every level takes slightly longer to save for
    /// than the last. That slows a run down until a rebirth is the better deal. Far up it hardly does so any more, or the last levels would
    /// take years. Growth from level 250 on decides how many weeks lie between the first rebirth and the City of Dark Wind.
    /// </summary>
    public static readonly Curve BringerPrice = new(80, (1, 0.0645), (250, 0.0619), (550, 0.0613));

    /// <summary>
    /// What a hunter's soul levels cost. At first the price grows four times as fast as his strength, so in the first runs souls alone
    /// don't carry far; from the middle on as fast as the catch, so a level always costs the same time.
    /// </summary>
    public static readonly Curve HunterPrice = new(60, (1, 0.07), (250, 0.062), (450, 0.06));
}
