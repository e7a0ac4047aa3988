/*
 * Adds the enemy side to the fight screen of a duel: an emblem and a row of portraits in the top
 * right corner. ShowTeams fills both from the second team. From then on each portrait listens for
 * deaths itself, so the screen does not have to redraw the row during the fight.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UIStage;
using static LanternMarch.Engine.Parts;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.UIPvp;

/// <summary>The screen of a duel: which enemy hunters are still alive.</summary>
public sealed class Pan_StagePvp : FightScreen
{
    UI_Emblem uiEmblemEnemy;
    Row uiEnemySlots;

    protected override IFight Fight => Logic_GamePvp.In;

    protected override Component BuildOthers() => Area().With(
        uiEmblemEnemy = Part<UI_Emblem>(p => p.IsRight = true).At(Align.TopRight, 16, 16).Hidden(),
        uiEnemySlots = Row(gap: 8).At(Align.TopRight, 16, 88));

    protected override void ShowTeams(IReadOnlyList<Team> teams)
    {
        base.ShowTeams(teams);
        // The enemy is the team at index 1, so the list must hold at least two teams.
        uiEmblemEnemy.SetEmblem(teams[1]);
        uiEnemySlots.Show(teams[1].inBattles.Values,
            static (Slot_TeamBattleEnemyPortrait face, ITeamMember hunter) => face.SetPortrait((Actor)hunter));
    }
}

/// <summary>The portrait of an enemy hunter, crossed out once he has fallen.</summary>
public sealed class Slot_TeamBattleEnemyPortrait : ItemSlot
{
    const float Size = 52;

    Component objX;
    Actor _actor;

    protected override void Build()
    {
        base.Build();
        this.Size(Size, Size).With(objX = Area().Fill().Hidden().With(Stroke(45), Stroke(-45)));
    }

    static Image Stroke(float degrees) => Kit.Plain(Theme.Blood).Size(Size, 5).At(Align.Centre).Turned(degrees);

    protected override void OnEnable()
    {
        base.OnEnable();
        // The event reports the death of any actor, so each portrait compares it with its own.
        this.Hear<Actor>(Constant.EVENT.ACTOR_DIE, actor => { if (actor == _actor) SetAliveOrDead(false); });
    }

    public void SetPortrait(Actor actor)
    {
        _actor = actor;
        Show(DynamicResourceManager.GetHunterPortraitSpriteWithKey(actor.actorID), 6);
        // The state is set both ways, because the slot may have shown a fallen hunter before.
        SetAliveOrDead(actor.battle.status.isLive);
    }

    public void SetAliveOrDead(bool isAlive)
    {
        Art.IsGrey = !isAlive;
        objX.Object.SetActive(!isAlive);
    }
}
