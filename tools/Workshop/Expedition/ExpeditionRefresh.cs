/*
 * Holds the question before new ways are looked for, and the list that is shown afterwards.
 * Agreeing opens the list, runs the action that was given, and closes the question. The list makes
 * one slot for each grade and lets a ResultElement draw it.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using Slot = LanternMarch.UIData.SoulExpeditionRefreshResult.Slot;

namespace LanternMarch.UIExpedition;

/// <summary>Asks before the map is drawn anew. It may be opened with the action that does so.</summary>
public sealed class ExpeditionRefresh : UIObject
{
    Action? refresh;

    protected override void Build() => this.With(Veil(), PopupFrame(Say("Other ways", "다른 길 찾기"), "dungeon", Close).With(
        Label(Say("The map forgets the old ones.", "지도는 옛길을 잊습니다."), Theme.Speech),
        PrimaryButton(Say("Look again", "다시 보기"), OnClickRefresh).Size(208, 56)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Anything but an Action becomes null, and OnClickRefresh then skips that step.
        refresh = param as Action;
    }

    void OnClickRefresh()
    {
        UIID.Pop_ExpeditionRefreshResult.Open();
        refresh?.Invoke();
        Close();
    }
}

/// <summary>The hells that the map shows now.</summary>
public sealed class ExpeditionRefreshResult : UIObject
{
    Column root;

    protected override void Build() => this.With(Veil(),
        PopupFrame(Say("New ways", "새로운 길"), "dungeon", Close).With(root = Column(gap: 8).Padding(0, 36, 0, 0)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Makes five rows, grades 1 to 5, whatever the parameter is; the first is named "1던전".
        root.Show(Enumerable.Range(1, 5).Select(static grade => new Slot { hellLV = grade, hellName = $"{grade}던전" }),
            static (ResultElement row, Slot slot) => row.SetData(slot));
    }
}

/// <summary>A hell on the new map, in the colour of its grade.</summary>
public sealed class ResultElement : Component
{
    ItemSlot frame;
    Label hellName, grade;

    protected override void Build() => this.Size(520, 76).With(
        RowFrame().Fill(),
        frame = ItemSlot(64).At(Align.Left, 8),
        hellName = Label("", Theme.Heading).At(Align.Left, 92),
        grade = Label("", Theme.Text).At(Align.Right, 24));

    /// <summary>
    /// Name and grade share one colour, taken from the level. The level must be from 1 to 5, or
    /// HellGrade.Picture throws.
    /// </summary>
    public void SetData(Slot slot)
    {
        frame.Show(HellGrade.Picture(slot.hellLV), slot.hellLV);
        (hellName.Text, grade.Text) = (slot.hellName, $"{HellGrade.Name(slot.hellLV)} {Say(1014380)}");
        hellName.Colour = grade.Colour = HellGrade.Colour(slot.hellLV);
    }
}
