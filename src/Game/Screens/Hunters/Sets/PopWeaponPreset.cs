using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Constant;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>Saves what all hunters carry as a set, and changes sets with one touch.</summary>
public sealed class PopWeaponPreset : UIObject
{
    Column rows;

    protected override void Build() => this.With(
        PopupFrame(Say("Weapon sets", "무기 세트"), "power", Close).With(rows = Table(700, gap: 8).Padding(0, 16, 0, 0)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Hear<WeaponPreset.Slot>(EVENT.COMPLETE_SAVE_PRESET, slot => Tell(slot.GetAliasForUI(), 1003310));
        Hear<string>(EVENT.COMPLETE_LOAD_PRESET, name => Tell(name, 1003320));
        Follow(WeaponPreset.In, data => rows.Show(data.slots.Values, (WeaponPresetRow row, WeaponPreset.Slot slot) => row.Show(slot)));
    }

    static void Tell(string name, int what) => UIID.Pop_NoticeAlert.OpenOnce($"{name} {Say(what)}");
}
