using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>Fights to look at: a usual one, one with a boss, and the fullest there can be.</summary>
static class FightPage
{
    static readonly string[] team = ["darkKnight", "barbarian", "ronin", "gumiho", "witch", "exorcist"];

    /// <summary>The fullest: thirty fighters and the lantern bearer, with the interface around them.</summary>
    [Page("fight_full")]
    internal static void Build() => Build("full", speed: 1);

    [Page("fight")]
    internal static void BuildUsual() => Build("usual", speed: 1);

    [Page("fight_boss")]
    internal static void BuildBoss() => Build("boss", speed: 1);

    /// <summary>Kinds: usual, boss, king, full; anything else is taken for groups of foes, as in "mm r".</summary>
    internal static void Build(string kind, float speed, params string[] hunters)
    {
        // Groups one behind the other, in the letters of the spawn table; numbers are sizes of bosses.
        var (crowds, health, place) = kind switch
        {
            "boss" => ("mm mr 2", 12, "moon"),
            "king" => ("mm mr 3", 12, "moon"),
            "full" => ("mmmmrrss mmmMrRss mmmMrRss", 30, "graves"),
            "usual" => ("mmmr mMr mms", 12, "gate"),
            _ => (kind, 12, "gate"),
        };
        GTimer.speed = speed;
        FieldPage.Build(place);
        var eye = new SceneObject("Eye") { LocalPosition = new(0, FieldCamera.Height, 0) }.Add<FieldCamera>();
        Camera.Main!.Object.SetParent(eye.Object, keepWorld: false);
        var bout = new SceneObject("Bout").Add<Bout>(b =>
        {
            (b.View, b.Overheads) = (eye, Overheads.Make());
            b.NextFoes = (bout, x) => Send(bout, crowds, x, health);
        });
        foreach (var hunter in (hunters.Length > 0 ? hunters : team).Append("bringer"))
        {
            var row = Actor.Db.data[hunter];
            bout.Place(hunter, row.rail_x, row.rail_y, isFoe: false, strength: 4, health: 14);
        }
    }

    static void Send(Bout bout, string crowds, float from, double health)
    {
        foreach (var (group, crowd) in crowds.Split(' ').Index())
            foreach (var letter in crowd) Place(bout, letter, from + (group + 1) * Rules.Db.data.enemySpawnDistance, health);
    }

    static void Place(Bout bout, char letter, float x, double health)
    {
        var foe = letter switch { 'm' => "100", 'r' => "110", 'M' => "120", 'R' => "130", 's' => "140", '2' => "122", _ => "253" };
        var (row, chance) = (Actor.Db.data[foe], World.Current.Chance);
        var y = row.location == LOCATION.SKY ? 1.3f : row.size switch
        {
            ACTOR_SIZE.s => chance.Range(-2.5f, -0.9f),
            ACTOR_SIZE.m => chance.Range(-2.5f, -1.5f),
            ACTOR_SIZE.l => -1.5f,
            _ => -2.5f,
        };
        var strength = row.size == ACTOR_SIZE.s ? 1 : 4;
        bout.Place(foe, x + chance.Range(0f, 4), y, isFoe: true, strength, health * (strength == 1 ? 1 : 12));
    }
}
