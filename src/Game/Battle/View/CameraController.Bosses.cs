using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

// The camera shows a boss when he arrives and when he falls.
partial class CameraController
{
    UI.Turn bossMoment;

    void WatchForBosses()
    {
        this.Hear(Constant.EVENT.BOSS_APPEARED, () =>
        {
            if (StageMan.In.actors.Find(static actor => actor.isBoss) is { } boss) Present(boss, 1.2f, 1.6f, 3.7f);
        });
        this.Hear<Actor>(Constant.EVENT.ACTOR_DIE, fallen =>
        {
            if (fallen.isBoss) Present(fallen, 1, 1.8f, 3.4f);
        });
    }

    void Present(Actor boss, float height, float time, float zoomSize)
    {
        if (!_IsOn) return;
        // In a fast battle for less long: the hunters may be outside the picture, and the fight goes on.
        SetFocusObject(boss.view, new Vector3(0, height, 0), time / MathF.Sqrt(Math.Max(1, GTimer.speed)), zoomSize);
        ClearPicture(isOn: true);
    }

    /// <summary>Keeps all that would lie over him out of the picture: announcements wait, and the hunters' talk isn't seen.</summary>
    void ClearPicture(bool isOn)
    {
        bossMoment.Enabled = isOn;
        StageMan.In.uiDialogHolder.GetAdd<Opacity>().Value = isOn ? 0 : 1;
    }
}
