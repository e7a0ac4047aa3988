/*
 * Describes the data behind three chat views: blocked users, a user's profile and the list of
 * channels. Each view model passes itself and its nested Data to Placeholder, and Data carries
 * both the values to show and the callbacks to call.
 */
namespace LanternMarch.UIData;

/// <summary>The users whom the player has blocked.</summary>
public sealed class ChatIgnores : Placeholder<ChatIgnores, ChatIgnores.Data>
{
    public sealed class OpenData;

    public sealed class Slot
    {
        public string userID = "", title = "";
    }

    public sealed class Data : IUIData
    {
        /// <summary>
        /// Null until assigned, while the strings start empty, so a reader must allow for a missing
        /// list as well as an empty one.
        /// </summary>
        public List<Slot>? ignores;
        public Action<string>? onDisignore;
    }

    public void Disignore(string id) { }
}

/// <summary>The profile of a user in the chat.</summary>
public sealed class ChatUserInfo : Placeholder<ChatUserInfo, ChatUserInfo.Data>
{
    /// <summary>
    /// As a record, it equals another with the same userID.
    /// </summary>
    public sealed record OpenData(string userID);

    public sealed record GetDataSet(string userID);

    public sealed class Data : IUIData
    {
        public string title = "";
        public Sprite? emblem;
        public int teamRank;
        public string guildName = "";
        public int totSamCnt, maxStage;
        /// <summary>
        /// Both hold DateTime.MinValue until they are filled in.
        /// </summary>
        public DateTime accountBirthDay, lastConnectTime;
    }
}

/// <summary>The channels of the chat.</summary>
public sealed class ChatChannel : Placeholder<ChatChannel, ChatChannel.Data>
{
    public sealed class OpenData;

    public sealed class Slot
    {
        public string channelID = "", channelName = "";
        public Sprite? complexityIcon;
        /// <summary>
        /// Each channel carries its own callback, whereas the blocked users share the one in their
        /// Data.
        /// </summary>
        public Action<string>? onMoveChannel;
    }

    public sealed class Data : IUIData
    {
        public List<Slot>? channels;
    }

    public void MoveChannel(string channelID) { }
}
