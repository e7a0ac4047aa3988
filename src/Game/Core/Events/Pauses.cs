namespace LanternMarch.DirizuroCommon;

public static class Pauses
{
    /// <summary>Hears when the game or its stage comes to a stand, and when neither does any more: to be called in OnEnable.</summary>
    public static void HearPauses(this Component who, Call<bool> pause)
    {
        bool isGame = false, isStage = false;
        who.Hear<bool>(Constant.EVENT.PAUSE_GAME, isOn => pause((isGame = isOn) || isStage));
        who.Hear<bool>(Constant.EVENT.PAUSE_STAGE, isOn => pause((isStage = isOn) || isGame));
    }
}
