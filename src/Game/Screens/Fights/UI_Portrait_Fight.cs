/*
 * Ties a fighter's card to the fight's skill events and turns a press into a skill call. Build
 * wires the press, OnEnable listens for the skill becoming ready or not, and Init hands over the
 * actor and the fight that a press needs. IsChosen serves as the ready flag: ShowReady writes it
 * and OnBtnActiveSkill reads it.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.UIStage;

/// <summary>A hunter in the temple or in a duel. While his card glows, a press calls his skill; its gauge shows the cooldown.</summary>
public sealed class UI_Portrait_Fight : FighterCard
{
    RebirthMark txt_samLv;
    ActiveSkill? _activeSkill;
    IFight fight;

    protected override void Build()
    {
        base.Build();
        Gauge.Kind = "fever";
        Foot.With(txt_samLv = Kit.RebirthMark(Theme.Small));
        Clicked += OnBtnActiveSkill;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        HearOwn(Constant.EVENT.ACTOR_ACTIVE_ON, () => ShowReady(true));
        HearOwn(Constant.EVENT.ACTOR_ACTIVE_OFF, () => ShowReady(false));
    }

    public void Init(Actor actor, IFight fight)
    {
        this.fight = fight;
        Show(actor);
        _activeSkill = actor.Object.Find<ActiveSkill>();
        txt_samLv.Level = actor.data.baseHandler!.actorData.samLv;
        ShowAlive(actor.battle.status.isLive);
        MoveFace(up: true);
        // Sets the starting state without waiting for an event. An actor without an active skill
        // gives null here, which compares as not ready.
        ShowReady(_activeSkill?.IsPossible() == true);
    }

    protected override void Update()
    {
        if (_activeSkill != null) Gauge.Value = _activeSkill.GetCurCoolTimeFillAmount();
    }

    protected override void ShowAlive(bool isAlive)
    {
        base.ShowAlive(isAlive);
        if (!isAlive) MoveFace(up: false);
    }

    void ShowReady(bool isReady)
    {
        IsChosen = isReady;
        Frame.Sprite = Kit.Sprite(isReady ? "hunter_card_ready" : "hunter_card");
    }

    void OnBtnActiveSkill()
    {
        if (IsChosen) fight.UseActiveSkill(_actor);
    }
}
