/*
 * Turns what the animation announces into blows and shows how blows are received. Happen sorts the
 * events by name; its helpers ask Bout for foes, read the numbers of the current Action and end in
 * Take on the victim, in a Shot or in a Ground. Action follows the step counter, so events must
 * come before EndAct moves it on. Take lowers Health and starts dying, and it restarts the clock
 * that Glow reads for the flash.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

sealed partial class Fighter
{
    const int SkillLevel = 5;

    static readonly string[] muzzles = ["_spit_point", "_shot_point", "_trf_right_hand"];

    /// <summary>
    /// Starts beyond FlashSeconds, so that a fresh fighter doesn't flash.
    /// </summary>
    float sinceBlow = 1;
    Vector3 home;

    /// <summary>What the animation says, and what follows from it.</summary>
    void Happen(string name)
    {
        // The first test that fits wins. Hits are counted from 1 in the last letter, so "fire_2"
        // gives hit 1.
        if (name.StartsWith("fx_")) ShowOwn(name);
        else if (name.StartsWith("fire_")) Shoot(name[^1] - '1');
        else if (name.Contains("disappear")) Vanish();
        else if (name.Contains("_appear_")) (Object.Position, IsVanished) = (home, false);
        else if (name.Contains("jump")) Leap();
        else if (name.StartsWith("act_") && name.Contains("_hit_")) Strike(name[^1] - '1');
    }

    /// <summary>On the bone that the table names.</summary>
    void ShowOwn(string name)
    {
        if (Effect.GetDataWithEventName(Row.spineID, name) is not { } look) return;
        var effect = Bout.Pop(look.prefabName, Order + look.sortOffset, Side);
        var state = Figure.State!;
        var bone = Vector2.Transform(state.BonePoint(state.Data.FindBone(look.boneName)), Figure.Object.WorldMatrix);
        // The effect's own offset is mirrored with the fighter's side before it is added to the
        // bone's place.
        effect.SetPosition(new Vector3(bone, 0) + effect.Object.LocalPosition * new Vector3(Side, 1, 1));
    }

    void Strike(int hit)
    {
        var row = Action;
        if (row.fsmState == FSM_STATE.Attack)
        {
            // A plain attack strikes one foe, and nobody if none is within atk_rng. All below is
            // for skills.
            Bout.Nearest(this, row.conditionLocate, (float)Row.atk_rng)?.Take(DamageOf(row, hit), this, row.damageType);
            return;
        }
        Bout.View.Shake();
        if (row.zoneID != "")
        {
            // Lightning seeks somebody; bombs and beads come down ahead.
            var place = row.zoneID is "lightning" or "thunder" ? Bout.Nearest(this, LOCATION.BOTH, row.conditionValue)?.X : X + row.targetValues[0] * Side;
            // With nobody in reach, lightning has no place and no ground is opened.
            if (place is { } x) Bout.Open(new Ground(Bout, this, row, DamageOf(row, 0), x));
            return;
        }
        // With a range the blow strikes all around a point ahead; with range 0 it strikes the
        // nearest one below.
        if (row.range > 0)
            foreach (var foe in Bout.Within(this, X + row.targetValues[0] * Side, row.range)) foe.Take(DamageOf(row, 0), this, row.damageType);
        if (Bout.Nearest(this, LOCATION.LAND, Math.Max(row.conditionValue, (float)Row.atk_rng)) is not { } near) return;
        if (row.range == 0) near.Take(DamageOf(row, 0), this, row.damageType);
        var away = X > near.X ? -1 : 1;
        // For the inquisitor buffTime is the distance and buffValue the stun; for others buffValue
        // is the distance and buffTime the seconds of flight.
        if (Row.actorID == "inquisitor") near.Throw(away, row.buffTime, 0.5f, row.buffValue);
        else if (row.buffValue > 0) near.Throw(away, row.buffValue, row.buffTime);
    }

    /// <summary>
    /// Values are percent of Attack: 150 with an Attack of 200 makes 300. A hit beyond the list
    /// takes its last value, so the list needs at least one.
    /// </summary>
    double DamageOf(ActorAction.Data row, int hit) => 0.01 * Attack * (row.skillID == ""
        ? row.dmgValues[Math.Clamp(hit, 0, row.dmgValues.Length - 1)]
        : Stat.GetHunterSkillStat(Row.actorID, row.statID, 1, SkillLevel));

    void Shoot(int hit)
    {
        var row = Action;
        var shot = Projectile.Db.data[row.projectileID];
        var from = Muzzle();
        if (shot.burstCondition == BURST_CONDITION.NotOnlyTarget)
        {
            // Without a target it flies level from the muzzle, to a point as far ahead as the
            // range.
            Bout.Send(new Shot(Bout, this, shot, row, null, from + new Vector3(row.range * Side, 0, 0), DamageOf(row, hit), from));
            return;
        }
        if (Bout.Nearest(this, LOCATION.BOTH, Math.Max(row.conditionValue, (float)Row.atk_rng)) is not { } at) return;
        // A shot that opens a zone aims at the ground and gets no target, so it doesn't follow the
        // foe.
        var opens = row.zoneID != "";
        Bout.Send(new Shot(Bout, this, shot, row, opens ? null : at, opens ? new(at.X, -1.5f, 0) : at.Chest, DamageOf(row, hit), from));
    }

    Vector3 Muzzle()
    {
        foreach (var point in muzzles)
            if (Figure.State!.Data.FindBone(point) is >= 0 and var bone)
                return new Vector3(Vector2.Transform(Figure.State.BonePoint(bone), Figure.Object.WorldMatrix), 0);
        return Chest;
    }

    void Vanish()
    {
        (home, IsVanished) = (Object.Position, true);
        // Only x changes; home keeps the place to which the "_appear_" event returns.
        if (Bout.Farthest(this, Action.conditionValue) is { } at) Object.Position = Object.Position with { X = at.X };
    }

    void Leap()
    {
        // Lands 2 units short: facing right, with a foe at 8, at 6. The time shrinks with the
        // speed as the animation does.
        if (Bout.Nearest(this, LOCATION.LAND, Action.conditionValue) is { } at) Object.MoveXTo(at.X - 2 * Side, 0.25f / GTimer.speed);
    }

    /// <summary>Everything that a blow shows, on one frame: flash, spark, number, bar.</summary>
    internal void Take(double damage, Fighter by, DAMAGE_TYPE type)
    {
        if (!Lives) return;
        var isCritical = Looks.Chance.Range(0f, 100) < by.Row.crit_rat;
        if (isCritical) damage *= Rules.Db.data.criticalDmgBonus + by.Row.crit_dmg * 0.01;
        // 50 against a defence of 20 leaves 30, then 29.1 to 30.9 by chance.
        damage = Math.Max(1, damage - Row.def) * Looks.Chance.Range(0.97f, 1.03f);
        Health -= damage;
        sinceBlow = 0;
        // Must follow the loss of Health, from which the bar takes its share.
        Overhead.Take(damage, isCritical);
        if (type is DAMAGE_TYPE.Physics_Sword or DAMAGE_TYPE.Physics_Mace)
            Bout.Pop(type == DAMAGE_TYPE.Physics_Sword ? "sword_hit" : "mace_hit", Order + 10, by.Side).SetPosition(Chest);
        if (Health <= 0) Play(Doing.Dying);
    }

    /// <summary>By its own clock, so that a blow is seen as long at any speed.</summary>
    internal void Glow(float seconds)
    {
        // Looks before it counts, so a fresh blow shows for one frame even if that frame is long.
        Figure.Look = new Look(Fill: sinceBlow >= FightLook.FlashSeconds ? default : IsFoe ? FightLook.FoeFlash : FightLook.HunterFlash);
        sinceBlow += seconds;
    }

    internal void Heal() => Health = FullHealth;
}
