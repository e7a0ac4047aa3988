using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIPvp;

/// <summary>Shows a league as a picture and a name, which the screen provides.</summary>
static class LeagueBadge
{
    /// <summary>The league of a ranking; without a ranking, the one that the player would fight in.</summary>
    internal static string? Of(Ranking? ranking) =>
        ranking?.GetPvpLeague() ?? PvpLeagueInfo.GetLeagueID(UserDataMan.data.stageInfo.GetTeamRank());

    /// <summary>Without a league, the picture is crossed swords, and the name another text.</summary>
    internal static void Show(string? id, Image icon, Label name, string otherwise)
    {
        var league = id == null ? null : PvpLeagueInfo.Get(id);
        icon.Sprite = league == null ? Kit.Sprite("icon_duel") : DynamicResourceManager.GetPvpLeagueIcon(league.iconSpriteName);
        name.SetTextPop(league == null ? otherwise : PvpLeagueInfo.GetLeagueName(league.id)!, changedOnly: true);
    }
}
