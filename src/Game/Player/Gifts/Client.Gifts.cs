using LanternMarch.Gift;
using LanternMarch.Network.Packet;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>The parameter is an event's id, or a <see cref="Present.Param"/>.</summary>
    public SentPacket? ClaimGift(Kind kind, object? param = null) => ClaimGift([new() { kind = kind, param = param }]);

    /// <summary>Marks the gifts as claimed. What they bring comes with the reply, or by mail.</summary>
    public SentPacket? ClaimGift(IReadOnlyList<ClaimGiftData> list)
    {
        var (req, now) = (new ClaimGiftReq(), TimeSvr.NowJs);
        foreach (var gift in list)
        {
            if (Claim(gift, now) is not { Length: > 0 } reward) continue;
            var info = MakeInfo(gift, reward);
            req.infos.Add(info);
            if (info.expiry != null) req.hints.Add("mail");
            else Tables.ItemBox.GetRefUserDatas(req.hints, reward, fromBoxes: false);
        }
        return Send<ClaimGiftRes>(PID.ClaimGift, req, res =>
        {
            if (res.rb != null) Receive(res.rb, res.now);
        });
    }

    /// <summary>Marks a gift as claimed, and returns the id of its item box; empty if it can't be claimed.</summary>
    static string Claim(ClaimGiftData gift, long now) => gift.kind switch
    {
        Kind.hourlyLogin => HourlyLogin.Claim(Record.gifts, now),
        Kind.firstEvent => FirstEvent.Claim(Record.gifts, now, $"{gift.param}"),
        Kind.present => Present.Claim(Record.gifts, now),
        Kind.dailyLogin => DailyLogin.Claim(Record.gifts, now),
        _ => "",
    };

    static ClaimGiftReq.Info MakeInfo(ClaimGiftData gift, string reward)
    {
        var isMail = gift.kind is Kind.hourlyLogin or Kind.firstEvent;
        return new()
        {
            kind = gift.kind.ToString(),
            data = Record.gifts.Get(gift.kind == Kind.firstEvent ? $"{gift.param}" : gift.kind.ToString()),
            rw = reward,
            param = gift.param,
            expiry = isMail ? Tables.MsgTemplate.GetExpiry(reward) : null,
        };
    }
}
