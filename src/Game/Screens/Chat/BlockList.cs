/*
 * Lists the blocked users, each in a row with a button that unblocks. While enabled, the list
 * redraws itself on RefreshBlockList. A press travels from the row through its callback to
 * OnUnblockUser and on to ChatMan; the row itself is not removed here.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The users whom the player has blocked.</summary>
public sealed class BlockList : Component
{
    LongList items;
    Label nobody;

    protected override void Build() => this.With(
        Scroll(items = LongList(rowHeight: 56, gap: 12)).Fill(),
        nobody = Label(Kit.Say("Nobody is blocked.", "차단한 사람이 없어요."), Theme.Text.In(Theme.Mist)).At(Align.Centre));

    protected override void OnEnable()
    {
        // Events are not heard while disabled, so Refresh also runs at once to catch up.
        ChatMan.In.events.AddListener(ChatMan.Event.RefreshBlockList, Refresh);
        Refresh();
    }

    protected override void OnDisable() => ChatMan.In.events.RemoveListener(ChatMan.Event.RefreshBlockList, Refresh);

    public void Refresh()
    {
        var blocked = ChatMan.In.GetBlockedUsers();
        items.Show(blocked, static (BlockListItem item, KeyValuePair<string, string> user) => item.SetData(user.Key, user.Value, OnUnblockUser));
        nobody.Object.SetActive(blocked.Count == 0);
    }

    public static void OnUnblockUser(string userId) => ChatMan.In.UnblockUser(userId);
}

public sealed class BlockListItem : Component
{
    string userID = "";
    /// <summary>
    /// Has no value until SetData has run, which must come before a press.
    /// </summary>
    Action<string> onUnblock;
    Label userName;

    protected override void Build()
    {
        this.With(Kit.RowFrame().Fill().With(
            userName = Label("", Theme.Text).OneLine(smallest: 14).Width(120).At(Align.Left, 14),
            Kit.SecondaryButton(Kit.Say("Unblock", "해제"), OnClickUnblock).Size(96, 40).At(Align.Right, 8)));
        // Names are written by players, so tags in them must show as plain text.
        userName.TakesTags = false;
    }

    public void SetData(string userId, string userName, Action<string> onUnblock) =>
        (userID, this.userName.Text, this.onUnblock) = (userId, userName, onUnblock);

    public void OnClickUnblock() => onUnblock(userID);
}
