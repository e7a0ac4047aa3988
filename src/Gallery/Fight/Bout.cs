/*
 * Runs a fight between hunters and foes. Place puts fighters on the field; Update then moves
 * fighters, shots and grounds, clears away foes that are gone, and calls NextFoes once no foe is
 * left. LateUpdate moves the camera and the overheads after that. Fighters ask here for their
 * targets, through searches that consider only living, fighting members of the other side.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>Two sides on a field, moved on frame by frame. When the foes have fallen, the next ones come.</summary>
sealed class Bout : Component
{
    const float CameraLooksAgain = 1.5f;

    readonly List<Fighter> fighters = [];
    readonly List<Shot> shots = [];
    readonly List<Ground> grounds = [];
    /// <summary>
    /// The hunter the camera follows. Kept for up to 1.5 seconds even if another gets ahead, so the
    /// view doesn't jump between them.
    /// </summary>
    Fighter? front;
    float sinceLook;

    /// <summary>
    /// View, Overheads and NextFoes have no working default: Overheads must be set before the first
    /// Place, all three before the first frame.
    /// </summary>
    internal FieldCamera View { get; set; } = null!;
    internal Overheads Overheads { get; set; } = null!;

    /// <summary>Called with the foremost hunter's x when no foe is left.</summary>
    internal Action<Bout, float> NextFoes { get; set; } = null!;

    internal IReadOnlyList<Fighter> Fighters => fighters;

    /// <summary>
    /// strength and health multiply the table's values, and the fighter starts at full health. The
    /// outer object holds the field position; Body below it carries scale and stand, so neither
    /// changes the fighter's x.
    /// </summary>
    internal void Place(string actor, float x, float y, bool isFoe, double strength, double health)
    {
        var row = Actor.Db.data[actor];
        var spine = ActorSpine.Db.data[row.spineID];
        var scale = Rules.Db.data.enemyScalePerSize[(int)row.size];
        // Counts those of the same kind already on the field, so it must run before the new
        // fighter is added.
        var stand = FightLook.StandOf(row, isFoe, fighters.Count(f => f.Row == row));
        var place = new SceneObject(actor, Object) { LocalPosition = new Vector3(x, y, 0) };
        LayShadow(place, row, scale, stand);
        var body = new SceneObject("Body", place) { LocalScale = new Vector3(scale), LocalPosition = new Vector3(stand, 0) };
        var fighter = place.Add<Fighter>(f =>
        {
            (f.Bout, f.Row, f.Spine, f.IsFoe, f.Scale, f.Stand) = (this, row, spine, isFoe, scale, stand);
            (f.Attack, f.Health, f.FullHealth) = (row.atk * strength, row.hp * health, row.hp * health);
        });
        body.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = (FightLook.Layer, fighter.Order, true));
        fighter.Figure = body.Add<SkeletonAnimation>(f => f.Skeleton = World.Current.Content.Skeletons[spine.skeletonDataName]);
        fighter.Figure.State!.Set(spine.idles[0], loops: true);
        fighter.Overhead = Overheads.Give(fighter);
        fighter.Turn(isFoe ? -1 : 1);
        fighters.Add(fighter);
    }

    /// <summary>Below all figures: so they are drawn in one go, and lie on nobody's head. Fliers' lie on the ground too.</summary>
    static void LayShadow(SceneObject place, Actor.Data row, float scale, Vector2 stand)
    {
        var isHigh = row.location == LOCATION.SKY;
        // Relative to the fighter, so a flier's own height is taken off: placed at 1.3 it gets
        // -1.7 - 1.3 = -3, which puts the shadow at -1.7 on the field.
        var ground = new Vector3(stand.X, isHigh ? -1.7f - place.LocalPosition.Y : stand.Y, 0);
        Lay("Shadow", -2000, new Vector2(120, 26) * scale * (isHigh ? 0.7f : 1), Colour.Hex("#0E0C14C0"));
        if (row.actorType != ACTOR_TYPE.HUNTER) return;
        var (size, strength) = FightLook.ShineOf(row.actorID);
        Lay("Shine", -2100, size, UI.Theme.Ember.WithAlpha(strength), new Look(Blend.Additive));

        void Lay(string name, int order, Vector2 size, Colour colour, Look look = default)
        {
            var spot = new SceneObject(name, place) { LocalPosition = ground };
            spot.Add<Sorting>(s => (s.Layer, s.Order) = (FightLook.Layer, order));
            spot.Add<SpriteGraphic>(g =>
                (g.Sprite, g.Size, g.Colour, g.Look) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), size, colour, look));
        }
    }

    /// <summary>
    /// At least one hunter must be on the field, as Max throws on an empty list.
    /// </summary>
    protected override void Update()
    {
        // Counts by index, because a foreach would throw if a Tick added a fighter.
        for (var i = 0; i < fighters.Count; i++) fighters[i].Tick(GTimer.deltaTime);
        // Fly moves the shot and returns true when it is to be dropped; Pass does the same for
        // grounds.
        shots.RemoveAll(static s => s.Fly(GTimer.deltaTime));
        grounds.RemoveAll(static g => g.Pass(Time.Delta));
        // Runs backwards, so that removing one doesn't shift those still to be checked. Fallen
        // hunters stay in the list.
        for (var i = fighters.Count - 1; i >= 0; i--)
            if (fighters[i] is { IsGone: true, IsFoe: true }) Clear(fighters[i]);
        // A fallen foe counts until it is gone, so the next ones wait for the last to leave.
        if (fighters.Exists(static f => f.IsFoe)) return;
        foreach (var hunter in fighters) hunter.Heal();
        NextFoes(this, fighters.Max(static f => f.X));
    }

    void Clear(Fighter fighter)
    {
        fighters.Remove(fighter);
        Overheads.TakeBack(fighter.Overhead);
        fighter.Object.Destroy();
    }

    /// <summary>The blows of this frame are through: now comes what shows them.</summary>
    protected override void LateUpdate()
    {
        sinceLook += GTimer.deltaTime;
        // Looks anew when the time is up or the front hunter has fallen. With nobody to choose,
        // front is null and the camera stays.
        if (sinceLook > CameraLooksAgain || front is not { Lives: true })
            (sinceLook, front) = (0, Hunters().Where(static f => !f.IsVanished).MaxBy(static f => f.X));
        // She strikes from behind the enemy and is back in a moment: the camera waits for her.
        View.Follow(front is { IsVanished: false } ? front.X : null);
        foreach (var fighter in fighters) fighter.Glow(Time.Delta);
        Overheads.Follow();
    }

    IEnumerable<Fighter> Hunters() => fighters.Where(static f => f is { IsFoe: false, Lives: true, Fights: true });

    internal Fighter? Rearmost() => Hunters().MinBy(static f => f.X);

    /// <summary>
    /// The reach counts along x only, with 0.01 to spare, but the nearest is found by full
    /// distance. Foes 1.5 ahead, and 1 ahead but 1.3 higher, are both within 2; the first wins with
    /// 2.25 against 2.69, both squared.
    /// </summary>
    internal Fighter? Nearest(Fighter from, LOCATION where, float within = float.MaxValue)
    {
        var (nearest, least) = ((Fighter?)null, float.MaxValue);
        foreach (var foe in fighters)
        {
            if (!IsFoeOf(from, foe) || (foe.Row.location & where) == 0 || MathF.Abs(foe.X - from.X) > within + 0.01f) continue;
            var distance = Vector3.DistanceSquared(foe.Object.Position, from.Object.Position);
            if (distance < least) (nearest, least) = (foe, distance);
        }
        return nearest;
    }

    /// <summary>
    /// Within takes a full width and halves it, hence the doubling: a reach of 3 asks for 6. Null
    /// if there is no foe.
    /// </summary>
    internal Fighter? Farthest(Fighter from, float within) => Within(from, from.X, 2 * within).MaxBy(f => MathF.Abs(f.X - from.X));

    /// <summary>The foes over a stretch of the field.</summary>
    internal List<Fighter> Within(Fighter from, float middle, float width) =>
        fighters.FindAll(f => IsFoeOf(from, f) && MathF.Abs(f.X - middle) <= width / 2);

    static bool IsFoeOf(Fighter one, Fighter other) => other.IsFoe != one.IsFoe && other is { Lives: true, Fights: true };

    /// <summary>
    /// A shot sent during a Tick flies in the same frame, since Update moves shots after the
    /// fighters.
    /// </summary>
    internal void Send(Shot shot) => shots.Add(shot);
    internal void Open(Ground ground) => grounds.Add(ground);

    /// <summary>An effect by its template's name, drawn among the figures.</summary>
    internal static PoolobjectParticle Pop(string template, int order, int side)
    {
        var pools = TimeoutPoolManager.In;
        if (!pools.IsPooled(template)) pools.PrePush(template, PoolObjectFactory.Create, null, 1);
        var effect = pools.Pop<PoolobjectParticle>(template)!;
        if (side < 0) effect.Flip();
        effect.SetSortingOrder(FightLook.Layer, order);
        return effect;
    }
}
