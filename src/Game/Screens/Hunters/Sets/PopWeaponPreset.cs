/*
 * Lists the sets of the WeaponPreset model, one WeaponPresetRow to a slot, and confirms each save
 * or load with a notice. A row's buttons call the slot's onSave or onLoad, the model does the work
 * and sends an event, and the popup hears that event and opens the notice.
 */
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
        PopupFrame(Say("Weapon sets", "무기 세트"), "power", Close).With(
            Label(Say(
                "Save keeps the name and what every hunter holds now. The last two are what they take into duels and into the temple.",
                "저장하면 모든 사냥꾼이 지금 든 무기를 이름과 함께 기억합니다. 아래 두 세트는 결투와 사원에 들고 갑니다."), Theme.Body),
            rows = Table(1000, gap: 8)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The save event carries a whole Slot and the load event only a name, so each Hear needs
        // the type that its sender uses. GetAliasForUI puts the default name in place of an empty
        // alias.
        Hear<WeaponPreset.Slot>(EVENT.COMPLETE_SAVE_PRESET, slot => Tell(slot.GetAliasForUI(), 1003310));
        Hear<string>(EVENT.COMPLETE_LOAD_PRESET, name => Tell(name, 1003320));
        Follow(WeaponPreset.In, data => rows.Show(data.slots.Values, (WeaponPresetRow row, WeaponPreset.Slot slot) => row.Show(slot)));
    }

    static void Tell(string name, int what) => UIID.Pop_NoticeAlert.OpenOnce($"{StringTools.AsTyped(name)} {Say(what)}");
}
