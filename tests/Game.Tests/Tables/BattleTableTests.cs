/*
 * Tests lookups for effects, sounds, buff icons, pooled resources and projectile paths. The tests
 * give their tables to Fill and query them by static calls, except the projectile test, which
 * passes JSON straight to Init so that the parsing itself is tested. Where several rows match,
 * table order decides, and a plain miss gives null or an empty sequence.
 */
using System.Text;
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class BattleTableTests : TableTest
{
    [Fact]
    public void Effects_and_sounds_answer_an_animations_event_with_their_first_row()
    {
        // Rows 9 and 1 share actor and event. The higher key stands first, so the expected answer
        // 9 shows that table order counts, not key order.
        Fill<Effect>(new Effect.DataSet
        {
            data =
            {
                ["9"] = new() { fxID = "9", actorID = "ronin", eventName = "fx_slash", prefabName = "Slash" },
                ["1"] = new() { fxID = "1", actorID = "ronin", eventName = "fx_slash" },
                ["2"] = new() { fxID = "2", actorID = "witch", eventName = "fx_slash" },
            },
        });
        Fill<Sound>(new Sound.DataSet
        {
            data =
            {
                [5] = new() { id = 5, actorID = "ronin", spineEventName = "sf_slash", resource = "slash" },
                [4] = new() { id = 4, actorID = "ronin", spineEventName = "sf_slash" },
            },
        });

        Assert.Equal("9", Effect.GetDataWithEventName("ronin", "fx_slash")!.fxID);
        Assert.Equal("2", Effect.GetDataWithEventName("witch", "fx_slash")!.fxID);
        Assert.Null(Effect.GetDataWithEventName("witch", "fx_other"));
        Assert.Equal(5, Sound.GetDataWithEventName("ronin", "sf_slash")!.id);
        Assert.Null(Sound.GetDataWithEventName("witch", "sf_slash"));
        Assert.Equal(("slash", null), (Sound.GetResName(5), Sound.GetResName(6)));

        Assert.Equal(("Slash", null), (Effect.GetPrefabName("9"), Effect.GetPrefabName("0")));
        Assert.Empty(TakeLog());
        // Get logs a missing key, whereas GetPrefabName above returned null for the same key
        // without logging.
        Assert.Null(Effect.Get("0"));
        Assert.Equal(["Error: [Table] FX Key Not Found 0"], TakeLog());
    }

    [Fact]
    public void Icons_and_pools_are_found_by_what_they_are_for()
    {
        Fill<Buff>(new Buff.DataSet { data = [new() { buffKind = BUFF.Stun, spriteName = "stars" }, new() { buffKind = BUFF.Stun }] });
        Fill<ResourceInfo>(new ResourceInfo.DataSet
        {
            data =
            {
                ["b"] = new() { factoryID = "PoolObject" },
                ["x"] = new() { factoryID = "Actor" },
                ["a"] = new() { factoryID = "PoolObject" },
            },
        });

        Assert.Equal(("stars", null), (Buff.GetBuffSpriteName(BUFF.Stun), Buff.GetBuffSpriteName(BUFF.Warcry)));
        Assert.Equal(["b", "a"], ResourceInfo.GetIds("PoolObject"));
        Assert.Empty(ResourceInfo.GetIds("ZoneObject"));
    }

    [Fact]
    public void Asking_during_a_fight_allocates_nothing()
    {
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Slash", ""] } });
        Fill<Effect>(new Effect.DataSet { data = { ["1"] = new() { actorID = "ronin", eventName = "fx_slash" } } });
        // The Sound and Buff tables stay empty, so the measured run covers misses as well as hits.
        Fill<Sound>(new Sound.DataSet());
        Fill<Buff>(new Buff.DataSet());
        Fill<Stat>(new Stat.DataSet { data = { [STAT.ATK] = new() { skillStartVals = [1], skillAddVals = [1] } } });
        var stats = new DicStat();

        void Ask()
        {
            Effect.GetDataWithEventName("ronin", "fx_slash");
            Sound.GetDataWithEventName("ronin", "sf_slash");
            Buff.GetBuffSpriteName(BUFF.Stun);
            StringTools.ToLang(1);
            Stat.AccumulateSklllStat(stats, "ronin", STAT.ATK, 1, 5);
        }

        // This first run keeps one-time costs, such as JIT compilation, out of the measured one.
        Ask();
        Assert.Equal(0, Allocated.By(Ask));
    }

    [Fact]
    public void A_shots_path_is_written_by_name_and_a_wrong_name_is_refused()
    {
        // The question mark in the JSON is replaced by the name under test. Reading without an
        // exception is the success case, and a refusal must name the field moveType.
        static void Read(string path) => new Projectile().Init(
            TableMan.In.GetInfo(TableKind.Projectile),
            Encoding.UTF8.GetBytes("""{"data":{"bolt":{"moveType":"?"}}}""".Replace("?", path)));

        Read("linear");
        Assert.Contains("moveType", Assert.ThrowsAny<Exception>(() => Read("Zigzag")).Message);
    }
}
