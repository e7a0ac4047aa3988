using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch.Network.Packet;

public sealed class LoginReq : ReqData
{
    /// <summary>The game's version.</summary>
    public string? ver;

    // Where the game connects to; "Local" and nothing else without connection settings.
    public string? market, stage;

    /// <summary>The publisher's account service that knows the player, "qa" or "live", and its access token.</summary>
    public string? quon, token;
}

public sealed class LoginRes : ResData
{
    /// <summary>Anything but 0 refuses the login.</summary>
    public int code;

    /// <summary>Letters and digits; names the account's files on this device.</summary>
    public string? shortId;

    public bool? newPlayer;

    /// <summary>The whole record, by its sections.</summary>
    public Dictionary<string, JsonElement> db = [];
}

/// <summary>Deletes all that is kept of the player.</summary>
public sealed class ResetDataReq : ReqData;

public sealed class ResetDataRes : ResData;

public sealed class QueryTsReq : ReqData
{
    public TimeStamps.Kind kind;
}

public sealed class QueryTsRes : ResData
{
    /// <summary>0 for a time that was never stored.</summary>
    public long ts;
}

public sealed class UserProfileReq : ReqData
{
    public string userId = "";
}

public sealed class UserProfileRes : ResData
{
    public int rank = 1;

    /// <summary>Rebirths.</summary>
    public int totSamCnt;

    public int maxStage = 1;

    // When the account was made, and when its player was last here.
    public long birth, connect;
}

/// <summary>Asks which user has an account of a sign-in provider. It is sent without a packet's number.</summary>
public sealed class FindAccountReq
{
    public sealed class Provider
    {
        public string id = "", uid = "";
    }

    public Provider provider = new();
}

public sealed class FindAccountRes
{
    public string? found;
}
