/*
 * Gives a Kid a Robot through the abstract Toy and lets it play, which logs "Robot". Kid depends
 * on Toy alone, so another toy needs no change there.
 */
namespace LanternMarch.Workshop;

/// <summary>Tries dependency inversion: a child plays with whatever toy it is given.</summary>
sealed class DIPTest : Component
{
    protected override void Start()
    {
        var kid = new Kid();
        kid.SetToy(new Robot());
        kid.Play();
    }
}

sealed class Kid
{
    Toy? toy;

    public void SetToy(Toy toy) => this.toy = toy;
    /// <summary>
    /// Logs an empty text if no toy was set.
    /// </summary>
    public void Play() => Journal.Info(toy?.toString() ?? "");
}

abstract class Toy
{
    /// <summary>
    /// A separate method from object's ToString, which string formatting would call instead.
    /// </summary>
    public virtual string toString() => "";
}

sealed class Robot : Toy
{
    public override string toString() => "Robot";
}

sealed class Lego : Toy
{
    public override string toString() => "Lego";
}
