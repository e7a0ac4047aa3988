/*
 * Stacks a hunter's name, nickname and story as a block that the page and the popup selling him
 * share.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIShop;

/// <summary>A hunter's name and story, beside his picture.</summary>
public sealed class HunterWords : Component
{
    Label txtName, txtNickName, txtStory;

    protected override void Build()
    {
        // Makes this part's own object a column, so the labels added next are stacked.
        Object.Add<Column>(c => c.Gap = 6);
        this.Fit().With(
            txtName = Label("", Theme.ScreenTitle),
            txtNickName = Label("", Theme.Number.In(Theme.Bone)),
            Row().Padding(0, 6, 0, 0).With(txtStory = Label("", Theme.Speech).Width(464)));
    }

    public void Show(Introduction hunter) => (txtName.Text, txtNickName.Text, txtStory.Text) = (hunter.name, hunter.nickName, hunter.story);
}
