using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>What the next level costs, over a bar that tells how much of it the player has. At the last level, a text for that.</summary>
public sealed class UICost : Component
{
    Bar slider;
    Label txtCost, txtMaxLv;

    /// <summary>Whether the bar shows.</summary>
    public bool isSlider { set => slider.Object.SetActive(value); }

    protected override void Build() => this.Size(160, 20).With(
        slider = Kit.Bar("souls", 0, width: 160, thin: false).Fill(),
        txtCost = Label("", Theme.Small.In(Theme.Paper).Inked()).At(Align.Centre, 0, 1),
        txtMaxLv = Label("", Theme.Text.In(Theme.Lantern).Inked()).At(Align.Centre, 0, 1));

    public void Refresh(bool isMax, int cur, int cost, string Max) => Refresh(isMax, cur, cost, $"{cost}", Max);
    public void Refresh(bool isMax, float cur, float cost, string Max) => Refresh(isMax, cur, cost, $"{cost}", Max);
    public void Refresh(bool isMax, double cur, double cost, string Max) => Refresh(isMax, cur, cost, $"{cost}", Max);
    public void Refresh(bool isMax, BigNum cur, BigNum cost, string Max) => Refresh(isMax, cur, cost, cost.ToString(), Max);

    void Refresh(bool isMax, BigNum cur, BigNum cost, string costText, string Max)
    {
        slider.Value = cur == 0 || cost == 0 ? 0 : (float)(double)(cur / cost);
        (txtCost.Text, txtMaxLv.Text) = isMax ? ("", Max) : (costText, "");
    }
}
