using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>The menu under a touched box: open one, or all of its kind.</summary>
public sealed class OpenPop : Component
{
    const float Width = 272, Point = 48;

    string boxID = "";
    int owned;
    Image frame;
    Label name;
    TextButton one, all;

    /// <summary>Tells which box to open, and how many; null stands for all of them.</summary>
    public event Action<string, int?>? Opened;

    protected override void Build() => this.Size(Width, 122).With(
        frame = Piece("tooltip").Fill().Turned(180),
        name = Label("", Theme.Text.In(Theme.Lantern)).At(Align.Top, 0, 26),
        Row(gap: 8).At(Align.Top, 0, 56).With(
            one = SecondaryButton("", () => Opened?.Invoke(boxID, owned > 1 ? 1 : null)).Size(118, 48),
            all = SecondaryButton("", () => Opened?.Invoke(boxID, null)).Size(118, 48)));

    /// <summary>Points up at a place in its parent, from the side where there is more room.</summary>
    public void Show(string boxID, float x, float y)
    {
        (this.boxID, owned) = (boxID, UserDataMan.data.boxes[boxID]);
        name.Text = ItemBox.GetName(boxID);
        one.Text = owned == 1 ? Say("Open", "열기") : Say("Open one", "하나 열기");
        all.Text = Say($"All {owned}", $"{owned}개 모두");
        all.Object.SetActive(owned > 1);
        var isLeft = x < Object.Parent!.Rect.Width / 2;
        frame.Object.LocalTurn = isLeft ? 180 : 0;
        this.At(Align.TopLeft, isLeft ? x - Point : x + Point - Width, y);
        Object.SetActive(true);
    }
}
