/*
 * Compares the rows of ActorSpine with the animation scripts, the drawings and the tables of
 * actors, actions, effects and sounds. Most rules start from Figures, which pairs each row with
 * its script and leaves out rows without one; SkeletonsAreThoseOfFighters reports those. AnswersOf
 * says which events a fighter's code answers, from the table of answers or worked out from a
 * monster's traits. EventsAreAnswered and BlowsComeInTheirAnimations use it in opposite
 * directions, so a change to a fighter's hits has to be made in the script and in the answers
 * together.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content.Checks;

/// <summary>Both sides of a fighter's animations: what tables and code ask for, and what is there.</summary>
static class AnimationRules
{
    /// <summary>
    /// The events that a fighter's own code answers. Each must come in the animation that it is named for; an event that
    /// begins neither with fx nor with sf and that nobody answers is an error.
    /// </summary>
    static readonly Dictionary<string, string[]> answered = new()
    {
        [Hunters.bringer] = ["skill_01_hit_01", "skill_01_hit_01_sound"],
        [Hunters.darkKnight] = Melee("attack_01 1", "attack_02 1", "skill_01 1", "skill_02 1"),
        [Hunters.assassin] =
        [
            .. Melee("attack_01 2", "attack_02 3", "skill_01 3", "skill_02 3"), "act_condition_disappear_01", "act_condition_appear_01",
        ],
        [Hunters.rakshasa] =
        [
            .. Melee("attack_01 3", "attack_02 1", "skill_01 2", "skill_02 1"),
            "act_skill_01_jump_01", "act_skill_01_landing_01", "act_skill_02_absorb_start", "act_skill_02_absorb_end",
        ],
        [Hunters.barbarian] = Melee("attack_01 1", "attack_02 1", "skill_01 1", "skill_02 1", "skill_03 1"),
        [Hunters.inquisitor] = Melee("attack_01 1", "attack_02 1", "skill_01 1", "skill_02 1"),
        [Hunters.exorcist] = Shots("attack_01 1", "attack_02 1", "skill_01 1", "skill_02 1"),
        [Hunters.voodooDoctor] = [.. Shots("attack_01 1", "attack_02 1"), .. Melee("skill_01 1", "skill_02 1")],
        [Hunters.demonHunter] = [.. Shots("attack_01 2", "attack_02 1", "skill_01 1", "skill_02 4"), "act_skill_01_target_hit"],
        [Hunters.witch] = [.. Shots("attack_01 1", "attack_02 1"), .. Melee("skill_01 1", "skill_02 1")],
        [Hunters.gumiho] = [.. Shots("attack_01 1", "attack_02 1", "skill_02 1"), .. Melee("skill_01 1")],
        [Hunters.ronin] = Shots("attack_01 1", "attack_02 1", "skill_01 1", "skill_02 5"),
        [Hunters.fallenAngel] = [.. Shots("attack_01 1", "attack_02 1", "skill_02 1"), .. Melee("skill_01 1")],
        [MonsterActors.Summoned] = Melee("attack_01 1"),
        [Monsters.King.Skeleton] = Melee("attack_01 1"),
    };

    /// <summary>
    /// Points that a skeleton needs for its shots, each of them required. An entry here takes
    /// precedence over the single point that ShotsHaveAPointToLeaveFrom asks of shooting monsters.
    /// </summary>
    static readonly Dictionary<string, string[]> shotPoints = new()
    {
        [Hunters.exorcist] = ["_spit_point"], [Hunters.voodooDoctor] = ["_spit_point"], [Hunters.gumiho] = ["_spit_point"],
        [Hunters.ronin] = ["_spit_point"], [Hunters.witch] = ["_shot_point"], [Hunters.fallenAngel] = ["_shot_point"],
        [Hunters.demonHunter] = ["_trf_left_hand", "_trf_right_hand"],
    };

    /// <summary>
    /// Needed on its own because the rules built on Figures pass over a row without a script in
    /// silence.
    /// </summary>
    public static IEnumerable<Fault> SkeletonsAreThoseOfFighters(WrittenTables t) => t.Rows<ActorSpine.Data>()
        .Where(row => FindScript(row.Data.skeletonDataName) == null)
        .Select(row => row.Wrong(row.Data.skeletonDataName, $"no fighter in {nameof(AnimationRules)} is animated by this name"));

    /// <summary>
    /// A name that stands in several of the row's lists is reported once for each row.
    /// </summary>
    public static IEnumerable<Fault> SkeletonsHaveTheirAnimations(WrittenTables t) =>
        from figure in Figures(t)
        from name in NamesOf(figure.Row.Data).Distinct()
        where !figure.Script.Animations.ContainsKey(name)
        select figure.Row.Wrong($"{figure.Row.Data.skeletonDataName} has no animation \"{name}\"");

    /// <summary>
    /// Events that are shown or played are left out here, since EffectsAndSoundsOfEventsAreThere
    /// looks after them.
    /// </summary>
    public static IEnumerable<Fault> EventsAreAnswered(WrittenTables t) =>
        from figure in Figures(t)
        from name in AnimatedFigures.EventsOf(figure.Script)
        where !AnimatedFigures.IsShownOrPlayed(name) && !AnswersOf(figure.Row.Data.skeletonDataName).Contains(name)
        select figure.Row.Wrong(
            $"{figure.Row.Data.skeletonDataName} has the event {name}, which {nameof(AnimationRules)} doesn't list as answered by its code");

    /// <summary>
    /// An event belongs to the first animation whose name it contains: act_attack_01_hit_01 belongs
    /// to attack_01. The order in NamesOf decides if several fit, so an animation name that is part
    /// of another can draw events to itself.
    /// </summary>
    public static IEnumerable<Fault> BlowsComeInTheirAnimations(WrittenTables t) =>
        from figure in Figures(t)
        from name in AnswersOf(figure.Row.Data.skeletonDataName)
        let animation = NamesOf(figure.Row.Data).FirstOrDefault(name.Contains)
        where !AnimatedFigures.EventsOf(figure.Script, animation).Contains(name)
        select figure.Row.Wrong($"{figure.Row.Data.skeletonDataName} needs the event {name} in {animation ?? "one of its animations"}");

    /// <summary>
    /// Follows an actor to its figure by spineID and to its actions by stepsInStage, then counts
    /// the blows in the animation that animIndex picks. Three blows need three damage values: two
    /// are a fault, four pass. Distinct keeps a step that an actor repeats from being reported
    /// again for him.
    /// </summary>
    public static IEnumerable<Fault> EveryHitHasItsDamage(WrittenTables t) =>
        from actor in t.Rows<Actor.Data>()
        join figure in Figures(t) on actor.Data.spineID equals figure.Row.Key
        from step in actor.Data.stepsInStage.Distinct()
        join action in t.Rows<ActorAction.Data>() on step equals action.Key
        where action.Data is { fsmState: FSM_STATE.Attack, skillID: "" }
        let hits = AnimatedFigures.EventsOf(figure.Script, figure.Row.Data.attacks[action.Data.animIndex]).Count(AnimatedFigures.IsBlow)
        where action.Data.dmgValues.Length < hits
        select action.Wrong(action.Data.dmgValues, $"{hits} of them: its animation hits so often");

    public static IEnumerable<Fault> EffectsAndSoundsOfEventsAreThere(WrittenTables t)
    {
        // Effects and sounds share one set, so either is enough for an event. The actor is part of
        // the pair: the same event name on another figure doesn't count.
        var known = t.Rows<Effect.Data>().Select(row => (row.Data.actorID, row.Data.eventName))
            .Concat(t.Rows<Sound.Data>().Select(row => (row.Data.actorID, row.Data.spineEventName))).ToHashSet();
        return
            from figure in Figures(t)
            from name in AnimatedFigures.EventsOf(figure.Script)
            where AnimatedFigures.IsShownOrPlayed(name) && !known.Contains((figure.Row.Key, name))
            select figure.Row.Wrong($"{figure.Row.Data.skeletonDataName} has the event {name}, but no effect or sound is named so");
    }

    /// <summary>
    /// The bone may be the ground, a point of the script or a part of the figure. Effects whose
    /// actorID matches no figure drop out of the join and aren't judged here.
    /// </summary>
    public static IEnumerable<Fault> EffectsSitOnTheirFigures(WrittenTables t) =>
        from figure in Figures(t)
        join effect in t.Rows<Effect.Data>() on figure.Row.Key equals effect.Data.actorID
        let bone = effect.Data.boneName
        where bone != EventTables.Ground && !figure.Script.Points.ContainsKey(bone)
            && !AnimatedFigures.PartsOf(figure.Row.Data.skeletonDataName).Contains(bone)
        select effect.Wrong(effect.Data.boneName, $"a part or a point of {figure.Row.Data.skeletonDataName}");

    /// <summary>
    /// A skeleton with its own entry needs all the points in it, so the demon hunter can get a
    /// fault for each hand. Other skeletons need _spit_point if their monster shoots, and nothing
    /// otherwise.
    /// </summary>
    public static IEnumerable<Fault> ShotsHaveAPointToLeaveFrom(WrittenTables t) =>
        from figure in Figures(t)
        let skeleton = figure.Row.Data.skeletonDataName
        let isShooter = Monsters.All.Any(monster => monster.Skeleton == skeleton && monster.IsShooter)
        from point in shotPoints.GetValueOrDefault(skeleton) ?? (isShooter ? ["_spit_point"] : [])
        where !figure.Script.Points.ContainsKey(point)
        select figure.Row.Wrong($"{skeleton} needs a point {point}");

    public static IEnumerable<Fault> FightersHoldTheirWeapons(WrittenTables t) =>
        from row in t.Rows<ActorSpine.Data>()
        where Hunters.CanCombat(row.Key) && row.Data.weaopnAttaches.Length == 0
        select row.Wrong(row.Data.weaopnAttaches, $"{row.Key}.anim needs a line \"grip\" for what the weapon takes the place of");

    /// <summary>
    /// The drawing is read only after the row has passed the test for slots and a script, so
    /// figures without either cost no file access and need no picture here.
    /// </summary>
    public static IEnumerable<Fault> WeaponsHaveASlot(WrittenTables t) =>
        from row in t.Rows<ActorSpine.Data>()
        where row.Data.weaopnAttaches.Length > 0 && FindScript(row.Data.skeletonDataName) != null
        let parts = Doll.Read(Sources.File("pictures", "hunters", row.Data.skeletonDataName + ".svg")).Parts
        from slot in row.Data.weaopnAttaches
        where !parts.Any(part => part.Id == slot)
        select row.Wrong(row.Data.weaopnAttaches, $"{row.Data.skeletonDataName} has no part {slot}");

    /// <summary>
    /// Finds the scripts anew each time it is enumerated. The key of the row is what actors call
    /// spineID and what effects and sounds call actorID, which the joins above rely on.
    /// </summary>
    static IEnumerable<(Row<ActorSpine.Data> Row, AnimationScript Script)> Figures(WrittenTables t) =>
        from row in t.Rows<ActorSpine.Data>()
        let script = FindScript(row.Data.skeletonDataName)
        where script != null
        select (row, script);

    /// <summary>
    /// Names can come twice, and their order matters to BlowsComeInTheirAnimations, which takes the
    /// first that fits.
    /// </summary>
    static IEnumerable<string> NamesOf(ActorSpine.Data row) =>
    [
        .. row.idles, .. row.moves, .. row.attacks, .. row.dies, .. row.skills, .. row.userSkills, .. row.userSkillReadys,
        .. row.crowdControls, .. row.wins, .. row.loses, .. row.events, .. row.retreats,
    ];

    /// <summary>Null for figures that only talk, and for a name that no figure has.</summary>
    static AnimationScript? FindScript(string skeleton) =>
        answered.ContainsKey(skeleton) || Monsters.All.Any(monster => monster.Skeleton == skeleton) ? AnimatedFigures.Find(skeleton) : null;

    /// <summary>
    /// Expects a skeleton that FindScript accepts. One that isn't in the table of answers must
    /// belong to exactly one monster, or Single throws.
    /// </summary>
    static string[] AnswersOf(string skeleton)
    {
        if (answered.TryGetValue(skeleton, out var names)) return names;
        var monster = Monsters.All.Single(one => one.Skeleton == skeleton);
        // These two answer one fixed event, whatever the monster's traits say, so the test must
        // come before the general case.
        if (skeleton is "demonWorrior" or "lamia") return ["fire_attack_hit_01"];
        // A monster has one hit for each move: with a skill, a shooter answers
        // fire_attack_01_hit_01 and fire_skill_01_hit_01, and any other the same two beginning
        // with act.
        string[] moves = monster.HasSkill ? ["attack_01 1", "skill_01 1"] : ["attack_01 1"];
        return monster.IsShooter ? Shots(moves) : Melee(moves);
    }

    /// <summary>
    /// "attack_02 3" becomes act_attack_02_hit_01 to act_attack_02_hit_03. Hits reads only the
    /// first digit after the space, so a move can have at most nine hits.
    /// </summary>
    static string[] Melee(params string[] hits) => Hits("act", hits);
    static string[] Shots(params string[] hits) => Hits("fire", hits);

    /// <summary>"attack_02 3" makes the events of three hits.</summary>
    static string[] Hits(string kind, string[] hits) =>
    [
        .. from hit in hits
           let words = hit.Split(' ')
           from number in Enumerable.Range(1, words[1][0] - '0')
           select $"{kind}_{words[0]}_hit_0{number}",
    ];
}
