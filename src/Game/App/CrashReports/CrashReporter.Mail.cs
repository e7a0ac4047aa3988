using System.Globalization;
using System.Net.Mail;
using System.Text;
using System.Text.Json;

namespace LanternMarch;

// Sends reports by mail or to a host. Without a configuration, they stay on this machine.
public sealed partial class CrashReporter
{
    /// <summary>An account that mails reports.</summary>
    public sealed record SmtpMailInfo(string id, string pwd, string smtp = "", bool ssl = true)
    {
        public override string ToString() => $"{id} {smtp}"; // never the password
    }

    readonly List<SmtpMailInfo> smtpList = [];

    /// <summary>The mail server for accounts without one of their own.</summary>
    readonly string smtpHost = Settings.Current.GetText("crashreporter.smtp");

    string m_strMailingList = "", host = "";

    string[] Receivers => m_strMailingList.Split(';', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>As the host that mails reports for us reads it: one address stands alone, several have a comma behind each.</summary>
    string GetMailingList() =>
        m_strMailingList.Contains(';') ? string.Concat(m_strMailingList.Split(';').Select(receiver => receiver + ",")) : m_strMailingList;

    /// <summary>A configuration is being fetched. Reports of earlier runs are sent after that.</summary>
    bool m_bUpdateWaitServerInfo;

    /// <summary>
    /// Reads a JSON text: "mode", "MailingList" and "CrashReporterLevel", with "GmailList" for mails and "ServerInfo" for posts. What can't
    /// be read leaves reports in files.
    /// </summary>
    public void SetCrashReporter(string configJson)
    {
        try
        {
            var config = JsonElement.Parse(configJson);
            m_eWriteMode = PrimTools.ToEnum<eCrashWriteType>(config.GetProperty("mode").GetString()!, ignoreCase: false);
            m_strMailingList = config.GetProperty("MailingList").GetString() ?? "";
            m_tCrashReporterLevel = ReadLevel(config);
            if (m_eWriteMode == eCrashWriteType.EWRITEMAIL)
                smtpList.AddRange(config.GetProperty("GmailList").Deserialize<SmtpMailInfo[]>()!);
            else if (m_eWriteMode == eCrashWriteType.EWRITESERVER)
                host = config.GetProperty("ServerInfo").GetProperty("host").GetString()!;
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException or ArgumentException)
        {
            Journal.Error(e.Message);
            m_eWriteMode = eCrashWriteType.EWRITEGAv3;
        }
        m_bUpdateWaitServerInfo = false;
        Journal.Info($"CrashReporter Change Mode:{m_eWriteMode}");
    }

    /// <summary>The levels that the configuration names; only exceptions if one of them is unknown.</summary>
    static eExceptionType ReadLevel(JsonElement config)
    {
        try
        {
            return config.GetProperty("CrashReporterLevel").EnumerateArray().Aggregate(eExceptionType.None, (level, name) =>
                level | PrimTools.ToEnum<eExceptionType>(name.GetString()!, ignoreCase: false));
        }
        catch (Exception e) when (e is KeyNotFoundException or InvalidOperationException or ArgumentException)
        {
            return eExceptionType.Exception;
        }
    }

    /// <summary>Fetches the configuration from a host.</summary>
    public void SetCrashReporterOnlineInfo(string strConfigFileHost)
    {
        m_bUpdateWaitServerInfo = true;
        var url = string.Create(CultureInfo.InvariantCulture, $"{strConfigFileHost}?{clock.Now}");
        ResourceLoader.In.RequestWebStr(url, SetCrashReporter, _ => (m_bUpdateWaitServerInfo, m_eWriteMode) = (false, eCrashWriteType.EWRITEGAv3));
    }

    IEnumerator<Wait> Send(string subject, string text, Action<bool> onSent)
    {
        bool? isSent = null;
        if (m_eWriteMode == eCrashWriteType.EWRITESERVER) SendDebugToServer(subject, text, sent => isSent = sent);
        else
        {
            var picture = GetScreenShotFullPath();
            var mailing = Task.Run(() => smtpList.Exists(account => SendDebugToMail(account, subject, text, picture)));
            yield return Wait.For(() => mailing.IsCompleted);
            isSent = mailing.Result;
        }
        yield return Wait.For(() => isSent != null);
        onSent(isSent!.Value);
    }

    bool SendDebugToMail(SmtpMailInfo account, string subject, string text, string picture)
    {
        try
        {
            using var mail = new MailMessage { From = new(account.id, "CrashReporter"), Subject = subject, Body = text };
            foreach (var receiver in Receivers) mail.To.Add(receiver);
            if (File.Exists(picture))
            {
                var shown = new System.Net.Mail.Attachment(picture, "image/png") { ContentId = "exceptionpng@report" };
                shown.ContentDisposition!.Inline = true;
                mail.Attachments.Add(shown);
            }
            using var client = new SmtpClient(StringTools.GetSafe(account.smtp, smtpHost), 587) { EnableSsl = account.ssl };
            client.Credentials = new System.Net.NetworkCredential(account.id, account.pwd);
            client.Send(mail);
            Journal.Info("send finish");
            return true;
        }
        catch (Exception e)
        {
            Journal.Warn($"Can't send crashreporter mail, smtp sending error : {e.Message}");
            return false;
        }
    }

    void SendDebugToServer(string subject, string text, Action<bool> onSent)
    {
        var report = new Dictionary<string, string>
        {
            ["subject"] = subject,
            ["text"] = text,
            ["reciver"] = GetMailingList(),
            ["from"] = "no-reply",
        };
        if (new FileInfo(GetScreenShotFullPath()) is { Exists: true, Length: > 0 } picture)
        {
            report["raw"] = Convert.ToBase64String(File.ReadAllBytes(picture.FullName));
            Journal.Info($"file save success = {picture.FullName}");
        }
        var data = Convert.ToBase64String(Encoding.UTF8.GetBytes(JsonSerializer.Serialize(report)));
        Outside.In.Web.Post(host, new Dictionary<string, string> { ["data"] = data }, reply =>
        {
            Journal.Info(reply);
            onSent(true);
        }, error =>
        {
            Journal.Warn($"The crash report can't be sent: {error}");
            onSent(false);
        });
    }
}
