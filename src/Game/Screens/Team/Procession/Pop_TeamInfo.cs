/*
 * Shows the procession's page and fills it from the player's record. Build creates the labels
 * without text and the two sheets, TotalPlayInfo and TeamStatus; OnOpen ties Draw to the record
 * and to the emblem event. Draw writes the left panel's header itself and leaves the figures to
 * each sheet's RefreshUI. The page changes nothing: its buttons open the emblem and name popups,
 * and Draw picks up what has changed.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

/// <summary>The procession's page: its name and emblem, how far it has come, and what all its hunters do for each other.</summary>
public sealed class Pop_TeamInfo : UIObject
{
    Image img_emblem;
    Label txt_teamName, txt_teamRank, nextRank;
    TotalPlayInfo totalPlay;
    TeamStatus status;

    protected override void Build() => this.With(
        PopupFrame(Say("The procession", "행렬"), "team", Close).With(
            Row(gap: 20, Align.Top).With(
                Panel().Size(420, 532).With(
                    Ornament("halo").Size(240, 240).At(Align.Top, 0, -30),
                    img_emblem = Picture(null, 132).At(Align.Top, 0, 24),
                    txt_teamName = Label("", Theme.Name).OneLine(smallest: 14).Width(380).Aligned(Align.Centre).At(Align.Top, 0, 166),
                    txt_teamRank = Label("", Theme.Number.In(Theme.Lantern)).At(Align.Top, 0, 196),
                    nextRank = Label("", Theme.Small).At(Align.Top, 0, 224),
                    Row(gap: 12).At(Align.Top, 0, 260).With(
                        SecondaryButton(Say("Emblem", "문장"), OnButtonChangeEmblem).Size(180, 52).With(Noti("emblems")),
                        SecondaryButton(Say("Name", "이름"), OnButtonChangeTeamName).Size(180, 52)),
                    totalPlay = Part<TotalPlayInfo>().At(Align.Bottom, 0, 10)),
                status = Part<TeamStatus>())));

    /// <summary>
    /// The label's tag setting comes before the calls that lead to Draw, so a name is not drawn
    /// with its tags in effect.
    /// </summary>
    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Players write their names themselves: tags in them stay plain text.
        txt_teamName.TakesTags = false;
        Hear(Constant.EVENT.CHANGE_EMBLEM, Draw);
        // OnOpen does not call Draw itself, so the first filling of the page relies on this call
        // too.
        FollowRecord(Draw);
    }

    void Draw()
    {
        var team = UserDataMan.data.teamInfo;
        (img_emblem.Sprite, txt_teamName.Text) = (Emblem.GetLargeIcon(team.curEmblem), team.curTitle);
        // The rank is the present one; the stage is where a rebirth would bring the next.
        var (rank, stage) = (UserDataMan.data.stageInfo.GetTeamRank(), UserDataMan.data.stageInfo.GetNextRankStage());
        txt_teamRank.Text = Say($"Lantern rank {rank}", $"등불 등급 {rank}");
        nextRank.Text = Say($"For the next one, be reborn at stage {stage}.", $"{stage}스테이지에서 환생하면 오릅니다.");
        // TotalPlayInfo calculates its figures anew on each call, so Draw need not know what has
        // changed.
        totalPlay.RefreshUI();
        status.RefreshUI();
    }

    /// <summary>
    /// Neither popup needs a parameter, since each reads the present emblem or name from the record
    /// when it opens.
    /// </summary>
    static void OnButtonChangeEmblem() => UIID.Pop_TeamEmblem.Open();
    static void OnButtonChangeTeamName() => UIID.Pop_TeamNameInput.Open();
}
