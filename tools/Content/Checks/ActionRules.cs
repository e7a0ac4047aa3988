/*
 * Holds the written tables of actions, skills, projectiles, zones, effects, sounds and buffs
 * against each other and against names that code relies on. Each method is one rule that takes the
 * tables and returns a fault for each breach, or nothing when all is well. The rules share no
 * state and can run in any order. Most filter the rows of a table and let Wrong join the bad value
 * with what was expected.
 */
using LanternMarch.Content.Sounds;
using LanternMarch.Tables;
using Effect = LanternMarch.Tables.Effect;

namespace LanternMarch.Content.Checks;

/// <summary>Blows, skills, shots, and what they show.</summary>
static class ActionRules
{
    /// <summary>The barbarian's class looks this action up by its id.</summary>
    public static IEnumerable<Fault> TheWarCryIsThere(WrittenTables t) => t.Demand(TableKind.ActorAction, "warcry");

    public static IEnumerable<Fault> ActionsKnowWhereTheirTargetsStand(WrittenTables t) => t.Rows<ActorAction.Data>()
        .Where(row => row.Data.conditionLocate == LOCATION.NONE).Select(row => row.Wrong(row.Data.conditionLocate, "LAND, SKY or BOTH"));

    /// <summary>
    /// The action type plays no part, so skills of monsters, which name no skillID, need damage
    /// values here too.
    /// </summary>
    public static IEnumerable<Fault> BlowsHaveADamage(WrittenTables t) => t.Rows<ActorAction.Data>()
        .Where(row => row.Data is { skillID: "", dmgValues.Length: 0 })
        .Select(row => row.Wrong(row.Data.dmgValues, "one for each hit of the animation"));

    /// <summary>
    /// The first half finds skill actions without a statID, the second those that differ from their
    /// row in Skill. An action with NONE can therefore be reported twice, and one whose skillID has
    /// no row in Skill drops out of the join and is only seen by the first half.
    /// </summary>
    public static IEnumerable<Fault> SkillsReadTheirOwnHuntersFigures(WrittenTables t) => t.Rows<ActorAction.Data>()
        .Where(row => row.Data is { skillID: not "", statID: STAT.NONE })
        .Select(row => row.Wrong(row.Data.statID, "the figures of the skill"))
        .Concat(from row in t.Rows<ActorAction.Data>()
                join skill in t.Rows<Skill.Data>() on row.Data.skillID equals skill.Key
                where skill.Data.statID != row.Data.statID
                select row.Wrong(row.Data.statID, $"the skill {skill.Key} has {skill.Data.statID}"));

    /// <summary>
    /// There must be exactly one buff: none or two fail the list pattern before the kind is
    /// compared. Having a projectile decides the kind, so a skill that shoots and has KnockBack
    /// alone is a fault.
    /// </summary>
    public static IEnumerable<Fault> MonstersStunOrThrowBack(WrittenTables t) => t.Rows<ActorAction.Data>()
        .Where(row => row.Data is { actionType: ACTION_TYPE.skill, skillID: "" }
            && (row.Data.buffs is not [var buff] || buff != (row.Data.projectileID == "" ? BUFF.KnockBack : BUFF.Stun)))
        .Select(row => row.Wrong(row.Data.buffs, "Stun for a shot, KnockBack for a blow"));

    public static IEnumerable<Fault> ShotsBurstAsTheirCodeExpects(WrittenTables t)
    {
        // Prefabs in neither list may burst on any condition; only their speed is checked. A
        // listed one can get two faults, for its condition and for its speed.
        string[] piercing = ["BoltDanceBullet", "DragonShotBullet", "JadeBombBullet"], opening = ["ExorcismBullet", "PurificationBullet"];
        foreach (var row in t.Rows<Projectile.Data>())
        {
            if (piercing.Contains(row.Data.prefabName) && row.Data.burstCondition != BURST_CONDITION.NotOnlyTarget)
                yield return row.Wrong(row.Data.burstCondition, "NotOnlyTarget: it flies through everyone");
            if (opening.Contains(row.Data.prefabName) && row.Data.burstCondition != BURST_CONDITION.Arrived)
                yield return row.Wrong(row.Data.burstCondition, "Arrived: it opens a circle where it lands");
            if (row.Data.speed <= 0) yield return row.Wrong(row.Data.speed, "above 0, or it never arrives");
        }
    }

