namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>Who hears one answer of the publisher's SDK, by how it went.</summary>
public sealed class ZQEventHandler(ZQEventHandler.OnListener success, ZQEventHandler.OnListener fail)
{
    public delegate void OnListener(string msg);

    public OnListener Success { get; } = success;
    public OnListener Fail { get; } = fail;
}
