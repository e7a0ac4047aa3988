using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>
/// The left side of the page while the right one tells the story of a hunter who has joined: his title, and the way back.
/// </summary>
public sealed class Pop_HunterStory : Component
{
    Label title;

    protected override void Build() => this.With(
        title = Label("", Theme.Number.In(Theme.Bone).Inked()).At(Align.TopLeft, 8, 46),
        SecondaryButton(Say("Back", "돌아가기"), OnBtnBack).Dock(Align.Bottom, 64));

    public void SetData(string hunterId) => title.Text = Say(Actor.Get(hunterId)!.titleLangID);

    static void OnBtnBack() => UI.Models.Hunters.In.ToggleStory(false);
}
