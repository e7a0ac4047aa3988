/*
 * Shows one bought thing as a tile that grows from nothing when its object is activated. SetData
 * fits the parts to the given width and picks one of two looks: a weapon in its slot with its
 * owner's face, or an icon with a count. ShopItemRecept fills the tiles first, then activates them
 * one by one, which plays the pop in OnEnable.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A thing that was just bought, in the light of its grade. It pops in.</summary>
public sealed class ItemElement : Component
{
    internal const float Widest = 160, Height = 270;

    Rect scaleObj;
    Image light, icon, owner;
    Weapon_Slot weapon;
    Label count, name;

    protected override void Build() => this.Size(Widest, Height).With(scaleObj = Area().Fill().With(
        light = Part<Image>(i => (i.Sprite, i.TakesTouches) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), false))
            .Size(214, 214).At(Align.Top),
        weapon = Weapon_Slot(124).At(Align.Bottom, 0, 76).With(owner = Picture(null, 44).Free()),
        icon = Picture(null, 92).At(Align.Top, 0, 60),
        count = Label("", Theme.Name.Inked()).At(Align.Top, 0, 170),
        name = Label("", Theme.Text.Inked()).Size(Widest, 44).Aligned(Align.Top).At(Align.Top, 0, 204)));

    protected override void OnEnable() => scaleObj.Object.ScaleTo(1, 0.2f).From(Vector3.Zero).Ease(Ease.OutBack);

    /// <summary>The width is smaller in a row of many.</summary>
    public void SetData(UIItemInfo item, float width)
    {
        this.Width(width);
        name.Width(width);
        light.Width(width + 54);
        // Leaves 16 beside the slot but never exceeds the size from Build: a width of 160 gives
        // 124, one of 114 gives 98.
        var slot = Math.Min(124, width - 16);
        weapon.Width(slot).Slot.Height(slot);
        // At the lower corner: the upper ones hold marks of the weapon.
        owner.At(Align.TopLeft, -6, slot - 38);
        var isWeapon = item.kind == RewardBox.Kind.weapon;
        weapon.Object.SetActive(isWeapon);
        if (isWeapon)
        {
            weapon.Show(item.id!);
            owner.Sprite = Tables.Actor.GetSpriteFace(Tables.Weapon.Get(item.id!)!.hunter);
        }
        (icon.Sprite, count.Text) = (item.sprite, $"x {item.count}");
        icon.Object.SetActive(!isWeapon);
        count.Object.SetActive(!isWeapon);
        // The count label is hidden for weapons, so a count other than "1" is added to the name
        // instead.
        name.Text = isWeapon && item.count != "1" ? $"{item.name} x{item.count}" : item.name;
        // The 0 is never shown: without a weapon, both colours below are Lantern.
        var grade = isWeapon ? Tables.Weapon.Get(item.id!)!.grade : 0;
        name.Colour = isWeapon ? Theme.GradeText(grade) : Theme.Lantern;
        light.Colour = (isWeapon ? Theme.Grade(grade) : Theme.Lantern).WithAlpha(0.5f);
    }
}
