using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The team of the player who is logged in. Whoever changes what he owns reports it here.</summary>
public sealed partial class Logic_UserTeam : MonoSingleton<Logic_UserTeam>
{
    TeamStage? team;
    UserDataCore? builtFrom;

    public TeamStage userTeam => team ?? throw new InvalidOperationException(
        "The player's team is not built yet: call Logic_UserTeam.Init after the login.");

    static UserDataCore Record => UserDataMan.data;

    /// <summary>Builds the team, once for each login.</summary>
    public void Init()
    {
        if (builtFrom == Record) return;
        builtFrom = Record;
        team = new(TeamData.FromRecord(Record, ownEmblems: []));
    }

    public BigNum GetHunterSoulLvUpCost(string actorID, int soulLv) => SoulRules.GetLvUpCost(userTeam.teamStat, actorID, soulLv);
    public int GetBringDelay() => SoulRules.GetBringDelay(userTeam.teamStat, Record);
    public int GetBringerDelayReduceBonusPerSamsara() => SoulRules.GetDelayCutByRebirths(Record);
    public BigNum GetBringerOutputAmount() => SoulRules.GetBringerOutput(userTeam.teamStat, Record);
    public BigNum GetOuputAmountPerSecond() => SoulRules.GetOutputPerSecond(userTeam.teamStat, Record);

    public List<ITeamMember> GetAliveActorsInStage() => [.. userTeam.inBattles.Values.Where(member => member.IsActivity())];

    /// <summary>Any hunter who still fights, never the bringer; null if there is none.</summary>
    public ITeamMember? GetRandomActorInBattle() => userTeam.inBattles
        .Where(member => member.Key != Hunters.bringer && member.Value.IsActivity())
        .Select(member => member.Value).ToList().GetRandomValue();
}
