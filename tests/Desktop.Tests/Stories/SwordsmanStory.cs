/*
 * Plays a fighter's whole visit from a pool, twice over. The test registers a prefab, puts it into
 * the pool and pops it; after that the passing of time alone drives him. An event of his animation
 * makes the sword strike, the contact calls Suffer on the dummy it met, and the end of the
 * animation hands him back to the pool under PoolKey.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Desktop.Tests.Stories;

/// <summary>A fighter from a pool: his animation says when he strikes, a contact says whom, and when he is done he returns.</summary>
public sealed class SwordsmanStory : TestWorld
{
    [Fact]
    public void A_swordsman_comes_strikes_whoever_stands_before_him_and_goes()
    {
        GameStart.Run();
        ResourceMan.In.LoadAllPrefabs(new Template("Swordsman", o => o.Add<Swordsman>()));
        TimeoutPoolManager.In.PrePush("Swordsman", PoolObjectFactory.Create, null, 1);
        var (near, far) = (Dummy(1.5f), Dummy(5));

        for (var visit = 1; visit <= 2; visit++)
        {
            var swordsman = TimeoutPoolManager.In.Pop<Swordsman>("Swordsman")!;
            Play(0.3);
            // The blow has to fall between 0.3 and 0.6 seconds after the pop, so the count is
            // checked on both sides of it.
            Assert.Equal(visit - 1, near.Blows);
            Play(0.3);
            Assert.Equal(visit, near.Blows);
            Play(1);
            Assert.False(swordsman.Object.IsActive);
        }
        Assert.Equal((2, 0), (near.Blows, far.Blows));
    }

    static Dummy Dummy(float x) => new SceneObject("Dummy") { Position = new Vector3(x, 0, 0) }.Add<Dummy>();

    sealed class Swordsman : Component, IPoolObject
    {
        SkeletonAnimation figure;
        AttackBox sword;

        public string PoolKey { get; set; } = "";

        protected override void Build()
        {
            figure = Object.Add<SkeletonAnimation>(f => f.Skeleton = World.Current.Content.Skeletons["darkKnight"]);
            // Centred at 1 and 2 wide, the box covers 0 to 2 along x: the dummy at 1.5 is inside,
            // the one at 5 is not.
            sword = Object.Add<AttackBox>(s => (s.Centre, s.Size, s.Enabled) = (new(1, 1), new(2, 2), false));
            // Subscribed here rather than in Activate, which a second visit repeats: one strike
            // would then count twice.
            sword.Entered += body => body.Object.Find<Dummy>()?.Suffer();
        }

        public void Activate(float life_time) => figure.State!.Set("attack_01").Listen(OnEvent, Recycle);

        void OnEvent(string name)
        {
            if (name == "act_attack_01_hit_01") sword.Strike();
        }

        public void SetPosition(Vector3 pos) => Object.Position = pos;
        public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

sealed class Dummy : Component
{
    public int Blows { get; private set; }

    protected override void Build() => Object.Add<Body>(b => b.Centre = new(0, 1));

    public void Suffer() => Blows++;
}
