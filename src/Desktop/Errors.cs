using LanternMarch.Engine;

namespace LanternMarch.Desktop;

static class Errors
{
    /// <summary>Writes a world's errors to the console, so that whoever started it there sees them.</summary>
    public static void Follow(World world) => world.Journal.WrittenAnywhere += record =>
    {
        if (record.Kind is RecordKind.Info or RecordKind.Warning) return;
        Console.Error.WriteLine($"{record.Kind}: {(record.Trace == "" ? record.Text : record.Trace)}");
    };
}
