/*
 * Turns a task's failure into plain fields for the rejection callbacks, and into one text for
 * logs. ParseAggregateException first picks the cause, then MakeDebugMsg formats what it found.
 * FirebaseTaskEx builds the object in its continuation, before the result is queued.
 */
using System.Collections;
using System.Text;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public sealed partial class TaskMan
{
    /// <summary>Why a task of the backend failed. Of several causes, the last one counts.</summary>
    public sealed class FailRes
    {
        public FailRes(Task task, string taskName) : this(task.Exception, taskName)
        {
        }

        /// <summary>Without an exception, the task was cancelled.</summary>
        public FailRes(Exception? exception, string taskName)
        {
            // After a cancellation errData stays null and the code is 0, not -1.
            if (exception == null) (exType, errCode, errMsg) = ("canceled", 0, "CANCELED");
            else errData = ParseAggregateException(exception, out exType, out errCode, out errMsg);
            dbgMsg = MakeDebugMsg(exType, taskName, errCode, errMsg, errData);
        }

        /// <summary>A <see cref="BackendError"/>; -1 for a failure of any other kind.</summary>
        public readonly int errCode;

        public readonly string errMsg, exType;
        public readonly IDictionary? errData;

        /// <summary>All of it, for logs.</summary>
        public readonly string dbgMsg;
    }

    public static IDictionary? ParseAggregateException(Exception exception, out string exType, out int errCode, out string errMsg)
    {
        // Unwraps one level only: an aggregate inside an aggregate counts as a cause itself.
        var causes = exception is AggregateException many ? many.InnerExceptions : [exception];
        // An aggregate without inner exceptions stands for itself.
        var last = causes.LastOrDefault(exception);
        (exType, errMsg) = (last.GetType().Name, last.Message);
        // Code and message can come from different causes: with a BackendException followed by an
        // IOException, the code is the first one's, the message the second's.
        errCode = (int?)causes.OfType<BackendException>().LastOrDefault()?.Code ?? -1;
        return last.Data;
    }

    public static string MakeDebugMsg(string exceptionType, string taskName, int errCode, string errMsg, IDictionary? errData)
    {
        var text = new StringBuilder($"{exceptionType} on '{taskName}' - code: {errCode}, msg: {errMsg}");
        // The empty dictionary replaces a null errData, which foreach would throw on.
        foreach (DictionaryEntry entry in errData ?? new Dictionary<string, string>())
            text.Append($"\nException Data\t{entry.Key}: {entry.Value}");
        return text.ToString();
    }
}
