using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>An item from an opened box, with its name where there is room. A weapon shows its hunter's face.</summary>
public sealed class GetItem_Slot : Component
{
    const int Rare = 4;

    int grade;
    ItemSlot slot;
    Image owner;
    Label name;

    protected override void Build() => this.With(
        slot = ItemSlot(92).At(Align.Top).With(owner = Picture(null, 34).At(Align.TopLeft, -4, -4)),
        name = Label("", Theme.Small).Size(132, 40).Aligned(Align.Top).At(Align.Top, 0, 98));

    public void SetData(UIItemInfo item, bool isNamed)
    {
        var weapon = item.kind == RewardBox.Kind.weapon ? Weapon.Get(item.id!) : null;
        grade = item.Grade;
        slot.Show(item.sprite, grade);
        slot.Corner = $"X {item.count}";
        owner.Sprite = weapon == null ? null : Actor.GetSpriteFace(weapon.hunter);
        owner.Object.SetActive(weapon != null);
        name.Object.SetActive(isNamed);
        (name.Text, name.Colour) = (item.name, weapon == null ? Theme.Paper : Theme.GradeText(grade));
    }

    /// <summary>Pops up after a delay, in seconds. A rare item then shines once.</summary>
    internal void Appear(float delay)
    {
        Tweens.Kill(this);
        Object.LocalScale = Vector3.Zero;
        var coming = this.Sequence().Interval(delay).Append(Object.ScaleTo(1, 0.25f).Ease(Ease.OutBackBy(3)));
        if (grade >= Rare) coming.Append(slot.Art.ShineOnce());
    }
}
