namespace LanternMarch.Services.Tests;

/// <summary>A player who has logged in for the first time, to a backend in memory.</summary>
public abstract class ClientTest : PlayedGame
{
    protected ClientTest() : this(EmbeddedBackend.Open(folder: null, seed: 1))
    {
    }

    ClientTest(EmbeddedBackend backend) : base(backend)
    {
        Backend = backend;
        Begin();
    }

    protected EmbeddedBackend Backend { get; }

    public override void Dispose()
    {
        base.Dispose();
        Backend.Dispose();
    }
}
