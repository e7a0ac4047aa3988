using System.Runtime.CompilerServices;

namespace LanternMarch.Engine;

/// <summary>
/// A static field's place on the running world: declare it as <c>static readonly WorldLocal&lt;T&gt;</c>, and every
/// world has a value of its own, made on first use.
/// </summary>
public sealed class WorldLocal<T>(Func<T>? make = null)
{
    readonly int slot = WorldSlots.Take();

    public ref T Value
    {
        get
        {
            var world = World.Current;
            if (slot < world.Locals.Length && world.Locals[slot] is { } cell) return ref Unsafe.As<Cell>(cell).Value;
            return ref MakeCell(world).Value;
        }
    }

    Cell MakeCell(World world)
    {
        if (slot >= world.Locals.Length) Array.Resize(ref world.Locals, Math.Max(slot + 1, world.Locals.Length * 2));
        var cell = new Cell();
        world.Locals[slot] = cell;
        if (make == null) return cell;
        try { cell.Value = make(); }
        catch
        {
            // The next access shall fail for the same reason, and not over a null.
            world.Locals[slot] = null;
            throw;
        }
        return cell;
    }

    sealed class Cell { public T Value = default!; }
}

static class WorldSlots
{
    static int taken;
    internal static int Take() => Interlocked.Increment(ref taken) - 1;
}
