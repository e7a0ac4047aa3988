using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The monk's four rules, one below the other, in the place of what they explain.</summary>
public sealed class DungeonRule : Component
{
    const float Wide = 708;

    public event Action? Closed;

    protected override void Build() => this.With(
        Heading(Say("The monk's rules", "거북 스님의 규칙")).Width(Wide).At(Align.Top, 0, 22),
        Column(gap: 10).At(Align.Top, 0, 66).With(
            Rule(Assets.GetSprite(nameof(TicketKind.dundrop)), 1012170, 1012180),
            Rule(Sprite("icon_duel"), 1012190, 1012200),
            Rule(Sprite("icon_bolt"), 1012210, 1012220),
            Rule(Assets.GetSprite(nameof(TicketKind.dun)), 1012230, 1012240)),
        SecondaryButton(Say("Back", "돌아가기"), () => Closed?.Invoke()).Size(228, 64).At(Align.BottomLeft, 24, 28)
            .Also<TextButton, AndroidBackReceiver>());

    static Image Rule(Sprite? picture, int title, int content)
    {
        var text = Label(Say(content), Theme.Speech).Size(588, 50);
        text.SmallestSize = 16;
        return RowFrame().Size(Wide, 102).With(
            Picture(picture, 64).At(Align.Left, 18),
            Label(Say(title), Theme.Number.In(Theme.Lantern)).At(Align.TopLeft, 100, 12),
            text.At(Align.TopLeft, 100, 38));
    }
}
