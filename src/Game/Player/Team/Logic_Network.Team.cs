/*
 * Passes line-ups, names and emblems to Client. Line-ups and emblems raise their event and count
 * for quests at once, while a rename is counted by Client when the reply accepts it.
 */
using LanternMarch.Network;
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    public void RequestTeamSetting(string setID, IReadOnlyCollection<string> hunters)
    {
        // The line-up enters the record while the request is built, so it is stored before the
        // event goes out.
        Client.In.TeamSetting(setID, hunters);
        Tell(EVENT.CHANGE_TEAMSETTING);
        var eventNo = PrimTools.ToEnum<HPresets.Kind>(setID, ignoreCase: true) switch
        {
            HPresets.Kind.pvp => 2,
            HPresets.Kind.dun => 3,
            _ => 1,
        };
        // Three hunters in a pvp line-up make three broadcasts with event number 2.
        foreach (var hunter in hunters) CondiMan.BroadCast(ConditionKind.teamSetting, eventNo, hunter, add, 1);
    }

    /// <summary>The reply's "res" is 0 if the team has the name now.</summary>
    public void RequestTeamNameChange(string teamName, SvrResponseCB? callBack) =>
        Client.In.TeamNameChange(teamName)?.AddWaiter(callBack, isModal: true);

    public void RequestEmblemChange(string emblemID)
    {
        Client.In.EmblemChange(emblemID);
        Tell(EVENT.CHANGE_EMBLEM);
        CondiMan.BroadCast(ConditionKind.emblem, 0, null, add, 1);
        CondiMan.BroadCast(ConditionKind.emblem, 1, emblemID, add, 1);
    }
}
