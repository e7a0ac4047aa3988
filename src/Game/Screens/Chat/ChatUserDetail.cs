/*
 * A card about one chat author, with buttons to view his procession or block him. Open stores the
 * author's data and shows the card, and the buttons work on that stored data. Close only hides the
 * component, so the same card serves the next author.
 */
using LanternMarch.Network;
using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>The author of a line of the chat: the player may look at his procession, or block him.</summary>
public sealed class ChatUserDetail : Component
{
    /// <summary>
    /// Kept from Open for the buttons, which pass them on to the information window and to ChatMan.
    /// </summary>
    string userId = "", userName = "", emblem = "", guild = "";
    Image imgEmblem;
    Label txtName;
    TextButton blockButton;

    protected override void Build()
    {
        this.With(Panel().Fill().With(
            CloseButton(Close).At(Align.TopRight, 10, 10),
            Column(gap: 16, Align.Top).At(Align.Top, 0, 72).With(
                imgEmblem = Picture(null, 112),
                txtName = Label("", Theme.Heading).OneLine(smallest: 16).Width(240).Aligned(Align.Centre),
                SecondaryButton(Say("Procession", "행렬 보기"), OnClickShowInfo).Size(220, 52),
                blockButton = SecondaryButton(Say("Block", "차단하기"), OnClickBlock).Size(220, 52))));
        // The name comes from another player, so its tags must not be read.
        txtName.TakesTags = false;
    }

    /// <summary>
    /// The block button is disabled on the player's own lines, so that he cannot block himself.
    /// </summary>
    public void Open(bool isMyChat, string userId, string emblem, string userName, string guild)
    {
        (this.userId, this.emblem, this.userName, this.guild) = (userId, emblem, userName, guild);
        (imgEmblem.Sprite, txtName.Text, blockButton.Interactable) = (Emblem.GetLargeIcon(emblem), userName, !isMyChat);
        Object.SetActive(true);
    }

    public void Close() => Object.SetActive(false);

    public void OnClickShowInfo() => UIID.Pop_ChatUserInformation.Open(new UserInfromation.UserInfo(userId, emblem, userName, guild));

    public void OnClickBlock()
    {
        ChatMan.In.BlockUser(userId, userName);
        Close();
    }
}
