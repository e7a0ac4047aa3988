using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// What screens call when the player does something: <see cref="Client"/> changes his record and reports it, and all who should know of
/// it are told here, quests and unlocks too. A request that he can't make does nothing, and counts for nothing.
/// </summary>
public sealed partial class Logic_Network : MonoSingleton<Logic_Network>
{
    static UserDataCore Record => UserDataMan.data;

    internal static void Tell(params ReadOnlySpan<string> events)
    {
        foreach (var news in events) Broadcaster.SendEvent(news);
    }
}
