/*
 * Presses its way through all rooms of the workshop and looks for static fields that could change.
 * Press gathers faults in a list that the test reports at the end, so one bad button doesn't hide
 * the others. Each room gets its own Visit, and each press starts from the room newly entered.
 */
namespace LanternMarch.Workshop.Tests;

public sealed class RoomTests
{
    /// <summary>Presses every button in every room, and then every button of whatever that opened.</summary>
    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void Every_button_does_what_it_is_there_for(SystemLanguage language)
    {
        var faults = new List<string>();
        foreach (var room in RoomList.Rooms)
        {
            using var visit = new Visit(language);
            visit.Enter(room.Name);
            for (var i = 0; i < visit.Buttons().Count; i++) Press(visit, room.Name, i, faults);
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void No_static_field_can_change()
    {
        var faults = StaticFields.FindFaults(typeof(Program).Assembly).Select(static fault => $"{fault.Field}: {fault.Reason}");
        Assert.True(!faults.Any(), StaticFields.Remedy + string.Join("\n", faults));
    }

    static void Press(Visit visit, string room, int place, List<string> faults)
    {
        // The first round, at -1, only counts the buttons that a press opens. If it opens two,
        // rounds 0 and 1 press the first button again and then one of the two; if none, the loop
        // ends.
        for (int next = -1, last = 0; next < last; next++)
        {
            var before = visit.Buttons();
            var name = $"{room}: {NameOf(before[place])}";
            visit.Press(before[place]);
            // A button that leads to another room counts as opening nothing, so that room's
            // buttons aren't pressed from here.
            var opened = visit.IsIn(room) ? visit.Buttons().Except(before).ToArray() : [];
            last = opened.Length;
            if (next >= 0 && next < last)
            {
                name += $" > {NameOf(opened[next])}";
                visit.Press(opened[next]);
            }
            // Features that aren't implemented yet may say so; any other error is a fault.
            faults.AddRange(visit.Errors.Where(static error => !error.Contains(nameof(NotImplementedException))).Select(error => $"{name}: {error}"));
            visit.Errors.Clear();
            visit.Enter(room);
        }
    }

    static string NameOf(Button button) => button.Object.FindDown<Label>()?.Text ?? button.Object.Name;
}
