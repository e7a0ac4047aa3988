/*
 * Checks what CameraController shows as it tracks a hunter, is dragged, zooms in on somebody and
 * goes back to the start, and that news waits for a boss. Each test makes its own camera, lets
 * time pass with Play and reads the camera's position, state or HalfHeight. Input comes from the
 * world's simulated press, move and release.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using Placing = LanternMarch.Battle.Placing;

namespace LanternMarch.Tests.Battle;

/// <summary>What the player sees of the field.</summary>
public sealed class CameraTests : ArenaTest
{
    [Fact]
    public void A_press_that_strays_moves_nothing_and_a_drag_looks_as_far_as_the_field_goes()
    {
        var (middle, hunter) = (new Vector2(640, 360), Place("darkKnight"));
        var camera = new SceneObject("Camera").Add<CameraController>();
        camera.SetTarget(hunter.Object);
        camera.SetState(CAMERA_STATE.TRACKING);
        Play();

        World.Input.Press(middle);
        // Offsets count from the point of the press. A stray of 40 upright and 9 across is still
        // tracking, while 12 across starts a drag, so only the way across decides.
        foreach (var (x, y, state) in new[] { (9, 40, CAMERA_STATE.TRACKING), (12, 0, CAMERA_STATE.DRAGGING), (-400, 0, CAMERA_STATE.DRAGGING) })
        {
            World.Input.Move(middle + new Vector2(x, y));
            Assert.Equal(state, camera.GetState());
        }
        // The finger rests at -400 while the camera moves on, until the field's end stops it at
        // 80.
        Play(30);
        Assert.Equal(80, camera.Object.Position.X);
        World.Input.Release(middle);
        Play(5);
        Assert.Equal(hunter.Object.Position.X, camera.Object.Position.X, 0.1);
    }

    /// <summary>The player may light the Blaze in a stage's last second.</summary>
    [Fact]
    public void A_stage_begins_in_full_view_whomever_the_last_one_turned_to()
    {
        var camera = new SceneObject("Camera").Add<CameraController>();
        camera.SetFocusObject(Place("darkKnight").Object, default, time: 1.5f, zoomSize: 3);
        // The focus lasts 1.5 seconds, so a full second of it is left when the camera is sent back
        // to the start.
        Play(0.5);
        Assert.Equal(3, camera._Cam.HalfHeight);
        camera.MoveToStartPosition();
        Assert.Equal(4.5f, camera._Cam.HalfHeight);
        // This plays through the rest of the old focus, which must not zoom in again.
        Play(1);
        Assert.Equal(4.5f, camera._Cam.HalfHeight);
    }

    [Fact]
    public void The_picture_dashes_and_never_jumps_after_whoever_leaps_or_comes_next()
    {
        var (camera, leaper, next) = (new SceneObject("Camera").Add<CameraController>(), new SceneObject("Leaper"), new SceneObject("Next"));
        Turn(leaper);
        Play(0.2);
        // The target leaps 8 units while the camera is still busy with it, far more than the 1.5
        // that one step may cover.
        leaper.Position = new(8, 0, 0);
        Follow(leaper);
        Turn(next);
        Follow(next);

        void Turn(SceneObject target) => camera.SetFocusObject(target, default, time: 1.5f, zoomSize: 3);

        void Follow(SceneObject target)
        {
            for (var i = 0; i < 30; i++)
            {
                var before = camera.Object.Position.X;
                Play();
                Assert.InRange(camera.Object.Position.X - before, -1.5f, 1.5f);
            }
            Assert.Equal(target.Position.X, camera.Object.Position.X, 0.1);
        }
    }

    [Fact]
    public void News_waits_until_a_boss_has_appeared_even_after_an_answer_to_a_press()
    {
        new SceneObject("Camera").Add<CameraController>();
        var hunter = Place("darkKnight");
        Placing.PlaceEnemy("100", ACTOR_SIZE.l, isBoss: true, hunter.Object.Position + Vector3.UnitX * 5);
        Broadcaster.SendEvent(Constant.EVENT.BOSS_APPEARED);
        var news = new SceneObject("News").Add<Turn>(t => t.Importance = Importance.News);
        Play();
        Assert.False(news.HasCome);
        // The answer comes and goes while the boss is still appearing. Its end must not let the
        // waiting news through.
        var answer = new SceneObject("Answer").Add<Turn>(t => t.Importance = Importance.Answer);
        Play(0.1);
        answer.Object.Destroy();
        Play(0.1);
        Assert.False(news.HasCome);
        Play(2);
        Assert.True(news.HasCome);
    }
}
