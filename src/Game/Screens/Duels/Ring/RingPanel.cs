using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>Lies over the ring's panel, under the name of the player's league.</summary>
public abstract class RingPanel : Component
{
    public event Action? Closed;

    protected Image leagueIcon { get; private set; }
    protected Label leagueName { get; private set; }

    protected override void Build() => this.With(
        leagueIcon = Picture(null, 52).At(Align.TopLeft, 26, 18),
        leagueName = Label("", Theme.PopupTitle).At(Align.TopLeft, 90, 26),
        CloseButton(() => Closed?.Invoke()).At(Align.TopRight, 16, 16).Also<Button, AndroidBackReceiver>());

    protected void ShowLeague(string? id) => LeagueBadge.Show(id, leagueIcon, leagueName, otherwise: Say(1002450));
}
