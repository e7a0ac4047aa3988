namespace LanternMarch.Playthrough;

// When the player looks at the window.
sealed partial class Player
{
    /// <summary>
    /// A busy player looks for the first two hours, then for five minutes of each half hour at work, and for two hours in the evening.
    /// </summary>
    bool IsLooking => !style.IsBusy || game.Minutes < 120 || game.TimeOfDay.TotalHours switch
    {
        >= 8 and < 18 => game.TimeOfDay.Minutes % 30 < 5,
        var hour => hour is >= 19.5 and < 21.5,
    };
}