    /// <summary>The class of a skill's shot decides what it does, so each hunter throws his own.</summary>
    public static IEnumerable<Fault> HuntersSkillsThrowAndOpenTheirOwn(WrittenTables t)
    {
        (string skill, string shot)[] shots =
        [
            ("EX0100", "PurificationBullet"), ("EX0101", "ExorcismBullet"), ("DM0100", "TargetingBullet"), ("DM0101", "BoltDanceBullet"),
            ("GM0101", "SpiritBallBullet"), ("RN0100", "DragonShotBullet"), ("RN0101", "FusilladeBullet"), ("FA0101", "LonginusBullet"),
        ];
        (string skill, string place)[] places =
        [
            ("EX0100", "PurificationZone"), ("EX0101", "ExorcismZone"), ("VD0101", "DeadBombZone"), ("WC0100", "LightningZone"),
            ("WC0101", "ThunderZone"), ("GM0100", "JadeBombZone"),
        ];
        // Actions name a projectile or zone by row key, while the lists above name prefabs, so
        // these two maps lead from one to the other. An id without a row gives null, which equals
        // no prefab and is reported as well.
        var thrown = t.Rows<Projectile.Data>().ToDictionary(row => row.Key, row => row.Data.prefabName);
        var opened = t.Rows<Zone.Data>().ToDictionary(row => row.Key, row => row.Data.prefabName);
        foreach (var row in t.Rows<ActorAction.Data>())
        {
            foreach (var (skill, shot) in shots)
                if (row.Data.skillID == skill && thrown.GetValueOrDefault(row.Data.projectileID) != shot)
                    yield return row.Wrong(row.Data.projectileID, $"a {shot}");
            // EX0100 and EX0101 stand in both lists and so need the right shot and the right zone.
            // A skill in one list only isn't checked for the other.
            foreach (var (skill, place) in places)
                if (row.Data.skillID == skill && opened.GetValueOrDefault(row.Data.zoneID) != place)
                    yield return row.Wrong(row.Data.zoneID, $"a {place}");
        }
    }

    /// <summary>
    /// Demands two effects by id, then looks up the strip that each prefab name leads to and
    /// reports those that aren't among the drawn pictures.
    /// </summary>
    public static IEnumerable<Fault> EffectsAreDrawn(WrittenTables t, DrawnPictures pictures) =>
        t.Demand(TableKind.Effect, "50000", "50100")
        .Concat(t.Rows<Effect.Data>().Where(row => !pictures.HasStrip(EffectTemplates.PlacingOf(row.Data.prefabName).Strip))
            .Select(row => row.Wrong(row.Data.prefabName, "no effect is drawn by this name")));

    public static IEnumerable<Fault> SoundsThatCodeAsksForAreThere(WrittenTables t) =>
        t.Demand(TableKind.Sound, "1000", "20000", "20010", "20020", "20030", "20040");

    public static IEnumerable<Fault> SoundsCanBeHeard(WrittenTables t)
    {
        // Music and effects go into one set, so a sound row may name a clip of either kind.
        var clips = SoundList.Music.Select(tune => tune.Name).Concat(SoundList.Effects.Select(effect => effect.Name)).ToHashSet();
        return t.Rows<Sound.Data>().Where(row => !clips.Contains(row.Data.resource))
            .Select(row => row.Wrong(row.Data.resource, "no recipe plays it"));
    }

    public static IEnumerable<Fault> SoundsGoThroughAMixer(WrittenTables t)
    {
        var mixers = Mixers.Make();
        // An unknown mixer makes the whole chain null, and null != 1 is true, so it is reported
        // just like a mixer where the group is found twice or not at all.
        return t.Rows<Sound.Data>()
            .Where(row => Array.Find(mixers, mixer => mixer.Name == row.Data.mixer)?.FindGroups(row.Data.mixerGroup).Count != 1)
            .Select(row => row.Wrong(row.Data.mixer, $"a mixer with one group \"{row.Data.mixerGroup}\""));
    }

    /// <summary>
    /// The factory is compared as text with the name of the enum member, so renaming a member of
    /// FACTORY_KIND also changes what ResourceInfo must say. A template without a row there gives
    /// null and is a fault.
    /// </summary>
    public static IEnumerable<Fault> TemplatesComeFromTheRightFactory(WrittenTables t)
    {
        var factories = t.Rows<ResourceInfo.Data>().ToDictionary(row => row.Key, row => row.Data.factoryID);
        IEnumerable<Fault> Check<T>(FACTORY_KIND factory, Func<T, string> template) =>
            from row in t.Rows<T>()
            where factories.GetValueOrDefault(template(row.Data)) != factory.ToString()
            select row.Wrong($"its template \"{template(row.Data)}\" is made by {factory}: so its row in ResourceInfo must say");

        return Check<Actor.Data>(FACTORY_KIND.Actor, row => row.prefabName)
            .Concat(Check<Projectile.Data>(FACTORY_KIND.Projectile, row => row.prefabName))
            .Concat(Check<Zone.Data>(FACTORY_KIND.ZoneObject, row => row.prefabName));
    }

    /// <summary>
    /// Goes from the enum to the table, so a new member of BUFF is reported until a row has it as
    /// its buffKind. The fault has an empty key because there is no row to point to.
    /// </summary>
    public static IEnumerable<Fault> EveryBuffHasAnIcon(WrittenTables t) => Enum.GetValues<BUFF>()
        .Where(buff => buff != BUFF.None && !t.Rows<Buff.Data>().Exists(row => row.Data.buffKind == buff))
        .Select(buff => new Fault(TableKind.Buff, "", $"{buff} has no row"));
}
