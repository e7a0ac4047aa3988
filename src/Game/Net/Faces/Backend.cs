namespace LanternMarch.Network;

/// <summary>
/// The four interfaces to the backend, which the host connects. Tasks end on any thread, a refusal as a
/// <see cref="BackendException"/>. Whoever uses them relies on no quick answer and shares no object with the other side.
/// </summary>
public sealed record Backend(ISignIn SignIn, IFunctions Functions, IDocuments Documents, IRealtime Realtime)
{
    public const string Available = "Available";

    /// <summary>Whether its SDK finds all that it needs on this device: then the answer is <see cref="Available"/>.</summary>
    public Func<Task<string>> CheckDependencies { get; init; } = static () => Task.FromResult(Available);

    /// <summary>The backend runs inside this program: calls cost next to nothing, so changes are reported within seconds.</summary>
    public bool IsNear { get; init; }

    static readonly WorldLocal<Backend?> connected = new();

    public static bool IsConnected => connected.Value != null;

    public static Backend In => connected.Value ?? throw new InvalidOperationException(
        "No backend is connected: give one to GameStart.Run.");

    public static void Connect(Backend backend) => connected.Value = backend;
}
