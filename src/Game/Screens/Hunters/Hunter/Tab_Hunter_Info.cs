using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>All figures of a hunter: by nature, and what skills and weapons add to him, to everybody, in the temple and in duels.</summary>
public sealed class Tab_Hunter_Info : Component
{
    readonly Stat_UI uiHunterBases = new Stat_UI_HunterBase(), uiHunterAdd = new Stat_UI_HunterAdd(UserDataMan.data),
        uiTeamMine = new Stat_UI_TeamMine(UserDataMan.data), uiContentMine = new Stat_UI_ContentMine(UserDataMan.data);
    readonly Stat_UI_Portrait strength = new(UserDataMan.data, Logic_UserTeam.In.userTeam);

    const float Line = 33;

    Column own, shared, other, elsewhere;
    Label growth, givesNothing;

    protected override void Build() => this.With(
        Table(380).At(Align.TopLeft).With(
            Heading(Say("Own strength", "능력치"), Say("Base", "타고난 힘"), Say("Skills, weapon", "기술·무기")), own = Table(380),
            Area().Height(16),
            growth = Label("", Theme.SmallBody)),
        Table(304).At(Align.TopRight).With(
            Heading(Say("For the whole procession", "행렬 모두에게")), shared = Table(304),
            givesNothing = Label(Say("Nothing yet. Skills and weapons add to it.", "아직 없어요. 기술과 무기가 보태 줘요."), Theme.SmallBody),
            other = Table(304).With(
                Area().Height(16),
                Heading(Say("Elsewhere", "다른 곳에서"), Say("Temple", "사원"), Say("Duels", "결투")), elsewhere = Table(304))));

    public void RefreshUI(string hunterID)
    {
        foreach (var sheet in (ReadOnlySpan<Stat_UI>)[uiHunterBases, uiHunterAdd, uiTeamMine, uiContentMine]) sheet.CalculateStat(hunterID);
        var (nature, modes) = (uiHunterBases.Write(), uiContentMine.Write());
        own.ShowFigures([.. nature.Select(TellLimit)], uiHunterAdd.Write(), height: Line);
        var times = strength.GetGrowth(hunterID);
        growth.Text = Say(
            $"What the whole procession gives is added, too. Levels then multiply attack, defence and health by {times}.",
            $"행렬 모두의 몫도 더해져요. 그다음 레벨이 공격력, 방어력, 체력을 {times}배로 키워요.");
        // Most hunters give the others one or two things.
        var gives = uiTeamMine.Write().Where(figure => !figure.isNothing).ToArray();
        shared.ShowFigures(gives, height: Line);
        givesNothing.Appear(gives.Length == 0);
        // The hunter's three figures of strength once more, as they are in the temple, and then in duels.
        var temple = modes[..3].Index().Select(line => line.Item with { name = nature[line.Index].name });
        other.Appear(elsewhere.ShowFigures([.. temple], modes[3..], height: Line));
    }

    /// <summary>Names the highest value that fights count, once the march reaches it: more of it would be wasted.</summary>
    UIFigure TellLimit(UIFigure figure)
    {
        var (limit, shared) = figure.stat switch
        {
            STAT.CRIT_RATE => (Rules.Db.data.maxCritical, STAT.TEAM_CRIT_RATE),
            STAT.DODGE => (Rules.Db.data.maxDodge, STAT.TEAM_DODGE),
            STAT.DEF_PEN => (Rules.Db.data.maxDefPen, STAT.TEAM_DEF_PEN),
            _ => (double.MaxValue, STAT.NONE),
        };
        var sum = uiHunterBases.stats[figure.stat] + uiHunterAdd.stats[figure.stat] + Logic_UserTeam.In.userTeam.teamStat[shared];
        return sum.ToDouble() < limit ? figure : figure with { name = figure.name + Say($" (max {limit}%)", $" (최대 {limit}%)") };
    }
}
