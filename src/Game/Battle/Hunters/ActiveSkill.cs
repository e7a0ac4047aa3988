using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>
/// The skill that a hunter uses when the player says so. It costs from a gauge that his whole side shares, and then has a cooldown.
/// On the march there is no gauge, and so no such skill.
/// </summary>
public sealed class ActiveSkill : Component
{
    const float Price = 100, SecondsOfName = 1.5f;

    Actor _actor;
    bool _isActiveSkillPossible;

    /// <summary>Battle seconds since it was last used.</summary>
    public float curCoolTime { get; private set; }

    float _maxCoolTime => _actor.Row.activeSkillCD;

    protected override void Awake() => _actor = Object.Find<Actor>()!;

    protected override void OnEnable() => (curCoolTime, _isActiveSkillPossible) = (_maxCoolTime, false);

    protected override void Update()
    {
        curCoolTime = Math.Min(_maxCoolTime, curCoolTime + GTimer.deltaTime);
        CheckActiveSkillPossible();
    }

    public bool IsPossible() => _actor.team is IActiveSkill team && team.GetGage() >= Price && curCoolTime >= _maxCoolTime
        && _actor.battle.status.isLive && !_actor.battle.buff.HasCC();

    /// <summary>Sends an event whenever the answer has changed.</summary>
    public void CheckActiveSkillPossible()
    {
        var isPossible = IsPossible();
        if (isPossible == _isActiveSkillPossible) return;
        _isActiveSkillPossible = isPossible;
        Broadcaster<Actor>.SendEvent(isPossible ? Constant.EVENT.ACTOR_ACTIVE_ON : Constant.EVENT.ACTOR_ACTIVE_OFF, _actor);
    }

    public float GetCurCoolTimeFillAmount() => curCoolTime / _maxCoolTime;

    public void UseActiveSkill()
    {
        CheckActiveSkillPossible();
        if (!_isActiveSkillPossible) return;
        ((IActiveSkill)_actor.team!).UseGage(Price);
        curCoolTime = 0;
        _actor.stage.PlayFxSkillReady();
        if (_actor.battle.actorTag == ACTOR_TAG.ALLY) Present();
        _actor.ai.DoNow(_actor.Row.activeActionID);
        CheckActiveSkillPossible();
    }

    /// <summary>Turns the camera to the hunter, and shows the skill's name over him.</summary>
    void Present()
    {
        Main.CamController?.SetFocusObject(Object, new Vector3(0, 0.8f, 0), 1.5f, 3.5f);
        var skill = Tables.ActorAction.Get(_actor.Row.activeActionID)!.skillID;
        _actor.talkBox.CreateTalkBox(_actor.actorID, Tables.Skill.GetSkillName(skill), SecondsOfName, -1);
    }
}
