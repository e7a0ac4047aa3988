/*
 * Puts a fighter before foes in the arena, starts one move by name and plays it out frame by
 * frame, then judges it by the wounds and buffs seen on the way. For hunters, Try turns a move
 * into a short text that is compared with a table of expected texts. Monsters come from the actor
 * table and are checked against the buffs of their own action data. Foes are removed after use
 * because the moves of a test share one stage. The last test draws outfits at random and counts
 * the different ones.
 */
using LanternMarch.Battle;
using LanternMarch.Tables;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

/// <summary>Each action of each fighter, and its effects.</summary>
public sealed class MoveTests : ArenaTest
{
    /// <summary>
    /// In seconds. Try plays 7 * 60 = 420 frames, and by then the hunter must be idle again.
    /// </summary>
    const float LongestMove = 7;

    /// <summary>How many foes of a row each move wounds, what it lays on them and on its hunter, and who comes to help.</summary>
    [Theory]
    [InlineData("darkKnight", "one", "one", "some", "one KnockBack")]
    [InlineData("assassin", "one", "one", "one", "some")]
    [InlineData("rakshasa", "one", "one", "one KnockBack", "one KnockBack; self DamageReduce")]
    [InlineData("barbarian", "one", "one", "none; self Warcry AtkSpd_Up MovSpd_Up", "none Provoked; self DamageReduce")]
    [InlineData("inquisitor", "one", "one", "none E_Atk_Lv_Down", "some KnockStun Stun")]
    [InlineData("exorcist", "one", "one", "some DotDamage", "none Atk_Down Def_Down")]
    [InlineData("voodooDoctor", "one", "one", "none; 1 helper", "some")]
    [InlineData("demonHunter", "one", "one", "one Targeting Stun", "some")]
    [InlineData("witch", "one", "one", "some", "some")]
    [InlineData("gumiho", "one", "one", "some", "some")]
    [InlineData("ronin", "one", "one", "some KnockBack", "one")]
    [InlineData("fallenAngel", "one", "one", "none; self Atk_Up Def_Up", "one KnockBack")]
    public void Hunters_do_all_their_actions(string id, string attack1, string attack2, string skill1, string skill2)
    {
        var hunter = Place(id);
        // The text for the second skill is expected twice, as userSkill_01 must have the same
        // effects as skill_02.
        Assert.Equal(
            [attack1, attack2, skill1, skill2, skill2],
            new[] { "attack_01", "attack_02", "skill_01", "skill_02", "userSkill_01" }.Select(move => Try(hunter, $"{id}_{move}")));
    }

    /// <summary>
    /// Builds a text such as "one KnockBack; self DamageReduce": wounded foes, buffs on foes, then
    /// buffs on the hunter and new helpers, the last two only if there are any.
    /// </summary>
    string Try(Actor hunter, string move)
    {
        var foes = Enumerable.Range(1, 6).Select(i => Meet(hunter, "100", i * 0.8f)).ToArray();
        var (onFoes, onHimself) = (new List<BUFF>(), new List<BUFF>());
        // Counted beforehand, so that only helpers who came during this move are reported.
        var friends = Count(ACTOR_TAG.ALLY);
        Begin(hunter, move);
        for (var frame = 0; frame < LongestMove * 60; frame++)
        {
            Play();
            // Buffs are gathered in every frame because one may run out before the move ends.
            // Distinct drops the repeats later.
            onFoes.AddRange(foes.SelectMany(foe => foe.battle.buff.buffs).Select(buff => buff.kind));
            onHimself.AddRange(hunter.battle.buff.buffs.Select(buff => buff.kind));
        }
        Assert.Equal(FSM_STATE.Idle, hunter.ai.fsm.curState!.stateID);
        var text = foes.Count(foe => WoundsOf(foe) > 0) switch { 0 => "none", 1 => "one", _ => "some" };
        foreach (var buff in onFoes.Distinct()) text += $" {buff}";
        if (onHimself.Count > 0) text += $"; self {string.Join(" ", onHimself.Distinct())}";
        if (Count(ACTOR_TAG.ALLY) - friends is > 0 and var helpers) text += $"; {helpers} helper";
        foreach (var foe in foes) Remove(foe);
        return text;
    }

    static int Count(ACTOR_TAG side) => StageMan.In.actors.Count(actor => actor.battle.actorTag == side);

    static void Remove(Actor actor)
    {
        StageMan.In.actors.Remove(actor);
        actor.stage.RemoveStage();
        actor.stage.ClearStage();
    }

    [Fact]
    public void Monsters_do_all_their_actions()
    {
        var hunter = Harden(Place("darkKnight"));
        // Rows whose spineID differs from their own actorID are passed over.
        foreach (var row in Tables.Actor.Db.data.Values.Where(row => row.actorType == ACTOR_TYPE.ENEMY && row.spineID == row.actorID))
        {
            // Stands 0.1 inside the monster's attack range, so that its blow can reach.
            var monster = Meet(hunter, row.actorID, (float)row.atk_rng - 0.1f);
            foreach (var move in row.stepsInStage.Distinct())
            {
                Harden(hunter);
                var laid = BUFF.None;
                Begin(monster, move);
                for (var frame = 0; frame < 2.5f * 60; frame++)
                {
                    Play();
                    // Remembers the last buff seen at the head of the list, even after it has run
                    // out.
                    if (hunter.battle.buff.buffs is [var buff, ..]) laid = buff.kind;
                }
                Assert.True(WoundsOf(hunter) > 0, $"{row.prefabName} wounds nobody with {move}");
                // The move stands on both sides only so that a failure names it. A move without
                // buffs gives None, which is also what laid starts as.
                Assert.Equal((move, ActorAction.Get(move)!.buffs.FirstOrDefault(BUFF.None)), (move, laid));
            }
            Remove(monster);
        }
    }

    [Theory]
    [InlineData("100", 4)] // with or without a shield and a hat
    [InlineData("210", 4)]
    [InlineData("420", 2)]
    [InlineData("voodooSkeleton", 27)]
    public void Some_enemies_appear_in_random_outfits(string id, int outfits)
    {
        var actor = Meet(Place("bringer"), id, 1);
        // Skeletons first rise from the ground.
        Play(2);
        var pose = new SkeletonPose(actor.render.GetSkeletonAnimation().State!);
        var seen = new HashSet<string>();
        // If 27 outfits are equally likely, 300 draws miss one of them about once in 3000 runs.
        for (var i = 0; i < 300; i++)
        {
            actor.Object.Find<IRandomAttachable>()!.SetRandomAttachment();
            // Parts whose sprite isn't in the content are left out, so they can't make two outfits
            // count as different.
            seen.Add(string.Join(" ", pose.Now().ToArray().Select(part => part.Sprite).Where(name => World.Content.Sprites.Find(name) != null)));
        }
        Assert.Equal(outfits, seen.Count);
    }
}
