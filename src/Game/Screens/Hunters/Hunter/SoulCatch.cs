/*
 * Shows how many souls the lantern bearer gathers at a time and how often, above a fixed hint.
 * Build makes both entries through Value, and Refresh reads the present figures from the user
 * team, so the owner must call it whenever they should be renewed.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>In place of a hunter's strength, what the lantern bearer gathers. She never fights, so no rebirth level is sold to her.</summary>
public sealed class SoulCatch : Component
{
    Label souls, seconds;

    protected override void Build() => this.With(
        Piece("hud_panel").Dock(Align.Bottom, 60, bottom: 76).With(Row(gap: 6).Fill(16, 0, 16, 0).With(
            Value(Icon("soul", 40), Say("Souls each time", "한 번에 모으는 영혼"), out souls),
            Value(Ornament("title_lantern").Size(28, 40), Say("How often", "모으는 간격"), out seconds))),
        Piece("hud_panel").Dock(Align.Bottom, 64).With(
            Label(Say("Raise her on the march: her souls pay for everyone.", "행군하면서 레벨을 올리세요. 모두가 쓰는 영혼은 이분이 모아요."), Theme.Text)
                .OneLine(smallest: 14).Fill(16, 0, 16, 0).Aligned(Align.Centre)));

    /// <summary>
    /// The label comes back through out because Refresh needs it later, while the returned row goes
    /// straight into the layout.
    /// </summary>
    static Component Value(Component icon, string name, out Label value) => Row(gap: 10).Size(218, 60).With(
        icon, Column().With(Label(name, Theme.Small), value = Label("", Theme.Number)));

    public void Refresh()
    {
        // The format keeps one decimal even for a whole amount: 3 reads "3.0".
        souls.Text = Logic_UserTeam.In.GetBringerOutputAmount().CutDecimalRound().ToString("0.0");
        seconds.Text = Say($"Every {Logic_UserTeam.In.GetBringDelay()} seconds", $"{Logic_UserTeam.In.GetBringDelay()}초마다");
    }
}
