/*
 * Shows a player's profile in two stages. OnOpen fills the emblem and name from the UserInfo it
 * was given, sets the facts to dashes and turns the waiting ring on, then asks the backend. The
 * reply goes through OnRequestOtherUser, which hides the ring and has Refresh write the facts.
 */
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The public profile of a player.</summary>
public sealed class UserInfromation : UIObject
{
    const float Width = 420;

    /// <summary>
    /// The player shown now; a reply is checked against it.
    /// </summary>
    UserInfo _userInfo;
    Image imgEmblem;
    Label txtName;
    Fact tmpTeamRank, tmpSamsaraCount, tmpMaxStage, tmpFirstDay, tmpLastDay;
    WaitRing objLoading;

    /// <summary>What the screen that opens the profile already knows.</summary>
    public sealed record UserInfo(string userID, string emblem, string userName, string guildName = "");

    protected override void Build()
    {
        this.With(PopupFrame(Say("Procession", "행렬"), "ranking", Close).With(
            Row(gap: 20, Align.Left).Size(Width, 120).Padding(0, 12, 0, 4).With(
                imgEmblem = Picture(null, 104), txtName = Label("", Theme.Moment).OneLine(smallest: 18).Grow()),
            Table(Width).With(
                tmpTeamRank = Fact(Say("Lantern rank", "등불 등급")),
                tmpSamsaraCount = Fact(Say("Rebirths", "환생")),
                tmpMaxStage = Fact(Say("Best stage", "최고 기록")),
                tmpFirstDay = Fact(Say("Set out", "첫 행군")),
                tmpLastDay = Fact(Say("Last seen", "마지막 소식"))),
            objLoading = Part<WaitRing>().Free().At(Align.Centre, 0, -68)));
        txtName.TakesTags = false;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The param must be a UserInfo: null would fail on the next line, which reads it at once.
        var asked = _userInfo = (UserInfo)param!;
        (imgEmblem.Sprite, txtName.Text) = (Emblem.GetLargeIcon(_userInfo.emblem), _userInfo.userName);
        objLoading.Object.SetActive(true);
        // Clears what the last opened profile left behind.
        Refresh(null);
        // UserInfo is a record, so the check below compares contents: if the same player was
        // opened again, the earlier reply still counts.
        Client.In.UserProfile(asked.userID)?.AddWaiter((pn, code, res) =>
        {
            // Meanwhile another profile may have been opened here.
            if (!isClosed && _userInfo == asked) OnRequestOtherUser(pn, code, res);
        }, isModal: false);
    }

    /// <summary>
    /// The ring goes even when the reply has no data; the facts then stay dashes.
    /// </summary>
    public void OnRequestOtherUser(long pn, int code, ResData? data)
    {
        objLoading.Object.SetActive(false);
        if (IsActive) Refresh((UserProfileRes?)data);
    }

    /// <summary>Shows dashes until the reply has come.</summary>
    public void Refresh(UserProfileRes? profile)
    {
        tmpTeamRank.Value.Text = Tell(profile?.rank);
        tmpSamsaraCount.Value.Text = Tell(profile?.totSamCnt);
        tmpMaxStage.Value.Text = Tell(profile?.maxStage);
        tmpFirstDay.Value.Text = TellTime(profile?.birth);
        tmpLastDay.Value.Text = TellTime(profile?.connect);
    }

    /// <summary>
    /// A missing profile gives null and so a dash, while a real 0 shows as 0.
    /// </summary>
    static string Tell(int? number) => number == null ? "-" : $"{number}";
    static string TellTime(long? time) => time == null ? "-" : Say(ConvertJsTime.ToLocalTime(time.Value));
}
