using LanternMarch.NStat;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UITeam;

/// <summary>A panel of figures about the whole procession, without those that are still zero. One that grows says what adds to it.</summary>
public abstract class TeamSheet(Stat_UI stat, float width, bool grows) : Component
{
    const float Line = 34, Room = 468, More = 36;

    Column lines;
    Image chest;
    Label more;

    public bool IsEmpty { get; private set; }

    protected override void Build()
    {
        Object.Add<Column>(c => (c.Gap, c.Align) = (14, Align.Top));
        this.Fit().With(
            lines = Kit.Table(width),
            chest = Kit.Icon("chest_open", 96),
            more = Label(Kit.Say("Chests, rebirths and emblems add lines here.", "상자를 열고 환생하고 문장을 얻을 때마다 줄이 늘어요."),
                Theme.Text.In(Theme.Mist)));
    }

    public void RefreshUI()
    {
        stat.CalculateStat();
        var figures = stat.Write();
        var shown = figures.Where(figure => !figure.isNothing).ToArray();
        var room = more.Appear(grows && shown.Length < figures.Length) ? Room - More : Room;
        lines.ShowFigures(shown, height: Math.Min(Line, room / Math.Max(1, shown.Length)));
        chest.Appear(IsEmpty = shown.Length == 0);
    }
}

/// <summary>How far the procession has come, and what an absence brings.</summary>
public sealed class TotalPlayInfo() : TeamSheet(new Stat_UI_PlayInfo(UserDataMan.data, Logic_UserTeam.In.userTeam), 396, grows: false);

/// <summary>What the procession gains in souls, levels and prices.</summary>
public sealed class Tab_Team_Operate_Info() : TeamSheet(
    new Stat_UI_TeamBonus(UserDataMan.data, Logic_UserTeam.In.userTeam), 544, grows: true);

/// <summary>What the procession gains in strength.</summary>
public sealed class Tab_Team_Status_Info() : TeamSheet(new Stat_UI_TeamStatBonus(Logic_UserTeam.In.userTeam), 544, grows: true);
