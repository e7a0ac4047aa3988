/*
 * Turns a RewardBox into a flat list of text lines. GenerateUnBoxingList makes a section for each
 * kind of reward, and Section adds the header and, where asked, a total. The joined lines go to
 * holder, which fills an UnboxingSlot with each.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>Lists what a bag holds, kind by kind, with what weapons and offerings add up to.</summary>
sealed class GenUnboxing : Component
{
    /// <summary>
    /// Only weapons bring a Grade; for other lines it stays null and is shown as empty text.
    /// </summary>
    readonly record struct Line(string Name, int Count, int? Grade = null);

    Column holder;

    protected override void Build()
    {
        var view = Scroll(holder = Column(gap: 2));
        this.With(Kit.Panel().Fill().With(
            view.Fill(16, 12, 36, 12), Kit.ScrollBar(view).Dock(Align.Right, 12, top: 14, right: 12, bottom: 14)));
    }

    /// <summary>
    /// A weapon id that the table doesn't know is still listed, without a grade. Bigset amounts
    /// lose their fraction in the cast to int, so 2.7 shows as 2.
    /// </summary>
    public void GenerateUnBoxingList(RewardBox data) => holder.Show(
        (IEnumerable<Line>)
        [
            .. Section("---헌터-------------------", data.hunters.Select(static id => new Line(id, 1))),
            .. Section("---제물-------------------", From(data.sacrifices), "---제물 총합----------------"),
            .. Section("---무기-------------------",
                data.weapons.Select(static pair => new Line(pair.Key, pair.Value, Tables.Weapon.Get(pair.Key)?.grade)),
                "---무기 총합----------------"),
            .. Section("---에셋-------------------", From(data.assets)),
            .. Section("---빅셋-------------------", data.bigsets.Select(static pair => new Line(pair.Key, (int)(float)pair.Value))),
            .. Section("---티켓-------------------", From(data.tickets)),
        ],
        static (UnboxingSlot slot, Line line) => slot.SetSlotData(line.Name, line.Count, line.Grade));

    static IEnumerable<Line> From(IEnumerable<KeyValuePair<string, int>> things) =>
        things.Select(static pair => new Line(pair.Key, pair.Value));

    /// <summary>The section's header, things and total; nothing if it is empty.</summary>
    static IEnumerable<Line> Section(string header, IEnumerable<Line> things, string? total = null)
    {
        // Copied into an array because the lines are counted, listed and summed, and the query
        // should run only once.
        Line[] lines = [.. things];
        if (lines.Length == 0) return [];
        // The header counts the lines and the total adds up their counts: 3 candles and 2 combs
        // give a header of 2, two lines and a total of 5. Without a total's name, that last line
        // is left out.
        return [new(header, lines.Length), .. lines, .. total == null ? [] : (Line[])[new(total, lines.Sum(static line => line.Count))]];
    }
}

/// <summary>One line of the list.</summary>
sealed class UnboxingSlot : Component
{
    Label txtName, txtCount, txtGrade;

    protected override void Build() => this.Height(26).With(Row(gap: 12).Fill().With(
        txtName = Label("", Theme.Body).OneLine(smallest: 14).Grow(),
        txtGrade = Label("", Theme.Text.In(Theme.Lantern)),
        txtCount = Label("", Theme.Text)));

    public void SetSlotData(string name, int count, int? grade = null) =>
        (txtName.Text, txtCount.Text, txtGrade.Text) = (name, $"{count}", $"{grade}");
}
