using LanternMarch.NStat;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UITeam;

/// <summary>A panel of figures about the whole procession. Those that are still zero stand there in grey.</summary>
public abstract class TeamSheet(Stat_UI stat, float width) : Component
{
    const float Line = 34, Room = 468;

    Column lines;

    protected override void Build()
    {
        Object.Add<Column>();
        this.Fit().With(lines = Kit.Table(width));
    }

    public void RefreshUI()
    {
        stat.CalculateStat();
        var figures = stat.Write();
        lines.ShowFigures(figures, height: Math.Min(Line, Room / figures.Length));
    }
}

/// <summary>How far the procession has come, and what an absence brings.</summary>
public sealed class TotalPlayInfo() : TeamSheet(new Stat_UI_PlayInfo(UserDataMan.data, Logic_UserTeam.In.userTeam), 396);

/// <summary>What the procession gains in souls, levels and prices.</summary>
public sealed class Tab_Team_Operate_Info() : TeamSheet(new Stat_UI_TeamBonus(UserDataMan.data, Logic_UserTeam.In.userTeam), 544);

/// <summary>What the procession gains in strength.</summary>
public sealed class Tab_Team_Status_Info() : TeamSheet(new Stat_UI_TeamStatBonus(Logic_UserTeam.In.userTeam), 544);
