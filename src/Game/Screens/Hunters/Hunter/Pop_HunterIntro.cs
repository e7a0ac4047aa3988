/*
 * Tells about a hunter in four texts from his table row. Build lays out empty labels under fixed
 * headings, and RefreshUI finds the row by id and has each language id put into words.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>Who a hunter is, in a few words.</summary>
public sealed class Pop_HunterIntro : Component
{
    Label txt_characteristic, txt_skill, txt_position, txt_story;

    protected override void Build() => this.With(Table(676, gap: 10).With(
        txt_characteristic = Label("", Theme.Name),
        Area().Height(14),
        Heading(Say("In the fight", "싸움에서")), txt_skill = Label("", Theme.Speech),
        Area().Height(14),
        Heading(Say("Where to stand", "서는 자리")), txt_position = Label("", Theme.Speech),
        Area().Height(14),
        Heading(Say("The story", "사연")), txt_story = Label("", Theme.Speech)));

    public void RefreshUI(string actorID)
    {
        // The id must have a row: the ! only quiets the compiler, and a null row would fail at the
        // first read below.
        var row = Actor.Get(actorID)!;
        txt_characteristic.Text = $"“{Say(row.characteristicLandID)}”";
        txt_skill.Text = Say(row.skillLangID);
        txt_position.Text = Say(row.positionLangID);
        txt_story.Text = Say(row.storyLangID);
    }
}
