using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.UIStage;

/// <summary>The card of a hunter who fights: in chains while he can't move, grey once he has fallen.</summary>
public abstract class FighterCard : HunterCard
{
    const float Lowered = -8, Raised = 10;

    Image _sp_CCChain;

    protected Actor _actor { get; private set; }

    protected override void Build()
    {
        base.Build();
        this.With(_sp_CCChain = Kit.Ornament("chain").Size(104, 78).At(Align.Top, 0, -2).Hidden());
        // The chain is drawn below the card's text.
        _sp_CCChain.Object.SiblingIndex = Level.Object.SiblingIndex;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        HearOwn(Constant.EVENT.ACTOR_DIE, () => ShowAlive(false));
        HearOwn(Constant.EVENT.ACTOR_CC_ON, () => _sp_CCChain.Object.SetActive(true));
        HearOwn(Constant.EVENT.ACTOR_CC_OFF, () => _sp_CCChain.Object.SetActive(false));
    }

    /// <summary>Listens to an event that is sent for every fighter, but only when it is about the one on this card.</summary>
    protected void HearOwn(string eventName, Action happened) =>
        this.Hear<Actor>(eventName, actor => { if (actor == _actor) happened(); });

    protected void Show(Actor actor)
    {
        _actor = actor;
        Bust.Sprite = DynamicResourceManager.GetHunterFaceSprite($"{actor.actorID}_bust");
        _sp_CCChain.Object.SetActive(actor.battle.buff.HasCC());
    }

    protected virtual void ShowAlive(bool isAlive) =>
        (Bust.IsGrey, Bust.Colour) = (!isAlive, isAlive ? Colour.White : new Colour(0.6f, 0.6f, 0.65f));

    protected void MoveFace(bool up)
    {
        Tweens.Kill(Bust.Rect);
        Bust.Rect.OffsetTo(new Vector2(0, up ? Raised : Lowered), up ? 0.5f : 0.8f).Ease(Ease.OutQuart);
    }
}
