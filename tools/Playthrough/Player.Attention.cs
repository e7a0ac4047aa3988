namespace LanternMarch.Playthrough;

// When he looks at the window.
sealed partial class Player
{
    /// <summary>Whoever is busy: for the first two hours, then five minutes of each half hour at work, and two hours in the evening.</summary>
    bool IsLooking => !style.IsBusy || game.Minutes < 120 || game.TimeOfDay.TotalHours switch
    {
        >= 8 and < 18 => game.TimeOfDay.Minutes % 30 < 5,
        var hour => hour is >= 19.5 and < 21.5,
    };
}
