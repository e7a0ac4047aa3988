/*
 * Turns the rows of the actors' table into templates that build an actor's objects and components.
 * Build lays a chain of objects, View, Step and Figure, and hangs each part on the level it should
 * move with. It picks the classes by id and type, fills the actor's properties, and ends with the
 * shadow and lights on the ground. The parts aren't connected yet: ActorFactory calls Init on what
 * was made, and Init uses render, battle, ai, data, stage and statLog, so Build must have set
 * them.
 */
using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>The templates of all actors: one recipe for all, which follows the rows of their table.</summary>
public static class ActorTemplates
{
    /// <summary>Names of the points on a skeleton from which shots leave.</summary>
    static readonly ImmutableArray<string> shotPoints = ["_spit_point", "_shot_point", "_trf_left_hand", "_trf_right_hand"];

    /// <summary>
    /// The lambda holds on to its row, so building happens when a template is made into an object,
    /// not when this list is read.
    /// </summary>
    public static Template[] All => [.. Tables.Actor.Db.data.Values.Select(row => new Template(row.prefabName, o => Build(o, row)))];

    /// <summary>With a weapon in hand, as a share of a figure's height.</summary>
    const float ArmLength = 0.72f;

    static void Build(SceneObject o, Tables.Actor.Data row)
    {
        o.Pace = GTimer.Pace;
        var figure = World.Current.Content.Skeletons[ActorSpine.Db.data[row.spineID].skeletonDataName];
        var (view, size) = (new SceneObject("View", o), FigureSize.Of(figure));
        var step = new SceneObject("Step", view);
        var shape = new SceneObject("Figure", step);
        var skeleton = shape.Add<SkeletonAnimation>(f => f.Skeleton = figure);
        // These hang on View, not on Step, so they stay at his place while a lunge carries the
        // figure away. For a figure 2 units high the chest is at 1 and the crown at 2.1.
        var (feet, chest, crown) = (new SceneObject("Feet", view), At("BodyPoint", size.Chest), At("Crown", size.Crown + 0.1f));

        var actor = Add(o, row.actorID);
        actor.Row = row;
        (actor.view, actor.step, actor.footPoint, actor.bodyTransform, actor.FxPoint) = (view, step, feet, chest, At("Effects", 1));
        // Needs the actor and skeleton from above. A figure 2 units high reaches 1.44 units.
        if (row.attackType == ATTACK_TYPE.MELEE) step.Add<Lunge>(l => (l.Actor, l.Figure, l.Arm) = (actor, skeleton, size.Crown * ArmLength));
        actor.fxBone = new SceneObject("Bone", shape).Add<BoneFollower>();
        actor.sortingGroup = shape.Add<Sorting>(s => (s.Layer, s.AsOne) = (FightLook.Layer, true));
        // A skeleton may have none of these bones or several. A point it lacks gets no entry in
        // ShotPoints.
        foreach (var point in shotPoints)
            if (figure.FindBone(point) >= 0)
            {
                var follower = new SceneObject(point, shape).Add<BoneFollower>();
                follower.Follow(skeleton, point);
                actor.ShotPoints.Add(point, follower.Object);
            }
        actor.ShotPoint = actor.ShotPoints.Values.FirstOrDefault(chest);

        actor.render = o.Add<SpineRender>();
        actor.data = o.Add<GameDataEntity>();
        actor.stage = o.Add<StageEntity>();
        if (row.actorType == ACTOR_TYPE.HUNTER) AddGlows(actor.stage, AtChest("Glows", shape), AtChest("Fire", step));
        // The bringer's id is asked before the type, so it decides alone. A summon needs both its
        // own AI here and its own BattleEntity below.
        actor.ai = row.actorID == UserData.Hunters.bringer ? o.Add<AI_Bringer>() : row.actorType == ACTOR_TYPE.SUMMON ? o.Add<AI_Summon>() : o.Add<AIEntity>();
        actor.battle = row.actorType == ACTOR_TYPE.SUMMON ? o.Add<Battle_Summon>() : o.Add<BattleEntity>();
        var battle = actor.battle;
        // Off until InitStage places him, and off again when he dies. With the chest at 1 unit the
        // radius is 0.6.
        battle.Collider = chest.Add<Body>(b => (b.Radius, b.Enabled) = (size.Chest * 0.6f, false));
        battle.hitEffect = shape.Add<MyFlashEffect>(f =>
        {
            f.Figure = skeleton;
            // All others keep the flash's own colour and jolt.
            if (row.actorType == ACTOR_TYPE.HUNTER) (f.flashColor, f.Jolt) = (FightLook.HunterFlash, FightLook.HunterJolt);
        });
        // The bars hang on Step and so go along with a lunge; the numbers and talk at the crown
        // stay behind.
        battle._hpBar = step.Add<HUD_HP_Bar>();
        battle._buffBar = step.Add<HUD_BuffBar>();
        // SetScalePerSize takes this object's height for that of his head when it lowers large
        // fliers, so moving the crown moves them too.
        battle._dmgText = crown.Add<HUD_DamageText>(h => h.Owner = actor);
        // Die switches this on, and InitStage switches it off for the next placement.
        battle.Fall = shape.Add<FallenLook>(f => (f.Actor, f.Figure, f.Enabled) = (actor, skeleton, false));
        (actor.talkBox, actor.statLog) = (crown.Add<HUD_TalkBox>(), crown.Add<HUD_StatLog>());
        Outfit.Give(actor, figure.Name);
        if (row.activeActionID != "") o.Add<ActiveSkill>();
        // Comes after Step is set, since the ground hangs on it.
        LayShadows(actor, row);

        SceneObject At(string name, float height) => new(name, view) { LocalPosition = new Vector3(0, height, 0) };

        // One unit up whatever the figure's size, unlike BodyPoint, which follows its height.
        static SceneObject AtChest(string name, SceneObject parent) => new(name, parent) { LocalPosition = new Vector3(0, 1, 0) };
    }

