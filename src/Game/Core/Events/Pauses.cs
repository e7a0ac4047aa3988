namespace LanternMarch.DirizuroCommon;

public static class Pauses
{
    /// <summary>Calls pause(true) when the game or its stage pauses, and pause(false) once neither does. For use in OnEnable.</summary>
    public static void HearPauses(this Component who, Call<bool> pause)
    {
        bool isGame = false, isStage = false;
        who.Hear<bool>(Constant.EVENT.PAUSE_GAME, isOn => pause((isGame = isOn) || isStage));
        who.Hear<bool>(Constant.EVENT.PAUSE_STAGE, isOn => pause((isStage = isOn) || isGame));
    }
}
