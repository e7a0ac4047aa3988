using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Placement: x to the right, y up, z into depth without effect on the picture's size. Rotation is about z in degrees,
/// counter-clockwise; Turn is about the vertical axis: at 180 the object faces left.
/// </summary>
public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    float localRotation, localTurn;
    Matrix3x2 worldMatrix;
    bool matrixIsOld = true;

    public Vector3 LocalPosition { get => localPosition; set { localPosition = value; PlacementChanged(); } }
    public Vector3 LocalScale { get => localScale; set { localScale = value; PlacementChanged(); } }
    public float LocalRotation { get => localRotation; set { localRotation = value; PlacementChanged(); } }
    public float LocalTurn { get => localTurn; set { localTurn = value; PlacementChanged(); } }

    public Vector3 Position
    {
        get => new(WorldMatrix.Translation, localPosition.Z + (Parent?.Position.Z ?? 0));
        set
        {
            var flat = new Vector2(value.X, value.Y);
            if (Parent != null && Matrix3x2.Invert(Parent.WorldMatrix, out var back)) flat = Vector2.Transform(flat, back);
            LocalPosition = new Vector3(flat, value.Z - (Parent?.Position.Z ?? 0));
        }
    }

    /// <summary>In the world. It depends on the turn, so set that first.</summary>
    public float Rotation
    {
        get => RotationAbove + Sense * localRotation;
        set => LocalRotation = Sense * (value - RotationAbove);
    }

    /// <summary>What the parent's rotation adds: its reverse for an object that is turned around, and so sees it from behind.</summary>
    float RotationAbove => Parent == null ? 0 : MathF.Cos(localTurn * (MathF.PI / 180)) < 0 ? -Parent.Rotation : Parent.Rotation;

    /// <summary>-1 below a negative scale, where everything rotates the other way round.</summary>
    float Sense => Parent?.WorldScale is { } above && above.X * above.Y < 0 ? -1 : 1;

    public float Turn
    {
        get => localTurn + (Parent?.Turn ?? 0);
        set => LocalTurn = value - (Parent?.Turn ?? 0);
    }

    public Vector3 WorldScale
    {
        get => Parent == null ? localScale : Parent.WorldScale * localScale;
        set
        {
            var above = Parent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(Share(value.X, above.X), Share(value.Y, above.Y), Share(value.Z, above.Z));
        }
    }

    /// <summary>Takes points of this object into the world.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (!matrixIsOld) return worldMatrix;
            worldMatrix = Parent == null ? LocalMatrix : LocalMatrix * Parent.WorldMatrix;
            matrixIsOld = false;
            return worldMatrix;
        }
    }

    Matrix3x2 LocalMatrix
    {
        get
        {
            var matrix = Matrix3x2.CreateScale(localScale.X, localScale.Y);
            if (localRotation != 0) matrix *= Matrix3x2.CreateRotation(localRotation * (MathF.PI / 180));
            if (localTurn != 0) matrix *= Matrix3x2.CreateScale(MathF.Cos(localTurn * (MathF.PI / 180)), 1);
            matrix.M31 = localPosition.X;
            matrix.M32 = localPosition.Y;
            return matrix;
        }
    }

    static float Share(float whole, float above) => above == 0 ? 0 : whole / above;

    void PlacementChanged()
    {
        // If this matrix is out of date, those below are already: reading one works out all above it, too.
        if (matrixIsOld) return;
        matrixIsOld = true;
        foreach (var child in children) child.PlacementChanged();
    }
}
