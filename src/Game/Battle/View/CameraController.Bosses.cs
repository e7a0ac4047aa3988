using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

// A boss has two great moments: he comes, and he falls.
partial class CameraController
{
    void WatchForBosses()
    {
        this.Hear(Constant.EVENT.BOSS_APPEARED, () =>
        {
            if (StageMan.In.actors.Find(static actor => actor.isBoss) is { } boss) SetFocusObject(boss.Object, new Vector3(0, 1.2f, 0), 1.6f, 3.7f);
        });
        this.Hear<Actor>(Constant.EVENT.ACTOR_DIE, fallen =>
        {
            if (fallen.isBoss) SetFocusObject(fallen.Object, new Vector3(0, 1, 0), 1.8f, 3.4f);
        });
    }
}
