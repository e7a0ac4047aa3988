using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>Which skeleton each fighter has, and which animations show each state.</summary>
static class SpineTable
{
    public static void Fill(TableBook book)
    {
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true))
            Add(book, hunter, hunter, row => (row.attacks, row.skills, row.userSkills, row.weaopnAttaches) =
                (["attack_01", "attack_02"], ["skill_01", "skill_02"], ["userSkill_01"], WeaponSlots(hunter)));
        foreach (var monster in Monsters.All.Append(Monsters.King))
            Add(book, MonsterActors.SpineOf(monster), monster.Skeleton, row => row.skills = monster.HasSkill ? ["skill_01"] : []);

        var rows = book.Get<ActorSpine.DataSet>().data;
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: false))
        {
            if (!rows.ContainsKey(hunter)) Add(book, hunter, hunter, row => row.attacks = []);
            var row = rows[hunter];
            (row.wins, row.loses, row.retreats) = (["win_01"], ["lose_01", "lose_02"], ["retreat_01"]);
            row.portSkeletonDataName = hunter;
        }

        // The barbarian's third animation of a skill is for the blows during his song. The bringer runs to boxes and opens them.
        rows[Hunters.barbarian].skills = ["skill_01", "skill_02", "skill_03"];
        rows[Hunters.bringer].moves = ["move_01", "move_02"];
        rows[Hunters.bringer].events = ["event_01"];
        // Whoever was summoned leaves the field with the hunters.
        Add(book, MonsterActors.Summoned, MonsterActors.Summoned, row =>
            (row.events, row.wins, row.retreats) = (["event_01"], ["move_01"], ["move_01"]));
    }

    static void Add(TableBook book, string spine, string skeleton, Action<ActorSpine.Data> adjust)
    {
        var row = new ActorSpine.Data
        {
            actorID = spine,
            skeletonDataName = skeleton,
            idles = ["idle_01"],
            moves = ["move_01"],
            attacks = ["attack_01"],
            dies = ["die_01"],
            crowdControls = ["knockback_01", "stun_01"],
        };
        adjust(row);
        book.Get<ActorSpine.DataSet>().data.Add(spine, row);
    }

    /// <summary>The equipped weapon takes the place of whatever has a grip in the hunter's animation file.</summary>
    static string[] WeaponSlots(string hunter) => AnimatedFigures.Find(hunter) is { } script ? [.. script.Grips.Keys] : [];
}
