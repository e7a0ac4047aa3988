using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>What a stage sees of an actor: it places him, takes him out of the fight, and back to his pool.</summary>
public sealed class StageEntity : Component, IStageObject, IPoolObject
{
    const float RebirthSeconds = 1.3f;

    public string PoolKey { get; set; } = "";
    public Actor actor { get; private set; }
    public GAME_MODE stageMode { get; private set; }

    /// <summary>Not by his own mode: in the temple, hunters fight in that of duels.</summary>
    internal static bool IsDuel => StageMan.In.curMode == GAME_MODE.Pvp;

    internal ActorEffect? fxFever { get; set; }
    internal ActorEffect? fxSamsara { get; set; }
    internal ActorEffect? fxSkill { get; set; }
    internal ActorEffect? fxRaised { get; set; }
    internal SceneObject? idleFx { get; set; }

    public void Init(Actor actor) => this.actor = actor;

    protected override void OnEnable() => this.Hear<Logic_Fever.FeverState>(Constant.EVENT.FEVER_STATE_CHANGE, ShowFever);

    public void InitStage(GAME_MODE stageMode, ACTOR_TAG myTag, ACTOR_TAG targetTag, ACTOR_SIZE size, Vector3 pos, NStat.Stat_Battle stat,
        BattleStatus status)
    {
        actor.render.FadeIn();
        if (actor.ground.Find<Opacity>() is { } faded) faded.Value = 1;
        SetPosition(pos);
        this.stageMode = stageMode;
        actor.CheckFlipWithDirection(1);
        Formation.Place(actor, stageMode, myTag);
        actor.battle.InitStage(myTag, targetTag, size, stat, status);
        actor.shine?.Colour = FightLook.LightOf(actor.actorID, IsDuel, myTag);
        actor.ai.InitStage(stageMode);
        Object.Find<IRandomAttachable>()?.SetRandomAttachment();
        actor.ZSorting(GetSizeOffset(size));
        fxFever?.Stop();
        if (stageMode == GAME_MODE.Normal) ShowFever(Logic_Fever.In.GetState());
        fxSamsara?.Stop();
        fxRaised?.Stop();
        idleFx?.SetActive(true);
    }

    public void RemoveStage() => actor.battle.RemoveStage();
    public void ClearStage() => Recycle();

    public void Activate(float life_time) => Reset();

    public void SetPosition(Vector3 pos)
    {
        Reset();
        Object.Position = pos;
        actor.ZSorting(0);
    }

    void Reset() => (Object.LocalPosition, Object.LocalScale, Object.LocalRotation) = (Vector3.Zero, Vector3.One, 0);

    public void Recycle()
    {
        actor.battle.hitEffect.SetBaseColor(Colour.White, 0);
        StageMan.In.TakeBackFrom(Object);
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    public void Die() => ShowFever(Logic_Fever.In.GetState());

    void ShowFever(Logic_Fever.FeverState state)
    {
        if (actor.battle.actorTag == ACTOR_TAG.ENEMY || actor.actorID == UserData.Hunters.bringer) return;
        if (state == Logic_Fever.FeverState.Using && actor.battle.status.IsActivity()) fxFever?.Play();
        else fxFever?.DieDown();
    }

    public void PlayFxSamsara()
    {
        idleFx?.SetActive(false);
        fxFever?.Stop();
        fxSamsara?.PlayFor(RebirthSeconds);
    }

    /// <summary>With the shadow and the light at his feet.</summary>
    public void FadeAway(float seconds)
    {
        actor.render.Fade(0, seconds);
        actor.ground.GetAdd<Opacity>().FadeTo(0, seconds);
    }

    public void PlayFxSkillReady() => fxSkill?.Play();

    /// <summary>To be called when the player has bought levels for him.</summary>
    public void PlayFxRaised() => fxRaised?.Play();

    /// <summary>Large ones stand behind the others.</summary>
    public static int GetSizeOffset(ACTOR_SIZE size) => size >= ACTOR_SIZE.l ? 100 : 0;
}

/// <summary>For those who look a little different each time they are placed.</summary>
public interface IRandomAttachable
{
    void SetRandomAttachment();
}
