using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.Tables;
using LanternMarch.UserData;
using Placing = LanternMarch.Battle.Placing;

namespace LanternMarch.Gallery;

/// <summary>Fights to look at: a usual one, one with a boss, and the fullest there can be.</summary>
static class FightPage
{
    /// <summary>The height at which the stage's camera stands.</summary>
    const float Height = -0.4f;

    static readonly string[] team = ["darkKnight", "barbarian", "ronin", "gumiho", "witch", "exorcist"];

    [Page("fight")]
    internal static void BuildUsual() => Build("usual", speed: 1);

    [Page("fight_boss")]
    internal static void BuildBoss() => Build("boss", speed: 1);

    /// <summary>With each fighter's figures over his head.</summary>
    [Page("fight_figures")]
    internal static void BuildWithFigures()
    {
        Build("usual", speed: 1);
        foreach (var actor in StageMan.In.actors) actor.statLog.OnOffStat();
    }

    /// <summary>Thirty fighters and the lantern bearer, with the interface around them.</summary>
    [Page("fight_full")]
    internal static void Build() => Build("full", speed: 1);

    /// <summary>Kinds: usual, boss, king, full; anything else is taken for groups of foes, as in "mm r".</summary>
    internal static void Build(string kind, float speed, params string[] hunters)
    {
        // Groups one behind the other, in the letters of the spawn table; numbers are sizes of bosses.
        var (foes, stage, place) = kind switch
        {
            "boss" => ("mm mr 2", 60, "moon"),
            "king" => ("mm mr 3", 60, "moon"),
            "full" => ("mmmmrrss mmmMrRss mmmMrRss", 75, "graves"),
            "usual" => ("mmmr mMr mms", 60, "gate"),
            _ => (kind, 60, "gate"),
        };
        Players.Fighting(stage);
        GTimer.speed = speed;
        var eye = OpenField(place);
        new SceneObject("Crowds").Add<Crowds>(c => (c.Eye, c.Foes) = (eye, foes));
        Arena.Open([.. hunters.Length > 0 ? hunters : team, Hunters.bringer]);
        StageMan.In.StartCurMode();
    }

    /// <summary>The first hell in one of its looks, with the interface around it. The fight follows.</summary>
    internal static CameraController OpenField(string look)
    {
        Camera.Main!.Object.Destroy();
        var eye = new SceneObject("Eye").Add<CameraController>();
        eye.CameraInit(CAMERA_STATE.TRACKING, new(0, Height, 0), null, default);
        Scenery.Make(Place.Get("dosan"), Place.Get("dosan").Variant(look), Height);
        UICanvas.Make();
        UIID.Pan_Stage.Open();
        return eye;
    }

    /// <summary>Whenever all foes are gone, the next come.</summary>
    sealed class Crowds : Component
    {
        internal CameraController Eye { get; set; }
        internal string Foes { get; set; }

        protected override void Update()
        {
            var front = StageMan.In.finder.FindActorForCamTracking(ACTOR_TAG.ALLY, Finder.Dir.Right, 0);
            if (front != null) Eye.SetTarget(front.Object);
            if (StageMan.In.actors.Exists(a => a.battle.actorTag == ACTOR_TAG.ENEMY)) return;
            foreach (var actor in StageMan.In.actors) actor.battle.stat.Recover();
            Send(front?.Object.Position.X ?? 0);
        }

        void Send(float from)
        {
            foreach (var (group, crowd) in Foes.Split(' ').Index())
                foreach (var letter in crowd) PlaceFoe(letter, from + (group + 1) * Rules.Db.data.enemySpawnDistance);
        }

        static void PlaceFoe(char letter, float x)
        {
            var foe = letter switch { 'm' => "100", 'r' => "110", 'M' => "120", 'R' => "130", 's' => "140", '2' => "122", _ => "253" };
            var (row, chance) = (Tables.Actor.Db.data[foe], World.Current.Chance);
            var y = row.location == LOCATION.SKY ? 1.3f : row.size == ACTOR_SIZE.s ? chance.Range(-2.5f, -0.9f) : row.size == ACTOR_SIZE.l ? -1.5f : -2.5f;
            Placing.PlaceEnemy(foe, row.size, isBoss: row.size != ACTOR_SIZE.s, new Vector3(x + chance.Range(0f, 4), y, 0));
        }
    }
}
