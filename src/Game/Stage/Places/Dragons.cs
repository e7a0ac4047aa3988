using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch;

/// <summary>Rises out of the distance, and is gone with a flash.</summary>
public sealed class Dosan_Dragon : Component
{
    /// <summary>Its scale on the horizon, and when it has come.</summary>
    public const float Far = 0.1f, Near = 15;

    protected override void Awake() => Object.LocalTurn = Visuals.Chance.Range(0, 3) == 0 ? 0 : 180;

    public void AppearDragon(int targetX, Action flash)
    {
        Object.Position = new Vector3(targetX, 0, 0);
        Object.LocalScale = new Vector3(Far);
        this.Sequence().Append(Object.ScaleTo(Near, 4).Ease(Ease.OutQuart)).CallAt(4.5, flash)
            .OnDone(() => Object.LocalScale = new Vector3(Far));
    }
}

/// <summary>Lets a dragon rise every ten seconds.</summary>
public sealed class Dragons : Component
{
    const float _appearDelay = 10;

    static readonly ImmutableArray<float> flicker = [0.04f, 0.04f, 0.03f, 0.03f, 0.02f, 0.02f];

    public readonly List<Dosan_Dragon> dragons = [];
    public SceneObject? layerWhite;
    float df = 5;

    protected override void Update()
    {
        df += Time.Delta;
        if (df < _appearDelay) return;
        df = 0;
        var x = (int)(Camera.Main?.Object.Position.X ?? 0) + Visuals.Chance.Range(-1, 2);
        dragons[Visuals.Chance.Range(0, dragons.Count)].AppearDragon(x, () => StartRoutine(FlickeringBack()));
    }

    /// <summary>The sky turns white for moments, each shorter than the one before.</summary>
    IEnumerator<Wait> FlickeringBack()
    {
        for (var i = 0; i < flicker.Length; i++)
        {
            layerWhite!.SetActive(i % 2 == 1);
            yield return Wait.Seconds(flicker[i]);
        }
        layerWhite!.SetActive(false);
    }
}
