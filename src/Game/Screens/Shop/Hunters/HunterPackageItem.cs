/*
 * Shows the chosen hunter's portrait beside his packages. Choose fetches the Data for a hunter and
 * passes it to Refresh, and Show draws it. The story panel takes up the free space when there are
 * few packages.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A hunter's portrait and the packages for him.</summary>
public sealed class HunterPackageItem() : PackageTab<HunterPack.Data>(UIDataKind.HunterPack)
{
    Image portrait;
    Label name, nickName;
    Column slots;
    Image about;
    Label story;

    protected override void Build() => this.With(
        Panel().Size(324, 436).At(Align.BottomLeft, 24, 24).With(
            portrait = Picture(null, 284).At(Align.Top, 0, 20),
            Column(gap: 2, Align.Top).At(Align.Bottom, 0, 40).With(
                name = Label("", Theme.PopupTitle), nickName = Label("", Theme.Text.In(Theme.Bone)))),
        Column(gap: 16).At(Align.TopRight, 24, 8).With(
            slots = Column(gap: 16),
            about = Panel().Size(524, 210).With(story = Label("", Theme.Speech).Width(476).At(Align.TopLeft, 24, 22))));

    public void Choose(string hunter) => Refresh(UIDataKind.HunterPack.GetData(new HunterPack.GetDataSet(hunter)));

    /// <summary>
    /// data.hunter is null while no hunter has been asked for; picture and texts are then left
    /// empty.
    /// </summary>
    protected override void Show(HunterPack.Data data)
    {
        (portrait.Sprite, name.Text) = (data.hunter?.portrait, data.hunter?.name ?? "");
        // The hint to call him takes the place of the nickname while he waits.
        nickName.Text = data.isWaiting ? Say("Waits in the line-up to be called", "행렬 편성에서 부르면 함께 걸어요") : data.hunter?.nickName ?? "";
        // With fewer than two packages there is room for his story.
        if (about.Appear(data.slots.Count < 2)) story.Text = data.hunter?.story ?? "";
        // Lights the last open offer: if the first two of three are open, that is the second. If
        // none is open, lit is null and no element is lit.
        var lit = data.slots.FindLast(slot => slot.product.offer.isOpen);
        slots.Show(data.slots, (HunterElement element, Pack slot) => element.Setting(slot, isLit: slot == lit));
    }
}
