/*
 * Changes the field's mode and starts it at once, and hands a rebirth on as a network request.
 */
namespace LanternMarch.Battle;

public sealed partial class StageMan : IField
{
    public void Begin(GAME_MODE mode, object? param)
    {
        ChangeMode(mode);
        StartCurMode(param);
    }

    // There is nothing to play yet.
    public void Samsara(SAMSARA_KIND kind, bool isReserved) => Logic_Network.In.RequestSamsara(kind, isReserved, null);
}
