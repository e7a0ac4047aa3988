using System.Globalization;
using System.Text;

namespace LanternMarch;

public sealed partial class CrashReporter
{
    static readonly string Line = new string('-', 78) + "\r\n";

    string m_strProjectName = "", m_strBuild_version = "";
    (string userID, string userUID, string nickname, string teamname) m_stUserInfo = ("", "", "", "");

    public void SetUserInfomation(string userid, string useruid, string nickname, string teamname) =>
        m_stUserInfo = (userid, useruid, nickname, teamname);

    /// <summary>The last records of the log, the latest first.</summary>
    string BufferToText()
    {
        var text = new StringBuilder();
        lock (listening)
            for (var i = m_listLogBuffer.Count - 1; i >= 0; i--)
                text.Append(m_listLogBuffer[i].buffer).Append("\r\nStack: ").Append(m_listLogBuffer[i].stacktrace).Append("\r\n");
        return text.ToString();
    }

    /// <summary>Puts facts about the player and the machine before the text. The memory of the graphics card (vmem) is unknown.</summary>
    string MakeMassageHeader(string body)
    {
        var (user, on) = (m_stUserInfo, Device.Current.Facts);
        return Section("UserInfomation",
                $"UserID:{Known(user.userID)}, UID:{Known(user.userUID)}, TeamName:{Known(user.nickname)}, TeamIdent:{Known(user.teamname)}")
            + Section("System Infomation", string.Create(CultureInfo.InvariantCulture, $"""
                Model:{on.Model}, Name:{on.Name}, Type:{on.Kind}
                System:{on.System}, Lang:{Tables.Lang.activatedLanguage}, MemSize:{on.Memory}, ProcCount:{on.Processors}, ProcType:x {on.Processor}
                Screen:{on.ScreenWidth}x{on.ScreenHeight}, DPI:{on.DotsPerInch}dpi, FullScreen:{on.IsFullScreen}, {on.GraphicsCard}, {on.GraphicsMaker}, vmem: 0, vmulti: False Max Texture: {on.LargestTexture}

                Scene {World.Current.Scenes.Active}, Vakt Version {m_strBuild_version}
                """))
            + Section("Memory Status", $"Total:{GC.GetTotalMemory(forceFullCollection: true)}Bytes\r\nTexture:{on.TextureMemory}Bytes")
            + Section("Log & Stack Trace", "") + body;

        static string Section(string title, string text) => $"\r\n\r\n{Line}{title}\r\n\r\n{text}";
        static string Known(string text) => StringTools.GetSafe(text, "none");
    }

    string MakeSubject(LogStruct record) => string.Create(CultureInfo.InvariantCulture,
        $"[{m_strProjectName} CrashReport - {FlagOf(record.type)} #{m_strBuild_version} ] {m_stUserInfo.teamname} #{Time.LocalNow}");
}
