using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A set of weapons: its name, which the player may write, what is in it, and the buttons to save and to wear it.</summary>
public sealed class WeaponPresetRow : Component
{
    const int LongestName = 12;

    WeaponPreset.Slot slot;

    Image frame;
    InputField field;
    Label fixedName, nothing;
    Row weapons;
    TextButton wear;

    protected override void Build() => this.Height(68).With(
        frame = RowFrame().Fill(),
        field = TextField("", LongestName).Size(232, 44).At(Align.Left, 16),
        fixedName = Label("", Theme.Text).At(Align.Left, 30),
        weapons = Row(gap: 2).At(Align.Left, 262),
        nothing = Label("", Theme.Text.In(Theme.Mist)).At(Align.Left, 266),
        Row(gap: 12).At(Align.Right, 14, 1).With(
            SecondaryButton(Say("Save", "저장"), Save).Size(120, 48), wear = PriceButton("", clicked: () => slot.onLoad()).Size(120, 48)));

    public void Show(WeaponPreset.Slot slot)
    {
        this.slot = slot;
        var isFixed = slot.kind is WPresets.Kind.pvp or WPresets.Kind.dun;
        frame.Sprite = Sprite(slot.isWorn ? "list_row_on" : "list_row");
        field.Object.SetActive(!isFixed);
        fixedName.Object.SetActive(isFixed);
        field.Hint!.Text = fixedName.Text = slot.GetAliasForUI();
        weapons.Show(slot.weapons, (Image picture, string weapon) =>
            (picture.Size(36, 36).Sprite, picture.TakesTouches) = (DynamicResourceManager.GetWeaponImage(weapon), false));
        nothing.Text = slot.isSaved ? "" : isFixed ? Say("What they hold at the time", "그때 들고 있는 무기") : Say("Nothing saved yet", "아직 저장하지 않음");
        wear.Text = Say(slot.isSaved ? 1003210 : 1003230);
        wear.TextSize = Theme.Button.Size;
        // A set that the hunters already hold can be loaded again, but the button isn't highlighted.
        (wear.Interactable, wear.Kind) = (slot.isSaved, slot.isWorn ? ButtonKind.Secondary : ButtonKind.Price);
    }

    /// <summary>Without a new name, a set keeps the one that it shows.</summary>
    void Save()
    {
        var name = StringTools.GetSafe(field.Text.Trim(), slot.alias);
        field.Text = "";
        slot.onSave(name);
    }
}
