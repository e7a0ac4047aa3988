using System.Text.Json;

namespace LanternMarch.Network;

// The users whom the player blocked: the backend keeps them below "chatblock", each with the name that he had.
public sealed partial class ChatMan
{
    /// <summary>Null until the backend has answered. Until then nobody counts as blocked.</summary>
    DicObj<string>? blockedUsers;

    string BlockPath => $"chatblock/{myUserId}";

    public bool CheckBlocked(string uid) => blockedUsers?.ContainsKey(uid) == true;

    public IReadOnlyDictionary<string, string> GetBlockedUsers() => blockedUsers ??= [];

    public void BlockUser(string userId, string userName)
    {
        StoreBlock(userId, userName);
        (blockedUsers ??= []).Set(userId, userName);
        events.Broadcast(Event.BlockUser, userId, userName);
        events.Broadcast(Event.RefreshBlockList);
    }

    public void UnblockUser(string userId)
    {
        StoreBlock(userId, null);
        blockedUsers?.Remove(userId);
        events.Broadcast(Event.UnblockUser, userId);
        events.Broadcast(Event.RefreshBlockList);
    }

    void StoreBlock(string userId, string? name)
    {
        if (isForOnline && myUserId != "" && userId != "") FirebaseRtdb.In.Set($"{BlockPath}/{userId}", name);
    }

    async Task QueryBlockListAsync()
    {
        if (isForOnline && myUserId == "") return;
        var list = new DicObj<string>();
        if (isForOnline && await FirebaseRtdb.In.Get(BlockPath) is { ValueKind: JsonValueKind.Object } told)
            foreach (var user in told.EnumerateObject()) list.Set(user.Name, $"{user.Value}");
        blockedUsers = list;
    }
}
