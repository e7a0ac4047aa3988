using LanternMarch.NStat;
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

    const float Line = 33;

    Column own, shared, other, elsewhere;
    Label givesNothing;

    protected override void Build() => this.With(
        Table(380).At(Align.TopLeft).With(
            Heading(Say("Own strength", "능력치"), Say("Base", "타고난 힘"), Say("Skills, weapon", "기술·무기")), own = Table(380),
            Area().Height(16),
            Label(Say(
                "Skills and the weapon in hand add to the base. Each level raises the whole.",
                "타고난 힘에 기술과 무기가 더해지고, 레벨이 오르면 전체가 커져요."), Theme.SmallBody)),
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
        own.ShowFigures(nature, uiHunterAdd.Write(), height: Line);
        // Most hunters give the others one or two things.
        var gives = uiTeamMine.Write().Where(figure => !figure.isNothing).ToArray();
        shared.ShowFigures(gives, height: Line);
        givesNothing.Appear(gives.Length == 0);
        // The hunter's three figures of strength once more, as they are in the temple, and then in duels.
        var temple = modes[..3].Index().Select(line => line.Item with { name = nature[line.Index].name });
        other.Appear(elsewhere.ShowFigures([.. temple], modes[3..], height: Line));
    }
}
