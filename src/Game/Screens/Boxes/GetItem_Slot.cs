using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>A thing from a box. Weapons bear the face of whose they are.</summary>
public sealed class GetItem_Slot : ItemSlot
{
    const int Rare = 4;

    int grade;
    Image owner;

    protected override void Build()
    {
        base.Build();
        this.With(owner = Picture(null, 34).At(Align.TopLeft, -4, -4));
    }

    public void SetData(UIItemInfo item)
    {
        var weapon = item.kind == RewardBox.Kind.weapon ? Weapon.Get(item.id!) : null;
        Show(item.sprite, weapon?.grade ?? 1);
        Corner = $"x{item.count}";
        owner.Sprite = weapon == null ? null : Actor.GetSpriteFace(weapon.hunter);
        owner.Object.SetActive(weapon != null);
        grade = weapon?.grade ?? 1;
    }

    /// <summary>Springs up after so many seconds. What is rare gleams.</summary>
    internal void Appear(float delay)
    {
        Tweens.Kill(this);
        Object.LocalScale = Vector3.Zero;
        var coming = this.Sequence().Interval(delay).Append(Object.ScaleTo(1, 0.25f).Ease(Ease.OutBackBy(3)));
        if (grade >= Rare) coming.Append(Art.ShineOnce());
    }
}
