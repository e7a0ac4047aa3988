/*
 * Keeps a row of pooled icons below an actor. InitBuffBar only notes whom to follow and whose
 * buffs to show; the icons come with the next REFRESH_UI_BUFF for that actor. Each refresh gives
 * all icons back and pops new ones, so the row matches the buff list without comparing the two.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Battle;

/// <summary>The icons of an actor's buffs, in a row.</summary>
public sealed class UI_BuffBar : Component, IPoolObject
{
    readonly List<UI_Buff> _buffs = new(Constant.CAPACITY.BUFF_MAX_COUNT);
    SceneObject target;
    Actor? owner;

    public string PoolKey { get; set; } = "";

    protected override void Build() => Object.Add<Row>(r => r.Gap = 2);

    protected override void OnEnable() => this.Hear<Actor>(Constant.EVENT.REFRESH_UI_BUFF, actor => { if (actor == owner) Refresh(actor); });

    public void Activate(float life_time) => Object.LocalScale = Vector3.One;
    public void SetPosition(Vector3 pos) { }

    public void InitBuffBar(SceneObject trf, Actor actor) => (target, owner) = (trf, actor);

    void Refresh(Actor actor)
    {
        RecycleAllBuff();
        foreach (var buff in actor.battle.buff.buffs)
        {
            // A buff without a sprite name takes no icon, so it leaves no gap in the row.
            if (Tables.Buff.GetBuffSpriteName(buff.kind) == null) continue;
            var icon = TimeoutPoolManager.In.Pop<UI_Buff>(Constant.POOL_OBJECT.UI_BUFF, Object)!;
            icon.SetBuffIcon(buff);
            _buffs.Add(icon);
        }
    }

    protected override void LateUpdate()
    {
        // BuffPlace is -0.14 - 0.18, so the row lies 0.32 units below the target.
        if (_buffs.Count > 0) Object.Position = target.Position + new Vector3(0, FightLook.BuffPlace, 0);
    }

    public void RecycleAllBuff()
    {
        foreach (var icon in _buffs) icon.Recycle();
        // An icon left in the list would be recycled again at the next refresh, when another bar
        // may hold it.
        _buffs.Clear();
    }

    public void Recycle()
    {
        RecycleAllBuff();
        // From here on, a refresh for the former actor no longer matches this bar.
        owner = null;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

public sealed class UI_Buff : Component, IPoolObject
{
    Image img_icon;

    public string PoolKey { get; set; } = "";

    protected override void Build() => this.Size(18, 18).With(img_icon = Part<Image>(i => i.TakesTouches = false).Fill());

    public void SetBuffIcon(BuffBase buff) =>
        img_icon.Sprite = DynamicResourceManager.GetBuffIconSpriteWithSpriteName(buff.kind);

    public void Activate(float life_time) => Object.LocalScale = Vector3.One;
    public void SetPosition(Vector3 pos) { }
    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}
