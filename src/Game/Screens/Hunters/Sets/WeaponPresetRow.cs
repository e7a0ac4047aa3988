using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A set of weapons: its name, which the player may write, and the buttons to save and to wear it.</summary>
public sealed class WeaponPresetRow : Component
{
    const int LongestName = 12;

    WeaponPreset.Slot slot;

    InputField field;
    Label fixedName;
    TextButton wear;

    protected override void Build() => this.Height(68).With(
        RowFrame().Fill(),
        field = TextField("", LongestName).Size(320, 44).At(Align.Left, 16),
        fixedName = Label("", Theme.Text).At(Align.Left, 30),
        Row(gap: 12).At(Align.Right, 12, 1).With(
            SecondaryButton(Say("Save", "저장"), Save).Size(140, 48), wear = PrimaryButton("", () => slot.onLoad()).Size(140, 48)));

    public void Show(WeaponPreset.Slot slot)
    {
        this.slot = slot;
        var isFixed = slot.kind is WPresets.Kind.pvp or WPresets.Kind.dun;
        field.Object.SetActive(!isFixed);
        fixedName.Object.SetActive(isFixed);
        field.Hint!.Text = fixedName.Text = slot.GetAliasForUI();
        wear.Text = Say(slot.isSaved ? 1003210 : 1003230);
        wear.Interactable = slot.isSaved;
    }

    /// <summary>Without a new name, a set keeps the one that it shows.</summary>
    void Save()
    {
        var name = StringTools.GetSafe(field.Text.Trim(), slot.alias);
        field.Text = "";
        slot.onSave(name);
    }
}
