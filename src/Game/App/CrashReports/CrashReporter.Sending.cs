using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class CrashReporter
{
    const float SecondsToRead = 3;

    /// <summary>The last report's text, and a copy that exists as long as the report isn't sent.</summary>
    const string ReportFile = "vaktexceptions.txt", PendingFile = "exceptiontrace.txt";

    static string PathOf(string file) => Path.Combine(LocalData.In.folder!, file);
    static string GetScreenShotFullPath() => PathOf("exception.png");

    /// <summary>Whether reports are sent. In other modes, the file alone is the report.</summary>
    bool IsSent => m_eWriteMode is eCrashWriteType.EWRITEMAIL or eCrashWriteType.EWRITESERVER;

    /// <summary>Sends a report that an earlier run couldn't send.</summary>
    public void SendUnreportedCrashReport() => StartRoutine(WaitServerInfoRefresh());

    IEnumerator<Wait> WaitServerInfoRefresh()
    {
        while (m_bUpdateWaitServerInfo) yield return Wait.NextFrame;
        if (IsSent && File.Exists(PathOf(PendingFile)) && File.Exists(PathOf(ReportFile)))
            yield return Wait.For(Report(new(RecordKind.Exception, "", "", ""), File.ReadAllText(PathOf(ReportFile))));
    }

    /// <summary>A new report, or the text of an earlier one that is to be sent.</summary>
    IEnumerator<Wait> Report(LogStruct record, string earlier)
    {
        m_bCrashCatched = true;
        Journal.Info(m_eWriteMode switch
        {
            eCrashWriteType.EWRITEMAIL => "SendDebugToMail ",
            eCrashWriteType.EWRITESERVER => "SendDebugToServer ",
            _ => "SendDebugToFile",
        });
        var text = earlier;
        if (earlier == "")
        {
            text = MakeMassageHeader(BufferToText());
            yield return Wait.For(ScreenShot());
            WriteFileLog(text, isPending: record.type == RecordKind.Exception);
        }
        var isDone = !IsSent;
        if (IsSent) yield return Wait.For(Send(MakeSubject(record), text, sent => isDone = sent));
        if (isDone) TryDelete(PathOf(PendingFile));
        FinalWorking(isNew: earlier == "");
    }

    /// <summary>
    /// For what fails outside the game's own frames, in the window or on another thread. The program ends right there, so the report is
    /// only written: what has to be sent is sent at the next start.
    /// </summary>
    public void WriteLast(Exception exception) => world.Do(() =>
    {
        Journal.Failed(exception);
        if (m_eWriteMode != eCrashWriteType.EWRITEOFF) WriteFileLog(BufferToText(), isPending: true);
    });

    static IEnumerator<Wait> ScreenShot()
    {
        var picture = new FileInfo(GetScreenShotFullPath());
        TryDelete(picture.FullName);
        Device.Current.SavePicture(picture.FullName);
        Journal.Info($"Took screenshot to: {picture.Name}");
        yield return Wait.RealSeconds(1);
        if (picture.Exists) Journal.Info($"ScreenShot {picture.FullName} size : {picture.Length}");
    }

    /// <summary>On some systems, a file stays while somebody looks at it. The game has to end all the same.</summary>
    static void TryDelete(string path)
    {
        try { File.Delete(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Journal.Warn($"'{path}' stays: {e.Message}"); }
    }

    static void WriteFileLog(string message, bool isPending)
    {
        try
        {
            SafeFile.Write(PathOf(ReportFile), message + "\n");
            if (isPending) SafeFile.Write(PathOf(PendingFile), message + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Journal.Warn($"The crash report can't be written: {e.Message}");
        }
    }

    void FinalWorking(bool isNew)
    {
        var ends = false;
        // After an earlier report, the buffer stays: it may hold failures of this run that aren't reported yet.
        if (isNew)
            lock (listening)
            {
                m_listLogBuffer.Clear();
                (ends, isFatal, m_iExceptionCount) = (isFatal, false, 0);
            }
        m_bCrashCatched = false;
        Journal.Info("FinalWork finish crashreporter");
        if (ends && !AppMan.In.devMode) StartRoutine(Leave());
    }

    /// <summary>After a failure that nobody caught, the game can't be trusted any more.</summary>
    static IEnumerator<Wait> Leave()
    {
        Journal.Info("Assert&Exception Occured");
        UI.ShortMsg.ShowHard(
            UI.Kit.Say("The lantern went out", "등불이 꺼졌습니다"),
            UI.Kit.Say("Start the game again to light it", "게임을 다시 시작해 불을 붙여 주세요"),
            SecondsToRead);
        yield return Wait.RealSeconds(SecondsToRead);
        World.Current.Quit();
    }
}
