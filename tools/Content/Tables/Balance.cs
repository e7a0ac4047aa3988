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

    // Caps. The last soul levels lie beyond what a run reaches without many rebirths.
    public const int SoulLevels = 3000, BringerLevels = 2600;
    public const int RebirthLevels = 35;

    /// <summary>Weapons: 10 levels at first, 10 more each time one is transcended.</summary>
    public const int WeaponLevels = 10, WeaponTranscends = 2, WeaponLevelsPerTranscend = 10;

    // Souls. The lantern brings its catch every BringerDelay seconds; each kill drops a part of one catch.
    public const double BringerOutput = 10;
    public const int BringerDelay = 10;
    public const double SoulsPerKill = 30; // percent of a catch
}
