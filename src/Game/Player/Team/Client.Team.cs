using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;

namespace LanternMarch;

public sealed partial class Client
{
    const int Done = 0;

    /// <summary>Saves a line-up. setID is the name of a <see cref="HPresets.Kind"/>.</summary>
    public SentPacket? TeamSetting(string setID, IEnumerable<string> hunters) =>
        SendReq(PID.TeamPreset, new TeamPresetReq { theme = setID, hunters = [.. Record.hPresets.SetPreset(setID, hunters)] });

    /// <summary>Saves a set of weapons. Without a new name, the set keeps its old one.</summary>
    public SentPacket? WeaponPresetSave(WPresets.Kind kind, WPresets.Preset preset)
    {
        var alias = StringTools.GetSafe(preset.alias, Record.wPresets.GetPreset(kind)?.alias ?? "");
        var saved = Record.wPresets.SetPreset(kind, alias, preset.weapons);
        CondiMan.BroadCast(ConditionKind.weaponPreset, 0, null, add, 1);
        return SendReq(
            PID.WeaponPresetSave, new WeaponPresetSaveReq { key = kind.ToString(), alias = alias, weapons = [.. saved.weapons] });
    }

    /// <summary>Renames the team, if the backend allows the name. Null if the player can't pay.</summary>
    public SentPacket? TeamNameChange(string teamName)
    {
        if (!Record.asset.CheckEnough(AssetKind.jewel, TeamNames.GetFee(Record))) return null;
        var req = new SetNicknameReq { title = teamName, free = Record.teamInfo.HasTeamName() ? null : true };
        return Send<SetNicknameRes>(PID.SetNickname, req, res =>
        {
            if (res.res != Done) return;
            TeamNames.Rename(Record, teamName);
            CondiMan.BroadCast(ConditionKind.teamName, 0, null, add, 1);
        });
    }

    public SentPacket? EmblemChange(string emblemID)
    {
        Record.teamInfo.emblem = emblemID;
        return SendReq(PID.SetEmblem, new SetEmblemReq { emblem = emblemID });
    }
}
