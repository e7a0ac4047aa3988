using LanternMarch.Services;

namespace LanternMarch.Testing;

/// <summary>A player on the way, with a backend of his own: in memory, or saved in a folder.</summary>
public abstract class ClientTest : PlayedGame
{
    protected ClientTest(string? folder = null) : this(EmbeddedBackend.Open(folder, seed: 1))
    {
    }

    ClientTest(EmbeddedBackend backend) : base(backend)
    {
        Backend = backend;
        Begin();
        Play(0.1);
    }

    protected EmbeddedBackend Backend { get; }

    public override void Dispose()
    {
        base.Dispose();
        Backend.Dispose();
    }
}
