using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.UIStage;

/// <summary>
/// What the screens of duels and of the temple have in common: the clock, the player's procession and his hunters, with the gauge from
/// which he pays for their skills. They appear when the fight begins.
/// </summary>
public abstract class FightScreen : UIObject
{
    Rect uiFxHolder;
    StageFader fader;
    Row portraits;
    Label txtTime;
    UI_Emblem uiEmblemUser;

    protected abstract IFight Fight { get; }

    /// <summary>How far the clock stands below the upper edge.</summary>
    protected virtual float ClockTop => 12;

    /// <summary>What only this kind of fight shows.</summary>
    protected abstract Component BuildOthers();

    protected sealed override void Build() => this.With(
        fader = Part<StageFader>().Fill(),
        Ornament("edge_shade").Turned(180).Dock(Align.Top, 150),
        Ornament("edge_shade").Dock(Align.Bottom, 200),
        BuildOthers().Fill(),
        txtTime = Label("", Theme.Moment.In(Theme.Paper).Inked()).At(Align.Top, 0, ClockTop),
        uiEmblemUser = Part<UI_Emblem>().At(Align.TopLeft, 16, 16).Hidden(),
        Part<UI_ActiveSkillController>(c => c.Fight = Fight).At(Align.BottomLeft, 16, 24),
        portraits = Row(gap: 16).At(Align.Bottom, 0, 24),
        Part<UIGameSpeed>().At(Align.BottomRight, 16, 24),
        uiFxHolder = Area().Fill().Also<Rect, Sorting>(s => s.Order = 11));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        StageMan.In.uiFxHolder = uiFxHolder.Object;
        StartRoutine(ShowTeamsOnceReady());
        // The field is emptied before the result is shown, so its last picture stays until then.
        Hear(Constant.EVENT.STAGE_END, fader.Hold);
        Hear(Constant.EVENT.STAGE_START, fader.StopFade);
    }

    IEnumerator<Wait> ShowTeamsOnceReady()
    {
        yield return Wait.For(() => Fight.isReady);
        ShowTeams(Fight.teams);
    }

    public override void OnClose()
    {
        foreach (var thing in uiFxHolder.Object.FindAllDown<IPoolObject>(inactiveToo: true)) thing.Recycle();
        if (StageMan.HasInstance) StageMan.In.uiFxHolder = null;
        base.OnClose();
    }

    protected virtual void ShowTeams(IReadOnlyList<Team> teams)
    {
        uiEmblemUser.SetEmblem(teams[0]);
        portraits.Show(teams[0].inBattles.Values.Index(), (UI_Portrait_Fight portrait, (int Place, ITeamMember Actor) hunter) =>
        {
            portrait.Init((Actor)hunter.Actor, Fight);
            // The first card lies on top, as on the march: a scarf that reaches out of a card goes behind the one before.
            portrait.Object.GetAdd<Sorting>().Order = 10 - hunter.Place;
        });
    }

    protected override void Update() => txtTime.Text = $"{(int)MathF.Ceiling(Fight.leftTime)}";
}

/// <summary>A procession's name, rank and emblem; mirrored for the other side.</summary>
public sealed class UI_Emblem : Component
{
    Image emblem;
    Label txtName, rank;

    /// <summary>Stands at the right edge.</summary>
    internal bool IsRight
    {
        set
        {
            emblem.At(value ? Align.Right : Align.Left, 8);
            txtName.Aligned(value ? Align.TopRight : Align.TopLeft).Dock(Align.Top, 28, left: value ? 14 : 64, top: 6, right: value ? 64 : 14);
            txtName.Colour = Theme.SideText(isOurs: !value);
            rank.At(value ? Align.BottomRight : Align.BottomLeft, 64, 6);
        }
    }

    protected override void Build()
    {
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Sprite("hud_panel"), false));
        this.Size(280, 60).With(
            emblem = Picture(null, 48), txtName = Label("", Theme.Button).OneLine(smallest: 14), rank = Label("", Theme.Small));
        IsRight = false;
        // Players write their names themselves: tags in them stay plain text.
        txtName.TakesTags = false;
    }

    public void SetEmblem(Team team)
    {
        Object.SetActive(true);
        (emblem.Sprite, txtName.Text, rank.Text) = (Tables.Emblem.GetIcon(team.emblem), team.teamName, Say(30000, team.teamRank));
    }
}
