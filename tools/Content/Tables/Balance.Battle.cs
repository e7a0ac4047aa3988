namespace LanternMarch.Content;

static partial class Balance
{
    // However much is collected, a third of the blows stays plain, half of them land, and a fifth of the armour holds.
    public const double HighestCritRate = 70, HighestDodge = 50, HighestDefPen = 80;

    /// <summary>A critical blow before bonuses.</summary>
    public const double CriticalFactor = 1.5;

    // The Blaze: full after a minute and a half of fighting, sooner under many blows, and over in ten seconds.
    public const int BlazeGauge = 100, LongestBlazeGauge = 300, BlazePerHit = 1;
    public const float BlazePerSecond = 0.8f, BlazeUsePerSecond = 10, BlazeAttack = 100, BlazeSpeed = 50;

    // Duels and the temple. A shared gauge of three segments pays for the hunters' skills.
    public const float SkillGauge = 300, DuelSeconds = 60, TempleSeconds = 90, ResultSeconds = 30;
    public const float GaugePerSecond = 5, GaugePerHit = 2, TempleStartGauge = 100;

    /// <summary>
    /// In a duel, both sides hit as in a stage, but have this much more health: with less, the first blow would decide, with much more, the
    /// clock.
    /// </summary>
    public const float DuelHealth = 2.4f;

    /// <summary>The two faster paces, and how many boosts may wait in line.</summary>
    public const float FastPace = 2, FastestPace = 3;
    public const int BoostsInLine = 3;

    /// <summary>Percent of the moments for a chat in which someone speaks.</summary>
    public const float Talkativeness = 40;

    /// <summary>Percent of the best stage that the march reaches while nobody watches.</summary>
    public const double OfflineReach = 90;

    /// <summary>Each rebirth makes the lantern a second quicker, up to three.</summary>
    public const int QuickerLanternMost = 3;
}