    /// <summary>
    /// Named hunters come first. A hunter who can fight but has no class here throws while being
    /// built, instead of quietly becoming a Monster; the remaining ids do become one.
    /// </summary>
    static Actor Add(SceneObject o, string id) => id switch
    {
        UserData.Hunters.bringer => o.Add<Bringer>(),
        UserData.Hunters.darkKnight => o.Add<DarkKnight>(),
        UserData.Hunters.assassin => o.Add<Assassin>(),
        UserData.Hunters.rakshasa => o.Add<Rakshasa>(),
        UserData.Hunters.exorcist => o.Add<Exorcist>(),
        UserData.Hunters.voodooDoctor => o.Add<VoodooDoctor>(),
        UserData.Hunters.demonHunter => o.Add<DemonHunter>(),
        UserData.Hunters.witch => o.Add<Witch>(),
        UserData.Hunters.gumiho => o.Add<Gumiho>(),
        UserData.Hunters.barbarian => o.Add<Barbarian>(),
        UserData.Hunters.inquisitor => o.Add<Inquisitor>(),
        UserData.Hunters.ronin => o.Add<Ronin>(),
        UserData.Hunters.fallenAngel => o.Add<FallenAngel>(),
        _ when UserData.Hunters.CanCombat(id) => throw new KeyNotFoundException($"No class does what the hunter '{id}' should do."),
        _ => o.Add<Monster>(),
    };

    /// <summary>The Blaze burns behind all figures: each one's flames would hide whoever stands behind him.</summary>
    static void AddGlows(StageEntity stage, SceneObject chest, SceneObject behind)
    {
        behind.Add<Sorting>(s => (s.Layer, s.Order) = (FightLook.Layer, FightLook.Fires));
        stage.fxFever = EffectTemplates.Hang("fever_flames", behind);
        (stage.fxSamsara, stage.fxSkill, stage.fxRaised) = (Hang("rebirth_wheel"), Hang("ring"), Hang("level_up_column"));

        ActorEffect Hang(string name) => EffectTemplates.Hang(name, chest);
    }

    /// <summary>Behind all figures: so all are drawn in one go, and none lies on a head. A flier's shadow lies on the ground.</summary>
    static void LayShadows(Actor actor, Tables.Actor.Data row)
    {
        // Below Step, so shadow and lights follow a lunge. For fliers SetScalePerSize later moves
        // this object down to the ground.
        actor.ground = new SceneObject("Ground", actor.step);
        // A flier's shadow is smaller: 84 by 18.2 instead of 120 by 26.
        Lay("Shadow", FightLook.Shadows, new Vector2(120, 26) * (row.location == LOCATION.SKY ? 0.7f : 1), Colour.Hex("#0E0C14C0"));
        // Added to the picture: laid over it, light would turn olive on blue.
        var light = new Look(Blend.Additive);
        if (row.actorType == ACTOR_TYPE.ENEMY)
        {
            actor.menace = Lay("Menace", FightLook.Shines, FightLook.MenaceSize, UI.Theme.Blood.WithAlpha(0.6f), light);
            // Dark until SetBoss turns it on; the same template serves bosses and common foes.
            actor.menace.SetActive(false);
        }
        if (row.actorType != ACTOR_TYPE.HUNTER) return;
        actor.shine = Lay("Shine", FightLook.Shines, FightLook.ShineOf(row.actorID).Size, UI.Theme.Ember, light).Find<SpriteGraphic>();

        // Shadow and lights share one soft sprite, and differ in order, area, colour and blending.
        SceneObject Lay(string name, int order, Vector2 area, Colour colour, Look look = default)
        {
            var spot = new SceneObject(name, actor.ground);
            spot.Add<Sorting>(s => (s.Layer, s.Order) = (FightLook.Layer, order));
            spot.Add<SpriteGraphic>(g =>
                (g.Sprite, g.Size, g.Colour, g.Look) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), area, colour, look));
            return spot;
        }
    }
}
