/*
 * Runs one fighter as a small state machine. Tick acts on the current state: Decide seeks a target
 * through Bout and then walks, waits or starts a step, while one without steps trails the others.
 * Act hands the step to the animation, whose events go to Happen and whose end goes to EndAct,
 * which picks the next step. Throw breaks in from outside and leads through Thrown, and perhaps
 * Stunned, back to Idle. The row, spine, figure and Bout must be set before the first Tick.
 */
using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>
/// Stands in for an actor: walks along x until somebody is in reach, and does its steps from the tables one after the other,
/// with a second between them. Places, paces and reaches follow the rules of the real one, so that what is found here holds there.
/// </summary>
sealed partial class Fighter : Component
{
    /// <summary>
    /// The order counts: Lives takes all before Dying for living.
    /// </summary>
    enum Doing { Idle, Walk, Act, Thrown, Stunned, Dying, Gone }

    Doing doing;
    /// <summary>
    /// Thrown and Stunned share since as their clock; delay is the wait between steps.
    /// </summary>
    float delay, since, thrownFrom, thrownBy, thrownFor, stunFor;
    int step;
    bool isReady = true;

    internal Bout Bout { get; set; } = null!;
    internal Actor.Data Row { get; set; } = null!;
    internal ActorSpine.Data Spine { get; set; } = null!;
    internal SkeletonAnimation Figure { get; set; } = null!;
    internal Overhead Overhead { get; set; } = null!;
    internal bool IsFoe { get; set; }
    internal float Scale { get; set; }
    internal double Attack { get; set; }
    internal double Health { get; set; }
    internal double FullHealth { get; set; }

    /// <summary>How far beside its place the figure is drawn.</summary>
    internal Vector2 Stand { get; set; }

    /// <summary>
    /// Bosses can't be thrown, and their overhead bar stays hidden.
    /// </summary>
    internal bool IsBoss => IsFoe && Row.size != ACTOR_SIZE.s;
    internal bool Fights => Row.stepsInStage.Length > 0;
    internal bool Lives => doing < Doing.Dying;
    internal bool IsGone => doing == Doing.Gone;

    /// <summary>Behind the enemy for as long as the skill lasts.</summary>
    internal bool IsVanished { get; private set; }

    /// <summary>1 if it faces right.</summary>
    internal int Side { get; private set; } = 1;

    internal float X => Object.Position.X;
    /// <summary>
    /// Where the figure is drawn. Reach is measured from X, so Stand doesn't change whom it can
    /// strike.
    /// </summary>
    internal Vector2 Feet => new Vector2(X, Object.Position.Y) + Stand;
    internal Vector3 Chest => new(Feet + new Vector2(0, 0.8f * Scale), 0);
    internal int Order => FightLook.OrderAt(Feet.Y, Row.size);

    /// <summary>
    /// Needs at least one step, so ask Fights first where that isn't certain.
    /// </summary>
    ActorAction.Data Action => ActorAction.Db.data[Row.stepsInStage[step]];

    /// <summary>Plays one frame of battle time.</summary>
    internal void Tick(float seconds)
    {
        // Act has no case, as the animation carries it on. Fallen hunters don't fade.
        switch (doing)
        {
            case Doing.Idle or Doing.Walk when Fights: Decide(seconds); break;
            case Doing.Idle or Doing.Walk: Trail(seconds); break;
            case Doing.Thrown: Fly(seconds); break;
            case Doing.Stunned when (since += seconds) >= stunFor: Play(Doing.Idle); break;
            case Doing.Dying when IsFoe: Fade(); break;
        }
    }

    void Decide(float seconds)
    {
        // Counts only while idle or walking. An atk_spd of 50 counts 1.5 a second, so the wait is
        // about 0.67 seconds.
        if (!isReady && (delay += seconds * (1 + (float)Row.atk_spd / 100)) >= 1) (isReady, delay) = (true, 0);
        // If nobody stands where it can strike, it still goes after the nearest other one, but the
        // test below keeps it from acting.
        var target = Bout.Nearest(this, Row.attackLocation) ?? Bout.Nearest(this, LOCATION.BOTH);
        if (target == null)
        {
            Play(Doing.Idle);
            return;
        }
        if (target.X != X) Turn(target.X > X ? 1 : -1);
        // Other conditions hold at any distance, so such a step is done on the spot.
        var reach = Action.stepCondition switch
        {
            STEP_CONDITION.IsEnemyIn => Action.conditionValue,
            STEP_CONDITION.IsEnemyInAtkRng => (float)Row.atk_rng,
            _ => float.MaxValue,
        };
        if (MathF.Abs(target.X - X) > reach) Walk(target.X - X, seconds);
        else if (isReady && (Row.attackLocation & target.Row.location) != 0) Act();
        else Play(Doing.Idle);
    }

