using LanternMarch.NStat;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UITeam;

/// <summary>A panel of figures about the whole procession.</summary>
public abstract class TeamSheet(Stat_UI stat, float width, float lineHeight) : Component
{
    Column lines;

    protected override void Build()
    {
        Object.Add<Column>();
        this.Fit().With(lines = Kit.Table(width));
    }

    public void RefreshUI()
    {
        stat.CalculateStat();
        lines.ShowFigures(stat.Write(), height: lineHeight);
    }
}

/// <summary>How far it has come, and what an absence brings.</summary>
public sealed class TotalPlayInfo() : TeamSheet(new Stat_UI_PlayInfo(UserDataMan.data, Logic_UserTeam.In.userTeam), 396, 34);

/// <summary>Souls, levels, prices.</summary>
public sealed class Tab_Team_Operate_Info() : TeamSheet(new Stat_UI_TeamBonus(UserDataMan.data, Logic_UserTeam.In.userTeam), 544, 26);

/// <summary>Strength in fights.</summary>
public sealed class Tab_Team_Status_Info() : TeamSheet(new Stat_UI_TeamStatBonus(Logic_UserTeam.In.userTeam), 544, 34);
