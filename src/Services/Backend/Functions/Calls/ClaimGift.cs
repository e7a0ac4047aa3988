using System.Text.Json;
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Gives what is due to those who come. Some of it comes by mail.</summary>
static class ClaimGift
{
    internal static ClaimGiftRes Run(Visit visit, ClaimGiftReq req)
    {
        var (rewards, hasMail) = (new RewardBox(), false);
        foreach (var info in req.infos)
        {
            var (kind, gifts) = (PrimTools.ToEnum<Kind>(info.kind, ignoreCase: false), visit.Record.gifts);
            var param = info.param as JsonElement?;
            // Before the claim, which ends the step.
            var times = kind == Kind.present && WatchedAd(param) ? Present.GetCurrent(gifts).GetMulVal() : 1;
            var box = kind switch
            {
                Kind.hourlyLogin => HourlyLogin.Claim(gifts, visit.Now),
                Kind.firstEvent => FirstEvent.Claim(gifts, visit.Now, param?.GetString() ?? ""),
                Kind.present => Present.Claim(gifts, visit.Now),
                _ => DailyLogin.Claim(gifts, visit.Now),
            };
            if (box == "") Log.Svr.E("The gift {0} {1} can't be claimed.", kind, param);
            else if (kind is Kind.hourlyLogin or Kind.firstEvent)
            {
                visit.SendMail(Mails.CreateFromTable(box).AttachBox(box));
                hasMail = true;
            }
            else rewards.Unpack(box, times, visit.Fighters);
        }
        rewards.ToUserData(visit.Record, visit.Now);
        return new() { hasMail = hasMail ? true : null, rb = rewards.HasContent() ? rewards : null };
    }

    static bool WatchedAd(JsonElement? param) => param?.Deserialize<Present.Param>(PacketJson.options)?.s != null;
}
