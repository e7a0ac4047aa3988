namespace LanternMarch.Playthrough;

/// <summary>How players differ.</summary>
/// <param name="LanternWorth">What he gives for a level of the lantern, in levels of the weakest hunter.</param>
/// <param name="Duels">Tickets for duels that a letter brings him after each rebirth.</param>
/// <param name="IsBusy">The window stays open, but he looks only now and then, and not at night.</param>
sealed record PlayStyle(double LanternWorth = 2, int Duels = 0, bool IsBusy = false);
