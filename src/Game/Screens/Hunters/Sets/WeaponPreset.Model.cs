using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>The player's sets of weapons: four that he names, one for duels and one for the temple.</summary>
public sealed class WeaponPreset : UIDataBase<WeaponPreset, WeaponPreset.Data>
{
    public sealed class Data : IUIData
    {
        public Dictionary<WPresets.Kind, Slot> slots { get; } = new((int)WPresets.Kind.Max);
    }

    /// <summary>A set, saved or not. Its name is what the player wrote.</summary>
    public sealed record Slot(
        WPresets.Kind kind, string alias, bool isSaved, IReadOnlyList<string> weapons, Action onLoad, Action<string> onSave)
    {
        /// <summary>Whether the hunters hold exactly these weapons now.</summary>
        public bool isWorn => isSaved && Record.hunters.IsMatchWeaponPresetWithEquips([.. weapons]);

        public string GetAliasForUI() => alias == "" ? GetEmptyPresetName(kind) : alias;
    }

    static UserDataCore Record => UserDataMan.data;

    public static string GetEmptyPresetName(WPresets.Kind kind) => kind switch
    {
        WPresets.Kind.pvp => Kit.Say(1003250),
        WPresets.Kind.dun => Kit.Say(1003270),
        _ => $"{Kit.Say(1003330)}{(int)kind + 1}",
    };

    public override void SetData(object? param)
    {
        Db.slots.Clear();
        for (var kind = WPresets.Kind.custom_01; kind < WPresets.Kind.Max; kind++) Db.slots.Add(kind, GenerateSlot(kind));
    }

    Slot GenerateSlot(WPresets.Kind kind)
    {
        var preset = Record.wPresets.GetPreset(kind);
        return new(kind, preset?.alias ?? "", preset != null, preset?.weapons ?? [], () => OnLoadPreset(kind), alias => OnSavePreset(kind, alias));
    }

    /// <summary>Saves what the hunters carry now, unless that is the set already.</summary>
    public void OnSavePreset(WPresets.Kind kind, string alias)
    {
        var (stored, carried) = (Record.wPresets.GetPreset(kind), Record.hunters.GetEquipList());
        if (stored?.alias != alias || !carried.ToHashSet().SetEquals(stored.weapons))
            Client.In.WeaponPresetSave(kind, new() { alias = alias, weapons = carried });
        RefreshUI();
        Broadcaster<Slot>.SendEvent(EVENT.COMPLETE_SAVE_PRESET, Db.slots[kind]);
    }

    public void OnLoadPreset(WPresets.Kind kind)
    {
        if (Record.wPresets.GetPreset(kind) is not { } preset) return;
        if (!Record.hunters.IsMatchWeaponPresetWithEquips(preset.weapons)) Logic_Network.In.RequestWeaponPresetLoad(kind.ToString());
        RefreshUI();
        Broadcaster<string>.SendEvent(EVENT.COMPLETE_LOAD_PRESET, Db.slots[kind].GetAliasForUI());
    }
}
