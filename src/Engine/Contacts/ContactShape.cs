using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A shape that can touch others while it is in use. It lies flat in the picture (depth plays no part), follows its
/// object's place and scale, and stays upright when the object turns.
/// </summary>
public abstract class ContactShape : Component
{
    private protected static readonly WorldLocal<ContactPass> Contacts = new(() => new ContactPass(World.Current));

    /// <summary>Its middle, seen from its object.</summary>
    public Vector2 Centre { get; set; }

    /// <summary>Counts up each time it comes into use: a contact found in one period means nothing in the next.</summary>
    internal int Period { get; private set; }

    internal Vector2 WorldCentre { get; private set; }
    private protected Vector2 WorldScale { get; private set; }

    protected internal override void OnEnable() => Period++;

    /// <summary>Works out where it lies in the world, for the coming pass.</summary>
    internal void Place()
    {
        var matrix = Object.WorldMatrix;
        WorldCentre = Vector2.Transform(Centre, matrix);
        WorldScale = new Vector2(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
    }
}
