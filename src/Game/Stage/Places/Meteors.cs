using System.Numerics;

namespace LanternMarch;

/// <summary>Lets burning rocks fall, one a second or so, while the battle goes on.</summary>
public sealed class Meteors : Component
{
    protected override void Start() => StartRoutine(Fall());

    IEnumerator<Wait> Fall()
    {
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            if (GTimer.speed > 0 && Visuals.Chance.Range(0, 2) == 0) PlacePieces.Get("BackgroundMetheo").Make(Object);
        }
    }
}

/// <summary>A burning rock. It falls to the lower left, and ends below the picture.</summary>
public sealed class Deco_Metheo : Component
{
    float _randomSpeed;

    protected override void Awake() => SetRandomPosition();

    public void SetRandomPosition()
    {
        Object.Position = new Vector3((Camera.Main?.Object.Position.X ?? 0) + Visuals.Chance.Range(-4.5f, 8.5f), 5, 0);
        _randomSpeed = Visuals.Chance.Range(1f, 3f);
    }

    protected override void Update()
    {
        Object.Position -= new Vector3(1, 1, 0) * GTimer.deltaTime * _randomSpeed;
        if (Object.Position.Y < -10) Object.Destroy();
    }
}
