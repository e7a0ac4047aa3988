/*
 * Declares requests and their replies as plain data. PacketDef.Init registers none of them, so
 * they have no PacketInfo and its warm-up passes them by. To register one, its PID must have the
 * class's name without Req or Res, since the types are looked up that way.
 */
namespace LanternMarch.Network.Packet;

// Requests that the game never sends: others report the same now.

public sealed class ClaimHunterReq : ReqData
{
    public string hunter = "";
}

public sealed class SamLvUpReq : ReqData
{
    public string hunter = "";
    public BigNum cost;
}

public sealed class SkillLvUpReq : ReqData
{
    public string skill = "";
    public BigNum cost;
}

public sealed class WeaponUpgradeReq : ReqData
{
    public string weapon = "";
    public BigNum cost;
}

public sealed class WeaponTranscendReq : ReqData
{
    public string weapon = "";
    public BigNum cost;
}

public sealed class WeaponPresetLoadReq : ReqData
{
    public HashSet<string> sets = [];
}

public sealed class DebugReq : ReqData
{
    public List<string> query = [];
}

/// <summary>
/// Unlike the other replies here, this one adds a field to ResData.
/// </summary>
public sealed class DebugRes : ResData
{
    public DicObj query = [];
}

public sealed class ClaimHunterRes : ResData;
public sealed class SamLvUpRes : ResData;
public sealed class SkillLvUpRes : ResData;
public sealed class WeaponUpgradeRes : ResData;
public sealed class WeaponTranscendRes : ResData;
public sealed class WeaponPresetLoadRes : ResData;
