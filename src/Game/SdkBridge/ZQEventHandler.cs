namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>The two listeners to one answer of the publisher's SDK: for success and for failure.</summary>
public sealed class ZQEventHandler(ZQEventHandler.OnListener success, ZQEventHandler.OnListener fail)
{
    public delegate void OnListener(string msg);

    public OnListener Success { get; } = success;
    public OnListener Fail { get; } = fail;
}
