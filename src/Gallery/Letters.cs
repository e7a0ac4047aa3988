/*
 * Fills a mailbox from the message templates, then adds two letters with their own text. Each one
 * goes through Post, which sets its age.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>A mailbox with every letter that the game writes, in all states.</summary>
static class Letters
{
    internal static void Write(Mails mails)
    {
        // The place in the table is also the age in hours: the first letter is new, the sixth five
        // hours old.
        foreach (var (i, id) in MsgTemplate.Db.data.Keys.Index())
        {
            // The pvpRank letter is built apart, since its body takes a league and a rank.
            var letter = id == "pvpRank" ? new Mail().SetPvpBody(id, PvpLeagueInfo.Db.data.Keys.Last(), 61) : Mails.CreateFromTable(id);
            if (ItemBox.Db.data.ContainsKey(id)) letter.AttachBox(id);
            Post(letter, hoursAgo: i);
        }
        // Runs before the two free letters are posted, so neither of them is among the claimed.
        foreach (var letter in mails.Values.TakeLast(3)) letter.SetClaimed(TimeSvr.NowJs);
        Post(new Mail().SetFreeBody(
            Kit.Say("The road is shut tonight", "오늘 밤은 길을 닫습니다"),
            Kit.Say("Only for an hour. Bring a blanket.", "한 시간이면 됩니다. 담요를 챙기세요."),
            Kit.Say("The record keeper", "명부 서기"), 86400)
            .SetTag(Mail.Tag.notice), hoursAgo: 23);
        Post(new Mail().SetFreeBody(
            Kit.Say("A parcel for everybody", "모두에게 보내는 꾸러미"),
            Kit.Say("Somebody counted the lanterns twice.", "누가 등불을 두 번 셌대요."),
            Kit.Say("The crier", "까치 전령"), 864000)
            .SetTag(Mail.Tag.notice).AttachManual(RewardBox.Kind.asset, "jewel", 100), hoursAgo: 2);

        // Turns hours into milliseconds and counts back from the server's present time.
        void Post(Mail letter, int hoursAgo) => letter.Post(mails, TimeSvr.NowJs - hoursAgo * TimeTools.ONE_HOUR_MIL);
    }
}
