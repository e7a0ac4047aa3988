using LanternMarch.UI;

namespace LanternMarch.Services;

public enum SaveFault
{
    /// <summary>Its bytes are not what was written.</summary>
    Damaged,

    /// <summary>It looks sound, and yet the game can't read it.</summary>
    Unreadable,

    /// <summary>It is no saved game of ours.</summary>
    Foreign,

    /// <summary>A later version of the game wrote it.</summary>
    Newer,

    InUse,

    /// <summary>The disk is full, or the folder can't be written to.</summary>
    Unwritable,
}

/// <summary>A saved game that can't be used, which stays as it is. The details are for whoever mends it.</summary>
public sealed class SavedGameException(SaveFault fault, string path, string details, Exception? cause = null)
    : Exception($"{Explain(fault, path).English} ({details})", cause)
{
    public SaveFault Fault => fault;

    /// <summary>What the player reads, in the running game's language.</summary>
    public string Say() => Explain(fault, path) is var (english, korean) ? Kit.Say(english, korean) : "";

    static (string English, string Korean) Explain(SaveFault fault, string path) => fault switch
    {
        SaveFault.Foreign => (
            $"This is no saved game, but something else: '{path}'.",
            $"저장된 게임이 아닌 다른 파일입니다: '{path}'"),
        SaveFault.Newer => (
            "A newer version of the game wrote your saved game. Please start that one.",
            "더 새로운 버전에서 저장한 게임입니다. 그 버전으로 시작해 주세요."),
        SaveFault.InUse => (
            "The game is open already. Close the other window first.",
            "게임이 이미 열려 있습니다. 다른 창을 먼저 닫아 주세요."),
        SaveFault.Unwritable => (
            $"Nothing can be saved in '{Path.GetDirectoryName(path)}'. The disk is full, or the folder is closed to you.",
            $"'{Path.GetDirectoryName(path)}'에 저장할 수 없습니다. 디스크가 가득 찼거나 폴더에 쓸 수 없습니다."),
        _ => (
            $"Your saved game can't be read: '{path}'. Nothing was changed in it.",
            $"저장된 게임을 읽을 수 없습니다: '{path}'. 파일은 그대로 두었습니다."),
    };
}
