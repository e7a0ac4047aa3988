using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIPvp;

/// <summary>Shows a league on whatever stands there for its picture and its name.</summary>
static class LeagueBadge
{
    /// <summary>The one that a ranking tells; without a ranking, the one that the player would fight in.</summary>
    internal static string? Of(Ranking? ranking) =>
        ranking?.GetPvpLeague() ?? PvpLeagueInfo.GetLeagueID(UserDataMan.data.stageInfo.GetTeamRank());

    /// <summary>Without a league, crossed swords fill its place, and the name is another text.</summary>
    internal static void Show(string? id, Image icon, Label name, string otherwise)
    {
        var league = id == null ? null : PvpLeagueInfo.Get(id);
        icon.Sprite = league == null ? Kit.Sprite("icon_duel") : DynamicResourceManager.GetPvpLeagueIcon(league.iconSpriteName);
        name.SetTextPop(league == null ? otherwise : PvpLeagueInfo.GetLeagueName(league.id)!, changedOnly: true);
    }
}