    /// <summary>The lantern bearer keeps behind the last of them.</summary>
    void Trail(float seconds)
    {
        if (Bout.Rearmost() is not { } last) return;
        var way = last.X - 1.5f - X;
        // Sets off when 0.5 or more out of place and stops within 0.05, so that it doesn't start
        // and stop all the time.
        if (MathF.Abs(way) < (doing == Doing.Walk ? 0.05f : 0.5f)) Play(Doing.Idle);
        else Walk(way, seconds);
    }

    void Walk(float way, float seconds)
    {
        Play(Doing.Walk);
        var most = (float)Row.mov_spd * seconds;
        // The clamp keeps it from running past its goal in a long frame.
        Object.Position += new Vector3(Math.Clamp(way, -most, most), 0, 0);
    }

    void Act()
    {
        (isReady, doing) = (false, Doing.Act);
        var row = Action;
        Figure.State!.TimeScale = GTimer.speed;
        // Set here and not by Play, because the clip depends on the step.
        Figure.State.Set((row.fsmState == FSM_STATE.Skill ? Spine.skills : Spine.attacks)[row.animIndex]).Listen(Happen, EndAct);
    }

    /// <summary>
    /// Also called by Throw, so a broken step counts as done and the next one follows.
    /// </summary>
    void EndAct()
    {
        IsVanished = false;
        step = (step + 1) % Row.stepsInStage.Length;
        Play(Doing.Idle);
    }

    void Play(Doing next)
    {
        // Called on every frame of a walk; without this the loop would start anew each time.
        if (doing == next) return;
        doing = next;
        var state = Figure.State!;
        state.TimeScale = GTimer.speed;
        switch (next)
        {
            case Doing.Idle: state.Set(Spine.idles[0], loops: true); break;
            case Doing.Walk:
                state.Set(Spine.moves[0], loops: true);
                // Fits the steps to the ground covered: at mov_spd 3, a clip of 1 second with a
                // stride of 2 at scale 1 plays 1.5 times as fast.
                if (state.Animation is { Stride: > 0 } steps) state.TimeScale *= (float)Row.mov_spd * steps.Length / (steps.Stride * Scale);
                break;
            case Doing.Thrown: state.Set(Spine.crowdControls[0], loops: true); break;
            case Doing.Stunned: state.Set(Spine.crowdControls[1], loops: true); break;
            case Doing.Dying: state.Set(Spine.dies[0]).Listen(Happen, () => doing = Doing.Gone); break;
        }
    }

    internal void Turn(int side)
    {
        Side = side;
        Figure.Object.LocalTurn = side > 0 ? 0 : 180;
    }

    /// <summary>Away from the striker, and stunned there if the blow says so.</summary>
    internal void Throw(int side, float distance, float seconds, float stun = 0)
    {
        if (!Lives || IsBoss) return;
        // Ends the step first, which also clears IsVanished.
        if (doing == Doing.Act) EndAct();
        // Lets Play start the clip again for one who is already in the air.
        doing = Doing.Idle;
        Play(Doing.Thrown);
        (thrownFrom, thrownBy, thrownFor, stunFor, since) = (X, distance * side, seconds, stun, 0);
    }

    void Fly(float seconds)
    {
        since += seconds;
        // Reckoned from the start and not added up, so it ends exactly at the full distance.
        Object.Position = Object.Position with { X = thrownFrom + thrownBy * Ease.OutCirc(Math.Min(1, since / thrownFor)) };
        if (since < thrownFor) return;
        // The stun counts from zero on the same clock.
        since = 0;
        Play(stunFor > 0 ? Doing.Stunned : Doing.Idle);
    }

    void Fade()
    {
        var left = Figure.State!.Animation!.Length - Figure.State.Time;
        // Full until the last 0.3 seconds of the dying clip; with 0.15 left it is half pale.
        Figure.Colour = Colour.White.WithAlpha(Math.Clamp(left / FightLook.FadeSeconds, 0, 1));
    }
}
