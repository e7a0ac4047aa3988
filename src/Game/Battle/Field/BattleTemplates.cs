namespace LanternMarch.Battle;

/// <summary>The recipes of all that is on the field beside actors and effects.</summary>
public static class BattleTemplates
{
    public static Template[] All =>
    [
        .. ActorTemplates.All,
        .. Tables.Projectile.Db.data.Values.Select(row => row.prefabName).Distinct().Select(name => new Template(name, BuildShot)),
        new(Constant.POOL_OBJECT.SKILL_BOX, o => o.Add<SkillBox>()._boundBox = o.Add<AttackBox>(b => b.Enabled = false)),
        new(Constant.POOL_OBJECT.UI_HPBAR, o => o.Add<UI_HPBar>()),
        new(Constant.POOL_OBJECT.UI_DAMAGE, o => o.Add<UI_Damage>()),
        new(Constant.POOL_OBJECT.UI_BUFFBAR, o => o.Add<UI_BuffBar>()),
        new(Constant.POOL_OBJECT.UI_BUFF, o => o.Add<UI_Buff>()),
        new(Constant.POOL_OBJECT.UI_TALKBOX, o => o.Add<UI_TalkBox>()),
        new(Constant.POOL_OBJECT.UI_STAT_LOG, o => o.Add<UI_Stat_Log>()),
    ];

    static void BuildShot(SceneObject o)
    {
        var shot = o.Add<Projectile>();
        shot._collider = o.Add<AttackSphere>(s => (s.Radius, s.Enabled) = (0.4f, false));
        shot._sortingGroup = o.Add<Sorting>(s => s.Layer = FightLook.Layer);
    }
}
