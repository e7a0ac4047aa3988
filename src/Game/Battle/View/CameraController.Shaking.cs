using System.Numerics;

namespace LanternMarch.Battle;

partial class CameraController
{
    /// <summary>A shake within so many seconds after another is weaker, but never lower than this, in units.</summary>
    const float SecondsToFullStrength = 2, LeastHeight = 0.08f;

    float shakeTime, shakeHeight, sinceShake = SecondsToFullStrength;

    /// <summary>
    /// A lone shake is as strong as told. In a quick fight one follows another: those stay gentle, or nothing could be read.
    /// </summary>
    public void ShakeCamera(float duration, float power, int vibratio, int randomless) =>
        ShakeCamera(duration, new Vector3(0, power, 0), vibratio, randomless);

    public void ShakeCamera(float duration, Vector3 dir, int vibratio, int randomless)
    {
        if (!_IsOn) return;
        var strength = Math.Clamp(sinceShake / SecondsToFullStrength, 0, 1);
        shakeHeight = Math.Max(LeastHeight, dir.Y * strength) / Math.Max(1, GTimer.speed);
        (shakeTime, sinceShake) = (duration, 0);
    }

    void Tremble()
    {
        sinceShake += Time.Delta;
        var share = shakeTime <= 0 ? 1 : Math.Min(1, sinceShake / shakeTime);
        _Cam.Object.LocalPosition = new Vector3(0, -MathF.Sin(share * MathF.Tau * 1.5f) * (1 - share) * shakeHeight, 0);
    }
}
