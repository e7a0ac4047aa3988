namespace LanternMarch.Network;

/// <summary>Why the backend refuses. A failed request carries the number as its errCode.</summary>
public enum BackendError { Invalid = 3, Missing = 5, Taken = 6, Denied = 7, Broken = 13, Unavailable = 14, Lost = 15, SignedOut = 16 }

public sealed class BackendException(BackendError code, string message, Exception? cause = null) : Exception(message, cause)
{
    public BackendError Code { get; } = code;
}
