using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>A mailbox with every letter that the game writes, in all states.</summary>
static class Letters
{
    internal static void Write(Mails mails)
    {
        foreach (var (i, id) in MsgTemplate.Db.data.Keys.Index())
        {
            var letter = id == "pvpRank" ? new Mail().SetPvpBody(id, PvpLeagueInfo.Db.data.Keys.Last(), 61) : Mails.CreateFromTable(id);
            if (ItemBox.Db.data.ContainsKey(id)) letter.AttachBox(id);
            Post(letter, hoursAgo: i);
        }
        foreach (var letter in mails.Values.TakeLast(3)) letter.SetClaimed(TimeSvr.NowJs);
        Post(new Mail().SetFreeBody("The road is shut tonight", "Only for an hour. Bring a blanket.", "The record keeper", 86400)
            .SetTag(Mail.Tag.notice), hoursAgo: 23);
        Post(new Mail().SetFreeBody("A parcel for everybody", "Somebody counted the lanterns twice.", "The crier", 864000)
            .SetTag(Mail.Tag.notice).AttachManual(RewardBox.Kind.asset, "jewel", 100), hoursAgo: 2);

        void Post(Mail letter, int hoursAgo) => letter.Post(mails, TimeSvr.NowJs - hoursAgo * TimeTools.ONE_HOUR_MIL);
    }
}
