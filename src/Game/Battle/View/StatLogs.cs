/*
 * Shows an actor's stats as text for developers, and hands out orders for labels. HUD_StatLog gets
 * its actor in Init; OnOffStat then pops a UI_Stat_Log that follows this place and passes the
 * actor on, or gives back the one already up. That label rewrites its text from the actor in
 * LateUpdate, so changes needn't be reported to it. StatLog keeps what its last UpdateStat wrote.
 * HUDSortManager counts separately and starts anew at STAGE_START.
 */
using System.Globalization;
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>Shows developers an actor's stats over his head.</summary>
public sealed class HUD_StatLog : HUD
{
    UI_Stat_Log? _statLog;
    Actor? _actor;

    public void Init(Actor actor) => _actor = actor;

    /// <summary>
    /// The label hangs in uiBattleFxHolder and not on this object, so it has to be given back here.
    /// </summary>
    protected override void OnDisable() => DeleteStatLog();

    public void OnOffStat()
    {
        if (_statLog != null)
        {
            DeleteStatLog();
            return;
        }
        _statLog = Pop<UI_Stat_Log>(Constant.POOL_OBJECT.UI_STAT_LOG, StageMan.In.uiBattleFxHolder);
        _statLog.SetFollowTarget(Object);
        UpdateStatLog();
    }

    public void UpdateStatLog() => _statLog?.UpdateStat(_actor);

    public void DeleteStatLog()
    {
        _statLog?.Recycle();
        // Otherwise the next OnOffStat would recycle a label that is already in the pool, and
        // perhaps in use elsewhere.
        _statLog = null;
    }
}

public sealed class UI_Stat_Log : Component, IPoolObject
{
    SceneObject? target;
    Actor? _actor;
    Label txt_Stat;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(txt_Stat = Label("", Theme.Small.Inked()).At(Align.Bottom));

    public void Activate(float life_time) => (txt_Stat.Enabled, Object.LocalScale) = (true, Vector3.One);
    public void SetPosition(Vector3 pos) => (Object.Position, Object.LocalScale) = (pos, Vector3.One);
    public void SetFollowTarget(SceneObject t) => target = t;
    public void UpdateStat(Actor? actor) => _actor = actor;
    public void UpdateStat(NStat.Stat_Battle stat) => txt_Stat.Enabled = true;

    protected override void LateUpdate()
    {
        if (target.Alive()) Object.Position = target.Position;
        if (_actor == null) return;
        // For the bringer the text names whom he follows; while he has no target, it stays as it
        // was.
        if (_actor.actorID != UserData.Hunters.bringer) txt_Stat.Text = Describe(_actor);
        else if (_actor.ai.target is { } followed) txt_Stat.Text = $"Follow {followed.Object.Name}";
    }

    static string Describe(Actor actor)
    {
        var stat = actor.battle.stat.stat;
        // The invariant culture keeps the decimal point the same under any system language; f3
        // writes an attack speed of 1.25 as 1.250.
        return string.Format(CultureInfo.InvariantCulture, "ATK : {0}\nDEF : {1}\nHP : {2}/{3} \n {4}/{5:f3} \n {6}{7}",
            stat[STAT.ATK], stat[STAT.DEF], stat[STAT.HP], stat[STAT.MAXHP], stat[STAT.MOV_SPD], stat[STAT.ATK_SPD],
            actor.ai.curActionDelay, actor.ai.step.GetCurStepInfo().stepKey);
    }

    /// <summary>
    /// Without an actor, LateUpdate returns before it writes. Activate enables the text again for
    /// the next user.
    /// </summary>
    public void Recycle()
    {
        (txt_Stat.Enabled, _actor) = (false, null);
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

/// <summary>A line with an actor's speed.</summary>
public sealed class StatLog : Component, IPoolObject
{
    Label _lb_stat;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.With(_lb_stat = Label("", Theme.Small.Inked()));

    public void UpdateStat(NStat.Stat_Battle stat) => (_lb_stat.Enabled, _lb_stat.Text) = (true, $"MOV: {stat.stat[STAT.MOV_SPD]}");

    public void Activate(float life_time) => (_lb_stat.Enabled, Object.LocalScale) = (true, Vector3.One);
    public void SetPosition(Vector3 pos) => (Object.Position, Object.LocalScale) = (pos, Vector3.One);

    public void Recycle()
    {
        _lb_stat.Enabled = false;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

/// <summary>Gives each label over an actor an order of its own in a stage: 10, 20, 30.</summary>
public sealed class HUDSortManager : MonoSingleton<HUDSortManager>
{
    public int maxDepth { get; private set; }

    /// <summary>
    /// Adds before it returns, so maxDepth is the last order given, and 0 means none yet.
    /// </summary>
    public int GetDepth() => maxDepth += 10;
    public void InitDepth() => maxDepth = 0;

    protected override void OnEnable() => this.Hear(Constant.EVENT.STAGE_START, InitDepth);
}
