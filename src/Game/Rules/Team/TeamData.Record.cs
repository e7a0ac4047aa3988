/*
 * Builds a team's data from the player's record. FromRecord registers a container for each
 * TeamDataType and fills it, mostly through ReadDatas, which Logic_UserTeam also calls to refresh
 * a single kind later. Emblems come from the ids passed in instead, as ReadDatas throws for them.
 */
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class TeamData
{
    /// <summary>Emblems are in no record: whoever knows which are earned names them.</summary>
    public static TeamData FromRecord(UserDataCore record, IEnumerable<string> ownEmblems)
    {
        var team = new TeamData();
        Add(TeamDataType.actor, new ActorContainer());
        Add(TeamDataType.weapon, new WeaponContainer());
        // Kept apart from the owned weapons, because the sums count equipped ones once more, with
        // other options.
        Add(TeamDataType.equip, new WeaponContainer());
        Add(TeamDataType.skill, new SkillContainer());
        Add(TeamDataType.hellBuff, new HellBuffContainer());
        Add(TeamDataType.altar, new AltarContainer());
        team.AddData(TeamDataType.emblem, new EmblemContainer(), TeamInfo.GetEmblemDatas(ownEmblems));
        return team;

        void Add(TeamDataType type, IContainer con) => team.AddData(type, con, ReadDatas(record, type));
    }

    /// <summary>
    /// The elements must be of the type that the kind's container casts to, or SetDatas throws.
    /// </summary>
    public static IReadOnlyList<GD.GameData> ReadDatas(UserDataCore record, TeamDataType type) => type switch
    {
        TeamDataType.actor => record.hunters.GetActorsDatas(),
        TeamDataType.weapon => record.weapons.ExportAllWeapons(),
        TeamDataType.equip => record.weapons.ExportWeapons(record.hunters.GetEquipList()),
        TeamDataType.skill => record.skills.GetAllSkillDatas(),
        TeamDataType.altar => record.altars.GetAltarDatas(),
        TeamDataType.hellBuff => record.hellBuff.GetPassiveDatas(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No record holds this: emblems come by ChangedEmblem."),
    };
}
