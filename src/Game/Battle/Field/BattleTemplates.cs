/*
 * Pairs template names with recipes that put components on a scene object. Shots and zones get one
 * recipe per table row, and the row's ID picks the component class; the objects named in constants
 * have fixed recipes. Reading the list does not run the shot and zone recipes, so a zone ID
 * without a class fails only when its own recipe runs.
 */
namespace LanternMarch.Battle;

/// <summary>The recipes of all that is on the field beside actors and effects.</summary>
public static class BattleTemplates
{
    /// <summary>Radii of shots. The larger is for those that also strike fighters who stand before or behind their way.</summary>
    const float Slim = 0.4f, AcrossTheField = 1;

    /// <summary>
    /// Each read walks the tables again and makes a new array.
    /// </summary>
    public static Template[] All =>
    [
        .. ActorTemplates.All,
        .. Tables.Projectile.Db.data.Values.Select(row => new Template(row.prefabName, o => BuildShot(o, row))),
        .. Tables.Zone.Db.data.Values.Select(row => new Template(row.prefabName, o => AddZone(o, row.id)._boundBox = AddBox(o))),
        new(Constant.POOL_OBJECT.SKILL_BOX, o => o.Add<SkillBox>()._boundBox = AddBox(o)),
        new(Constant.POOL_OBJECT.ITEM_BOX, o => o.Add<ItemBox>()),
        new(Constant.POOL_OBJECT.DROP_SOUL_COIN, o => o.Add<Drop_Soul_Coin>()),
        new(Constant.POOL_OBJECT.UI_HPBAR, o => o.Add<UI_HPBar>()),
        new(Constant.POOL_OBJECT.UI_DAMAGE, o => o.Add<UI_Damage>()),
        new(Constant.POOL_OBJECT.UI_BUFFBAR, o => o.Add<UI_BuffBar>()),
        new(Constant.POOL_OBJECT.UI_BUFF, o => o.Add<UI_Buff>()),
        new(Constant.POOL_OBJECT.UI_TALKBOX, o => o.Add<UI_TalkBox>()),
        new(Constant.POOL_OBJECT.UI_STAT_LOG, o => o.Add<UI_Stat_Log>()),
    ];

    /// <summary>
    /// Switched off within the Add call; turning it on is left to whoever uses the box.
    /// </summary>
    static AttackBox AddBox(SceneObject o) => o.Add<AttackBox>(b => b.Enabled = false);

    static void BuildShot(SceneObject o, Tables.Projectile.Data row)
    {
        var shot = AddShot(o, row.projID);
        // The shot must exist by now, since its class counts too: a NotOnlyTarget row gets radius
        // 1, but "jadeBomb" stays at 0.4 whatever its condition.
        var radius = row.burstCondition == BURST_CONDITION.NotOnlyTarget && shot is not JadeBombBullet ? AcrossTheField : Slim;
        shot._collider = o.Add<AttackSphere>(s => (s.Radius, s.Enabled) = (radius, false));
        shot._sortingGroup = o.Add<Sorting>(s => s.Layer = FightLook.Layer);
    }

    /// <summary>
    /// An ID without a case gets the plain Projectile.
    /// </summary>
    static Projectile AddShot(SceneObject o, string id) => id switch
    {
        "boltDance" => o.Add<BoltDanceBullet>(),
        "dragonShot" => o.Add<DragonShotBullet>(),
        "spiritBall" => o.Add<SpiritBallBullet>(),
        "jadeBomb" => o.Add<JadeBombBullet>(),
        "purification" or "exorcism" => o.Add<ZoneBullet>(),
        _ => o.Add<Projectile>(),
    };

    /// <summary>
    /// There is no plain zone to fall back on: a new row in the zone table needs a case here, or
    /// its recipe throws before the box is added.
    /// </summary>
    static Zone AddZone(SceneObject o, string id) => id switch
    {
        "exorcism" => o.Add<ExorcismZone>(),
        "purification" => o.Add<PurificationZone>(),
        "thunder" => o.Add<ThunderZone>(),
        "lightning" => o.Add<LightningZone>(),
        "deadBomb" => o.Add<DeadBombZone>(),
        "jadeBomb" => o.Add<JadeBombZone>(),
        _ => throw new KeyNotFoundException($"No class does what the zone '{id}' should do."),
    };
}
