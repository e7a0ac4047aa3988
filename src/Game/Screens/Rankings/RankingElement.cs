/*
 * Draws one row of a ranking. Build lays out the parts once and Setting fills them, for the list's
 * rows as for the player's own row below it.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A procession's place, its name and its points.</summary>
public sealed class RankingElement : Component
{
    Image medal;
    Label txtRanking, txtName, txtChange;

    public Image Frame { get; private set; }

    protected override void Build()
    {
        Frame = Object.Add<Image>();
        this.With(
            medal = Kit.Picture(null, 44).At(Align.Left, 22),
            txtRanking = Label("", Theme.Heading).OneLine(smallest: 14).Width(76).Aligned(Align.Centre).At(Align.Left, 6),
            txtName = Label("", Theme.Heading).OneLine(smallest: 16).Width(340).At(Align.Left, 100),
            txtChange = Label("", Theme.Heading).OneLine(smallest: 16).Width(140).Aligned(Align.Right).At(Align.Right, 24));
        // Markup in a name is shown as it was written.
        txtName.TakesTags = false;
    }

    public RankingElement Setting(int ranking, string name, string change, bool isOwn)
    {
        Frame.Sprite = Kit.Sprite(isOwn ? "list_row_on" : "list_row");
        // A place with a medal shows its picture instead of the number; without a medal, NoRank
        // reads as a dash.
        medal.Sprite = DynamicResourceManager.GetPvpRankingSt(ranking);
        medal.Enabled = medal.Sprite != null;
        txtRanking.Text = medal.Enabled ? "" : ranking == RankingDisp.NoRank ? "-" : $"{ranking}";
        (txtName.Text, txtChange.Text) = (name, change);
        txtRanking.Colour = isOwn ? Theme.Lantern : Theme.Bone;
        // Points are lit for medal places too, the place number only for the player's own row.
        txtChange.Colour = isOwn || medal.Enabled ? Theme.Lantern : Theme.Paper;
        Object.SetActive(true);
        return this;
    }
}
