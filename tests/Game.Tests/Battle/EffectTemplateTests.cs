/*
 * Checks the effects named in the tables: that each one draws something, ends by itself unless a
 * shot or zone owns it, and sounds only when shown. Every effect is put into the pool with
 * PrePush, taken out with Pop and given time to play.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Game.Tests.Battle;

public class EffectTemplateTests : TestWorld
{
    /// <summary>Only shots and zones end their effects themselves. What an animation's event or a blow shows, nobody looks after.</summary>
    [Fact]
    public void Each_effect_of_the_tables_shows_and_what_nobody_owns_returns_by_itself()
    {
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        var owned = Projectile.Db.data.Values.Select(p => p.bodyFxID).Concat(Zone.Db.data.Values.Select(z => z.effectID)).ToHashSet();
        // An effect that an event also starts loses its exemption, as in that use nobody would end
        // it.
        owned.ExceptWith(Effect.Db.data.Values.Where(e => e.eventName != "").Select(e => e.prefabName));
        foreach (var name in Effect.Db.data.Values.Select(e => e.prefabName).Distinct())
        {
            TimeoutPoolManager.In.PrePush(name, PoolObjectFactory.Create, null, 1);
            var effect = TimeoutPoolManager.In.Pop<PoolobjectParticle>(name)!;
            effect.SetPosition(Vector3.Zero);
            Play(0.1);
            var painter = new Painter();
            painter.Collect();
            Assert.True(painter.Vertices.Length > 0, $"{name} shows nothing");
            Play(2);
            Assert.True(!effect.Object.IsActive || owned.Contains(name), $"{name} never ends");
            // An owned effect may still be running. Left on the field, it would give the next
            // one's painter vertices and hide that it shows nothing.
            effect.Recycle();
        }
    }

    [Fact]
    public void An_effect_is_heard_when_it_shows_and_not_as_its_pool_is_filled()
    {
        GameStart.Run();
        TimeoutPoolManager.In.PrePush("bolt_burst", PoolObjectFactory.Create, null, 1);
        Play(0.1);
        // Filling the pool creates the effect without showing it, so no sound may start.
        Assert.Empty(Sounds.Current.Playing);
        TimeoutPoolManager.In.Pop("bolt_burst");
        Play(0.1);
        Assert.Equal("arrow_hit", Assert.Single(Sounds.Current.Playing).Clip.Name);
    }
}
