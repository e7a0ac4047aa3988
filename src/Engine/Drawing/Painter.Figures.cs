using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Painter
{
    /// <summary>The figures that have to be drawn before this picture.</summary>
    public FigureSheet Figures { get; } = new();

    /// <summary>
    /// What is added from here on is blended into the picture as a whole. Otherwise the parts of a half transparent figure would show
    /// through one another, and those of a glowing one add up where they overlap. Add them at full opacity, then call
    /// <see cref="EndFigure"/>.
    /// </summary>
    public FigureStart BeginFigure()
    {
        var start = new FigureStart(stretchCount, vertexCount, State);
        (State.Alpha, State.Clip, mayContinue) = (1, Box.Everything, false);
        return start;
    }

    /// <summary>Puts the figure into the picture. False if there is no room for one more: then add its parts one by one.</summary>
    public bool EndFigure(in FigureStart start, in Colour colour, in Look look)
    {
        State = start.State;
        if (vertexCount == start.Vertices) return true;
        var grid = PixelGrid.Current;
        var world = BoxAround(start.Vertices / 4, vertexCount / 4);
        // Whole pixels, so that it stays as sharp as it was drawn.
        var (upperLeft, lowerRight) = (grid.FromWorld(new(world.Min.X, world.Max.Y)), grid.FromWorld(new(world.Max.X, world.Min.Y)));
        upperLeft = new(MathF.Floor(upperLeft.X), MathF.Floor(upperLeft.Y));
        lowerRight = new(MathF.Ceiling(lowerRight.X), MathF.Ceiling(lowerRight.Y));

        var hasRoom = Figures.MakeRoom(lowerRight - upperLeft, out var place);
        if (hasRoom) Figures.Add(Vertices[start.Vertices..], Stretches[start.Stretches..], grid, place - upperLeft);
        stretches.AsSpan(start.Stretches..stretchCount).Clear();
        (stretchCount, vertexCount, mayContinue) = (start.Stretches, start.Vertices, false);
        if (hasRoom) Add(Figures.Show(place, lowerRight - upperLeft, grid.ToWorld(upperLeft), grid.ToWorld(lowerRight), colour, look));
        return hasRoom;
    }
}

/// <summary>What was painted when a figure began.</summary>
public readonly record struct FigureStart(int Stretches, int Vertices, PaintState State);
