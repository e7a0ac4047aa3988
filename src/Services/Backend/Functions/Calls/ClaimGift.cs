/*
 * Claims the requested gifts in turn and parts them by kind: boxes for hourly logins and first
 * events go out as letters, the others are unpacked into one RewardBox. That goes into the record
 * once, after the loop, and is returned only if it holds something.
 */
using System.Text.Json;
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Gives the gifts for logins, events and free presents. Some of them come by mail.</summary>
static class ClaimGift
{
    internal static ClaimGiftRes Run(FunctionCall call, ClaimGiftReq req)
    {
        var (rewards, hasMail) = (new RewardBox(), false);
        foreach (var info in req.infos)
        {
            var (kind, gifts) = (PrimTools.ToEnum<Kind>(info.kind, ignoreCase: false), call.Record.gifts);
            var param = info.param as JsonElement?;
            // Read before the claim, which goes on to the next present.
            var times = kind == Kind.present && WatchedAd(param) ? Present.GetCurrent(gifts).GetMulVal() : 1;
            // Any kind not named here is claimed as a daily login.
            var box = kind switch
            {
                Kind.hourlyLogin => HourlyLogin.Claim(gifts, call.Now),
                Kind.firstEvent => FirstEvent.Claim(gifts, call.Now, param?.GetString() ?? ""),
                Kind.present => Present.Claim(gifts, call.Now),
                _ => DailyLogin.Claim(gifts, call.Now),
            };
            // An empty id means that nothing was claimed; the loop still goes on to the other
            // gifts.
            if (box == "") Log.Svr.E("The gift {0} {1} can't be claimed.", kind, param);
            else if (kind is Kind.hourlyLogin or Kind.firstEvent)
            {
                call.SendMail(Mails.CreateFromTable(box).AttachBox(box));
                hasMail = true;
            }
            else rewards.Unpack(box, times, call.Fighters);
        }
        rewards.ToUserData(call.Record, call.Now);
        return new() { hasMail = hasMail ? true : null, rb = rewards.HasContent() ? rewards : null };
    }

    /// <summary>
    /// Any s in the param counts, whatever its value; without a param the present is paid once.
    /// </summary>
    static bool WatchedAd(JsonElement? param) => param?.Deserialize<Present.Param>(PacketJson.options)?.s != null;
}
