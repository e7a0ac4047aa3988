using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// What screens call when the player does something. <see cref="Client"/> changes the record and reports it; this tells screens, quests,
/// unlocks and red dots of the change. A request that the player can't make does nothing.
/// </summary>
public sealed partial class Logic_Network : MonoSingleton<Logic_Network>
{
    static UserDataCore Record => UserDataMan.data;

    internal static void Tell(params ReadOnlySpan<string> events)
    {
        foreach (var news in events) Broadcaster.SendEvent(news);
    }
}
