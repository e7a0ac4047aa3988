namespace LanternMarch.Gallery;

/// <summary>
/// Leads its object and the camera from hell to hell. The light goes out at the end of each, and in the dark the next one takes its place.
/// </summary>
sealed class Procession : Component
{
    /// <summary>In units a second: a walk for a long way.</summary>
    internal const float Speed = 1.3f;

    const float SecondsInEachHell = 20, FadeSeconds = 1.6f;

    static readonly string[] names =
        ["Mountain of Blades", "Hell of Cold Ice", "Forest of Swords", "Boiling Cauldrons", "City of Dark Wind"];

    Scenery scenery = null!;

    internal Image Logo { get; set; } = null!;
    internal Label Name { get; set; } = null!;

    protected override void Awake()
    {
        scenery = new SceneObject("Place").Add<Scenery>();
        Object.Add<Lamplight>(l => (l.Scenery, l.Bearer) = (scenery, Object.Children[0]));
        Logo.FadeTo(0, 1).Delay(5);
        StartRoutine(Lead());
    }

    IEnumerator<Wait> Lead()
    {
        for (var stage = 0; ; stage++)
        {
            MoveTo(0);
            scenery.Show(PlaceOf(stage), LookOf(stage));
            scenery.Expect(PlaceOf(stage + 1), LookOf(stage + 1));
            if (stage > 0)
            {
                Tell(names[stage % names.Length]);
                yield return Turn(1);
            }
            yield return Wait.Seconds(SecondsInEachHell - 2 * FadeSeconds);
            yield return Turn(0);
        }
    }

    static Place PlaceOf(int stage) => Place.All[stage % names.Length];
    static PlaceVariant LookOf(int stage) => PlaceOf(stage).Variants[stage / names.Length % PlaceOf(stage).Variants.Length];

    Tween Turn(float light) => scenery.Animate(static s => s.Light, static (s, v) => s.Light = v, light, FadeSeconds).Ease(Ease.InOutQuad);

    void Tell(string name)
    {
        Name.Text = name;
        Name.Colour = Name.Colour.WithAlpha(0);
        this.Sequence().Append(Name.FadeTo(1, 0.8f)).Interval(2.6f).Append(Name.FadeTo(0, 1.2f));
    }

    protected override void Update() => MoveTo(Object.Position.X + Time.Delta * Speed);

    void MoveTo(float x)
    {
        Object.Position = Object.Position with { X = x };
        if (Camera.Main is { } camera) camera.Object.Position = Object.Position;
    }
}
