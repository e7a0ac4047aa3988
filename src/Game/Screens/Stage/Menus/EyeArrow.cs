using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>What draws the eye to something new until it is told to stop.</summary>
public interface IDisplayable
{
    void Show();
    void Stop();
}

/// <summary>
/// Points for some seconds at what has just opened. In a closed menu it waits until that is opened, and beside a red dot until that is lit.
/// </summary>
public sealed class EyeArrow : Component, IDisplayable
{
    const float Way = 12;

    bool isWaiting;
    Routine? ending;

    public Timeline animArrow { get; private set; }
    public string animName { get; set; } = "EyeArrow";
    public float notiTime { get; set; } = 10;
    public UI.Noti? Dot { get; set; }

    protected override void Build()
    {
        Image arrow;
        this.Size(40, 40).With(arrow = Icon("arrow", 40).Turned(-90));
        animArrow = Object.Add<Timeline>();
        // From nothing to the right, and gone again.
        animArrow.Add(animName, 0.9f, share =>
        {
            arrow.SetAlpha(Math.Min(1, 3 * MathF.Sin(share * MathF.PI)));
            arrow.Rect.Shift = new Vector2(Way * Ease.OutQuad(share), 0);
        }, loops: true);
    }

    protected override void OnEnable() => Freeze();

    protected override void Update()
    {
        if (isWaiting) Show();
    }

    public void Show()
    {
        isWaiting = !IsActive || Dot is { icon.showing: false };
        if (!isWaiting) PlayNoti(notiTime);
    }

    public void PlayNoti(float sec)
    {
        animArrow.Play(animName, 0, 1);
        ending?.Stop();
        ending = StartRoutine(StopIn(sec));
    }

    public void Stop() => StopAni();

    public void StopAni()
    {
        isWaiting = false;
        ending?.Stop();
        if (IsActive) Freeze();
    }

    IEnumerator<Wait> StopIn(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Freeze();
    }

    void Freeze() => animArrow.Play(animName, 0, 0);
}
