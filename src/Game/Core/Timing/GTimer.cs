using LanternMarch.DirizuroCommon;

namespace LanternMarch;

/// <summary>The battle clock: the frame's time at the battle's own speed.</summary>
public sealed class GTimer : MonoSingleton<GTimer>
{
    static readonly WorldLocal<Pace> pace = new(() => new Pace { Speed = 0 });

    /// <summary>Given to all that fights.</summary>
    public static Pace Pace => pace.Value;

    /// <summary>0 while the battle is paused, and until the speed is first set.</summary>
    public static float speed { get => Pace.Speed; set => Pace.Speed = value; }

    public static float deltaTime => Time.Delta * speed;

    /// <summary>Real seconds that a stretch of battle time takes; endless while the battle is paused.</summary>
    public static float GetTerm(float term) => speed == 0 ? 9999999 : term / speed;

    public void Init() => SetCurrentModeSpeed();

    public void SetCurrentModeSpeed()
    {
        if (World.Current.Scenes.Find<IBattleSpeed>() is { } rule) speed = rule.GetRealGameSpeed();
    }

    protected override void OnEnable() => this.Hear(Constant.EVENT.SPEED_CHANGE, SetCurrentModeSpeed);
}

/// <summary>
/// The component that decides how fast the battle runs. It sends <see cref="Constant.EVENT.SPEED_CHANGE"/> when its answer
/// changes.
/// </summary>
public interface IBattleSpeed
{
    float GetRealGameSpeed();

    /// <summary>Whether it runs on that boost now.</summary>
    bool IsRunning(UserData.TAssetKind kind);
}
