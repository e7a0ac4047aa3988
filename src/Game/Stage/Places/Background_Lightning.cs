namespace LanternMarch;

/// <summary>Strikes every one and a half seconds, never twice at the same place.</summary>
public sealed class Background_Lightning : Component
{
    public readonly List<SpriteGraphic> renderes = [];
    public int flashCount = 5;
    int randomTarget = -1;

    protected override void Start()
    {
        foreach (var bolt in renderes) bolt.SetAlpha(0);
        StartRoutine(Strike());
    }

    IEnumerator<Wait> Strike()
    {
        while (true)
        {
            var last = randomTarget;
            while (randomTarget == last) randomTarget = Visuals.Chance.Range(0, renderes.Count);
            Flash(renderes[randomTarget]);
            yield return Wait.Seconds(1.5f);
        }
    }

    void Flash(SpriteGraphic bolt)
    {
        if (Visuals.Chance.Range(0, 2) == 0) bolt.FlipX = !bolt.FlipX;
        bolt.FadeTo(1, 0.4f).Ease(Ease.Flash(flashCount, period: 1));
    }
}
