/*
 * Splits a chat text into lower-case words and runs the command that the first two name; Channel
 * does so only in devMode.
 */
namespace LanternMarch.Network.Chat;

/// <summary>A command that a developer types into the chat: "@?" and then its words.</summary>
public sealed class ChatCommand
{
    public const string COMMAND_MARK = "@?";

    public ChatData chatData { get; }
    public string[] commands { get; private set; } = [];

    public ChatCommand(ChatData chatData)
    {
        this.chatData = chatData;
        ParseMsg(chatData.msg);
    }

    public static bool IsCommand(string msg) => msg.StartsWith(COMMAND_MARK, StringComparison.Ordinal);

    /// <summary>
    /// Cuts off two characters without looking at them, so IsCommand must hold first. "@?Unlink
    /// Abc" gives "unlink" and "abc"; a space right after the mark would make word 0 empty.
    /// </summary>
    public void ParseMsg(string msg) => commands = msg[COMMAND_MARK.Length..].ToLowerInvariant().Split(' ');

    /// <summary>Empty where there is no word.</summary>
    public string Get(int wordIdx) => commands.ElementAtOrDefault(wordIdx) ?? "";

    public void Run()
    {
        switch (Get(0), Get(1))
        {
            case ("logout", "facebook"): FacebookMan.In.LogOut(); break;
            case ("unlink", not "" and var provider): AuthFirebase.Unlink(provider); break;
            // Unknown commands, and unlink without a provider, end here and are not logged.
            default: return;
        }
        Dump();
    }

    public void Dump() => Dbg.L("[Chat] {0}", chatData.msg);
}
