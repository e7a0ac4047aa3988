using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>One call of a function: who calls, when, his record, and all else that the call reads and changes.</summary>
sealed partial class FunctionCall(string user, long now, UserDataCore record, Changes changes, Lazy<Processions> processions)
{
    internal string User { get; } = user;

    /// <summary>The request's own time, in milliseconds since 1970.</summary>
    internal long Now { get; } = now;

    internal UserDataCore Record { get; } = record;

    /// <summary>Weapons that he finds are for these hunters.</summary>
    internal List<string> Fighters => Record.hunters.MakeOwnHunterList(combatOnly: true);

    /// <summary>The other processions.</summary>
    internal Processions Processions => processions.Value;

    internal void UseTicket(TicketKind kind)
    {
        if (!Record.tickets.Use(kind, Now)) Log.Svr.E("There is no ticket {0}.", kind);
    }

    /// <summary>Gives the boxes of stages that this run had not reached before; null if there are none.</summary>
    internal DicInt? DropBoxes(int before, int reached)
    {
        var theme = Record.stageInfo.theme;
        if (reached <= before || ItemBoxDrop.MakeDropCode(theme, before, reached) is not { } code) return null;
        var boxes = new DicInt();
        ItemBoxDrop.MakeDropBox(boxes, theme, before + 1, reached, code);
        Record.boxes.AddVals(boxes);
        return boxes;
    }

    /// <summary>Logs an error where the game has worked out another value than the backend, whose value counts.</summary>
    internal static void Compare<T>(string what, T told, T found) where T : notnull
    {
        if (!told.Equals(found)) Log.Svr.E("The game says that {0} is {1}, but it is {2}.", what, told, found);
    }
}
