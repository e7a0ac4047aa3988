namespace LanternMarch.Workshop;

/// <summary>The way into every other room.</summary>
static class Doors
{
    internal const string Name = "Workshop";

    internal static Room[] Rooms =>
    [
        Room.Of(Name, [.. Others.Select(static room => new Trial(room.Name, () => Room.Open(room.Name)))]),
        .. Others,
    ];

    static Room[] Others => [DialogRoom.Room, ScriptList.Room];
}
